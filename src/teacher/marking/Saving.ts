import { DONE, type Reply } from '../../api/ask';
import { type Attachment, fetchWork, fileOf, type PupilReportRecord, sendMarks } from '../../api/marking';
import type { App } from '../../app/App';
import { allUnsentFor, cloudNames } from '../../outbox/parcels';
import { fileName } from '../../platform/fileTypes';
import { ATTACHMENTS, targetOf } from './attachments';
import type { MarksDraft } from './drafts';
import { isSameFile } from './latestWork';
import { differing, formOf, isSame, type Marks, marksOf, namesOf, pick } from './marks';
import { changePupilWork } from './unmarked';
import { isWaiting } from './works';

/** Of what a teacher gives and says. */
export type MarksPart = keyof Marks | Attachment;

/** Marks on their way to the cloud: only what the teacher has changed, on top of what it has by now. */
export class Saving {
  /** The child has handed in something else meanwhile: nobody marks what she hasn't seen. */
  newer?: PupilReportRecord;
  /** The same work with what somebody else has given and said meanwhile, if these marks would replace any of it. */
  theirs?: { work: PupilReportRecord; lost: MarksPart[] };
  /** What the cloud was told. */
  marks?: Marks;

  constructor(
    private readonly app: App,
    private readonly work: PupilReportRecord,
    private readonly draft: Pick<MarksDraft, 'marks' | 'seen'>,
  ) {}

  get what(): string {
    return `marks ${this.work.ur_id}`;
  }
  send = async (): Promise<Reply> => {
    const look = await fetchWork(this.app, this.work);
    if (look.result !== DONE) return look;
    const now = look.data ?? this.work;
    if (!isSameFile(now.project_file, this.work.project_file)) this.newer = now;
    const lost = this.lostOf(now);
    if (lost.length) this.theirs = { work: now, lost };
    if (this.newer || this.theirs) return look;
    const before = marksOf(now);
    this.marks = { ...before, ...this.draft.marks };
    if (!isWaiting(now) && isSame(this.marks, before)) return look;
    return sendMarks(this.app, this.work.ur_id, formOf(this.marks));
  };
  /** "Nothing to change" comes as a refusal. */
  readonly looksWhenRefused = true;
  isThere = async (): Promise<boolean | undefined> => {
    if (!this.marks) return false;
    const { result, data } = await fetchWork(this.app, this.work);
    return result === DONE ? data !== undefined && isSame(marksOf(data), this.marks) : undefined;
  };
  show = (): void => {
    if (this.marks) changePupilWork(this.work.ur_id, formOf(this.marks));
  };

  /** What stands there now, unseen by the teacher, and would be gone. */
  private lostOf(now: PupilReportRecord): MarksPart[] {
    const { app, work, draft } = this;
    const current = marksOf(now);
    const seen = { ...pick(marksOf(work), namesOf(draft.marks)), ...draft.seen };
    const replaced = differing(current, { ...current, ...draft.marks });
    const isReplaced = (one: Attachment) => {
      const there = fileOf(now, one) ?? '';
      const hers = allUnsentFor(app, targetOf(app, work, one));
      const last = hers.at(-1);
      // It may be her own, of which only the good news got lost.
      const isHers = hers.some((one) => cloudNames(one).includes(fileName(there)));
      // What she has saved before hides what came since.
      const isSeen =
        last?.markedIn === undefined
          ? isSameFile(there, fileOf(work, one))
          : last.replaces?.includes(fileName(there));
      return there && last && !isHers && !isSeen;
    };
    return [
      ...namesOf(differing(current, { ...current, ...seen })).filter((name) => name in replaced),
      ...ATTACHMENTS.filter(isReplaced),
    ];
  }
}
