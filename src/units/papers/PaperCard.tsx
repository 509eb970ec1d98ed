/*
 * Draws a tappable sheet of paper with one strongly rounded corner, two ruled lines, an icon and
 * the label. The type decides the looks: a PDF gets the red icon alone, anything else the blue one
 * with its type written below the label. The shape of the window decides the size.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';

interface Props {
  /** The kind of file, as "pdf". */
  type: string;
  label: string;
  onPress: () => void;
}
/** A sheet of paper to open. */
export function PaperCard({ type, label, onPress }: Props) {
  const isLarge = useShape().startsWith('tablet');
  // Letter case does not matter, but the whole type has to match: "PDF" counts, while "PDF格式" gets
  // the general icon and is written out.
  const isPdf = type.toLowerCase() === 'pdf';
  return (
    <Tap label={label} onPress={onPress} style={[styles.paper, isLarge && styles.large]}>
      <View style={styles.line} />
      <View style={[styles.line, styles.short]} />
      <Icon
        name={isPdf ? 'pdf' : 'document'}
        size={isLarge ? 96 : 64}
        color={isPdf ? colors.red : colors.blueDark}
      />
      <Txt bold kind="large" center>
        {label}
      </Txt>
      {!isPdf && (
        <Txt kind="small" color={colors.inkSoft}>
          {type}
        </Txt>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  paper: {
    width: 150,
    minHeight: 196,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.l,
    borderRadius: radius.s,
    borderTopRightRadius: 36,
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
  large: { width: 220, minHeight: 288 },
  line: { alignSelf: 'flex-start', width: '62%', height: 6, borderRadius: 3, backgroundColor: colors.line },
  short: { width: '44%' },
});
