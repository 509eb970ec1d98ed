import * as Haptics from 'expo-haptics';
import { AndroidHaptics, ImpactFeedbackStyle, NotificationFeedbackType } from 'expo-haptics';
import { Vibration } from 'react-native';
import { device } from './device';

/** What a wrong answer or a warning feels like. Devices without a motor stay still. */
export const vibrate = (ms = 500): void => Vibration.vibrate(ms);

const VibrateType = { TAP: 'tap', MEDIUM: 'medium', HEAVY: 'heavy', TWICE: 'twice' } as const;
type VibrateKind = (typeof VibrateType)[keyof typeof VibrateType];

const impact = (style: ImpactFeedbackStyle) => () => Haptics.impactAsync(style);
const system = (effect: AndroidHaptics) => () => Haptics.performAndroidHapticsAsync(effect);
const effects: Record<typeof device.os, Record<VibrateKind, () => Promise<void>>> = {
  ios: {
    tap: impact(ImpactFeedbackStyle.Light),
    medium: impact(ImpactFeedbackStyle.Medium),
    heavy: impact(ImpactFeedbackStyle.Heavy),
    twice: () => Haptics.notificationAsync(NotificationFeedbackType.Success),
  },
  android: {
    tap: system(AndroidHaptics.Keyboard_Tap),
    medium: system(AndroidHaptics.Long_Press),
    heavy: system(AndroidHaptics.Context_Click),
    twice: system(AndroidHaptics.Reject),
  },
};

/** A short answer under the finger; an unknown kind feels like a tap. */
const Vibrate = {
  Type: VibrateType,
  vibrate(type: string): void {
    const kinds = effects[device.os];
    const play = Object.hasOwn(kinds, type) ? kinds[type as VibrateKind] : kinds.tap;
    play().catch(() => undefined);
  },
};

/** A long press that brings out something hidden is felt before it is seen. */
export const feelLongPress = (): void =>
  device.os === 'ios' ? Vibrate.vibrate(VibrateType.TWICE) : vibrate();
