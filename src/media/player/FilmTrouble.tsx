/*
 * Lies over the whole picture and shows one of three things: a panel to tap after a failure, a
 * spinner during a wait, or nothing. The failure is looked at first, so it wins when both flags
 * are true. It keeps no state of its own: loading anew is left to the owner through `onReload`.
 */
import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import { textOf } from '../../app/pack';
import { Icon } from '../../ui/Icon';
import { Spinner } from '../../ui/Spinner';
import { useSecondTry } from '../../ui/secondTry';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { playerTexts } from './texts';

const VEIL = 'rgba(20,20,26,0.6)';

interface Props {
  language: Language;
  isError: boolean;
  /** There is no room for words. */
  isLow?: boolean;
  isWaiting: boolean;
  /** It has been waiting for so long that it should say why. */
  isLong: boolean;
  /** `isAsked`: somebody wants to see it now. */
  onReload: (isAsked: boolean) => void;
}
/** What a child sees when the film doesn't come, and the way on. */
export function FilmTrouble({ language, isError, isLow, isWaiting, isLong, onReload }: Props) {
  // Stands above both early returns because hooks must run in the same order at each render.
  // Outside an error it gets undefined, so there is nothing to repeat; its own attempt passes
  // false, since nobody pressed.
  useSecondTry(isError ? () => onReload(false) : undefined);
  if (isError) {
    // The label carries these words even where `isLow` leaves them out of the picture, so a screen
    // reader still has them.
    const text = textOf(playerTexts, language, 'error');
    return (
      <Tap label={text} give={1} onPress={() => onReload(true)} style={[styles.middle, styles.panel]}>
        <View style={styles.retry}>
          <Icon name="retry" size={44} color={colors.white} />
        </View>
        {!isLow && (
          <Txt bold center color={colors.white} style={styles.text}>
            {text}
          </Txt>
        )}
      </Tap>
    );
  }
  if (!isWaiting) return null;
  // Touches pass through the spinner to what lies beneath, unlike the error panel, which takes
  // them.
  return (
    <View style={[styles.middle, styles.untouched]}>
      <View style={styles.spinner}>
        <Spinner size={56} color={colors.white} />
      </View>
      {isLong && (
        <Txt bold center color={colors.white} style={[styles.text, styles.notice]}>
          {textOf(playerTexts, language, 'buffering')}
        </Txt>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: space.m },
  untouched: { pointerEvents: 'none' },
  spinner: { padding: space.m, borderRadius: radius.round, backgroundColor: VEIL },
  panel: { backgroundColor: 'rgba(20,20,26,0.85)', padding: space.xl },
  retry: {
    width: 76,
    height: 76,
    borderRadius: 76,
    backgroundColor: colors.greenDark,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { maxWidth: 420 },
  notice: {
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderRadius: radius.m,
    backgroundColor: VEIL,
    overflow: 'hidden',
  },
});
