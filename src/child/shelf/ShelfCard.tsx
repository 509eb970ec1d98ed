import { Animated, StyleSheet, View } from 'react-native';
import type { CourseItemRecord, Language } from '../../api/records';
import { localName } from '../../courses/localText';
import { WaitingMark } from '../../courses/Marks';
import { dayOf } from '../../courses/publishWindow';
import { gradient } from '../../ui/gradient';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { ListTap } from '../ListTap';
import { childPictures } from '../pictures';
import { Celebration } from './Celebration';
import { KindSign } from './KindSign';
import type { Welcome } from './Welcome';

export interface ShelfCardProps {
  row: CourseItemRecord;
  language: Language;
  /** Below the name. */
  caption?: string;
  /** The courses of a school say when they are on. */
  hasDates: boolean;
  isPlayable: boolean;
  /** Something that was made for it is still on this device. */
  isWaiting: boolean;
  /** While a child is welcomed back: whether this is the card that it has played. */
  welcome?: { by: Welcome; isPlayed: boolean };
  onOpen: (row: CourseItemRecord) => void;
}

/** A big picture to tap. */
export function ShelfCard(props: ShelfCardProps) {
  const { row, language, caption, hasDates, isPlayable, isWaiting, welcome, onOpen } = props;
  const name = localName(row, language);
  const dates = hasDates && row.type === 'COURSE' && datesOf(row);
  return (
    <Animated.View style={[styles.place, welcome && moved(welcome)]}>
      <ListTap label={name} give={1.05} onPress={() => onOpen(row)} style={styles.card}>
        <Picture source={row.bg_file || row.file} style={StyleSheet.absoluteFill} />
        <View style={styles.foot}>
          <Txt bold lines={2} color={colors.white} style={styles.name}>
            {name}
          </Txt>
          {[caption, dates].map((line) =>
            line ? (
              <Txt key={line} kind="tiny" lines={1} color="rgba(255,255,255,0.85)">
                {line}
              </Txt>
            ) : null,
          )}
        </View>
        {row.type === 'COURSE' && (
          <Picture source={childPictures.folder} fit="contain" style={styles.folder} />
        )}
        {row.type === 'RESOURCE' && row.is_seen === 'Y' && !isWaiting && (
          <View style={styles.seen}>
            <Icon name="check" size={20} color={colors.green} />
          </View>
        )}
        {!isPlayable && <View style={[styles.veil, styles.forParents]} />}
        {row.type === 'RESOURCE' && <KindSign row={row} needsParents={!isPlayable} />}
        {isWaiting && <WaitingMark style={styles.waiting} />}
        {welcome &&
          (welcome.isPlayed ? (
            <Celebration opacity={welcome.by.light} />
          ) : (
            <Shade light={welcome.by.light} />
          ))}
      </ListTap>
    </Animated.View>
  );
}

/** 2024/01/02 - 2024/06/30 */
function datesOf({ publish_time, end_time }: CourseItemRecord): string {
  const [start, end] = [publish_time, end_time].map((time) => dayOf(time).replaceAll('-', '/'));
  return start && end ? `${start} - ${end}` : start;
}

/** Darkens what isn't in the light. */
export const Shade = ({ light }: { light: Animated.Value }) => (
  <Animated.View
    pointerEvents="none"
    style={[styles.veil, { opacity: light.interpolate({ inputRange: [0, 1], outputRange: [0, 0.7] }) }]}
  />
);

function moved({ by: { light, swing }, isPlayed }: { by: Welcome; isPlayed: boolean }) {
  const scale = light.interpolate({ inputRange: [0, 1], outputRange: [1, isPlayed ? 1.05 : 0.85] });
  if (!isPlayed) return { transform: [{ scale }] };
  const turnedBy = (degrees: number) =>
    swing.interpolate({ inputRange: [-1, 1], outputRange: [`${-degrees}deg`, `${degrees}deg`] });
  return {
    transform: [{ perspective: 800 }, { scale }, { rotateY: turnedBy(25) }, { rotateZ: turnedBy(3) }],
    zIndex: 1,
  };
}

const styles = StyleSheet.create({
  place: { flex: 1, padding: space.s },
  card: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: 5,
    borderColor: colors.white,
    borderRadius: radius.l + 4,
    backgroundColor: colors.white,
    boxShadow: '0 4px 12px rgba(43, 70, 43, 0.22)',
  },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 35,
    paddingBottom: space.s,
    paddingHorizontal: space.m,
    ...gradient('rgba(0,0,0,0), rgba(0,0,0,0.75)'),
  },
  name: { fontSize: 18, lineHeight: 23 },
  folder: { position: 'absolute', top: 5, left: 5, width: 50, height: 50 },
  seen: {
    position: 'absolute',
    top: space.s,
    right: space.s,
    padding: 7,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  waiting: { position: 'absolute', top: space.s, right: space.s },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.black },
  forParents: { opacity: 0.35 },
});
