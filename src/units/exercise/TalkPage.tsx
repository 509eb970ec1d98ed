import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import { textOf } from '../../app/pack';
import type { Question } from '../../lessons/quiz/questions';
import { ThinkPage } from '../../lessons/quiz/ThinkPage';
import type { Clip } from '../../media/ClipPlayer';
import { Button } from '../../ui/Button';
import { useReveal } from '../../ui/Reveal';
import { RoundButton } from '../../ui/RoundButton';
import { useShape, useTightWords } from '../../ui/shape';
import { childTouch, colors, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { AnswerPanel } from './AnswerPanel';
import { exerciseTexts } from './texts';

/** On lower displays what can be done would take the place of the picture: it makes itself small. */
export const SHORT = 700;

/** Half of a phone: below this there is room for one line of buttons. */
const LOW = 480;

interface Props {
  question: Question;
  isInView: boolean;
  onSpeak: (clips: Clip[]) => void;
  /** The answers have been opened, with what the first one says, or closed again. */
  onToggle: (clips: Clip[]) => void;
  color: string;
  language: Language;
  /** Which of the animals asks. */
  turn: number;
  /** Something else stands beside it, or below. */
  isNarrow?: boolean;
  /** What else can be done. */
  children?: ReactNode;
}
/** A question to talk over, with what one might say to it behind a button. */
export function TalkPage(props: Props) {
  const { question, isInView, onSpeak, onToggle, color, language, turn, isNarrow, children } = props;
  const { text, picture, clips, options } = question;
  const reveal = useReveal();
  // Whoever comes back to it sees the question first.
  useEffect(() => {
    if (!isInView && reveal.isOpen) reveal.move(false);
  }, [isInView, reveal]);
  const { height } = useWindow();
  const hasLargeLetters = useTightWords();
  const isTight = isNarrow && height < SHORT;
  const isLow = useShape() === 'phoneAcross' || height < LOW;
  const toggle = {
    icon: reveal.isOpen ? ('down' as const) : ('extend' as const),
    title: textOf(exerciseTexts, language, reveal.isOpen ? 'hideAnswer' : 'displayAnswer'),
    onPress: () => {
      reveal.move(!reveal.isOpen);
      onToggle(reveal.isOpen ? options[0].clips : []);
    },
  };
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <ThinkPage
          text={text}
          picture={picture}
          color={color}
          turn={turn}
          onSpeak={() => onSpeak(clips)}
          isNarrow={isNarrow}
          foot={isTight && options.length > 0 ? childTouch : 0}
        />
        {options.length > 0 && (
          <AnswerPanel
            answers={options}
            reveal={reveal}
            color={color}
            turn={turn + 1}
            onSpeak={(answer) => onSpeak(answer.clips)}
            isNarrow={isNarrow}
          />
        )}
      </View>
      <View style={isTight ? styles.corner : [styles.buttons, isLow && styles.line]}>
        {children}
        {options.length > 0 &&
          (isTight ? (
            <RoundButton
              {...toggle}
              label={toggle.title}
              size={childTouch}
              color={colors.white}
              fill={color}
            />
          ) : (
            <Button
              large={!hasLargeLetters}
              {...toggle}
              color={color}
              style={[styles.shrinks, isLow && styles.near]}
            />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
  // Two lines of them would leave the question none.
  line: { flexWrap: 'nowrap' },
  shrinks: { flexShrink: 1 },
  near: { paddingHorizontal: space.l },
  corner: { position: 'absolute', right: space.s, bottom: space.m },
});
