/*
 * Lets the user gather photos or films from the device's library and hands the chosen ones back to
 * whoever opened the screen. The device's own window opens at once and again from the first tile;
 * what it gives is added to the grid and, as far as there is room, to the choice. State holds both
 * lists, and the order of the choice gives the numbers on the tiles. The bar above reads that
 * state too, but has to be told when the count changes. A single file skips the grid and is
 * submitted straight away.
 */
import { StyleSheet, View } from 'react-native';
import { whileBusy } from '../../app/busy';
import { shapeIn } from '../../app/layout';
import type { HeaderContext } from '../../app/Screen';
import { askPerson, say } from '../../app/talk';
import { screenPack } from '../../app/texts/common';
import { fileName } from '../../platform/fileTypes';
import { library } from '../../platform/library';
import type { Chosen, LibraryItem, LibraryKind } from '../../platform/library.types';
import { CloseButton } from '../../ui/CloseButton';
import { DoneButton } from '../../ui/Header';
import { Icon } from '../../ui/Icon';
import { GridList } from '../../ui/list/GridList';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius } from '../../ui/theme';
import { Tool, type ToolParams } from '../Tool';

/** A file of the device's library. Its path needn't end as its name does. */
export type Picked = Pick<LibraryItem, 'path' | 'name' | 'type' | 'jpeg'>;
export interface LibraryParams extends ToolParams<Picked[]> {
  /** How many may be chosen. */
  most?: number;
}
/**
 * The chosen are the same objects as in items, since they are found by identity; a copy of an item
 * would look unchosen. Their order is that of choosing.
 */
interface State {
  items: LibraryItem[];
  chosen: LibraryItem[];
}

/**
 * The part after the dot is the kind of library, put together where the phrase is used, so each
 * kind needs its own title, name, remind and nothing.
 */
const texts = screenPack({
  'title.photo': ['請選擇', '请选择', 'Select Photo'],
  'title.video': ['只可單選', '只可单选', 'Single Selection Only'],
  // Names of files say nothing to whoever listens.
  'name.photo': ['第%number%張相片', '第%number%张相片', 'Photo %number%'],
  'name.video': ['第%number%段影片', '第%number%段视频', 'Video %number%'],
  add: ['加入', '添加', 'Add'],
  upload: ['提交', '提交', 'Submit'],
  'remind.photo': [
    '你有已選相片，但仍未提交。是否確定退出？',
    '你有已选相片，但仍未提交。是否确定退出？',
    'You have selected photos but they have not yet been submitted. Do you confirm to exit?',
  ],
  'remind.video': [
    '你有已選影片，但仍未提交。是否確定退出？',
    '你有已选影片，但仍未提交。是否确定退出？',
    'You have selected video but it has not yet been submitted. Do you confirm to exit?',
  ],
  missing: [
    '未能取得全部所選。只存放在雲端的相片和影片，需要網絡才能取用。',
    '没有取到全部所选。只存放在云端的照片和视频，需要网络才能使用。',
    'Not everything could be fetched. Photos and videos that are only in the cloud need a network.',
  ],
  'nothing.photo': ['未有選取相片。', '未有选取相片。', 'No photo selected.'],
  'nothing.video': ['未有選取影片。', '未有选取影片。', 'No video selected.'],
});

/**
 * Tiles in a row, by the shape that shapeIn finds for the window.
 */
const COLUMNS = { phone: 4, phoneAcross: 6, tablet: 4, tabletAcross: 6 };
/** The tile that opens the device's own window. */
const MORE = 'more';

/** The device's photos or films side by side, to choose some of them. */
export abstract class LibraryPicker extends Tool<Picked[], LibraryParams, State> {
  /**
   * Decides which files the device offers and which phrases are used.
   */
  abstract readonly kind: LibraryKind;
  state: State = { items: [], chosen: [] };

  get most(): number {
    return this.params.most ?? 1;
  }

  protected onMount(): void {
    void this.chooseMore();
  }
  componentDidUpdate(_props: object, { chosen }: State): void {
    // The bar above is drawn anew with the parameters.
    const selectedPhotos = this.state.chosen.length;
    // Comparing the counts keeps this from going round in circles, as new parameters update the
    // screen again. The count is enough, because the bar shows nothing else of the choice.
    if (selectedPhotos !== chosen.length) this.navigation.setParams({ selectedPhotos });
  }
  private chooseMore = async (): Promise<void> => {
    // With 9 allowed and 4 chosen, 5 may still come. When it is full the window still opens for 1,
    // which then joins the grid without being chosen.
    const left = Math.max(1, this.most - this.state.chosen.length);
    // A failure counts as nothing found, and so leads back if the grid is empty.
    const choosing = library.choose(this.kind, left).catch(() => ({ items: [] }));
    const given: Chosen | undefined = await (library.takesTime ? whileBusy(this.app, choosing) : choosing);
    // The screen may have been closed while the device's window was open.
    if (!given || this.isClosed) return;
    const { items: found, isIncomplete } = given;
    // Not awaited: what did come is added below while the question is still up.
    if (isIncomplete) void this.tellWhatIsMissing();
    else if (!found.length && !this.state.items.length) return this.navigation.goBack();
    // A single file has been chosen for good in the device's own window.
    const isAll = this.most === 1 && found.length === 1;
    // Works on the state of that moment, as time has passed since the window opened. submit reads
    // the choice from the state, so it may run only once this has been applied.
    this.setState(
      ({ items, chosen }) => ({
        items: [...items, ...found],
        chosen: isAll ? found : [...chosen, ...found].slice(0, this.most),
      }),
      isAll ? this.submit : undefined,
    );
  };

  /** Whoever can't choose it again now is back where they were, unless something has come. */
  private async tellWhatIsMissing(): Promise<void> {
    // By the time of the answer the grid holds whatever came, so an empty one means that there is
    // nothing to stay for.
    const answer = await askPerson(this.app, texts, 'missing', ['retry', 'iGotIt']);
    if (answer === 'retry') await this.chooseMore();
    else if (!this.state.items.length && !this.isClosed) this.navigation.goBack();
  }

  /**
   * Taking one away moves the later ones up: without the second of three, the third becomes number
   * 2. When the choice is full, a tap on another tile changes nothing, also where only one is
   * allowed.
   */
  private toggle = (item: LibraryItem): void =>
    this.setState(({ chosen }) => {
      if (chosen.includes(item)) return { chosen: chosen.filter((one) => one !== item) };
      return chosen.length < this.most ? { chosen: [...chosen, item] } : null;
    });
  submit = (): void => {
    const { chosen } = this.state;
    if (!chosen.length) return void askPerson(this.app, texts, `nothing.${this.kind}`);
    // Passes on only what Picked promises. An empty name is replaced by one taken from the path.
    this.finish(
      chosen.map(({ path, name, type, jpeg }) => ({ path, name: name || fileName(path), type, jpeg })),
    );
  };
  /**
   * Asks only when there is a choice to lose.
   */
  leave = async (): Promise<void> => {
    const isSure =
      !this.state.chosen.length ||
      (await askPerson(this.app, texts, `remind.${this.kind}`, ['yes', 'no'])) === 'yes';
    if (isSure) this.navigation.goBack();
  };

  static navigationOptions = ({ app, screen }: HeaderContext<LibraryPicker>) => {
    // Until there is a screen, there is no state to draw the bar from.
    if (!screen) return {};
    const { kind, most, state } = screen;
    // Two of three photos give (2/3). A single film has no count, as its title already says that
    // only one can be chosen.
    const count = most > 1 || kind === 'photo' ? `(${state.chosen.length}/${most})` : '';
    return {
      title: say(app, texts, `title.${kind}`),
      left: <CloseButton onPress={screen.leave} />,
      right: (
        <DoneButton
          text={`${say(app, texts, 'upload')}${count}`}
          color={state.chosen.length ? undefined : colors.inkFaint}
          onPress={screen.submit}
        />
      ),
    };
  };

  render() {
    const { items, chosen } = this.state;
    const { screenWidth } = this.app.state;
    const columns = COLUMNS[shapeIn(this.app.state)];
    // The 2 is the edge of 1 on either side. A window of 400 with 4 columns gives 398 / 4 = 99.5,
    // rounded down to 99 so that a row never gets wider than the window.
    const cell = Math.floor((screenWidth - 2) / columns);
    return (
      <View style={styles.ground}>
        <GridList<LibraryItem | typeof MORE>
          rows={[MORE, ...items]}
          columns={columns}
          cell={cell}
          edge={1}
          heightOf={() => cell}
          draw={(row) =>
            row === MORE ? (
              <MoreTile label={say(this.app, texts, 'add')} onPress={this.chooseMore} />
            ) : (
              <Tile
                item={row}
                label={say(this.app, texts, `name.${this.kind}`, { number: items.indexOf(row) + 1 })}
                place={chosen.indexOf(row) + 1}
                several={this.most > 1}
                onPress={() => this.toggle(row)}
              />
            )
          }
        />
      </View>
    );
  }
}

interface TileProps {
  item: LibraryItem;
  label: string;
  /** The how manieth it has been chosen; 0 if not. */
  place: number;
  /**
   * Where only one can be chosen, a check takes the place of the number.
   */
  several: boolean;
  onPress: () => void;
}
/**
 * An item without a picture of its own shows the video camera instead. The ring in the corner is
 * drawn on unchosen tiles too, and is filled once they are chosen.
 */
const Tile = ({ item, label, place, several, onPress }: TileProps) => (
  <Tap label={label} aria-selected={place > 0} onPress={onPress} style={styles.tile}>
    <Picture source={item.picture || pictures.toolVideoCamera} style={StyleSheet.absoluteFill} />
    <View style={[styles.mark, place > 0 && styles.chosen]}>
      {place > 0 &&
        (several ? (
          <Txt bold kind="small" color={colors.white}>
            {place}
          </Txt>
        ) : (
          <Icon name="check" size={16} color={colors.white} />
        ))}
    </View>
  </Tap>
);
const MoreTile = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Tap label={label} onPress={onPress} style={[styles.tile, styles.more]}>
    <Icon name="add" size={48} color={colors.greenDark} />
  </Tap>
);

/**
 * The picture fills its tile to the edges, so the hidden overflow is what rounds its corners. The
 * radius of mark is half its size, which makes it a circle.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.white },
  tile: { flex: 1, margin: 2, borderRadius: radius.s, overflow: 'hidden' },
  more: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.greenPale },
  mark: {
    position: 'absolute',
    right: 6,
    bottom: 6,
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { backgroundColor: colors.blueDark },
});
