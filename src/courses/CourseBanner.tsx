import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CourseRecord, Language } from '../api/records';
import { isLow } from '../app/layout';
import { textOf } from '../app/pack';
import { grown } from '../ui/letters';
import { Picture } from '../ui/Picture';
import { RoundButton } from '../ui/RoundButton';
import { useShortPhone, useTightWords } from '../ui/shape';
import { Txt } from '../ui/Txt';
import { colors, darkOf, radius, space } from '../ui/theme';
import { EDGE, isPhoneUpright, type ScreenSize } from './gridOf';
import { localDescription, localName } from './localText';
import { courseTexts } from './texts';

/** What the introduction of a course is opened with, beside the opener's own parameters. */
export interface Introduction {
  videos: [string];
  descs: [string];
  fullscreen: false;
}
interface CourseBannerProps {
  /** As much of the course as is known. */
  course: Partial<CourseRecord>;
  picture?: string;
  /** A category's picture stands in a square, a course's in a circle. */
  isRound?: boolean;
  isSchoolBased: boolean;
  screen: ScreenSize;
  language: Language;
  /** Blue with a parent, green for a child alone. */
  color: string;
  onInfo: (introduction: Introduction) => void;
  /** One of the family's animals looks in. */
  friend?: number;
  /** Stands under the words, or beside them where there is little height. */
  children?: ReactNode;
}

/** So wide is a phone on which two buttons find room beside the picture. */
const ROOMY = 380;

/** Says which courses these are: one low line on a phone that is held across. */
export function CourseBanner(props: CourseBannerProps) {
  const { course, picture, isRound, isSchoolBased, screen, language, color, onInfo, friend, children } =
    props;
  const low = isLow(screen);
  const isShort = useShortPhone();
  const hasLargeLetters = useTightWords();
  const upright = isPhoneUpright(screen);
  const isTight = upright && screen.screenWidth < grown(ROOMY);
  const side = low ? 36 : isTight ? 56 : upright ? 84 : screen.orientation === 'portrait' ? 96 : 76;
  const description = localDescription(course, language).trim();
  const introduce = () => onInfo({ videos: [course.video || ''], descs: [description], fullscreen: false });
  const looksOver = friend && upright && !isTight;
  return (
    <View style={[styles.band, low && styles.low, { backgroundColor: color }]}>
      <View style={[styles.hill, { left: side + space.l, backgroundColor: darkOf(color) }]} />
      <View style={styles.side}>
        {looksOver && <Picture source={friend} fit="contain" style={styles.above} />}
        <View style={[styles.frame, low && styles.thin, { borderRadius: isRound ? radius.round : radius.m }]}>
          <Picture
            source={picture || undefined}
            style={{ width: side, height: side, borderRadius: isRound ? side : radius.m - 4 }}
          />
        </View>
      </View>
      <View style={[styles.words, low && styles.least, !children && styles.beforeInfo]}>
        <Txt
          accessibilityRole="header"
          inBar={low}
          bold
          kind={low ? 'body' : 'title'}
          lines={low ? 1 : 3}
          color={colors.white}
          // Beside the button; without others, or in a line with them, the whole column is.
          style={children && !low ? styles.beforeInfo : undefined}
        >
          {localName(course, language)}
        </Txt>
        {description && !isShort && !hasLargeLetters ? (
          <Txt
            even
            inBar={low}
            kind={low ? 'tiny' : 'small'}
            lines={low ? 1 : isSchoolBased ? 3 : 4}
            color={colors.white}
          >
            {description}
          </Txt>
        ) : null}
        {!low && !isTight && children}
      </View>
      {low && children}
      {isTight && children && <View style={styles.below}>{children}</View>}
      {friend && !upright ? (
        <Picture source={friend} fit="contain" style={low ? styles.lowFriend : styles.friend} />
      ) : null}
      {(description || course.video) && (
        <RoundButton
          icon="info"
          label={textOf(courseTexts, language, 'info')}
          color={colors.white}
          onPress={introduce}
          style={!low && styles.info}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexWrap: 'wrap',
    margin: 2 * EDGE,
    marginBottom: EDGE,
    paddingHorizontal: space.m,
    paddingVertical: space.m,
    borderRadius: radius.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    overflow: 'hidden',
  },
  low: { flexWrap: 'nowrap', height: 48, marginVertical: 2, paddingVertical: 0, paddingRight: space.xs },
  // White words can be read on it.
  hill: { position: 'absolute', top: -60, bottom: -60, right: -200, borderRadius: 200 },
  side: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  frame: { padding: 4, backgroundColor: colors.white },
  thin: { padding: 2 },
  above: { width: 66, height: 72, marginTop: -space.s, marginBottom: -32 },
  words: { flex: 1, gap: 2 },
  least: { minWidth: 96 },
  beforeInfo: { paddingRight: 32 },
  below: { width: '100%' },
  info: { position: 'absolute', top: 2, right: 2 },
  friend: { width: 120, height: 130, alignSelf: 'flex-start', marginRight: 48, marginBottom: -60 },
  lowFriend: { width: 48, height: 52, alignSelf: 'flex-start', marginTop: 4 },
});
