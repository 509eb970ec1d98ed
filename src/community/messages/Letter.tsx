/*
 * Shows one message in a sheet: its sender, time and text, with buttons below. It keeps no state
 * and changes nothing itself; what a press does is up to the callbacks of its parent. The sender's
 * picture and the time come from `MessageRow`, so that list and letter show them alike.
 */
import { StyleSheet, View } from 'react-native';
import type { MessageRecord } from '../../api/records';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { Sheet } from '../../ui/Sheet';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { SenderName, sentAt } from './MessageRow';
import { messageTexts } from './texts';

/** The services write a new line in four plain letters. */
const NEW_LINE = /\\r\\n/g;

interface Props {
  app: App;
  message: MessageRecord;
  /** Only where it is about something that can be opened. */
  onGo?: () => void;
  onClose: () => void;
  /**
   * Called at the first press: no question is asked here, nor is `onClose` called along with it.
   */
  onDelete: () => void;
}
/** A message, opened. */
export function Letter({ app, message, onGo, onClose, onDelete }: Props) {
  const word = (key: keyof typeof messageTexts) => say(app, messageTexts, key);
  // A null title or text becomes an empty string; `replace` would throw on null. Where `onGo` is
  // given, the closing button steps back from main to plain.
  return (
    <Sheet title={message.title ?? ''} onClose={onClose}>
      <View style={styles.from}>
        <SenderName message={message} />
        <View style={styles.words}>
          <Txt bold lines={1}>
            {message.create_user_name}
          </Txt>
          <Txt kind="small" color={colors.inkSoft}>
            {sentAt(message)}
          </Txt>
        </View>
      </View>
      <Txt kind="large">{(message.msg ?? '').replace(NEW_LINE, '\n')}</Txt>
      <View style={styles.buttons}>
        {onGo && <Button title={word('go')} icon="forward" onPress={onGo} />}
        <Button title={word('iGotIt')} kind={onGo ? 'plain' : 'main'} onPress={onClose} />
        <Button title={word('deleteMessage')} icon="trash" kind="quiet" onPress={onDelete} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  from: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  words: { flex: 1 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.s },
});
