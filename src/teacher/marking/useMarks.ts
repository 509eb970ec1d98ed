import { useState } from 'react';
import type { PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { cloudTime } from '../../app/dates';
import { useUnsent } from '../../outbox/parcels';
import { dropAll, targetOf } from './attachments';
import { keepDraft, noteDraft, useDraft } from './drafts';
import { differing, type Marks, marksOf, namesOf, pick } from './marks';
import { saveMarks } from './saveMarks';

/** What the teacher gives and says for a work. It stays on the device until the cloud has it. */
export function useMarks(app: App, work: PupilReportRecord) {
  const { ur_id } = work;
  const [opened] = useState(cloudTime);
  const saved = marksOf(work, opened);
  const draft = useDraft(app, ur_id);
  const marks = { ...saved, ...draft?.marks };
  const parcels = [useUnsent(app, targetOf(app, work, 'voice')), useUnsent(app, targetOf(app, work, 'file'))];

  return {
    marks,
    isChanged: draft !== undefined || parcels.some(Boolean),
    /** Saved, though it didn't get through: it waits for another try. */
    isMeant: draft?.isMeant ?? false,
    change(fields: Partial<Marks>): void {
      const changed = differing({ ...marks, ...fields }, saved);
      const seen = pick({ ...saved, ...draft?.seen }, namesOf(changed));
      if (namesOf(changed).length) noteDraft(app, ur_id, { marks: changed, seen });
      else keepDraft(app, ur_id);
    },
    save: () => saveMarks(app, work),
    async discard(): Promise<void> {
      keepDraft(app, ur_id);
      await dropAll(parcels);
    },
  };
}
