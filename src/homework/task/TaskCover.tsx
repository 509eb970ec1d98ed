/*
 * Fills a rounded box with a picture and, where onRead is given, lays a round button over its
 * lower right corner. It holds no state about the reading: the caller says through isReading
 * whether a voice is heard, and the same onRead is called to start and to stop.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture, type PictureProps } from '../../ui/Picture';
import { RoundButton } from '../../ui/RoundButton';
import { useShape } from '../../ui/shape';
import { childTouch, colors, radius, shadow, space } from '../../ui/theme';

interface Props extends Pick<PictureProps, 'fit'> {
  picture?: string;
  label: string;
  /** Reads aloud what there is to do, or stops; nothing where nobody has spoken it. */
  onRead?: () => void;
  /**
   * Only chooses the icon, pause or sound; the label stays the same in both states.
   */
  isReading: boolean;
  /**
   * Has to give the box its size, since the picture is laid out absolutely and adds none.
   */
  style?: StyleProp<ViewStyle>;
}
/** What a task is about, for those who can't read yet. */
export function TaskCover({ picture, label, onRead, isReading, fit, style }: Props) {
  const isLow = useShape() === 'phoneAcross';
  return (
    <View style={[styles.cover, style]}>
      <Picture source={picture} fit={fit} style={StyleSheet.absoluteFill} />
      {onRead && (
        <RoundButton
          icon={isReading ? 'pause' : 'soundOn'}
          label={label}
          size={isLow ? childTouch : 72}
          color={colors.white}
          fill={colors.blueDark}
          onPress={onRead}
          style={[styles.read, isLow && styles.low]}
        />
      )}
    </View>
  );
}

/**
 * On a phone held across, low follows read in the list, so its smaller bottom wins.
 */
const styles = StyleSheet.create({
  cover: { borderRadius: radius.l, overflow: 'hidden', backgroundColor: colors.white, ...shadow.soft },
  read: { position: 'absolute', right: space.m, bottom: space.m, ...shadow.lifted },
  low: { bottom: space.xs },
});
