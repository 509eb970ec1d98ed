import type { PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { createKept } from '../../app/kept';
import { useStore } from '../../ui/store';
import { isFor, type Made, madeOn } from './latestWork';
import type { Marks } from './marks';

/** Marks that the cloud doesn't have yet. They outlive the app. */
export interface MarksDraft extends Made {
  /** Only what the teacher has changed. */
  marks: Partial<Marks>;
  /** What stood there when she changed it. */
  seen?: Partial<Marks>;
  /** The teacher has saved them, but they didn't get through. */
  isMeant: boolean;
}
type Drafts = Partial<Record<string, MarksDraft>>;
const drafts = createKept<Drafts>('plumgroveMarks', {});
export const loadDrafts = async (): Promise<void> => void (await drafts.read());

/** Each teacher has one for each child's work. */
const keyOf = ({ state }: App, { ur_id }: PupilReportRecord): string => `${state.asyncStorage.id}/${ur_id}`;
function find(app: App, work: PupilReportRecord, all: Drafts): MarksDraft | undefined {
  const draft = all[keyOf(app, work)];
  return draft && isFor(work)(draft) ? draft : undefined;
}

export const marksDraftOf = (app: App, work: PupilReportRecord): MarksDraft | undefined =>
  find(app, work, drafts.get());
export const useDraft = (app: App, work: PupilReportRecord): MarksDraft | undefined =>
  find(app, work, useStore(drafts));
/** Without a draft the one that was there goes. */
export function keepDraft(app: App, work: PupilReportRecord, draft?: MarksDraft): void {
  const key = keyOf(app, work);
  void drafts.change(({ [key]: _before, ...others }) =>
    draft ? { ...others, [key]: { ...draft, ...madeOn(work) } } : others,
  );
}
/** Changes something of it. */
export const noteDraft = (app: App, work: PupilReportRecord, fields: Partial<MarksDraft>): void =>
  keepDraft(app, work, { marks: {}, isMeant: false, ...marksDraftOf(app, work), ...fields });
