/*
 * Draws a question with its possible answers in a panel, and below or beside them the buttons. The
 * owner holds the Reveal in `answers`: a press calls onToggle, the owner moves the Reveal, and the
 * next render takes both the panel and the button's words from it. Sound goes the same way,
 * through onSpeak with the clips of the question or of the answer.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import { textOf } from '../../app/pack';
import type { Question } from '../../courses/quiz/questions';
import { ThinkPage } from '../../courses/quiz/ThinkPage';
import type { Clip } from '../../media/ClipPlayer';
import { Button } from '../../ui/Button';
import { RoundButton } from '../../ui/RoundButton';
import { useShape } from '../../ui/shape';
import { childTouch, colors, space } from '../../ui/theme';
import { AnswerPanel } from './AnswerPanel';
import type { Answers } from './Answers';
import { exerciseTexts } from './texts';

interface Props {
  question: Question;
  answers: Answers;
  onToggle: () => void;
  onSpeak: (clips: Clip[]) => void;
  color: string;
  language: Language;
  /** Which of the animals asks. */
  turn: number;
  /** Something else stands beside it. */
  isNarrow?: boolean;
  /** What else can be done. */
  children?: ReactNode;
}
/** A question to talk over, with what one might say to it behind a button. */
export function TalkPage(props: Props) {
  // Without options there is no panel and no toggle, but `children` are still drawn among the
  // buttons.
  const { question, answers, onToggle, onSpeak, color, language, turn, isNarrow, children } = props;
  const { text, picture, clips, options } = question;
  const { reveal } = answers;
  // Needs both a phone held across and something else beside the page. Then the buttons move to
  // the side and the toggle shrinks to a round one; isNarrow alone only reaches ThinkPage.
  const isTight = useShape() === 'phoneAcross' && isNarrow;
  // Shared by both forms of the button, so they cannot differ in what they say or do. `as const`
  // keeps the icon names from widening to string.
  const toggle = {
    icon: reveal.isOpen ? ('down' as const) : ('extend' as const),
    title: textOf(exerciseTexts, language, reveal.isOpen ? 'hideAnswer' : 'displayAnswer'),
    onPress: onToggle,
  };
  return (
    <View style={[styles.page, isTight && styles.tight]}>
      <View style={styles.page}>
        <ThinkPage
          text={text}
          picture={picture}
          color={color}
          turn={turn}
          onSpeak={() => onSpeak(clips)}
          isNarrow={isNarrow}
        />
        {options.length > 0 && (
          <AnswerPanel
            answers={options}
            reveal={reveal}
            color={color}
            turn={turn + 1}
            onSpeak={(answer) => onSpeak(answer.clips)}
          />
        )}
      </View>
      <View style={[styles.buttons, isTight && styles.beside]}>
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
            <Button large {...toggle} color={color} />
          ))}
      </View>
    </View>
  );
}

/**
 * `tight` and `beside` are laid over `page` and `buttons`. paddingLeft wins over
 * paddingHorizontal, so only the side towards the question loses its space.
 */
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
  tight: { flexDirection: 'row' },
  beside: { paddingLeft: 0 },
});
