import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { storage } from '../../platform/storage';
import { createStore, useStore } from '../../ui/store';
import type { Marks } from './marks';

/** Marks that the cloud doesn't have yet. They outlive the app. */
interface Draft {
  marks: Marks;
  /** The teacher has saved them, but they didn't get through. */
  isMeant: boolean;
}
type Drafts = Partial<Record<string, Draft>>;

const KEY = 'plumgroveMarks';
const drafts = createStore<Drafts>({});
let loading: Promise<void> | undefined;

export const loadDrafts = (): Promise<void> => {
  loading ??= storage
    .getItem(KEY)
    .then((text) => drafts.set({ ...JSON.parse(text ?? '{}'), ...drafts.get() }))
    .catch(() => undefined);
  return loading;
};

/** Each teacher has one for each work. */
const keyOf = ({ state }: App, work: Id): string => `${state.asyncStorage.id}/${work}`;

export const draftOf = (app: App, work: Id): Draft | undefined => drafts.get()[keyOf(app, work)];
export function useDraft(app: App, work: Id): Draft | undefined {
  return useStore(drafts)[keyOf(app, work)];
}
/** Without a draft the one that was there goes. */
export function keepDraft(app: App, work: Id, draft?: Draft): void {
  const { [keyOf(app, work)]: _before, ...others } = drafts.get();
  drafts.set(draft ? { ...others, [keyOf(app, work)]: draft } : others);
  void storage.setItem(KEY, JSON.stringify(drafts.get())).catch(() => undefined);
}
