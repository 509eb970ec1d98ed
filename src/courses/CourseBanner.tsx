import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CourseRecord, Language } from '../api/records';
import { textOf } from '../app/pack';
import { Picture } from '../ui/Picture';
import { RoundButton } from '../ui/RoundButton';
import { Txt } from '../ui/Txt';
import { colors, radius, space } from '../ui/theme';
import { isPhoneUpright, type ScreenSize } from './gridOf';
import { localDescription, localName } from './localText';
import { courseTexts } from './texts';

/** What the introduction of a course is opened with, beside the opener's own parameters. */
export interface Introduction {
  videos: [string];
  descs: [string];
  fullscreen: false;
}
export interface CourseBannerProps {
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
  /** Stands under the words. */
  children?: ReactNode;
}

/** Parts of the width that the band is high, and the picture wide. */
function measures(screen: ScreenSize): { height: number; picture: number } {
  const { screenWidth: width, isTablet } = screen;
  if (isPhoneUpright(screen)) return { height: Math.floor((width * 6) / 16), picture: (width - 40) / 3.5 };
  if (isTablet) return { height: Math.floor((width * 3) / 16), picture: (width - 40) / 7 };
  return { height: Math.floor((width * 2.5) / 16), picture: (width - 40) / 8 };
}

export function CourseBanner(props: CourseBannerProps) {
  const { course, picture, isRound, isSchoolBased, screen, language, color, onInfo, children } = props;
  const size = measures(screen);
  const description = localDescription(course, language);
  const isLow = !screen.isTablet && screen.orientation === 'landscape';
  const introduce = () => onInfo({ videos: [course.video || ''], descs: [description], fullscreen: false });
  return (
    <View style={[styles.band, { minHeight: size.height, backgroundColor: color }]}>
      <View style={[styles.frame, { borderRadius: isRound ? radius.round : radius.m }]}>
        <Picture
          source={picture || undefined}
          style={{
            width: size.picture,
            height: size.picture,
            borderRadius: isRound ? size.picture : radius.s,
          }}
        />
      </View>
      <View style={styles.words}>
        <Txt bold kind="large" lines={2} color={colors.white} style={styles.name}>
          {localName(course, language)}
        </Txt>
        {description ? (
          <Txt kind="small" lines={isSchoolBased ? (isLow ? 2 : 3) : 4} color={colors.white}>
            {description.trim()}
          </Txt>
        ) : null}
        {children}
      </View>
      {(description || course.video) && (
        <RoundButton
          icon="info"
          label={textOf(courseTexts, language, 'info')}
          color={colors.white}
          onPress={introduce}
          style={styles.info}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', padding: space.m, gap: space.m },
  frame: { padding: 4, backgroundColor: colors.white },
  words: { flex: 1, gap: space.xs },
  name: { paddingRight: 36 },
  info: { position: 'absolute', top: 2, right: 2 },
});
