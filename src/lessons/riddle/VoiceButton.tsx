/*
 * Draws a round white button that names a voice and calls onPress at a tap; what the tap brings
 * out is left to whoever draws it.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../ui/Icon';
import { useShape, useTightWords } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, shadow, space } from '../../ui/theme';

interface Props {
  /** The voice that asks. */
  voice: string;
  onPress: () => void;
}
export function VoiceButton({ voice, onPress }: Props) {
  // The name has a single line to fit in, so a phone lying across and tight words both set it as
  // inBar.
  const isBeside = useShape() === 'phoneAcross';
  const isTight = useTightWords();
  return (
    <Tap label={voice} onPress={onPress} style={styles.voice}>
      <Icon name="language" size={24} color={colors.blueDark} />
      <Txt bold kind="small" lines={1} inBar={isBeside || isTight} color={colors.blueDark}>
        {voice}
      </Txt>
    </Tap>
  );
}
const styles = StyleSheet.create({
  voice: {
    minHeight: childTouch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
});
