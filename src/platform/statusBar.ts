import { StatusBar } from 'react-native';
import { device } from './device';

export interface StatusBarLook {
  /** Android only. */
  color?: string;
}
/** The system's bar with dark letters. */
export function setStatusBar({ color }: StatusBarLook = {}): void {
  StatusBar.setBarStyle('dark-content', true);
  if (color && device.os === 'android') StatusBar.setBackgroundColor(color, true);
}
