/** What a message may name; all text, each may be missing. */
export interface PushPayload {
  course_id?: string;
  res_id?: string;
  res_type?: string;
  meeting_id?: string;
  meeting_title?: string;
  meeting_datetime?: string;
  user_id?: string;
  message_id?: string;
  course_name?: string;
  res_name?: string;
}
export interface PushMessage {
  /** The same for the same message, however it arrives. */
  id: string;
  title?: string;
  body?: string;
  data: PushPayload;
  /** The system keeps to itself what it says, or where it leads. */
  isPartial?: boolean;
  /** How the system's tray calls it, as long as it lies there. */
  inTray?: string;
}
type Ending = () => void;
export interface Push {
  /** False where there is no push service at all, as in a browser. */
  isAvailable: boolean;
  /** The device's token; fails where none is given. */
  register(): Promise<string>;
  onNewToken(take: (token: string) => void): Ending;
  /** While the app runs, in front or behind. */
  onMessage(take: (message: PushMessage) => void): Ending;
  /** The user tapped a message. */
  onOpened(take: (message: PushMessage) => void): Ending;
  /** The message whose tap has opened the app, once. */
  atLaunch(): Promise<PushMessage | null>;
  /** Messages still waiting in the system's tray. */
  delivered(): Promise<PushMessage[]>;
  /** One leaves the tray. */
  clear(inTray: string): Promise<void>;
  clearDelivered(): Promise<void>;
  isAllowed(): Promise<boolean>;
}
