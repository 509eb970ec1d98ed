/*
 * Shows how far a film has loaded, and draws nothing once the rest is negligible or the screen is
 * too low to spare a line for it.
 */
import type { Language } from '../../api/records';
import { textOf } from '../../app/pack';
import { useShape } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors } from '../../ui/theme';
import { clockOf } from './TimeText';
import { playerTexts } from './texts';

interface Props {
  language: Language;
  playableDuration: number;
  seekableDuration: number;
}
/** How much of a film has come, for as long as some is missing. */
export function BufferedTime({ language, playableDuration, seekableDuration }: Props) {
  const isLow = useShape() === 'phoneAcross';
  // Half a second may be missing: 119.6 of 120 counts as complete. On a phone held across, the
  // line appears only for films of 3600 seconds or more.
  if (seekableDuration - playableDuration <= 0.5 || (isLow && seekableDuration < 3600)) return null;
  const time = clockOf(playableDuration, seekableDuration);
  return (
    <Txt kind="tiny" center lines={1} color={colors.white}>
      {textOf(playerTexts, language, 'playableDuration', { time })}
    </Txt>
  );
}
