/*
 * Turns the reply to a question into one of four views: a spinner while there is none, a notice
 * with a retry when it brought no records, a word when the list is empty, and otherwise whatever
 * draw makes of the records.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Reply } from '../../api/ask';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { EmptyList } from '../../ui/list/EmptyList';
import { NotArrived } from '../../ui/list/NotArrived';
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
export function Answer<Entry>({ app, reply, onRetry, draw }: Props<Entry>) {
  const text = (key: 'notArrived' | 'retry' | 'selfStr.noRecord') => say(app, achievementTexts, key);
  const records = recordsIn(reply);
  // A length of 0 falls through as well as a missing list, so draw can count on at least one
  // record.
  if (records?.length) return draw(records);
  return (
    <View style={styles.place}>
      {!reply && <Spinner />}
      {reply && !records && <NotArrived text={text('notArrived')} retry={text('retry')} onRetry={onRetry} />}
      {records && <EmptyList text={text('selfStr.noRecord')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { minHeight: 120, alignItems: 'center', justifyContent: 'center' },
});
