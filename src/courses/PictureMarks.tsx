/*
 * Draws the small marks that lie on a card's picture. PictureMarks decides from CardMarks which of
 * them appear and in which corner, and Disc gives the round ones their common look. BookmarkMark
 * is drawn apart from PictureMarks because it can be pressed; PictureMarks only keeps the top
 * right corner free for it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../ui/Icon';
import { Picture } from '../ui/Picture';
import { Tap } from '../ui/Tap';
import { childTouch, colors, radius, shadow } from '../ui/theme';
import type { CardMarks } from './cardMarks';

const DONE = '#89e026';
const WAITING = '#ffd27a';

/**
 * isWaiting wins over isOn: its style comes later in the list, and its colour is asked for first.
 */
interface DiscProps {
  icon: IconName;
  isOn?: boolean;
  isWaiting?: boolean;
  style?: StyleProp<ViewStyle>;
}
/** Filled once it is so; before that it can still be seen. */
const Disc = ({ icon, isOn, isWaiting, style }: DiscProps) => (
  <View style={[styles.disc, isOn && styles.on, isWaiting && styles.waiting, style]}>
    <Icon
      name={icon}
      size={20}
      color={isWaiting ? colors.orangeDark : isOn ? colors.greenDark : colors.inkFaint}
    />
  </View>
);

/** Something that was made for it is still on this device. */
export const WaitingMark = ({ style }: Pick<DiscProps, 'style'>) => (
  <Disc icon="scheduled" isWaiting style={style} />
);

/** The marks on the picture of a card. */
export function PictureMarks({ marks }: { marks: CardMarks }) {
  // Undefined and false differ here. Without isSeen there is no disc, while false draws a faint
  // one. isBookmarked only places that disc: true or false moves it down, undefined leaves it in
  // the corner. Waiting and work share the bottom left corner, so work is drawn only where nothing
  // waits.
  const { isHot, isSeen, isBookmarked, work, award, isWaiting } = marks;
  return (
    <>
      {isHot && (
        <>
          <View style={styles.hot} />
          <View style={styles.flame}>
            <Icon name="hot" size={17} color={colors.white} />
          </View>
        </>
      )}
      {isSeen !== undefined && (
        <Disc
          icon={isSeen ? 'seen' : 'ellipse'}
          isOn={isSeen}
          style={isBookmarked === undefined ? styles.topRight : styles.belowBookmark}
        />
      )}
      {isWaiting && <WaitingMark style={styles.bottomLeft} />}
      {work && !isWaiting && (
        <Disc
          icon={work.isMarked ? 'submissionMarked' : work.isHandedIn ? 'submitted' : 'submission'}
          isOn={work.isHandedIn}
          style={styles.bottomLeft}
        />
      )}
      {award && <Picture source={award} fit="contain" style={styles.award} />}
    </>
  );
}

interface BookmarkProps {
  label: string;
  isSet: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}
/** Small to look at, and easy to hit. */
export const BookmarkMark = ({ label, isSet, onPress, style }: BookmarkProps) => (
  <Tap
    label={label}
    accessibilityRole="checkbox"
    accessibilityState={{ checked: isSet }}
    onPress={onPress}
    give={0.8}
    style={[styles.bookmark, style]}
  >
    <Disc icon={isSet ? 'bookmark' : 'bookmarkEmpty'} isOn={isSet} />
  </Tap>
);

/**
 * Also used to place belowBookmark: 7 + 34 + 5 puts it 46 from the top, which leaves 5 between it
 * and a bookmark disc in the corner.
 */
const DISC = 34;
/**
 * The hot mark is a box without width or height, so only its borders show. The red top one meets
 * the transparent right one along a slant, which leaves a red triangle with legs of 40.
 */
const LEG = 40;
const GAP = 7;
const corner = { position: 'absolute' } as const;
const styles = StyleSheet.create({
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: radius.round,
    backgroundColor: 'rgba(255,255,255,0.94)',
    alignItems: 'center',
    justifyContent: 'center',
    ...shadow.soft,
  },
  on: { backgroundColor: DONE },
  waiting: { borderWidth: 3, borderColor: colors.white, backgroundColor: WAITING },
  topRight: { ...corner, top: GAP, right: GAP },
  belowBookmark: { ...corner, top: GAP + DISC + 5, right: GAP },
  bottomLeft: { ...corner, bottom: GAP, left: GAP },
  award: { ...corner, bottom: GAP, right: GAP, width: 44, height: 44, borderRadius: radius.s },
  hot: {
    ...corner,
    width: 0,
    height: 0,
    borderTopWidth: LEG,
    borderTopColor: colors.red,
    borderRightWidth: LEG,
    borderRightColor: 'transparent',
  },
  flame: { ...corner, top: 4, left: 4 },
  bookmark: {
    width: childTouch,
    height: childTouch,
    alignItems: 'flex-end',
    padding: GAP,
  },
});
