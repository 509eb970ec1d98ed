/*
 * Shows the comments on one work, and in their place a writing form while somebody writes.
 * `edited` decides between the two: undefined gives the list, NEW a form for a new comment, an
 * object with an id the form for that comment. The typed text is kept in a draft that belongs to
 * the work and the comment. Posting and removing both send to the cloud, hand `show` a way to
 * change the rows, and after success reload through `correct`.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DONE } from '../../api/ask';
import { isSameId } from '../../api/ids';
import type { Id } from '../../api/records';
import {
  addWorkComment,
  deleteWorkComment,
  type HighlightCommentRecord,
  updateWorkComment,
} from '../../api/showcase';
import type { App } from '../../app/App';
import { act } from '../../app/change';
import { CommentRow } from '../../app/comments/CommentRow';
import { useCommentDraft } from '../../app/comments/drafts';
import { WritingBox } from '../../app/comments/WritingBox';
import { cloudTime } from '../../app/dates';
import { askPerson, say, tellTrouble } from '../../app/talk';
import { ListState } from '../../courses/ListState';
import { BackPress } from '../../ui/BackPress';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { FormScroll } from '../../ui/FormScroll';
import { PullToRefresh } from '../../ui/list/PullToRefresh';
import { colors, space } from '../../ui/theme';
import { type ShowcaseText, showcaseTexts } from './texts';
import { useWorkComments } from './useWorkComments';

/** What somebody writes anew, or in place of what was said before. */
interface Edited {
  id?: Id;
  before: string;
}
/**
 * One shared object, so a second new comment cannot be told from the first by identity. If
 * somebody posts, closes the form and opens it again, `edited` is NEW once more; this is why post
 * also asks draft.isBegun() before it closes the form.
 */
const NEW: Edited = { before: '' };

const isBy = ({ state }: App, { user_id }: HighlightCommentRecord): boolean =>
  isSameId(user_id, state.asyncStorage.id);
/** Only the cloud can give it a number, by which it is changed. */
const UNNUMBERED = '';
/**
 * Fills the row shown for a new comment until a reload brings the real one. Its empty id makes
 * Comment leave out the buttons and the list use last_update_time as the key.
 */
const byMe = ({ state }: App) => {
  const { id = '', first_name: name, img: user_img } = state.asyncStorage;
  return { id: UNNUMBERED, user_id: id, name, user_img };
};
/**
 * Comments by others are left out, so the same words from somebody else are not taken for one's
 * own post.
 */
const ownTexts = (app: App, comments: HighlightCommentRecord[]) =>
  comments.filter((one) => isBy(app, one)).map(({ comment }) => comment);

interface Props {
  app: App;
  workId: Id;
  /** Somebody has come to write. */
  beginsWriting: boolean;
  /** A phone needs its whole height for that. */
  onWriting: (isWriting: boolean) => void;
  /** Whether its page is in view. */
  isOnTop: () => boolean;
}
/** What parents, teachers and children say to a work. */
export function WorkComments({ app, workId, beginsWriting, onWriting, isOnTop }: Props) {
  const { comments, progress, load, retry, look, show, correct } = useWorkComments(app, workId, isOnTop);
  const [edited, setEdited] = useState(beginsWriting ? NEW : undefined);
  // The draft changes with the comment being edited. A new comment has no id, so it shares its key
  // with the state in which no form is open.
  const draft = useCommentDraft(app, ['work', workId, edited?.id], ownTexts(app, comments));
  // An emptied draft still counts: with 'Nice' before and '' in the draft the box stays empty,
  // because ?? passes over only null and undefined.
  const text = draft.text ?? edited?.before ?? '';
  const word = (key: ShowcaseText) => say(app, showcaseTexts, key);
  // Runs on mount too, so a page opened for writing tells its parent at once. onWriting should
  // keep its identity between renders, or this runs after each of them.
  useEffect(() => onWriting(Boolean(edited)), [edited, onWriting]);

  const close = () => setEdited(undefined);
  // Cancelling writes the draft without a text before it closes the form. The back button only
  // closes, and leaves the draft as it stands.
  const giveUp = () => {
    draft.write();
    close();
  };
  // `sent` is the form as it was when the button was pressed. Its id decides what is sent: none
  // adds a comment, any other changes that one.
  const post = async (sent: Edited): Promise<void> => {
    const { id } = sent;
    const comment = text.trim();
    const reply = await draft.post({
      text: comment,
      send: () =>
        id === undefined ? addWorkComment(app, workId, comment) : updateWorkComment(app, id, comment),
      look: async () => {
        // A failed load stays undefined and does not become an empty list, which would claim that
        // the comment is not there.
        const found = await look();
        return found && ownTexts(app, found);
      },
      // This edit may meet rows that already hold the comment, so it returns them untouched then
      // and adds no second one. It must not change the rows it gets, as it is applied to more than
      // one list.
      show: (isThere) =>
        show((rows) => {
          if (isThere(ownTexts(app, rows))) return rows;
          const said = { comment, last_update_time: cloudTime() };
          if (id === undefined) return [{ ...byMe(app), ...said }, ...rows];
          // With id 7 and rows 9, 7, 4 only the middle one gets the new text and time; the others
          // stay the same objects.
          return rows.map((one) => (isSameId(one.id, id) ? { ...one, ...said } : one));
        }),
    });
    if (!reply) return;
    if (reply.result !== DONE) return tellTrouble(app, reply, { refusal: 'putDataFailure' });
    // Somebody may be writing the next one already.
    setEdited((open) => (open === sent && !draft.isBegun() ? undefined : open));
    // The reload replaces the row made here with the cloud's own, whose id lets the comment be
    // edited and deleted.
    await correct();
  };
  // Deletes without asking; askToRemove asks first. A retry after trouble comes straight back
  // here, since the answer was already yes.
  const remove = async (id: Id): Promise<void> => {
    const reply = await act(app, {
      what: `comment ${id}`,
      send: () => deleteWorkComment(app, id),
      // True once no row has the id, also for an empty list. If the look itself failed the result
      // is undefined, not true, so silence is not taken for a deletion.
      isThere: async () => (await look())?.every((comment) => !isSameId(comment.id, id)),
      looksWhenRefused: true,
      show: () => show((rows) => rows.filter((one) => !isSameId(one.id, id))),
    });
    if (!reply) return;
    if (reply.result === DONE) return correct();
    await tellTrouble(app, reply, { refusal: 'putDataFailure', retry: () => void remove(id) });
  };
  const askToRemove = async (id: Id) => {
    if ((await askPerson(app, showcaseTexts, 'confirmDelete', ['yes', 'no'])) === 'yes') await remove(id);
  };

  if (edited)
    return (
      <FormScroll style={styles.list}>
        <BackPress does={close} />
        <WritingBox
          app={app}
          label={word(edited.id === undefined ? 'addComment' : 'edit')}
          value={text}
          autoFocus
          onChange={draft.write}
        />
        <View style={styles.buttons}>
          <Button kind="quiet" title={word('cancel')} onPress={giveUp} />
          <Button title={word('publish')} disabled={!text.trim()} onPress={() => void post(edited)} />
        </View>
      </FormScroll>
    );
  return (
    <ScrollView
      refreshControl={
        <PullToRefresh title={word('pullToRefresh')} color={colors.green} onPull={() => void load()} />
      }
      // Whoever reads goes on reading while others say something.
      maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
      contentContainerStyle={styles.list}
    >
      <Button kind="plain" icon="message" title={word('addComment')} onPress={() => setEdited(NEW)} />
      {comments.map((comment) => (
        <Comment
          key={comment.id || comment.last_update_time}
          app={app}
          comment={comment}
          onEdit={() => setEdited({ id: comment.id, before: comment.comment ?? '' })}
          onDelete={() => void askToRemove(comment.id)}
        />
      ))}
      {!comments.length && (
        <ListState
          app={app}
          hasSpinner
          progress={progress}
          text={word('noComment')}
          failure={word('commentsNotArrived')}
          onRetry={retry}
        />
      )}
    </ScrollView>
  );
}

interface CommentProps {
  app: App;
  comment: HighlightCommentRecord;
  onEdit: () => void;
  onDelete: () => void;
}
/** One's own can be changed and taken back. */
function Comment({ app, comment, onEdit, onDelete }: CommentProps) {
  // One's own new comment gets no buttons while it has no id, since both changing and deleting
  // need one.
  const isOwn = isBy(app, comment) && comment.id !== UNNUMBERED;
  return (
    <Card style={styles.comment}>
      <CommentRow
        picture={comment.user_img}
        name={comment.name}
        time={comment.last_update_time}
        text={comment.comment}
      />
      {isOwn && (
        <View style={styles.own}>
          <Button small kind="quiet" icon="edit" title={say(app, showcaseTexts, 'edit')} onPress={onEdit} />
          <Button
            small
            kind="quiet"
            icon="trash"
            title={say(app, showcaseTexts, 'delete')}
            onPress={onDelete}
          />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { padding: space.m, gap: space.m },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.s },
  comment: { padding: space.m },
  own: { marginLeft: 44, flexDirection: 'row' },
});
