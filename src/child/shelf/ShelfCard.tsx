import { useCallback } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { CourseItemRecord, Language } from '../../api/records';
import { ownName } from '../../courses/localText';
import { WaitingMark } from '../../courses/PictureMarks';
import { datesOf } from '../../courses/publishWindow';
import { Icon } from '../../ui/Icon';
import { inPlace } from '../../ui/motion';
import { Picture } from '../../ui/Picture';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { ListTap } from '../ListTap';
import type { Obstacle } from '../pictures';
import { Celebration } from './Celebration';
import { KindSign, SIGN, SMALL_SIGN } from './KindSign';
import { cardPicture } from './Passage';
import { cardNameHeight } from './sizes';
import type { WelcomeBack } from './WelcomeBack';

export interface ShelfCardProps {
  row: CourseItemRecord;
  language: Language;
  /** Of the home in which it lies. */
  category?: string;
  /** The courses of a school say when they are on. */
  hasDates: boolean;
  /** Its name needs all the room that there is. */
  isSmall: boolean;
  isTiny: boolean;
  /** Why a child can't play it. */
  obstacle?: Obstacle;
  /** The child has seen it. */
  hasStar: boolean;
  /** Something that was made for it is still on this device. */
  isWaiting: boolean;
  /** While a child is welcomed back: whether this is the card that it has played. */
  welcome?: { by: WelcomeBack; isPlayed: boolean };
  /** While a friend points at it: how large it is. */
  nod?: Animated.Value;
  onOpen: (row: CourseItemRecord) => void;
  /** Where its picture is; nowhere when it goes. */
  onPlace: (row: CourseItemRecord, picture: View | null) => void;
}

/** A big picture to tap, and its name below. */
export function ShelfCard(props: ShelfCardProps) {
  const {
    row,
    language,
    category,
    hasDates,
    isSmall,
    isTiny,
    obstacle,
    hasStar,
    isWaiting,
    welcome,
    nod,
    onOpen,
    onPlace,
  } = props;
  const name = ownName(row, language);
  const sign = isSmall ? SMALL_SIGN : SIGN;
  const dates = hasDates && row.type === 'COURSE' && datesOf(row);
  // Told once, not at each drawing: whoever hears of it asks the cloud.
  const keepPlace = useCallback((picture: View | null) => onPlace(row, picture), [row, onPlace]);
  return (
    <Animated.View
      style={[
        styles.place,
        inPlace,
        welcome && moved(welcome),
        nod && { transform: [{ scale: nod }], zIndex: 1 },
      ]}
    >
      <ListTap label={name} give={1.05} onPress={() => onOpen(row)} style={styles.card}>
        <View ref={keepPlace} style={styles.picture}>
          <Picture source={cardPicture(row)} />
          {dates ? (
            <Txt bold center inBar={isTiny} kind="tiny" lines={2} color={colors.inkSoft} style={styles.dates}>
              {dates.replace('-', ' - ')}
            </Txt>
          ) : null}
        </View>
        <View style={[styles.strip, { minHeight: cardNameHeight(), paddingLeft: sign + 2 * space.xs }]}>
          <Txt bold lines={4} inBar={isTiny} kind={isSmall ? 'small' : 'body'}>
            {name}
          </Txt>
          {category && (
            <Txt kind="tiny" lines={2} inBar={isTiny} color={colors.inkSoft}>
              {category}
            </Txt>
          )}
        </View>
        <KindSign
          row={row}
          obstacle={obstacle}
          size={sign}
          style={[styles.sign, { bottom: (cardNameHeight() - sign) / 2 }]}
        />
        {hasStar && !isWaiting && <SeenStar />}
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

/** For a lesson that a child has seen. */
const SeenStar = () => (
  <View style={styles.star}>
    <Icon name="star" size={24} color={colors.star} />
  </View>
);

/** Darkens what isn't in the light. */
export const Shade = ({ light }: { light: Animated.Value }) => (
  <Animated.View
    pointerEvents="none"
    style={[styles.veil, { opacity: light.interpolate({ inputRange: [0, 1], outputRange: [0, 0.35] }) }]}
  />
);

function moved({ by: { light, swing }, isPlayed }: { by: WelcomeBack; isPlayed: boolean }) {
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
  picture: { flex: 1 },
  // A long name takes some of the picture.
  strip: { justifyContent: 'center', paddingRight: space.xs },
  // It stands on the strip, and leaves the picture to whoever is in it.
  sign: { position: 'absolute', left: space.xs },
  dates: {
    position: 'absolute',
    right: space.xs,
    bottom: space.xs,
    paddingHorizontal: space.s,
    borderRadius: radius.m,
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
  star: {
    position: 'absolute',
    top: space.xs,
    right: space.xs,
    padding: space.xs,
    borderRadius: radius.round,
    backgroundColor: colors.white,
  },
  waiting: { position: 'absolute', top: space.xs, right: space.xs },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.black },
});
