import { StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { say } from '../app/talk';
import { EmptyList } from '../ui/list/EmptyList';
import { NotArrived } from '../ui/list/NotArrived';
import { Spinner } from '../ui/Spinner';
import { space } from '../ui/theme';
import { courseTexts } from './texts';

/** Whether a list is on its way, here, or didn't come. */
export type Progress = 'busy' | 'done' | 'failed';

interface Props {
  app: App;
  progress: Progress;
  /** What an empty list says. */
  text: string;
  /** What one says of a list that didn't come, where it doesn't hold courses. */
  failure?: string;
  /** Says itself that the list is on its way, where no busy sign lies over the screen. */
  hasSpinner?: boolean;
  onRetry: () => void;
}
/** Stands where a list has nothing to show: an outage is never taken for an empty list. */
export function ListState({ app, progress, text, failure, hasSpinner, onRetry }: Props) {
  if (progress === 'busy')
    return hasSpinner ? (
      <View style={styles.waiting}>
        <Spinner />
      </View>
    ) : null;
  if (progress === 'done') return <EmptyList text={text} />;
  const word = (key: 'notArrived' | 'retry') => say(app, courseTexts, key);
  return <NotArrived text={failure ?? word('notArrived')} retry={word('retry')} onRetry={onRetry} />;
}

const styles = StyleSheet.create({ waiting: { padding: space.xxl, alignItems: 'center' } });
