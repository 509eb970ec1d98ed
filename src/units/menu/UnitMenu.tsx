/*
 * Lays out a unit's menu: the film's cover, a card for each other section, and the rows that stand
 * beside them. `cardsOf` turns the record into cards, which are grouped into lines, and the number
 * of lines and rows gives the least height the content needs. If the window is higher, the content
 * grows to fill it; if not, it scrolls. State and labels come from the caller's functions, and
 * taps go back through `onOpen` and `onOpenItem`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ResourceItemRecord, ResourceRecord } from '../../api/records';
import { textOf } from '../../app/pack';
import type { SectionCode } from '../../courses/sections';
import { courseTexts } from '../../courses/texts';
import type { Lesson } from '../../courses/voices';
import { lessonLanguage, versionFor } from '../../courses/voices';
import { grown } from '../../ui/letters';
import { onSize } from '../../ui/onSize';
import { useShape } from '../../ui/shape';
import { space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { ItemRow } from './ItemRow';
import { SectionCard } from './SectionCard';
import type { CardState } from './SectionMark';
import { menuTexts } from './texts';
import { UnitCover } from './UnitCover';
import { cardsOf, type UnitCard } from './unit';

interface Props {
  title: string;
  record: ResourceRecord;
  rows: ResourceItemRecord[];
  lesson: Lesson;
  labelOf: (code: SectionCode) => string;
  /** How far the child is; nothing where that isn't kept. */
  stateOf: (code: SectionCode) => CardState | undefined;
  onOpen: (code: SectionCode) => void;
  onOpenItem: (item: ResourceItemRecord) => void;
  onDone: () => void;
}
/** The cover of a unit above its other sections or, held across, beside them. */
export function UnitMenu(props: Props) {
  const { title, record, rows, lesson, labelOf, stateOf, onOpen, onOpenItem, onDone } = props;
  // Zero until the first layout; till then the content is as high as `least`.
  const [height, setHeight] = useState(0);
  const shape = useShape();
  const isAcross = shape.endsWith('Across');
  const isNarrow = useWindow().width < grown(SHARED[shape]);
  const cards = cardsOf(record);
  const language = lessonLanguage(lesson.region, lesson.rsLanguage);
  // Neither a section without a kept state nor a new one gets words of progress, so its card is
  // announced by its label alone.
  const progressOf = (state?: CardState) =>
    state && state !== 'new' ? textOf(courseTexts, language, state) : undefined;
  const cardProps = (code: SectionCode, picture?: string | null) => ({
    code,
    label: labelOf(code),
    progress: progressOf(stateOf(code)),
    picture,
    state: stateOf(code),
    onPress: () => onOpen(code),
    onDone,
  });
  // Only the first 'MAIN' becomes the cover, while the filter below drops all of them, so a second
  // one would not turn up among the cards.
  const film = cards.find(({ code }) => code === 'MAIN');
  const sections = cards.filter(({ code }) => code !== 'MAIN');
  const isTrekway = record.type === 'trekway';
  /** The explorations share a strip with what leads to them, where both have room. */
  const lines = sections.flatMap((section): UnitCard[][] => {
    // The exploration comes in only behind an 'EXTEND' card, so a trekway without that card shows
    // none.
    if (section.code !== 'EXTEND' || !isTrekway) return [[section]];
    return isNarrow ? [[section], [EXPLORE]] : [[section, EXPLORE]];
  });
  const strips = lines.length + (rows.length ? 1 : 0);
  // Upright, the film takes two shares, as `flex: 2` does in its style, and all rows together take
  // one strip. Held across, the film stands beside the rest and adds nothing, but the rows are
  // stacked and count singly. Three lines and two rows make 3 + 1 + 2 = 6 shares upright and 3 + 2
  // = 5 across.
  const shares = isAcross ? lines.length + rows.length : strips + 2;
  // A share is one finger's height and the gap after it; the last `space.s` makes up the padding
  // at both ends. `LOWEST` and `SHARED` stand below the component, which works because they are
  // read only when it renders.
  const least = shares * (grown(LOWEST) + space.s) + space.s;
  return (
    <ScrollView
      onLayout={onSize(({ height: seen }) => setHeight(seen))}
      contentContainerStyle={[styles.menu, { height: Math.max(height, least) }, isAcross && styles.across]}
    >
      {film && (
        // Beside cards that scroll, all of it is in view.
        <View style={[styles.cover, isAcross && { maxHeight: height - 2 * space.s }]}>
          <UnitCover {...cardProps('MAIN', film.picture)} title={title} />
        </View>
      )}
      {strips > 0 && (
        <View style={[styles.others, { flex: isAcross ? 1.4 : strips }]}>
          {lines.map((line) => (
            <View key={line[0].code} style={styles.strip}>
              {line.map(({ code, picture }) => (
                <SectionCard key={code} {...cardProps(code, picture)} isNarrow={line.length > 1} />
              ))}
            </View>
          ))}
          {rows.length > 0 && (
            <View style={isAcross ? { flex: rows.length, gap: space.s } : styles.strip}>
              {rows.map((item) => (
                <ItemRow
                  key={`${item.item_type}-${item.id}`}
                  item={item}
                  label={rowLabel(item, lesson)}
                  onPress={() => onOpenItem(item)}
                />
              ))}
            </View>
          )}
        </View>
      )}
    </ScrollView>
  );
}

/** Other units and pages have a name; the papers and games of an experiment are called by what they are. */
function rowLabel(item: ResourceItemRecord, { region, rsLanguage }: Lesson): string {
  // The first of these that isn't empty wins: the text for the kind, the name in the version for
  // this voice, the item's own name. With none of them the label is an empty string.
  const language = lessonLanguage(region, rsLanguage);
  const kind = textOf(menuTexts, language, `row.${item.item_type}`);
  return kind || versionFor(item.lang, region, rsLanguage, 'lang')?.name || item.name || '';
}

/** A child's finger finds it. */
const LOWEST = 72;
/** So wide is a window in which two sections stand side by side. */
const SHARED = { phone: 380, phoneAcross: 760, tablet: 380, tabletAcross: 1140 };

/**
 * Made here because `cardsOf` gives no card for this code; it therefore has no picture.
 */
const EXPLORE: UnitCard = { code: 'EXPLORE' };

const styles = StyleSheet.create({
  menu: { gap: space.s, padding: space.s },
  across: { flexDirection: 'row' },
  cover: { flex: 2 },
  others: { gap: space.s },
  strip: { flex: 1, flexDirection: 'row', gap: space.s },
});
