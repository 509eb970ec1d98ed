export interface AlertButton {
  text: string;
  onPress?: () => void;
  /** It leaves everything as it is: the Escape key presses it, too. */
  isWayOut?: boolean;
}
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
