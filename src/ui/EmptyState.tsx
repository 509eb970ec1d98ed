import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from './Picture';
import { pictures } from './pictures';
import { shapeOf } from './shape';
import { Txt } from './Txt';
import { colors, space } from './theme';
import { useWindow } from './window';

interface Props {
  text: string;
  /** What is the matter, in a few words; `text` then explains it. */
  title?: string;
  picture?: number;
  /** The way on, such as a button. */
  children?: ReactNode;
}
/** Stands where there is nothing to show, with one of the animals: nobody is left with a blank page. */
export function EmptyState({ text, title, picture = pictures.nothingHere as number, children }: Props) {
  const { width, height } = useWindow();
  const isLow = shapeOf(width, height) === 'phoneAcross';
  return (
    <View style={[styles.page, isLow && styles.beside]}>
      <Picture source={picture} fit="contain" style={isLow ? styles.small : styles.picture} />
      <View style={styles.words}>
        {title ? (
          <Txt bold kind="large" center>
            {title}
          </Txt>
        ) : null}
        <Txt center color={colors.inkSoft}>
          {text}
        </Txt>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', padding: space.xl, gap: space.l },
  beside: { flexDirection: 'row', padding: space.m },
  picture: { width: 190, height: 150 },
  // As large as the words leave it.
  small: { width: 120, minWidth: 48, height: 96, flexShrink: 100 },
  words: { maxWidth: 420, flexShrink: 1, alignItems: 'center', gap: space.m },
});
