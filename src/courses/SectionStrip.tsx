import { StyleSheet, View } from 'react-native';
import type { Language } from '../api/records';
import { textOf } from '../app/pack';
import { Icon } from '../ui/Icon';
import { grown } from '../ui/letters';
import { Txt } from '../ui/Txt';
import { colors, radius, size, space } from '../ui/theme';
import { type ShownSection, sectionIcons } from './sections';
import { courseTexts } from './texts';

const DONE = 'darkorange';
/** So wide is the longest word below a mark, and what a mark takes at most. */
const [LEAST, MOST] = [64, 92];

/** One round mark for each section of a resource, filled once the child has done it. */
export const SectionStrip = ({ sections, language }: { sections: ShownSection[]; language: Language }) => {
  const width = { flexBasis: grown(LEAST, size.tiny), maxWidth: grown(MOST, size.tiny) };
  return (
    <View style={styles.strip}>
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
};

const styles = StyleSheet.create({
  strip: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s, paddingVertical: space.s },
  section: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 2,
  },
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
