import { useRef, useState } from 'react';
import type { PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { cloudTime } from '../../app/dates';
import { useUnsent } from '../../outbox/parcels';
import { dropAll, targetOf } from './attachments';
import { keepDraft, useDraft } from './drafts';
import { isSame, type Marks, marksOf } from './marks';
import { type Outcome, saveMarks } from './saveMarks';

/** What the teacher gives and says for a work. It stays on the device until the cloud has it. */
export function useMarks(app: App, work: PupilReportRecord) {
  const { ur_id } = work;
  const [opened] = useState(cloudTime);
  const saved = marksOf(work, opened);
  const draft = useDraft(app, ur_id);
  const marks = draft?.marks ?? saved;
  const parcels = [useUnsent(app, targetOf(app, work, 'voice')), useUnsent(app, targetOf(app, work, 'file'))];
  const isMeant = draft?.isMeant ?? false;
  const saving = useRef<Promise<Outcome>>(undefined);

  return {
    marks,
    isChanged: draft !== undefined || parcels.some(Boolean),
    /** Saved, though it didn't get through: it waits for another try. */
    isMeant,
    change(fields: Partial<Marks>): void {
      const next = { ...marks, ...fields };
      keepDraft(app, ur_id, isSame(next, saved) ? undefined : { marks: next, isMeant });
    },
    /** Nothing while an earlier touch is still at it. */
    async save(): Promise<Outcome | undefined> {
      if (saving.current) return undefined;
      saving.current = saveMarks(app, work, marks);
      return saving.current.finally(() => {
        saving.current = undefined;
      });
    },
    async discard(): Promise<void> {
      keepDraft(app, ur_id);
      await dropAll(parcels);
    },
  };
}
