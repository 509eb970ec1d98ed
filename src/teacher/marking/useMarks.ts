import { useState } from 'react';
import type { PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { cloudTime } from '../../app/dates';
import { additionsTo, dropAll, useAdditions } from './attachments';
import { keepDraft, marksDraftOf, noteDraft, useDraft } from './drafts';
import { differing, type Marks, marksOf, namesOf, pick } from './marks';
import { saveMarks } from './saveMarks';

/** She has gone on with it since she saved. */
export const hasGoneOn = (app: App, work: PupilReportRecord): boolean =>
  marksDraftOf(app, work) !== undefined || additionsTo(app, work).some(({ isHandedIn }) => !isHandedIn);

/** What the teacher gives and says for a work. It stays on the device until the cloud has it. */
export function useMarks(app: App, work: PupilReportRecord) {
  const [opened] = useState(cloudTime);
  const saved = marksOf(work, opened);
  const draft = useDraft(app, work);
  const marks = { ...saved, ...draft?.marks };
  const additions = useAdditions(app, work);

  return {
    marks,
    isChanged: draft !== undefined || additions.length > 0,
    /** Saved, though it didn't get through: it waits for another try. */
    isMeant: (draft?.isMeant ?? true) && additions.every(({ isHandedIn }) => isHandedIn),
    change(fields: Partial<Marks>): void {
      const changed = differing({ ...marks, ...fields }, saved);
      const seen = pick({ ...saved, ...draft?.seen }, namesOf(changed));
      noteDraft(app, work, { marks: changed, seen });
    },
    save: () => saveMarks(app, work),
    /** What she has saved goes on. */
    async discard(): Promise<void> {
      if (!draft?.isMeant) keepDraft(app, work);
      await dropAll(additions.filter(({ isHandedIn }) => !isHandedIn));
    },
  };
}
