import type { PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { askInWords, say } from '../../app/talk';
import { linesIn } from '../../capture/drawing/carried';
import { drop, note, type Parcel } from '../../outbox/parcels';
import { additionsTo } from './attachments';
import { marksDraftOf, noteDraft } from './drafts';
import { isFor, madeOn } from './latestWork';
import { markingTexts } from './texts';

const isDrawn = async ({ path, target }: Parcel): Promise<boolean> =>
  target.kind === 'user_record_comment/file' && Boolean(await linesIn(path).catch(() => undefined));

/**
 * The child has handed in something else since a teacher began. What she has written and said may be for that, too, but no
 * lines over the last picture. Nobody marks what she hasn't seen, so she is told.
 */
export async function bringAlong(app: App, work: PupilReportRecord): Promise<void> {
  const isForThis = isFor(work);
  const draft = marksDraftOf(app, work);
  const earlier = additionsTo(app, work).filter((one) => !isForThis(one));
  if ((!draft || isForThis(draft)) && !earlier.length) return;
  if (draft) noteDraft(app, work, { isMeant: false });
  let hasDrawn = false;
  for (const parcel of earlier) {
    const isLost = await isDrawn(parcel);
    await (isLost ? drop(parcel) : note(parcel, { ...madeOn(work), markedIn: undefined }));
    hasDrawn ||= isLost;
  }
  const words = [say(app, markingTexts, 'workChanged'), hasDrawn && say(app, markingTexts, 'linesGone')];
  await askInWords(app, markingTexts, '', words.filter(Boolean).join('\n\n'), ['iGotIt']);
}
