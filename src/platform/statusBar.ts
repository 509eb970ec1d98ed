import { StatusBar } from 'react-native';
import { device } from './device';

export interface StatusBarLook {
  hidden?: boolean;
  /** Android only. */
  color?: string;
}
/** The system's bar with dark letters. */
export function setStatusBar({ hidden, color }: StatusBarLook = {}): void {
  if (hidden !== undefined) StatusBar.setHidden(hidden, 'fade');
  StatusBar.setBarStyle('dark-content', true);
  if (color && device.os === 'android') StatusBar.setBackgroundColor(color, true);
}
