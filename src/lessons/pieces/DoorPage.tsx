/*
 * Draws one centred card with a picture for its kind, and hands a tap on it to onPress; where that
 * leads is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';

interface Props {
  /**
   * Also the key into pictures.extras, so a new kind needs a picture of that name.
   */
  kind: 'document' | 'redirect' | 'redirect_rs';
  /**
   * May be empty: then its line is left out and the address, if there is one, becomes the label of
   * the tap area.
   */
  title: string;
  /** The address that it leads to. */
  address?: string | null;
  onPress: () => void;
}
/** Leads out of the section: to a paper, a web page or another unit. */
export const DoorPage = ({ kind, title, address, onPress }: Props) => (
  <View style={styles.page}>
    <Tap label={title || (address ?? '')} onPress={onPress} style={styles.card}>
      <Picture source={pictures.extras[kind]} fit="contain" style={styles.picture} />
      {title ? (
        <Txt bold kind="title" center>
          {title}
        </Txt>
      ) : null}
      {address ? (
        <Txt kind="small" center lines={2} color={colors.inkSoft}>
          {address}
        </Txt>
      ) : null}
    </Tap>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.l },
  card: {
    width: '100%',
    maxWidth: 420,
    maxHeight: '100%',
    alignItems: 'center',
    gap: space.m,
    padding: space.xl,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
  picture: { width: 180, height: 180, flexShrink: 1 },
});
