/*
 * Draws a resource's sections as a row of discs with a word below each, wrapping where they don't
 * fit. The width of a mark is worked out once and shared by all of them: from room where it is
 * given, otherwise left to flex between a least and a greatest width. The section's code leads to
 * both its icon and its text.
 */
import { StyleSheet, View } from 'react-native';
import type { Language } from '../api/records';
import { textOf } from '../app/pack';
import { evenColumns } from '../ui/evenColumns';
import { Icon } from '../ui/Icon';
import { grown } from '../ui/letters';
import { Txt } from '../ui/Txt';
import { colors, radius, size, space } from '../ui/theme';
import { type ShownSection, sectionIcons } from './sections';
import { courseTexts } from './texts';

const DONE = 'darkorange';
/** So wide is the longest word below a mark. */
const WORD: Record<Language, number> = { zh: 52, cn: 52, english: 64 };
/** What a mark takes at most. */
const MOST = 92;

interface Props {
  sections: ShownSection[];
  language: Language;
  /** The width of a card below whose picture they stand. */
  room?: number;
}
/** One round mark for each section of a resource, filled once the child has done it. */
export function SectionStrip({ sections, language, room }: Props) {
  // Goes with the tiny letters the words are drawn in; a change of their kind has to be made here
  // too.
  const least = grown(WORD[language], size.tiny);
  // With a room of 300 and a least width of 52, at most 5 marks fit, and evenColumns gets that
  // limit with the number of sections. Rounding the width down keeps a full line from growing
  // wider than the room, which would push its last mark onto the next line.
  const width = room
    ? { width: Math.floor(room / evenColumns(sections.length, Math.floor(room / least))) }
    : { flexGrow: 1, flexBasis: least, maxWidth: grown(MOST, size.tiny) };
  return (
    <View style={[styles.strip, room !== undefined && styles.below]}>
      {sections.map(({ code, isDone }) => (
        <View key={code} style={[styles.section, width]}>
          <View style={[styles.disc, isDone && styles.done]}>
            <Icon name={sectionIcons[code]} size={22} color={isDone ? colors.white : colors.inkFaint} />
            {isDone && (
              <View style={styles.tick}>
                <Icon name="check" size={11} color={colors.white} />
              </View>
            )}
          </View>
          <Txt kind="tiny" center lines={2} color={isDone ? colors.ink : colors.inkSoft}>
            {textOf(courseTexts, language, code)}
          </Txt>
        </View>
      ))}
    </View>
  );
}

/**
 * The tick hangs over the disc's edge, 4 to the right and 2 below, and its white border parts it
 * from the fill.
 */
const styles = StyleSheet.create({
  strip: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s, paddingVertical: space.s },
  below: { justifyContent: 'center' },
  section: { alignItems: 'center', gap: 2 },
  disc: {
    width: 38,
    height: 38,
    borderRadius: radius.round,
    backgroundColor: colors.ground,
    alignItems: 'center',
    justifyContent: 'center',
  },
  done: { backgroundColor: DONE },
  tick: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    padding: 2,
    borderRadius: radius.round,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.greenDark,
  },
});
