/*
 * Shows the questions of an article with their answers and opens them one at a time. questionsOf
 * works out from what is saved which question is answered and which is open, and answerMark adds
 * what is picked to choose the look of each answer. A tap is passed on through onAnswer; nothing
 * is kept here.
 */
import { StyleSheet, View } from 'react-native';
import type { ArticleDisplayRecord, Id } from '../../api/records';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Icon, type IconName } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Tinted, Txt } from '../../ui/Txt';
import { colors, radius, space, touch } from '../../ui/theme';
import { Panel } from './Panel';
import { type AnswerMark, answerMark, questionsOf, type Said } from './said';
import { articleTexts } from './texts';

/**
 * Only an answered question can have 'right' or 'wrong' answers, so the check and the cross give
 * nothing away beforehand.
 */
const MARKS: Record<AnswerMark, { color: string; icon?: IconName }> = {
  free: { color: colors.white },
  picked: { color: colors.orange },
  right: { color: colors.blue, icon: 'check' },
  wrong: { color: colors.red, icon: 'close' },
};

interface Props {
  app: App;
  article: ArticleDisplayRecord;
  /**
   * A question counts as answered, and the next one opens, by its id being a key in here.
   */
  saved: Said;
  /**
   * Values are strings, hence the String() around an answer's id when the two are compared.
   */
  picked: Said;
  onAnswer: (question: Id, answer: Id) => void;
}
/** A few questions on the article, one after the other. */
export function Quiz({ app, article, saved, picked, onAnswer }: Props) {
  // With three questions and the first one saved, the first is answered, the second open, and the
  // third neither, which is what makes it pale.
  const questions = questionsOf(article, saved);
  if (!questions.length) return null;
  return (
    <Panel title={say(app, articleTexts, 'challenge')}>
      {questions.map((question) => (
        <View
          key={question.id}
          accessibilityRole="radiogroup"
          style={[styles.question, !question.isOpen && !question.isAnswered && styles.later]}
        >
          <Txt bold>{question.title}</Txt>
          {question.answers.map((answer) => {
            // Say answer 7 is picked and 8 is correct. Before saving, 7 is 'picked' and 8 'free';
            // afterwards 7 is 'wrong' and 8 'right', though nobody tapped it. Had 8 been picked,
            // it would be the one marked answer.
            const mark = answerMark(answer, question, picked);
            const { color, icon } = MARKS[mark];
            // The right answer also says so in words, in the label as well as on the screen, so
            // that it doesn't hang on colour alone.
            const isRight = mark === 'right';
            const correct = say(app, articleTexts, 'correctAnswer');
            return (
              <Tap
                key={answer.id}
                label={isRight ? `${answer.title} ${correct}` : answer.title}
                accessibilityRole="radio"
                accessibilityState={{ checked: picked[question.id] === String(answer.id) }}
                disabled={!question.isOpen}
                give={0.98}
                onPress={() => onAnswer(question.id, answer.id)}
                style={styles.answer}
              >
                <View style={[styles.mark, { backgroundColor: color }, mark === 'free' && styles.free]}>
                  {icon && <Icon name={icon} size={16} color={colors.white} />}
                </View>
                <Txt style={styles.text}>
                  {answer.title}
                  {isRight && <Tinted color={colors.blueDark}> {correct}</Tinted>}
                </Txt>
              </Tap>
            );
          })}
        </View>
      ))}
    </Panel>
  );
}

const styles = StyleSheet.create({
  question: { gap: space.xs, paddingBottom: space.s },
  later: { opacity: 0.3 },
  answer: {
    minHeight: touch,
    paddingVertical: space.s,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    backgroundColor: colors.white,
  },
  mark: {
    width: 26,
    height: 26,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  free: { borderWidth: 2, borderColor: colors.off },
  text: { flex: 1 },
});
