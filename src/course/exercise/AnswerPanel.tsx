/*
 * Lays the possible answers one below another in a panel over the question. It has no state of its
 * own: the Reveal it is given decides whether and where it is drawn, and the Reveal's owner has to
 * redraw it.
 */
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Option } from '../../courses/quiz/questions';
import { ThinkPage } from '../../courses/quiz/ThinkPage';
import type { Reveal } from '../../ui/Reveal';
import { radius, shadow } from '../../ui/theme';

interface Props {
  answers: Option[];
  reveal: Reveal;
  color: string;
  /** Another animal than the one that asks. */
  turn: number;
  onSpeak: (answer: Option) => void;
}
/** What one might say to a question; it slides up over the page. */
export function AnswerPanel({ answers, reveal, color, turn, onSpeak }: Props) {
  // The panel starts a full window height down, out of sight however tall it is. The same height
  // sizes the answers: in a window of 800 each gets at least 400.
  const { height } = useWindowDimensions();
  // Follows isShown, not isOpen, and stands below the hook, which must run on each render.
  if (!reveal.isShown) return null;
  return (
    <Animated.View style={[styles.panel, { transform: [{ translateY: reveal.from(height, 0) }] }]}>
      <ScrollView contentContainerStyle={styles.answers}>
        {answers.map((answer, place) => (
          <View key={`answer-${place.toString()}`} style={[styles.answer, { minHeight: height * 0.5 }]}>
            <ThinkPage
              text={answer.text}
              picture={answer.picture}
              color={color}
              turn={turn + place}
              isAnswer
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
