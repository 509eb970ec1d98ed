import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { colors, radius } from '../../ui/theme';
import type { CardMarks } from './cardMarks';

const DONE = '#89e026';

const Disc = ({ icon, isOn }: { icon: IconName; isOn: boolean }) => (
  <View style={styles.disc}>
    <Icon name={icon} size={20} color={isOn ? DONE : colors.off} />
  </View>
);
const Corner = ({ place, children }: { place: keyof typeof corners; children: ReactNode }) => (
  <View pointerEvents="none" style={[styles.corner, corners[place]]}>
    {children}
  </View>
);

/** The marks on the picture of a card. */
export function Marks({ marks }: { marks: CardMarks }) {
  const { isHot, isSeen, isBookmarked, work, award } = marks;
  return (
    <>
      {isHot && (
        <Corner place="topLeft">
          <View style={styles.hot} />
          <View style={styles.flame}>
            <Icon name="hot" size={17} color={colors.white} />
          </View>
        </Corner>
      )}
      {isSeen !== undefined && (
        <Corner place={isBookmarked === undefined ? 'topRight' : 'belowBookmark'}>
          <Disc icon="seen" isOn={isSeen} />
        </Corner>
      )}
      {work && (
        <Corner place="bottomLeft">
          <Disc icon={work.isMarked ? 'submissionMarked' : 'submission'} isOn={work.isHandedIn} />
        </Corner>
      )}
      {award && (
        <Corner place="bottomRight">
          <Picture source={award} fit="contain" style={styles.award} />
        </Corner>
      )}
    </>
  );
}

interface BookmarkProps {
  label: string;
  isSet: boolean;
  onPress: () => void;
}
export const BookmarkMark = ({ label, isSet, onPress }: BookmarkProps) => (
  <Tap
    label={label}
    accessibilityState={{ checked: isSet }}
    onPress={onPress}
    give={0.8}
    style={styles.bookmark}
  >
    <Disc icon="bookmark" isOn={isSet} />
  </Tap>
);

const LEG = 40;
const corners = StyleSheet.create({
  topLeft: { top: 0, left: 0 },
  topRight: { top: 7, right: 7 },
  belowBookmark: { top: 43, right: 7 },
  bottomLeft: { bottom: 7, left: 7 },
  bottomRight: { bottom: 7, right: 7 },
});
const styles = StyleSheet.create({
  corner: { position: 'absolute' },
  disc: {
    width: 30,
    height: 30,
    borderRadius: radius.round,
    backgroundColor: 'rgba(255,255,255,0.92)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  hot: {
    width: 0,
    height: 0,
    borderTopWidth: LEG,
    borderTopColor: colors.red,
    borderRightWidth: LEG,
    borderRightColor: 'transparent',
  },
  flame: { position: 'absolute', top: 4, left: 4 },
  award: { width: 34, height: 34 },
  bookmark: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
