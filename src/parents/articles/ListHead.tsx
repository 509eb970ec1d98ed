/*
 * Draws what stands above a list of articles: a banner with an info button, the tabs of the parts
 * where there are some, and the choice between all, unfinished and finished articles. It keeps no
 * state: the chosen part, the count and the filter come in as props, and each tap goes back to the
 * owner through a callback.
 */
import { StyleSheet, View } from 'react-native';
import type { ArticleMenuRecord, Id } from '../../api/records';
import type { App } from '../../app/App';
import { isLow } from '../../app/layout';
import { say } from '../../app/talk';
import { Picture } from '../../ui/Picture';
import { RoundButton } from '../../ui/RoundButton';
import { Segments } from '../../ui/Segments';
import { colors, radius, shadow, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { PartTabs } from './PartTabs';
import type { ReadFilter } from './reading';
import { listTexts } from './texts';

/**
 * The keys are those that thoseOf compares with is_ceo_done: 'N' keeps the unfinished, 'Y' the
 * finished, and the empty one is falsy there and so lets every article through.
 */
const FILTERS: { key: ReadFilter; text: keyof typeof listTexts; color: string }[] = [
  { key: '', text: 'allArticle', color: colors.blue },
  { key: 'N', text: 'unreadArticle', color: colors.orange },
  { key: 'Y', text: 'readArticle', color: colors.green },
];

interface Props {
  app: App;
  banner?: string | null;
  /** None where a cover has no parts to choose from. */
  parts: ArticleMenuRecord[];
  chosen: Id;
  /** How many articles the chosen part shows. */
  count: number;
  filter: ReadFilter;
  onAbout: () => void;
  onPart: (id: Id) => void;
  onFilter: (filter: ReadFilter) => void;
}
/** Lies above the articles and moves with them, so that on a low screen they have all the room. */
export function ListHead(props: Props) {
  const { app, banner, parts, chosen, count, filter, onAbout, onPart, onFilter } = props;
  const { screenWidth, orientation } = app.state;
  // The banner is as wide as the screen, so its height is a share of that width, and a smaller
  // share on a low screen. A portrait screen 800 wide that isn't low gives 800 / 8 = 100; one 390
  // wide gives 48.75 and is lifted to 52.
  const part = isLow(app.state) ? 13 : orientation === 'portrait' ? 8 : 9;
  const height = Math.max(screenWidth / part, LOWEST);
  // With an inset at either side the banner becomes a card with margins and round corners; with
  // none it runs from edge to edge.
  const { left, right } = useWindow().insets;
  return (
    <View style={styles.head}>
      <View style={[styles.banner, left + right > 0 && styles.card]}>
        <Picture source={banner} style={{ width: '100%', height }} />
        <RoundButton
          icon="info"
          label={say(app, listTexts, 'about')}
          color={colors.blueDark}
          fill={colors.white}
          onPress={onAbout}
          style={styles.about}
        />
      </View>
      {parts.length > 0 && <PartTabs parts={parts} chosen={chosen} count={count} onChoose={onPart} />}
      <View style={styles.filter}>
        <Segments
          isLow
          items={FILTERS.map(({ key, text, color }) => ({ key, color, text: say(app, listTexts, text) }))}
          chosen={filter}
          onChoose={onFilter}
        />
      </View>
    </View>
  );
}
/** Room for the button on it. */
const LOWEST = 52;

const styles = StyleSheet.create({
  head: { gap: space.s, paddingBottom: 6 },
  banner: { backgroundColor: colors.white },
  // Beside an island it can't go on to the edge.
  card: { marginHorizontal: space.m, borderRadius: radius.m, overflow: 'hidden' },
  about: { position: 'absolute', top: 4, right: space.s, borderRadius: radius.round, ...shadow.soft },
  filter: { marginHorizontal: space.m },
});
