import { memo, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CourseMenuRecord, Language } from '../../api/records';
import type { App } from '../../app/App';
import type { AppState } from '../../app/state';
import type { Grid } from '../../ui/bestGrid';
import { Icon } from '../../ui/Icon';
import { grown } from '../../ui/letters';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useTightWords } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { accentOf, colors, darkOf, radius, size, space, touch } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { homeText } from '../texts';
import { categoryName, categoryPicture } from './categoryOrder';

/** Large pictures have large names, which one line is enough for; below small ones there is room for two. */
const nameKind = (side: number) =>
  side > grown(150) ? 'body' : side > grown(104, size.small) ? 'small' : 'tiny';
const nameHeight = (side: number, lines = 2): number => {
  const kind = nameKind(side);
  return kind === 'tiny' ? grown(17 * lines, size.tiny) : grown(size[kind] * 1.5, size[kind]);
};
/** The longest word of a name. */
const WORD = 62;
/** Chinese names are short: where none needs a second line, none is left free for it. */
function linesOf(names: string[], width: number): number {
  const letters = (name: string) =>
    [...name].reduce((sum, letter) => sum + (letter > '\u2e80' ? 1 : 0.65), 0);
  return Math.max(...names.map(letters)) * grown(size.tiny, size.tiny) > width - 4 ? 2 : 1;
}

type Screen = Pick<AppState, 'orientation' | 'isTablet' | 'screenWidth'>;
const usualColumns = ({ isTablet, orientation }: Screen): number =>
  isTablet ? (orientation === 'portrait' ? 7 : 9) : 5;
const columnsInLine = (held: Screen): number =>
  Math.min(usualColumns(held), Math.floor(held.screenWidth / grown(WORD, size.tiny)));
/** Large names need wider tiles, but no larger pictures: those would take the place of the lessons. */
const pictureInLine = (held: Screen): number => Math.floor(held.screenWidth / usualColumns(held));
/** The animals, which look on from below the open tiles: a low phone has less room for them. */
const friendsIn = ({ safeScreenHeight }: AppState): number => Math.min(95, safeScreenHeight * 0.12);
/** All of them fill the screen, as large as it allows. */
function openGrid({ state }: App, count: number): Grid {
  const { screenWidth, safeScreenHeight } = state;
  const height = safeScreenHeight - touch - space.l - friendsIn(state);
  const least = Math.floor(screenWidth / columnsInLine(state));
  const linesOf = (side: number) => Math.ceil(Math.max(count, 1) / Math.floor(screenWidth / side));
  let width = screenWidth;
  while (width > least && linesOf(width) * (width + nameHeight(width)) > height) width--;
  return { columns: Math.ceil(count / linesOf(width)), width };
}

interface Choice {
  app: App;
  categories: CourseMenuRecord[];
  chosen: string;
  onChoose: (category: CourseMenuRecord) => void;
}
interface Props extends Choice {
  isOpen: boolean;
  onToggle: () => void;
}
/** The categories in one line that can be pushed up and down, or opened to see them all. */
export function Categories({ app, categories, chosen, isOpen, onToggle, onChoose }: Props) {
  const { state } = app;
  const accent = darkOf(accentOf(state));
  const isTight = useTightWords();
  const toggle = homeText(app, isOpen ? 'retract' : 'expand');
  const columns = columnsInLine(state);
  const grid = isOpen
    ? openGrid(app, categories.length)
    : { columns, width: Math.floor(state.screenWidth / columns) };
  const picture = isOpen ? grid.width : pictureInLine(state);
  return (
    <View style={isOpen && styles.open}>
      <Tap
        label={toggle}
        accessibilityState={{ expanded: isOpen }}
        onPress={onToggle}
        give={0.98}
        style={styles.bar}
      >
        <Txt bold inBar={isTight} kind="small">
          {homeText(app, 'category')}
        </Txt>
        <View style={styles.toggle}>
          <Txt bold inBar={isTight} kind="small" color={accent}>
            {toggle}
          </Txt>
          <Icon name={isOpen ? 'up' : 'down'} size={18} color={accent} />
        </View>
      </Tap>
      <Tiles
        // Columns may change when the device turns.
        key={`${state.orientation}${isOpen}`}
        {...{ categories, chosen, isOpen, onChoose }}
        {...grid}
        picture={picture}
        language={state.language}
        friends={friendsIn(state)}
      />
    </View>
  );
}

/** Width of the categories where they stand beside the courses. */
export const RAIL = 84;
const RAIL_TILE = 66;
/** All categories one below the other, for a phone that is held across. */
export function CategoryRail({ app, categories, chosen, onChoose }: Choice) {
  const view = useRef<ScrollView>(null);
  const { left } = useWindow().insets;
  const place = categories.findIndex(({ id }) => `${id}` === chosen);
  const height = RAIL_TILE + nameHeight(RAIL_TILE);
  // The one above stays in view, and with it that there is more.
  useEffect(() => view.current?.scrollTo({ y: Math.max(0, place - 0.5) * height }), [place, height]);
  return (
    <ScrollView
      ref={view}
      accessibilityRole="tablist"
      showsVerticalScrollIndicator={false}
      style={[styles.rail, { width: RAIL + left, marginLeft: -left }]}
      contentContainerStyle={[styles.railed, { paddingLeft: left }]}
    >
      {categories.map((category) => (
        <View key={category.id} style={{ height }}>
          <Tile
            {...{ category, onChoose }}
            side={RAIL_TILE}
            picture={RAIL_TILE}
            language={app.state.language}
            isChosen={`${category.id}` === chosen}
          />
        </View>
      ))}
    </ScrollView>
  );
}

interface TilesProps extends Omit<Props, 'app' | 'onToggle'>, Grid {
  /** How high a picture is, with the space around it. */
  picture: number;
  language: Language;
  /** How high the animals are. */
  friends: number;
}
function Tiles(props: TilesProps) {
  const { categories, chosen, isOpen, onChoose, columns, width: side, picture, language, friends } = props;
  const view = useRef<ScrollView>(null);
  const names = categories.map(({ name }) => categoryName(name, language));
  const height = picture + nameHeight(picture, isOpen ? 2 : linesOf(names, side));
  const line = Math.floor(categories.findIndex(({ id }) => `${id}` === chosen) / columns);
  useEffect(() => {
    if (!isOpen) view.current?.scrollTo({ y: Math.max(0, line) * height });
  }, [isOpen, line, height]);

  const lines = Array.from({ length: Math.ceil(categories.length / columns) }, (_, place) =>
    categories.slice(place * columns, (place + 1) * columns),
  );
  return (
    <ScrollView
      ref={view}
      accessibilityRole="tablist"
      pagingEnabled={!isOpen}
      showsVerticalScrollIndicator={false}
      style={isOpen ? styles.all : { height, flexGrow: 0 }}
      contentContainerStyle={isOpen && styles.filled}
    >
      {lines.map((tiles) => (
        <View key={tiles[0].id} style={[styles.line, { height }]}>
          {tiles.map((category) => (
            <Tile
              key={category.id}
              {...{ category, side, picture, language, onChoose }}
              isChosen={`${category.id}` === chosen}
            />
          ))}
        </View>
      ))}
      {isOpen && (
        <View style={styles.rest}>
          <Picture
            source={pictures.fourAnimals as number}
            fit="contain"
            style={{ width: '100%', height: friends }}
          />
        </View>
      )}
    </ScrollView>
  );
}

interface TileProps {
  category: CourseMenuRecord;
  side: number;
  picture: number;
  language: Language;
  isChosen: boolean;
  onChoose: (category: CourseMenuRecord) => void;
}
const Tile = memo(function Tile({ category, side, picture, language, isChosen, onChoose }: TileProps) {
  const name = categoryName(category.name, language);
  const disc = picture - 20;
  const kind = nameKind(picture);
  return (
    <Tap
      label={name}
      accessibilityRole="tab"
      accessibilityState={{ selected: isChosen }}
      onPress={() => onChoose(category)}
      give={0.9}
      style={[styles.tile, { width: side }]}
    >
      <View style={[styles.ring, isChosen && styles.outer]}>
        <View style={[styles.ring, isChosen ? styles.inner : styles.still]}>
          <View style={[styles.disc, { width: disc, height: disc }]}>
            {category.status === 'VALID' && (
              <Picture source={categoryPicture(category.file)} fit="contain" style={styles.picture} />
            )}
          </View>
        </View>
      </View>
      <Txt
        room={side / WORD}
        bold={isChosen}
        center
        lines={kind === 'tiny' ? 2 : 1}
        kind={kind}
        color={isChosen ? colors.orangeDark : colors.inkSoft}
        style={styles.name}
      >
        {name}
      </Txt>
    </Tap>
  );
});

const styles = StyleSheet.create({
  open: { flex: 1, backgroundColor: colors.white },
  rail: { flexGrow: 0, backgroundColor: colors.white },
  railed: { alignItems: 'center', paddingVertical: space.xs },
  bar: {
    minHeight: touch,
    paddingHorizontal: space.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  all: { flex: 1 },
  filled: { flexGrow: 1 },
  rest: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', paddingTop: space.l },
  line: { flexDirection: 'row', alignSelf: 'center' },
  tile: { alignItems: 'center' },
  ring: { borderWidth: 3, borderColor: 'transparent', borderRadius: radius.round },
  outer: { borderColor: '#ffd08a' },
  inner: { borderColor: '#ff8c00' },
  still: { borderColor: colors.line },
  disc: { borderRadius: radius.round, overflow: 'hidden', backgroundColor: colors.white },
  picture: { width: '100%', height: '100%' },
  name: { width: '100%', paddingHorizontal: 2 },
});
