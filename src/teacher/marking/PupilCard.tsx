/*
 * Shows one child in the list as a card, with the cover of the work, the medal and awards on it,
 * and below them how far the marking has come. The record is joined with the teacher's unsent
 * draft and additions to find one stage, and that stage decides both the line of words and what a
 * screen reader says. A card whose work isn't handed in can't be opened. The height is also worked
 * out beforehand by heightFor, which has to agree with the styles.
 */
import { StyleSheet, View } from 'react-native';
import type { PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { two } from '../../app/dates';
import { say } from '../../app/talk';
import { awardWord, medalWord } from '../../courses/cardWords';
import { WorkCover } from '../../courses/files/WorkCover';
import { CardButton } from '../../ui/Card';
import { Icon, type IconName } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import { useAdditions } from './attachments';
import { useDraft } from './drafts';
import { type MarkingText, markingTexts } from './texts';
import { isHandedIn, isWaiting } from './works';

/** Around a card, on every side. */
export const PUPIL_CARD_GAP = 6;
/**
 * Least height of the words, used by the style and by heightFor alike. A cell of 172 leaves 160
 * inside the margins, so the cover is 120 high and the card takes 120 + 92 + 12 = 224.
 */
const WORDS = 92;
/** Of a card in a cell so wide. */
export const heightFor = (cell: number): number =>
  Math.round((cell - 2 * PUPIL_CARD_GAP) * 0.75) + WORDS + 2 * PUPIL_CARD_GAP;

interface Props {
  app: App;
  work: PupilReportRecord;
  /** In the list, from 1. */
  number: number;
  onOpen: (work: PupilReportRecord) => void;
}
/** A child, what has come from it, and what the teacher has given. */
export function PupilCard({ app, work, number, onOpen }: Props) {
  const { name, project_file, cover, icon, rank, highlight } = work;
  // A missing or empty rank becomes 0 or NaN, and neither is above 0, so no medal is drawn. A rank
  // of 5 gets the third medal, as the index stops at 2.
  const place = Number(rank);
  // The list is built whole before it is searched, so both hooks run on every render. Putting them
  // behind || would skip the second one once there is a draft.
  const isBegun = [useDraft(app, work), ...useAdditions(app, work)].some(Boolean);
  const stage = stageOf(work, isBegun);
  const { language } = app.state;
  // The medal and the award are mere pictures on the card, so their words go into the label. Empty
  // ones fall out before the joining and leave no stray commas.
  const said = [name, say(app, markingTexts, stage), medalWord(work, language), awardWord(work, language)];
  return (
    <CardButton
      label={said.filter(Boolean).join(', ')}
      disabled={!isHandedIn(work)}
      onPress={() => onOpen(work)}
      style={[styles.card, !isHandedIn(work) && styles.missing]}
    >
      <View style={styles.cover}>
        {project_file ? (
          <WorkCover cover={cover} file={project_file} />
        ) : (
          <View style={styles.nothing}>
            <Txt bold center color={colors.redDark}>
              {say(app, markingTexts, 'notYetSubmitted')}
            </Txt>
          </View>
        )}
        {place > 0 && (
          <Picture source={pictures.medals[Math.min(place, 3) - 1]} fit="contain" style={styles.medal} />
        )}
        {highlight === 'Y' && (
          <View style={styles.showcase}>
            <Icon name="showcase" size={20} color={colors.white} />
          </View>
        )}
        {icon ? (
          <View style={styles.award}>
            <Picture source={icon} fit="contain" style={styles.stars} />
          </View>
        ) : null}
      </View>
      <View style={styles.words}>
        <Txt bold lines={3}>{`${two(number)}. ${name}`}</Txt>
        {stage === 'unsaved' && <Waits app={app} icon="warning" text={stage} />}
        {stage === 'notMarked' && <Waits app={app} icon="pencil" text={stage} />}
        {stage === 'marked' && <Said work={work} />}
      </View>
    </CardButton>
  );
}

/**
 * The order matters: without a work nothing else counts, and what the teacher has begun goes
 * before what the cloud knows. Work that was marked and is being changed again thus shows as
 * unsaved.
 */
function stageOf(work: PupilReportRecord, isBegun: boolean) {
  if (!isHandedIn(work)) return 'notYetSubmitted';
  if (isBegun) return 'unsaved';
  return isWaiting(work) ? 'notMarked' : 'marked';
}

/**
 * Used for the two stages that ask something of the teacher. Work not handed in gets no such line,
 * as the cover already says it.
 */
const Waits = ({ app, icon, text }: { app: App; icon: IconName; text: MarkingText }) => (
  <View style={styles.line}>
    <Icon name={icon} size={18} color={colors.orangeDark} />
    <Txt bold kind="small" color={colors.orangeDark} style={styles.text}>
      {say(app, markingTexts, text)}
    </Txt>
  </View>
);

/** What the teacher has given besides the stars, and when. */
function Said({ work }: { work: PupilReportRecord }) {
  // All three signs are drawn in this order whether the thing is there or not, and the colour
  // tells which are. The rows therefore line up from card to card.
  const said: [icon: IconName, isThere: boolean][] = [
    ['message', Boolean(work.comment)],
    ['soundOn', Boolean(work.comment_voice)],
    ['document', Boolean(work.comment_file)],
  ];
  return (
    <>
      <View style={styles.line}>
        {said.map(([icon, isThere]) => (
          <Icon key={icon} name={icon} size={18} color={isThere ? colors.plum : colors.off} />
        ))}
      </View>
      <Txt kind="tiny" color={colors.inkSoft}>
        {work.comment_last_update_time}
      </Txt>
    </>
  );
}

/**
 * heightFor repeats three things from here: the margin on both sides, the 4 / 3 of the cover as
 * 0.75, and the least height of the words. Change one and the other has to follow.
 */
const styles = StyleSheet.create({
  card: { flex: 1, margin: PUPIL_CARD_GAP, padding: 0, overflow: 'hidden' },
  missing: { backgroundColor: '#fafafa', boxShadow: 'none' },
  cover: { width: '100%', aspectRatio: 4 / 3 },
  nothing: {
    flex: 1,
    padding: space.s,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ececf0',
  },
  medal: { position: 'absolute', top: space.xs, left: space.xs, width: '24%', aspectRatio: 1 },
  showcase: {
    position: 'absolute',
    left: space.s,
    bottom: space.s,
    padding: 6,
    borderRadius: radius.s,
    backgroundColor: colors.orangeDark,
  },
  award: {
    position: 'absolute',
    right: space.s,
    bottom: space.s,
    width: 48,
    height: 48,
    padding: 5,
    borderRadius: radius.round,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  stars: { flex: 1 },
  words: { minHeight: WORDS, paddingVertical: space.s, paddingHorizontal: space.m, gap: space.xs },
  text: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
