import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Language } from '../../api/records';
import type { TeacherCommentRecord } from '../../api/submissions';
import { awardWord, medalWord } from '../../courses/cardWords';
import { spring } from '../../ui/motion';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Stars } from '../../ui/Stars';
import { useShape } from '../../ui/shape';
import { playEffect } from '../../ui/sounds';

/** The work is in view, and then one award comes after the other. */
const FIRST = 900;
const NEXT = 1400;

interface Props {
  language: Language;
  marks: TeacherCommentRecord;
  /** They are only just given, and come flying. */
  isNew: boolean;
  /** They stand beside each other instead of lying on the work. */
  isRow?: boolean;
}
/** A medal and the teacher's stars on a work. */
export function Awards({ language, marks, isNew, isRow }: Props) {
  const { rank, icon } = marks;
  const isAcross = useShape().endsWith('Across');
  const place = Number(rank);
  // Upright, a picture leaves much of the display free.
  const width = isNew && !isAcross ? '32%' : '20%';
  return (
    <>
      {place > 0 && (
        <Award delay={isNew ? FIRST : 0} style={isRow ? styles.inRow : [styles.medal, { width }]}>
          <Picture
            source={pictures.medals[Math.min(place, 3) - 1]}
            label={medalWord(marks, language)}
            fit="contain"
            style={styles.fill}
          />
        </Award>
      )}
      {icon ? (
        <Award
          delay={isNew ? (place > 0 ? NEXT : FIRST) : 0}
          style={isRow ? styles.inRow : [styles.icon, { width }]}
        >
          <Picture source={icon} label={awardWord(marks, language)} fit="contain" style={styles.fill} />
        </Award>
      ) : null}
    </>
  );
}

interface AwardProps {
  /** Until it comes flying; without one it is there already. */
  delay: number;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}
function Award({ delay, style, children }: AwardProps) {
  const scale = useRef(new Animated.Value(delay ? 0 : 1)).current;
  useEffect(() => {
    if (!delay) return;
    const timer = setTimeout(() => {
      playEffect('right');
      spring(scale, 1).start();
    }, delay);
    return () => clearTimeout(timer);
  }, [scale, delay]);
  return (
    <Animated.View style={[styles.award, style, { transform: [{ scale }] }]}>
      {delay > 0 && <Stars delay={delay} />}
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  award: { aspectRatio: 1, pointerEvents: 'none' },
  medal: { position: 'absolute', top: 2, right: 2 },
  icon: { position: 'absolute', right: 15, bottom: 15 },
  inRow: { height: '100%' },
  fill: { flex: 1 },
});
