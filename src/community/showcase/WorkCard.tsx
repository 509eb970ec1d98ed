/*
 * Draws a work as a card: cover, names and counts in one touch area, buttons to react and comment
 * below, and the reaction choice over the cover. `sizesOf` fixes the dimensions beforehand, so
 * that the list knows the height of a card without measuring it. The wall passes the resulting
 * cover back in, and the card has to keep to it.
 */
import { StyleSheet, View } from 'react-native';
import type { HighlightRecord } from '../../api/showcase';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { medalWord } from '../../courses/cardWords';
import { WorkCover } from '../../courses/files/WorkCover';
import { Card } from '../../ui/Card';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, space, touch } from '../../ui/theme';
import { PrizeMedal, Reward } from './Prize';
import { Counts, countWords, ReactionButton, ReactionChoice } from './Reactions';
import { showcaseTexts } from './texts';

/** Around a card, on every side. */
export const WORK_CARD_GAP = 8;
/** The words below it, where they are short. */
const WORDS = 126;

/** Of a cover and of all that a card takes; a phone that is held across shows whole cards. */
export function sizesOf(cell: number, isLow: boolean) {
  // A cell of 172 leaves 156 for the card. Its cover is 137 high, and the whole takes 137 + 126 +
  // 16 = 279; with `isLow` the cover is 94 and the whole 236.
  const width = cell - 2 * WORK_CARD_GAP;
  const cover = { width, height: Math.round(width * (isLow ? 0.6 : 0.875)) };
  return { cover, height: cover.height + WORDS + 2 * WORK_CARD_GAP };
}

interface Props {
  app: App;
  work: HighlightRecord;
  cover: { width: number; height: number };
  /** `isWriting`: to say something to it. */
  onOpen: (work: HighlightRecord, isWriting: boolean) => void;
}
export function WorkCard({ app, work, cover, onOpen }: Props) {
  // The label of the touch area. It includes the counts, which is why their icons are hidden from
  // screen readers below; missing parts are filtered out.
  const said = [
    work.name,
    work.course_name,
    medalWord(work, app.state.language),
    work.reward,
    countWords({ app, work }),
  ];
  // The layer with the choice comes last to lie on top, and has the size of the cover. A reward
  // takes its height from the picture, not from the card, so cards with and without one stay
  // equally high.
  return (
    <Card style={styles.card}>
      <Tap label={said.filter(Boolean).join(', ')} give={0.98} onPress={() => onOpen(work, false)}>
        <View style={cover}>
          <View style={styles.picture}>
            <WorkCover cover={work.cover} file={work.file} />
            <PrizeMedal work={work} size={cover.width / 4} style={styles.medal} />
          </View>
          <Reward work={work} />
        </View>
        <View style={styles.words}>
          <Txt kind="small" lines={3} color={colors.inkSoft}>
            {work.course_name}
          </Txt>
          <Txt bold lines={3}>
            {work.name}
          </Txt>
          <View aria-hidden>
            <Counts app={app} work={work} />
          </View>
        </View>
      </Tap>
      <View style={styles.buttons}>
        <ReactionButton app={app} work={work} />
        {work.is_comment === 'Y' && (
          <Tap
            label={say(app, showcaseTexts, 'comment')}
            onPress={() => onOpen(work, true)}
            style={styles.comment}
          >
            <Icon name="message" size={26} color={colors.greenDark} />
          </Tap>
        )}
      </View>
      <View style={[styles.over, cover]}>
        <ReactionChoice app={app} work={work} />
      </View>
    </Card>
  );
}

/**
 * `margin` is the gap that `sizesOf` subtracts and adds again, so the two must change together.
 * `marginTop: 'auto'` keeps the buttons at the bottom under short words. `box-none` lets touches
 * through to the cover while no choice is open, and `overflow` clips the bar as it slides in from
 * below.
 */
const styles = StyleSheet.create({
  card: { flex: 1, margin: WORK_CARD_GAP, padding: 0, overflow: 'hidden' },
  picture: { flex: 1 },
  medal: { position: 'absolute', top: space.xs, left: space.xs },
  words: { paddingVertical: space.s, paddingHorizontal: space.m, gap: 2 },
  buttons: {
    marginTop: 'auto',
    paddingHorizontal: space.xs,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  comment: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
  over: { position: 'absolute', top: 0, left: 0, overflow: 'hidden', pointerEvents: 'box-none' },
});
