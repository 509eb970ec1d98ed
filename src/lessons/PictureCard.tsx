import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Fitted } from '../ui/Fitted';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { Tap } from '../ui/Tap';
import { colors, radius, shadow } from '../ui/theme';

interface Props {
  picture?: string;
  /** What a tap does, and how a screen reader calls it. */
  label?: string;
  onPress?: () => void;
  /** Lies on the picture. */
  children?: ReactNode;
}
/** The picture of a page, as large as the page allows. */
export function PictureCard({ picture, label, onPress, children }: Props) {
  const content = (
    <Picture source={picture} fit="contain" placeholder={pictures.logo} style={styles.picture} />
  );
  return (
    <Fitted ratio={4 / 3}>
      {onPress ? (
        <Tap label={label} accessibilityRole="imagebutton" onPress={onPress} give={0.94} style={styles.card}>
          {content}
        </Tap>
      ) : (
        <View style={styles.card}>{content}</View>
      )}
      {children}
    </Fitted>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: radius.l,
    borderWidth: 6,
    borderColor: colors.white,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  picture: { flex: 1 },
});
