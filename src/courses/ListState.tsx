import { StyleSheet, View } from 'react-native';
import { isOutage, type Reply, SIGNED_OUT } from '../api/ask';
import type { App } from '../app/App';
import { say } from '../app/talk';
import { whatCame } from '../app/whatCame';
import { EmptyList } from '../ui/list/EmptyList';
import { NotArrived } from '../ui/list/NotArrived';
import { Spinner } from '../ui/Spinner';
import { space } from '../ui/theme';
import { courseTexts } from './texts';

/** Whether a list is on its way, here, or didn't come. */
export type Progress = 'busy' | 'done' | 'failed';
/** After its answer: only a refusal reads as an empty list. A sign-in that has ended leads to a new one. */
export function progressAfter(app: App, reply: Reply): Progress {
  whatCame(app, reply);
  return isOutage(reply) || reply.result === SIGNED_OUT ? 'failed' : 'done';
}
/** What is known already stays, also that there is nothing. */
export const withoutAnswer = (before: Progress): Progress => (before === 'done' ? before : 'failed');

interface Props {
  app: App;
  progress: Progress;
  /** What an empty list says. */
  text: string;
  /** What is missing is one lesson, not a list of courses. */
  isLesson?: boolean;
  /** What one says of a list that didn't come, where it doesn't hold courses. */
  failure?: string;
  /** Says itself that the list is on its way, where no busy sign lies over the screen. */
  hasSpinner?: boolean;
  onRetry: () => void;
}
/** Stands where a list has nothing to show: an outage is never taken for an empty list. */
export function ListState({ app, progress, text, isLesson, failure, hasSpinner, onRetry }: Props) {
  if (progress === 'busy')
    return hasSpinner ? (
      <View style={styles.waiting}>
        <Spinner />
      </View>
    ) : null;
  if (progress === 'done') return <EmptyList text={text} />;
  const word = (key: 'notArrived' | 'lessonNotArrived' | 'retry') => say(app, courseTexts, key);
  const missing = failure ?? word(isLesson ? 'lessonNotArrived' : 'notArrived');
  return <NotArrived text={missing} retry={word('retry')} onRetry={() => onRetry()} />;
}

const styles = StyleSheet.create({ waiting: { padding: space.xxl, alignItems: 'center' } });
