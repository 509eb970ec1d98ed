/*
 * Lists messages, opens one as a letter, and lets the user delete it or go to its subject. A fetch
 * reads the pages through to the end and passes them to `messageDeeds.onto`; `show` then puts the
 * list in state and its count of unread messages in the app's badge. The badge works the other way
 * too: when it changes elsewhere, `followBadge` fetches anew, with `unread` telling a foreign
 * number from the screen's own. Edits announced by `messageDeeds` reach the list through `follow`.
 */
import { StyleSheet, View } from 'react-native';
import { DONE } from '../api/ask';
import { isSameId } from '../api/ids';
import { archiveMessage, fetchMessages } from '../api/messages';
import { fetchAllRows } from '../api/pages';
import type { MessageRecord } from '../api/records';
import { act } from '../app/change';
import { Screen, type ScreenProps } from '../app/Screen';
import { askPerson, say, tellTrouble } from '../app/talk';
import { messageDeeds, recountMessages, setMessageRead } from '../app/unread';
import { waits } from '../app/waits';
import { whatCame } from '../app/whatCame';
import { ListState, type Progress, withoutAnswer } from '../courses/ListState';
import { payloadOf, subjectOf } from '../links/messages/about';
import { ways } from '../links/messages/showMessage';
import { GridList } from '../ui/list/GridList';
import { Txt } from '../ui/Txt';
import { colors, space } from '../ui/theme';
import { Letter } from './messages/Letter';
import { isUnread, MessageRow } from './messages/MessageRow';
import { messageTexts } from './messages/texts';

const PAGE = 20;
const ROW = 104;

interface State {
  messages: MessageRecord[];
  progress: Progress;
  opened?: MessageRecord;
}

/** What the school has sent to this device, and the way to what it is about. */
export class MessageCenter extends Screen<object, State> {
  static navigationOptions = ({ app }: ScreenProps) => ({ title: say(app, messageTexts, 'title') });
  state: State = { messages: [], progress: 'busy' };
  private unread = this.app.state.messageBadge;

  protected onMount() {
    void this.fetch();
    // What both subscriptions return is handed to `atClose`, so that they end with the screen.
    this.atClose(this.app.subscribe(this.followBadge));
    this.atClose(messageDeeds.follow(this.follow));
  }
  /**
   * An edit is skipped while the list is empty: `show` would set the progress to 'done' and the
   * screen would speak of no messages while the first fetch is still under way.
   */
  private follow = (edit: (all: MessageRecord[]) => MessageRecord[]) => {
    const { messages } = this.state;
    if (messages.length) this.show(edit(messages));
  };
  /** A message can be read elsewhere, as soon as it is pushed. */
  private followBadge = () => {
    const { messageBadge } = this.app.state;
    if (messageBadge === this.unread) return;
    this.unread = messageBadge;
    void this.fetch();
  };
  private fetchAll = () =>
    messageDeeds.onto(fetchAllRows(PAGE, (offset) => fetchMessages(this.app, { offset, limit: PAGE })));
  protected catchUp = async () => {
    const reply = await this.latest(this.fetchAll());
    // Only a good reply replaces the messages. After a failure those on show stay and just the
    // progress changes; without a reply nothing does.
    if (reply?.result === DONE) this.show(reply.data);
    else if (reply) this.setState(({ progress }) => ({ progress: withoutAnswer(progress) }));
    return reply;
  };
  private fetch = async () => {
    const reply = await this.catchUp();
    if (reply) whatCame(this.app, reply);
  };
  /**
   * Goes back to 'busy' first, so that the failure text gives way while the new fetch runs.
   */
  private retry = () => {
    this.setState({ progress: 'busy' });
    void this.fetch();
  };
  private show(messages: MessageRecord[]) {
    // Has to be set before the badge. With 3 unread messages both become 3 and `followBadge`
    // returns at once; the other way round it would take the 3 for a foreign number and fetch once
    // more.
    this.unread = messages.filter(isUnread).length;
    this.setState({ messages, progress: 'done' });
    this.app.setState({ messageBadge: this.unread });
  }

  private open = async (message: MessageRecord) => {
    // The letter opens before the read mark is sent, so it doesn't wait for the server. It holds
    // the record itself and stays open when the list is replaced.
    this.setState({ opened: message });
    // The list follows the badge.
    if (isUnread(message)) await setMessageRead(this.app, message.id);
  };
  private close = () => this.setState({ opened: undefined });

  /**
   * Gives nothing when the message has no subject; the letter then gets no `onGo`.
   */
  private wayTo(message: MessageRecord): (() => void) | undefined {
    const { app } = this;
    const data = payloadOf(message, app.state.asyncStorage.id);
    const subject = subjectOf(data);
    return subject && (() => ways[subject](app, { id: '', title: message.title ?? '', data }));
  }
  private go = (way: () => void) => {
    this.close();
    // The way begins only after the wait for the closing letter, and only if this screen is still
    // on top, so somebody who has moved on isn't taken elsewhere.
    this.timers.after(waits.afterModal, () => this.isOnTop() && way());
  };

  private askToDelete = async (message: MessageRecord) => {
    // By name: the list moves up when the one before has gone.
    const names = { title: message.title ?? '' };
    const answer = await askPerson(this.app, messageTexts, 'confirmDelete', ['yes', 'no'], { names });
    if (answer === 'yes') await this.delete(message);
  };
  private delete = async (message: MessageRecord): Promise<void> => {
    const { app } = this;
    this.close();
    const reply = await act(app, {
      what: `message ${message.id}`,
      send: () => archiveMessage(app, message.id),
      // `isThere` asks whether the deed has taken effect, which for a deletion means that the
      // message is no longer in the list.
      isThere: () => this.isGone(message),
      looksWhenRefused: true,
      show: () => messageDeeds.add((all) => all.filter(({ id }) => !isSameId(id, message.id))),
    });
    if (!reply) return;
    // A closed screen has no list to renew, so only the badge is counted again; an open one
    // fetches, and `show` counts on the way.
    if (reply.result === DONE) return this.isClosed ? recountMessages(app) : this.fetch();
    await tellTrouble(app, reply, { refusal: 'putDataFailure', retry: () => void this.delete(message) });
  };
  private async isGone({ id }: MessageRecord): Promise<boolean | undefined> {
    const { result, data } = await this.fetchAll();
    // Undefined differs from false: the list didn't come, so nothing is known about the message.
    return result === DONE ? !data.some((one) => isSameId(one.id, id)) : undefined;
  }

  render() {
    const { app } = this;
    const { messages, opened, progress } = this.state;
    const { screenWidth } = app.state;
    // At 800 points, with space.s as 8, there are two cells of (800 - 16) / 2 = 392.
    const columns = screenWidth >= 800 ? 2 : 1;
    const way = opened && this.wayTo(opened);
    return (
      <View style={styles.page}>
        <GridList
          rows={messages}
          keyOf={keyOf}
          columns={columns}
          edge={space.s}
          cell={Math.floor((screenWidth - 2 * space.s) / columns)}
          heightOf={rowHeight}
          header={
            <Txt kind="small" center color={colors.inkSoft} style={styles.tips}>
              {say(app, messageTexts, 'mainTips')}
            </Txt>
          }
          empty={
            <ListState
              app={app}
              hasSpinner
              progress={progress}
              text={say(app, messageTexts, 'noRecord')}
              failure={say(app, messageTexts, 'notArrived')}
              onRetry={this.retry}
            />
          }
          draw={this.drawRow}
          onPull={this.fetch}
          pullTitle={say(app, messageTexts, 'pullToRefresh')}
        />
        {opened && (
          <Letter
            app={app}
            message={opened}
            onGo={way && (() => this.go(way))}
            onClose={this.close}
            onDelete={() => void this.delete(opened)}
          />
        )}
      </View>
    );
  }
  /**
   * Places count from 0 and the shown numbers from 1. A number belongs to the place, not to the
   * message, so those below move up by one after a deletion.
   */
  private drawRow = (message: MessageRecord, place: number) => (
    <View style={styles.row}>
      <MessageRow
        app={this.app}
        message={message}
        number={place + 1}
        onOpen={() => void this.open(message)}
        onDelete={() => void this.askToDelete(message)}
      />
    </View>
  );
}
/**
 * Rows are equally high whatever the message says, so a long text gets no more room.
 */
const rowHeight = () => ROW;
const keyOf = ({ id }: MessageRecord) => `${id}`;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  tips: { paddingVertical: space.m, paddingHorizontal: space.l },
  row: { flex: 1, padding: space.s },
});
