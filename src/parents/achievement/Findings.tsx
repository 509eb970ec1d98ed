/*
 * Stands between a reply and its drawing: draw gets the records when there are some, and in the
 * other cases a spinner or a ListState fills the place. The spinner shows until a reply exists.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Reply } from '../../api/ask';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { ListState } from '../../courses/ListState';
import { courseTexts } from '../../courses/texts';
import { Spinner } from '../../ui/Spinner';
import { recordsIn } from './learning';
import { achievementTexts } from './texts';

interface Props<Entry> {
  app: App;
  reply?: Reply<Entry[]>;
  onRetry: () => void;
  draw: (records: Entry[]) => ReactNode;
}
/** What a question brought: its records, the word that there are none, or another try. */
export function Findings<Entry>({ app, reply, onRetry, draw }: Props<Entry>) {
  const records = recordsIn(reply);
  if (records?.length) return draw(records);
  // A reply without records counts as failed and can be tried again; an empty list is done and
  // shows the word for no record.
  return (
    <View style={styles.place}>
      {reply ? (
        <ListState
          app={app}
          progress={records ? 'done' : 'failed'}
          text={say(app, achievementTexts, 'selfStr.noRecord')}
          failure={say(app, courseTexts, 'recordsNotArrived')}
          onRetry={onRetry}
        />
      ) : (
        <Spinner />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { minHeight: 120, alignItems: 'center', justifyContent: 'center' },
});
