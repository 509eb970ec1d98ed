import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { type ImageRequireSource, Keyboard, type ScrollView, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { textOf } from '../../app/pack';
import { onKeyboard } from '../../platform/keyboard';
import { Button } from '../../ui/Button';
import { Dance } from '../../ui/Dance';
import { FirstMoment } from '../../ui/FirstMoment';
import { FormScroll } from '../../ui/FormScroll';
import { useName } from '../../ui/names';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { useLine, useReach, useWindow } from '../../ui/window';
import { ErrorLine } from './ErrorLine';
import { FormCard } from './FormCard';
import { LinkText } from './LinkText';
import { Scene } from './Scene';
import { type Step, StepArrows, stepName } from './StepArrows';
import { formTexts } from './texts';
import { useFault } from './useFault';

interface AccountFormFrameProps {
  app: App;
  title: string;
  subtitle?: string;
  /** Looks over the upper edge; on a great day all of them do. */
  friend: ImageRequireSource | 'all';
  step?: Step;
  exceptionText: string;
  canContinue?: boolean;
  /** On the button, in place of "Continue". */
  continueText?: string;
  /** More than fits on a phone: the button stands below the card, in view all the time. */
  isLong?: boolean;
  /** Left out where the fields themselves lead on. */
  onContinue?: () => void;
  /** Left out where there is no way back. */
  onBack?: () => void;
  /** Stands between the two buttons. */
  between?: ReactNode;
  /** Stands below the card. */
  footer?: ReactNode;
  scroll?: Ref<ScrollView>;
  children: ReactNode;
}

const LOW = 600;
const ROOM_FOR_ALL = 1000;
/** A phone that is held across, or a window most of which the keyboard covers. */
export function useLowWindow(): boolean {
  const [isCovered, setCovered] = useState(false);
  useEffect(() => onKeyboard(setCovered), []);
  const { height } = useWindow();
  return height < LOW || (isCovered && height < ROOM_FOR_ALL);
}

/**
 * One question of an account at a time, with a way on and a way back. The way on is always in view. A step with two
 * questions gives each a `key`.
 */
export function AccountFormFrame({
  app,
  title,
  subtitle,
  friend,
  step,
  between,
  onContinue,
  onBack,
  ...frame
}: AccountFormFrameProps) {
  const { language } = app.state;
  const isLow = useLowWindow();
  const { height } = useWindow();
  const reach = useReach(space.s);
  const line = useLine();
  const heard = [title, subtitle, step && stepName(step, language)].filter(Boolean).join('. ');
  useName('own', heard);
  const fault = useFault(frame.exceptionText);
  const isBelow = isLow || (frame.isLong && height < ROOM_FOR_ALL);
  const goOn = () => {
    onContinue?.();
    Keyboard.dismiss();
  };
  const wayOn = (
    <>
      <ErrorLine text={fault} />
      {onContinue && (
        <Button
          title={frame.continueText ?? textOf(formTexts, language, 'continue')}
          disabled={!frame.canContinue}
          onPress={goOn}
        />
      )}
    </>
  );
  const foot = isBelow && (onContinue || fault !== '') && (
    <View style={[styles.bar, reach, { paddingBottom: space.s + line }]}>
      <View style={styles.wayOn}>{wayOn}</View>
    </View>
  );
  return (
    <Scene>
      <FormScroll scroll={frame.scroll} foot={foot || null} style={styles.content}>
        {!isLow &&
          (friend === 'all' ? (
            <Dance name="hop" seconds={4}>
              <Picture source={pictures.fourAnimals} fit="contain" style={styles.friends} />
            </Dance>
          ) : (
            <Picture source={friend} fit="contain" style={styles.friend} />
          ))}
        <FormCard>
          <View style={styles.titles}>
            <Txt accessibilityRole="header" bold kind="title" center color={colors.greenDark}>
              {title}
            </Txt>
            {subtitle && (
              <Txt bold center>
                {subtitle}
              </Txt>
            )}
          </View>
          {step && <StepArrows {...step} language={language} />}
          {frame.children}
          {!isBelow && wayOn}
          {between}
          {onBack && (
            <LinkText title={textOf(formTexts, language, 'back')} onPress={onBack} style={styles.back} />
          )}
        </FormCard>
        {frame.footer}
      </FormScroll>
      <FirstMoment />
    </Scene>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: space.l },
  // Its feet stand behind the card.
  friend: { width: 128, height: 136, marginBottom: -28 },
  friends: { width: 280, height: 113, marginBottom: -24 },
  titles: { gap: space.xs },
  back: { alignSelf: 'center' },
  bar: { alignItems: 'center', padding: space.s, backgroundColor: 'rgba(255, 255, 255, 0.92)' },
  wayOn: { width: '100%', maxWidth: 440, gap: space.s },
});
