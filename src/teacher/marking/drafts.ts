import type { PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { createKept } from '../../app/kept';
import { useStore } from '../../ui/store';
import { type Made, madeOn } from './latestWork';
import { type Marks, namesOf } from './marks';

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
export const marksDraftOf = (app: App, work: PupilReportRecord): MarksDraft | undefined =>
  drafts.get()[keyOf(app, work)];
export const useDraft = (app: App, work: PupilReportRecord): MarksDraft | undefined =>
  useStore(drafts)[keyOf(app, work)];
/** Without any marks the one that was there goes. */
export function keepDraft(app: App, work: PupilReportRecord, draft?: MarksDraft): void {
  const key = keyOf(app, work);
  void drafts.change(({ [key]: _before, ...others }) =>
    draft && namesOf(draft.marks).length ? { ...others, [key]: { ...draft, ...madeOn(work) } } : others,
  );
}
/** Changes something of it. */
export const noteDraft = (app: App, work: PupilReportRecord, fields: Partial<MarksDraft>): void =>
  keepDraft(app, work, { marks: {}, isMeant: false, ...marksDraftOf(app, work), ...fields });
