import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import type { VoiceLanguage } from '../../app/launcher/voices';
import { textOf } from '../../app/pack';
import type { Clip, ClipPlayer } from '../../media/ClipPlayer';
import { Button } from '../../ui/Button';
import { Gesture } from '../../ui/Gesture';
import { onSize } from '../../ui/onSize';
import { useLowPhone, useShortPhone } from '../../ui/shape';
import { space } from '../../ui/theme';
import { Bubble } from './Bubble';
import type { Mood } from './Friend';
import { type Answer, isRightly, type OptionMark, optionMark } from './marking';
import { type MarkColors, OptionCard } from './OptionCard';
import { OPTION_GAP, optionSize } from './optionSize';
import type { Option, Question } from './questions';
import { quizTexts } from './texts';
import { sayVerdict } from './verdict';

export interface QuizLook {
  /** Of its buttons. */
  color: string;
  marks: MarkColors;
}
interface Props {
  question: Question;
  answer: Answer;
  /** It has been chosen, given or shown. */
  onAnswer: (answer: Answer) => void;
  /** All has been said of the answer. */
  onEnd: () => void;
  clips: ClipPlayer;
  voice: VoiceLanguage;
  /** In which it is written. */
  language: Language;
  /** Which of the animals asks. */
  turn: number;
  look: QuizLook;
  /** What the button says that gives the answer; without it the question is only there to talk about. */
  confirm?: string;
  /** All is said and done: the button has gone, and nothing else moves for that. */
  isOver?: boolean;
  /** Reminds whoever taps the button without a choice; without it there is no way to do that. */
  onMissing?: () => Promise<unknown>;
}
/** What an option and its mark are called by whoever listens. */
function optionWords({ text }: Option, place: number, mark: OptionMark, language: Language): string {
  const name = text || textOf(quizTexts, language, 'option', { number: place + 1 });
  return mark === 'right' || mark === 'wrong' ? `${name}, ${textOf(quizTexts, language, mark)}` : name;
}

/** A question to answer with a picture: one of the animals asks, and says how it turned out. */
export function QuestionPage(props: Props) {
  const { question, answer, onAnswer, onEnd, clips, voice, turn, look, confirm, isOver, onMissing } = props;
  const { text, options } = question;
  const [area, setArea] = useState({ width: 0, height: 0 });
  const [above, setAbove] = useState(0);
  const room = { width: area.width - 2 * space.l, height: area.height - above };
  const size = optionSize(options.length || 1, room);
  const { width, height, columns } = size;
  const isTight =
    Math.ceil(options.length / columns) * (height + OPTION_GAP) - OPTION_GAP > room.height && above > 0;
  const isAcross = useShortPhone();
  const isLow = useLowPhone() || isAcross;
  const [nudges, setNudges] = useState(0);
  const isOpen = answer.stage === 'open';
  const mood: Mood = isOpen ? 'asking' : isRightly(question, answer) ? 'glad' : 'kind';

  /** Where there is nothing to hear, what sounds goes on. */
  const say = (words: Clip[]) => words.length > 0 && clips.playFirst(words);
  const pick = (picked: number) => {
    if (!isOpen || isOver) return;
    onAnswer({ picked, stage: 'open' });
    say(options[picked].clips);
  };
  /** Whoever goes on without a choice sees where to make one, and hears the question once more. */
  const remind = async () => {
    await onMissing?.();
    setNudges(nudges + 1);
    say(question.clips);
  };
  const give = () => {
    if (!options.length) return onEnd();
    if (answer.picked === undefined) return remind();
    const given: Answer = { ...answer, stage: 'given' };
    onAnswer(given);
    sayVerdict(clips, voice, question, given, {
      onReveal: () => onAnswer({ ...given, stage: 'shown' }),
      onEnd,
    });
  };
  const bubble = (
    <Bubble
      text={text}
      color={look.color}
      turn={turn}
      mood={mood}
      isAlone={!options.length}
      // A verdict is never cut short.
      onPress={() => isOpen && say(question.clips)}
    />
  );
  const content = (
    <>
      <View onLayout={onSize((size) => setAbove(size.height))} style={styles.question}>
        {bubble}
      </View>
      {above > 0 && (
        <View style={[styles.options, { width: columns * (width + OPTION_GAP) }]}>
          {options.map((option, place) => {
            const mark = optionMark(question, answer, place);
            return (
              <OptionCard
                key={`option-${place.toString()}`}
                {...{ option, mark, size, nudges }}
                label={optionWords(option, place, mark, props.language)}
                look={look.marks}
                onPress={() => pick(place)}
              />
            );
          })}
        </View>
      )}
    </>
  );
  return (
    <View style={[styles.page, isLow && styles.close]}>
      {options.length === 0 ? (
        <View style={styles.alone}>{bubble}</View>
      ) : (
        <View style={styles.area} onLayout={onSize(setArea)}>
          {isTight ? (
            <ScrollView showsVerticalScrollIndicator={false}>{content}</ScrollView>
          ) : (
            // Nothing cuts off what comes forward.
            <View style={styles.middle}>{content}</View>
          )}
        </View>
      )}
      {confirm && (
        <View aria-hidden={isOver} style={[styles.foot, isOver && styles.gone]}>
          <Gesture does={isOpen && answer.picked !== undefined ? 'pop' : undefined}>
            <Button
              large={!isLow}
              icon="check"
              title={confirm}
              color={look.color}
              disabled={
                isOver || !isOpen || (answer.picked === undefined && !onMissing && options.length > 0)
              }
              onPress={give}
              style={styles.confirm}
            />
          </Gesture>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingVertical: space.m, gap: OPTION_GAP },
  // All options are in view on small phones, too.
  close: { paddingVertical: space.s, gap: space.s },
  area: { flex: 1 },
  alone: { flex: 1, paddingHorizontal: space.l },
  middle: { flex: 1, justifyContent: 'center' },
  question: { paddingHorizontal: space.l, paddingBottom: OPTION_GAP },
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: OPTION_GAP,
  },
  foot: { paddingHorizontal: space.l },
  gone: { opacity: 0 },
  confirm: { width: '100%', maxWidth: 420, alignSelf: 'center' },
});
