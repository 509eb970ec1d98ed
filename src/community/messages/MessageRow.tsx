/*
 * Draws a message as a row of the list: a large area that opens it and a trash button beside that.
 * Whether it is unread decides the colour of the number, the weight of the title and the first
 * word of the spoken label. `SenderName` and `sentAt` also serve the opened letter.
 */
import { StyleSheet, View } from 'react-native';
import type { MessageRecord } from '../../api/records';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Card } from '../../ui/Card';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Badge, RoundButton } from '../../ui/RoundButton';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { messageTexts } from './texts';

/**
 * Anything but 'Y' is unread, a message without `data` included.
 */
export const isUnread = ({ data }: MessageRecord): boolean => data?.is_read !== 'Y';

/** A zone behind it doesn't count. */
export const sentAt = ({ send_time }: MessageRecord): string =>
  (send_time ?? '').slice(0, 19).replace('T', ' ');

/**
 * One label for the whole touch area, such as "Unread, Trip, School, 2027-03-05 09:05:00". The
 * filter drops the `false` of a read message and empty fields, so no stray commas are left.
 */
const saidOf = (app: App, message: MessageRecord): string =>
  [
    isUnread(message) && say(app, messageTexts, 'unread'),
    message.title,
    message.create_user_name,
    sentAt(message),
  ]
    .filter(Boolean)
    .join(', ');

interface Props {
  app: App;
  message: MessageRecord;
  /** Its place in the list, from 1. */
  number: number;
  onOpen: () => void;
  onDelete: () => void;
}
/**
 * The trash button stands outside the `Tap`, so that deleting doesn't open the message too. Its
 * label names the title, as otherwise the buttons of several rows would sound the same.
 */
export const MessageRow = ({ app, message, number, onOpen, onDelete }: Props) => (
  <Card style={styles.card}>
    <Tap label={saidOf(app, message)} give={0.97} onPress={onOpen} style={styles.message}>
      <View>
        <SenderName message={message} />
        <Badge
          count={number}
          color={isUnread(message) ? colors.greenDark : colors.inkFaint}
          style={styles.number}
        />
      </View>
      <View style={styles.words}>
        <View style={styles.line}>
          <Txt kind="small" lines={2} color={colors.inkSoft}>
            {message.create_user_name}
          </Txt>
          <Txt kind="tiny" color={colors.inkSoft}>
            {sentAt(message)}
          </Txt>
        </View>
        <Txt even bold={isUnread(message)} lines={4}>
          {message.title}
        </Txt>
      </View>
    </Tap>
    <RoundButton
      icon="trash"
      label={`${say(app, messageTexts, 'deleteMessage')}: ${message.title}`}
      color={colors.red}
      onPress={onDelete}
    />
  </Card>
);

/**
 * `||` rather than `??`: an empty address falls back to the logo as well.
 */
export const SenderName = ({ message }: { message: MessageRecord }) => (
  <Picture
    source={message.create_user_img || pictures.logo}
    placeholder={pictures.logo}
    style={styles.sender}
  />
);

/**
 * `stretch` lets the touch area fill the height of the card; the number hangs 4 over the corner of
 * the picture.
 */
const styles = StyleSheet.create({
  card: { flex: 1, padding: space.m, paddingRight: space.s, flexDirection: 'row', alignItems: 'center' },
  message: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: space.m },
  sender: { width: 56, height: 56, borderRadius: radius.round, backgroundColor: colors.ground },
  number: { position: 'absolute', top: -4, left: -4 },
  words: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.s },
});
