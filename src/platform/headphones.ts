import { DeviceEventEmitter } from 'react-native';

/**
 * Android's players would play on aloud when headphones are pulled out or switched off: the app's own part of its project
 * tells of that. Apple's stop by themselves.
 */
export function onHeadphonesGone(tell: () => void): () => void {
  const subscription = DeviceEventEmitter.addListener('headphonesGone', tell);
  return () => subscription.remove();
}
