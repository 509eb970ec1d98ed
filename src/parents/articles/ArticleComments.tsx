/*
 * Lets a parent write a comment on an article and read those of others, a page at a time. The text
 * lives in a draft kept under the article's id. Sending runs through submit and the draft's post,
 * which is given the means to look at the newest comments, to send, and to show the new one in the
 * list.
 */
import { StyleSheet } from 'react-native';
import { type ArticleAddress, addComment, COMMENTS_AT_ONCE, fetchComments } from '../../api/articles';
import { DONE } from '../../api/ask';
import type { ArticleCommentRecord } from '../../api/records';
import type { App } from '../../app/App';
import { CommentRow } from '../../app/comments/CommentRow';
import { useCommentDraft } from '../../app/comments/drafts';
import { WritingBox } from '../../app/comments/WritingBox';
import { cloudTime } from '../../app/dates';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { Txt } from '../../ui/Txt';
import { colors } from '../../ui/theme';
import { Panel } from './Panel';
import { submit } from './submit';
import { type ArticleText, articleTexts } from './texts';
import { useComments } from './useComments';

interface Props {
  app: App;
  article: ArticleAddress;
  loads: number;
  onPosted: () => void;
}
/** The page that a new one comes on. */
const textsOf = (rows: ArticleCommentRecord[]) =>
  rows.slice(0, COMMENTS_AT_ONCE).map(({ comment }) => comment);

/**
 * A stand-by row for the writer's own comment, made from the signed-in account and the present
 * time; the caller adds the text.
 */
const byMe = ({ state }: App): ArticleCommentRecord => {
  const { img, first_name: name } = state.asyncStorage;
  return { img, name, create_time: cloudTime() };
};

/** What parents say to each other about an article. */
export function ArticleComments({ app, article, loads, onPosted }: Props) {
  const { resourceId } = article;
  const { rows, hasMore, loadMore, show } = useComments(app, resourceId, loads);
  // The draft is also given the texts of the newest page, cut to COMMENTS_AT_ONCE however many
  // have been loaded. With no draft, the text is empty and the button disabled.
  const { text = '', write, post } = useCommentDraft(app, ['article', resourceId], textsOf(rows));
  const word = (key: ArticleText) => say(app, articleTexts, key);
  // Asks for the first page afresh instead of trusting the rows in view. A failure gives
  // undefined, not an empty list, so that "unknown" can't be mistaken for "no comments".
  const look = async () => {
    const { result, data } = await fetchComments(app, resourceId, 0);
    return result === DONE ? textsOf(data.rows) : undefined;
  };
  const send = async () => {
    const isPosted = await submit(app, () =>
      post({
        text,
        look,
        send: () => addComment(app, article, text),
        // The row is shown together with a test on the comments that the cloud lists, by which it
        // can be told whether the new one is among them.
        show: (isThere) => show({ ...byMe(app), comment: text }, (said) => isThere(textsOf(said))),
      }),
    );
    // The surrounding page hears of it only when the comment has been posted.
    if (isPosted) onPosted();
  };
  // The row keys join time and place, because two comments can carry the same create_time.
  return (
    <Panel title={word('comment')}>
      <WritingBox app={app} label={word('yourEyeAngle')} value={text} onChange={write} />
      <Button
        title={word('submitComment')}
        color={colors.blue}
        disabled={!text}
        onPress={() => void send()}
        style={styles.button}
      />
      {rows.map(({ img, name, create_time, comment }, place) => (
        <CommentRow
          key={`${create_time}-${place.toString()}`}
          picture={img}
          name={name}
          time={create_time}
          text={comment}
        />
      ))}
      {hasMore ? (
        <Button
          kind="plain"
          color={colors.blue}
          title={word('loadMoreComment')}
          onPress={() => void loadMore()}
          style={styles.button}
        />
      ) : (
        <Txt kind="small" center color={colors.inkSoft}>
          {word('noMoreComment')}
        </Txt>
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
