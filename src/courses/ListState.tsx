import type { App } from '../app/App';
import { say } from '../app/talk';
import { EmptyList } from '../ui/list/EmptyList';
import { NotArrived } from '../ui/list/NotArrived';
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
  onRetry: () => void;
}
/** Stands where a list has nothing to show: an outage is never taken for an empty list. */
export function ListState({ app, progress, text, failure, onRetry }: Props) {
  if (progress === 'busy') return null;
  if (progress === 'done') return <EmptyList text={text} />;
  const word = (key: 'notArrived' | 'retry') => say(app, courseTexts, key);
  return <NotArrived text={failure ?? word('notArrived')} retry={word('retry')} onRetry={onRetry} />;
}
