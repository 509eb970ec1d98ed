/*
 * Shows the comments on an article below a box for writing one. Sending itself is left to onSend;
 * this component keeps the draft, loads further pages on demand and says when there are no more.
 */
import { StyleSheet } from 'react-native';
import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { CommentRow } from '../../app/comments/CommentRow';
import { useCommentDraft } from '../../app/comments/drafts';
import { WritingBox } from '../../app/comments/WritingBox';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { Txt } from '../../ui/Txt';
import { colors } from '../../ui/theme';
import { Panel } from './Panel';
import { type ArticleText, articleTexts } from './texts';
import { useComments } from './useComments';

interface Props {
  app: App;
  /**
   * Names both the draft and the comments to load, so each article keeps its own unsent text.
   */
  articleId: Id;
  loads: number;
  /** True once the comment has been sent. */
  onSend: (text: string) => Promise<boolean>;
}
/** What parents say to each other about an article. */
export function Comments({ app, articleId, loads, onSend }: Props) {
  // The default covers an article without a draft, so the box always gets a string.
  const [text = '', setText] = useCommentDraft(app, 'article', articleId);
  const { rows, hasMore, loadMore } = useComments(app, articleId, loads);
  const word = (key: ArticleText) => say(app, articleTexts, key);
  const send = async () => {
    // Called without a value, setText clears the draft. That waits for onSend to answer true;
    // after false the text stays in the box for another attempt.
    if (await onSend(text)) setText();
  };
  // An empty text disables the button, so nothing empty is sent from here. Keys join time and
  // place because comments may share a create_time.
  return (
    <Panel title={word('comment')}>
      <WritingBox app={app} label={word('yourEyeAngle')} value={text} onChange={setText} />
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
