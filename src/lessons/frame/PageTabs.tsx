import { memo, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../ui/Icon';
import { onSize } from '../../ui/onSize';
import { Picture } from '../../ui/Picture';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { useLine, useWindow } from '../../ui/window';

export interface PageTab {
  icon: IconName;
  /** What is on the page, for those who can't read. */
  picture?: string;
  label: string;
  /** The same with what its mark tells the eye. */
  said?: string;
  /** How an answer turned out; the tab shows it from then on. */
  mark?: 'right' | 'wrong';
  /** It can't be chosen now, and says so when it is tapped. */
  isOff?: boolean;
}
interface Props {
  tabs: PageTab[];
  active: number;
  color: string;
  onChoose: (page: number) => void;
}
/** A child's finger. */
const SIDE = 60;
/** Of the tabs beside a page, and of those below. */
const RAIL = 72;
const STRIP = 76;
/** The longest word below an icon. */
const WORD = 84;
/** As many as a quiz has questions are all in view, on a phone too. */
const FEW = 5;
/** So many share the width; of more the others are scrolled to. */
const MOST_AT_ONCE = 7;

/** One tab for each page: below the pages, or beside them where a phone is held across. */
export function PageTabs({ tabs, active, color, onChoose }: Props) {
  const isBeside = useShape() === 'phoneAcross';
  const { right } = useWindow().insets;
  const line = useLine();
  const view = useRef<ScrollView>(null);
  const [length, setLength] = useState(0);
  const least = isBeside || tabs.length <= FEW ? SIDE : WORD;
  const step = Math.max(least, length / Math.min(Math.max(tabs.length, 1), MOST_AT_ONCE));
  // The active tab and both its neighbours stay in view.
  useEffect(() => {
    if (!length) return;
    const offset = Math.max(0, (active + 0.5) * step - length / 2);
    view.current?.scrollTo(isBeside ? { y: offset } : { x: offset });
  }, [active, step, length, isBeside]);

  return (
    <View
      accessibilityRole="tablist"
      style={
        isBeside
          ? [styles.rail, { width: RAIL + right, marginRight: -right, paddingRight: right }]
          : [styles.strip, { height: STRIP + line, paddingBottom: line }]
      }
      onLayout={onSize(({ width, height }) => setLength(isBeside ? height : width))}
    >
      <ScrollView
        ref={view}
        horizontal={!isBeside}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={isBeside ? styles.column : styles.row}
      >
        {tabs.map((tab, page) => (
          <Tab
            key={`tab-${page.toString()}`}
            {...tab}
            said={saidOf(tabs, page)}
            {...{ page, color, step, isBeside, onChoose }}
            isActive={page === active}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/** A star is won, or waits for another time. */
const STARS = { right: colors.star, wrong: colors.off };

/** Of several that are called alike, whoever listens hears which it is. */
function saidOf(tabs: PageTab[], page: number): string {
  const { label, said = label } = tabs[page];
  const alike = tabs.filter((tab) => tab.label === label);
  return alike.length > 1 ? `${said} ${alike.indexOf(tabs[page]) + 1}` : said;
}

interface TabProps extends PageTab, Pick<Props, 'color' | 'onChoose'> {
  said: string;
  page: number;
  isActive: boolean;
  step: number;
  isBeside: boolean;
}
/** Of many tabs only two change when a page turns. */
const Tab = memo(function Tab(props: TabProps) {
  const { icon, picture, label, said, mark, isOff, page, isActive, color, step, isBeside, onChoose } = props;
  const fill = isActive && !mark ? color : colors.white;
  const ink = mark ? STARS[mark] : isActive ? colors.white : isOff ? colors.inkFaint : color;
  return (
    <Tap
      label={said}
      accessibilityRole="tab"
      aria-selected={isActive}
      give={0.88}
      onPress={() => onChoose(page)}
      style={[styles.tab, isBeside ? { height: Math.min(step, 72) } : { width: step }]}
    >
      <View style={[styles.disc, { backgroundColor: fill }, isActive ? styles.active : styles.resting]}>
        {picture && !mark ? (
          <Picture source={picture} style={styles.picture} />
        ) : (
          <Icon name={mark ? 'star' : icon} size={mark ? 28 : 22} color={ink} />
        )}
      </View>
      {!isBeside && (
        <Txt
          inBar
          kind="tiny"
          bold={isActive}
          center
          lines={2}
          color={isActive ? colors.ink : colors.inkSoft}
          style={styles.label}
        >
          {/* A number that finds no room goes below its word. */}
          {label.replace('(', '\u200b(')}
        </Txt>
      )}
    </Tap>
  );
});

const styles = StyleSheet.create({
  strip: { backgroundColor: colors.ground },
  rail: { backgroundColor: colors.ground },
  row: { minWidth: '100%', alignItems: 'center' },
  column: { minHeight: '100%', justifyContent: 'center', paddingVertical: space.xs },
  tab: { minHeight: SIDE, alignItems: 'center', justifyContent: 'center', gap: space.xs },
  disc: {
    width: 40,
    height: 40,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: 34, height: 34, borderRadius: radius.round },
  // Lower lines cut what hangs below them.
  label: { lineHeight: 15, paddingHorizontal: 2 },
  active: { boxShadow: '0 2px 8px rgba(43, 43, 51, 0.25)' },
  // The chosen one is larger, and yet keeps clear of its word.
  resting: { transform: [{ scale: 0.9 }] },
});
