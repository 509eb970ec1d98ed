/*
 * Draws a bar with an owl, a title and a button for the voice. The shape of the display alone
 * decides whether they stand in a row or in a narrow column; the bar keeps no state and leaves the
 * press to its owner.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, shadow, space } from '../../ui/theme';

interface Props {
  title: string;
  /** The voice that asks. */
  voice: string;
  /**
   * Called on a press of the button that bears the name of the voice; changing `voice` is up to
   * the owner.
   */
  onVoice: () => void;
}
/** The owl that knows much, what it asks about, and in which language; beside the riddle where that has no height to spare. */
export function NookBar({ title, voice, onVoice }: Props) {
  // On a phone held across, the bar becomes a column 132 wide with a smaller, centred title. In
  // any other shape it is a row.
  const isBeside = useShape() === 'phoneAcross';
  return (
    <View style={isBeside ? styles.column : styles.row}>
      <Picture source={pictures.wondernook} fit="contain" style={styles.owl} />
      <Txt
        bold
        kind={isBeside ? 'body' : 'large'}
        center={isBeside}
        lines={2}
        style={!isBeside && styles.title}
      >
        {title}
      </Txt>
      <Tap label={voice} onPress={onVoice} style={styles.voice}>
        <Icon name="language" size={24} color={colors.blueDark} />
        <Txt bold kind="small" lines={1} color={colors.blueDark}>
          {voice}
        </Txt>
      </Tap>
    </View>
  );
}

/**
 * Only the row lets the title grow, which pushes the voice button to the far end. In the column
 * the title keeps its own height, so the three parts stay together in the middle.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingTop: space.m,
  },
  column: { width: 132, alignItems: 'center', justifyContent: 'center', gap: space.m, paddingLeft: space.m },
  owl: { width: 64, height: 64 },
  title: { flex: 1 },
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
