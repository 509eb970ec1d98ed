/*
 * Lays out a task's files as a centred, wrapping group of cards, each with a face, a number and a
 * name. The width follows the shape of the display, missing names are made up from the file's
 * kind, and a press hands the whole file back to the owner through onOpen.
 */
import { StyleSheet, View } from 'react-native';
import { two } from '../../app/dates';
import { textOf } from '../../app/pack';
import { FileFace } from '../../courses/files/FileTile';
import { type Lesson, lessonLanguage } from '../../courses/voices';
import { type Shape, useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import type { TaskFile } from './taskFiles';
import { homeworkTexts } from './texts';

/**
 * Typed by Shape, so a new shape without a width here fails to compile.
 */
const WIDTHS: Record<Shape, number> = { phone: 168, phoneAcross: 184, tablet: 236, tabletAcross: 256 };

interface Props extends Lesson {
  /**
   * Numbers must differ from one another, as they are the cards' keys.
   */
  files: TaskFile[];
  onOpen: (file: TaskFile) => void;
}
/** Each file in its turn, large enough for small fingers. */
export function FileCards({ files, region, rsLanguage, onOpen }: Props) {
  const width = WIDTHS[useShape()];
  const language = lessonLanguage(region, rsLanguage);
  return (
    <View style={styles.middle}>
      <View style={styles.cards}>
        {files.map((file) => {
          // The number belongs to the file and isn't its place in this list, so gaps left by
          // dropped files remain. File 4 without a name, of kind video, reads '04. VIDEO' in
          // English; without a kind it is called by the word for a document.
          const { address, kind, number, name = textOf(homeworkTexts, language, kind ?? 'document') } = file;
          return (
            <Tap key={number} label={name} onPress={() => onOpen(file)} style={[styles.card, { width }]}>
              <View style={styles.face}>
                <FileFace address={address} kind={kind} />
              </View>
              <Txt bold center style={styles.name}>
                {`${two(number)}. ${name}`}
              </Txt>
            </Tap>
          );
        })}
      </View>
    </View>
  );
}
/**
 * flexGrow centres a few cards in the height the parent offers. The face takes its height from its
 * width, 4 to 3: 160 wide makes 120 high.
 */
const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center' },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.m },
  card: { borderRadius: radius.l, padding: space.s, backgroundColor: colors.white, ...shadow.soft },
  face: { aspectRatio: 4 / 3, borderRadius: radius.m, overflow: 'hidden' },
  name: { padding: space.s },
});
