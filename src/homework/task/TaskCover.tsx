import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '../../ui/Picture';
import { RoundButton } from '../../ui/RoundButton';
import { colors, radius, shadow, space } from '../../ui/theme';

interface Props {
  picture?: string;
  label: string;
  /** Reads aloud what there is to do, or stops; nothing where nobody has spoken it. */
  onRead?: () => void;
  isReading: boolean;
  style?: StyleProp<ViewStyle>;
}
/** What a task is about, for those who can't read yet. */
export const TaskCover = ({ picture, label, onRead, isReading, style }: Props) => (
  <View style={[styles.cover, style]}>
    <Picture source={picture} style={StyleSheet.absoluteFill} />
    {onRead && (
      <RoundButton
        icon={isReading ? 'pause' : 'soundOn'}
        label={label}
        size={72}
        color={colors.white}
        fill={colors.blueDark}
        onPress={onRead}
        style={styles.read}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  cover: { borderRadius: radius.l, overflow: 'hidden', backgroundColor: colors.white, ...shadow.soft },
  read: { position: 'absolute', right: space.m, bottom: space.m, ...shadow.lifted },
});
