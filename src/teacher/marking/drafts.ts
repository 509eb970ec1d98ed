import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { createKept } from '../../app/kept';
import { useStore } from '../../ui/store';
import type { Marks } from './marks';

/** Marks that the cloud doesn't have yet. They outlive the app. */
export interface Draft {
  /** Only what the teacher has changed. */
  marks: Partial<Marks>;
  /** What stood there when she changed it. */
  seen?: Partial<Marks>;
  /** The teacher has saved them, but they didn't get through. */
  isMeant: boolean;
}
const drafts = createKept<Partial<Record<string, Draft>>>('plumgroveMarks', {});
export const loadDrafts = async (): Promise<void> => void (await drafts.read());

/** Each teacher has one for each work. */
const keyOf = ({ state }: App, work: Id): string => `${state.asyncStorage.id}/${work}`;

export const draftOf = (app: App, work: Id): Draft | undefined => drafts.get()[keyOf(app, work)];
export function useDraft(app: App, work: Id): Draft | undefined {
  return useStore(drafts)[keyOf(app, work)];
}
/** Without a draft the one that was there goes. */
export function keepDraft(app: App, work: Id, draft?: Draft): void {
  const key = keyOf(app, work);
  void drafts.change(({ [key]: _before, ...others }) => (draft ? { ...others, [key]: draft } : others));
}
/** Changes something of it. */
export const noteDraft = (app: App, work: Id, fields: Partial<Draft>): void =>
  keepDraft(app, work, { marks: {}, isMeant: false, ...draftOf(app, work), ...fields });
