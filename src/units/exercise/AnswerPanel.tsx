/*
 * Lays the possible answers to a question over the page, in a list that scrolls. The owner holds
 * the Reveal, which decides both whether the panel is drawn and how far it has slid. The panel
 * plays nothing itself: a tapped answer goes back to the owner through onSpeak.
 */
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import type { Option } from '../../lessons/quiz/questions';
import { ThinkCard } from '../../lessons/quiz/ThinkPage';
import { onSize } from '../../ui/onSize';
import type { Reveal } from '../../ui/Reveal';
import { radius, shadow } from '../../ui/theme';
import { useWindow } from '../../ui/window';

interface Props {
  answers: Option[];
  reveal: Reveal;
  color: string;
  /** Another animal than the one that asks. */
  turn: number;
  onSpeak: (answer: Option) => void;
  /** Something else stands beside it. */
  isNarrow?: boolean;
}
/** What one might say to a question; it slides up over the page. */
export function AnswerPanel({ answers, reveal, color, turn, onSpeak, isNarrow }: Props) {
  const { height } = useWindow();
  // The height of the scroll view, 0 until it has been laid out. Each answer is then at least that
  // high, so a short one fills the panel alone.
  const [page, setPage] = useState(0);
  // Stays below the hooks, which must run in the same order at every drawing.
  if (!reveal.isShown) return null;
  // Slides from one window height below its place up to 0: in a window of 800 it starts 800 lower.
  return (
    <Animated.View style={[styles.panel, { transform: [{ translateY: reveal.from(height, 0) }] }]}>
      <ScrollView onLayout={onSize((size) => setPage(size.height))} contentContainerStyle={styles.answers}>
        {answers.map((answer, place) => (
          <View key={`answer-${place.toString()}`} style={[styles.answer, { minHeight: page }]}>
            <ThinkCard
              text={answer.text}
              picture={answer.picture}
              color={color}
              turn={turn + place}
              isAnswer
              isNarrow={isNarrow}
              onSpeak={() => onSpeak(answer)}
            />
          </View>
        ))}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    backgroundColor: '#fff3cf',
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    ...shadow.lifted,
  },
  answers: { flexGrow: 1 },
  answer: { flexGrow: 1 },
});
