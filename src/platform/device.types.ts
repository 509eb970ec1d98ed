export interface Device {
  /** What the app behaves like; in the browser its user agent decides. */
  os: 'ios' | 'android';
  isTablet: boolean;
  /** A cheap one of Android's, on which films must stay short and small. */
  isSlowTablet: boolean;
  /** The maker's own name of the model, such as "iPhone15,2". */
  model: string;
  brand: string;
  systemVersion: string;
  /** Android's API level; 0 elsewhere. */
  apiLevel: number;
  isEmulator: boolean;
  uniqueId(): Promise<string>;
}
