/*
 * One tile for a work's voice comment or file, which may exist as a saved copy, as unsent parcels,
 * or both. With neither, a tap starts making one; otherwise it opens a sheet to view, replace or
 * remove it. An unsent parcel goes before the saved copy throughout.
 */
import { useState } from 'react';
import { DONE } from '../../api/ask';
import { type Attachment, fileOf, type PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { pause } from '../../app/pause';
import { askPerson, say, tellTrouble } from '../../app/talk';
import { waits } from '../../app/waits';
import { openAnyFile } from '../../media/openAnyFile';
import { drop, useAllUnsent } from '../../outbox/parcels';
import { Button } from '../../ui/Button';
import { Sheet } from '../../ui/Sheet';
import { colors } from '../../ui/theme';
import { deleteSaved, makeAttachment, targetOf } from './attachments';
import { ToolTile } from './ToolTile';
import { type MarkingText, markingTexts } from './texts';

const ICONS = { voice: 'microphone', file: 'photos' } as const;

interface Props {
  app: App;
  work: PupilReportRecord;
  attachment: Attachment;
}
/** Makes a voice comment or a file; once it is there, it can be opened, changed and taken away. */
export function AttachmentTile({ app, work, attachment }: Props) {
  const [isOpen, setOpen] = useState(false);
  const saved = fileOf(work, attachment);
  const unsent = useAllUnsent(app, targetOf(app, work, attachment));
  // The last unsent parcel stands for the current state; it is undefined when nothing is waiting.
  const parcel = unsent.at(-1);
  const word = (key: MarkingText) => say(app, markingTexts, key);
  const make = () => void makeAttachment(app, work, attachment);
  // Wraps a button's action so that the sheet closes first and the action starts after a pause,
  // since it may put up a question of its own.
  const then = (does: () => void) => async () => {
    setOpen(false);
    await pause(waits.afterModal);
    does();
  };

  // Takes away one layer at a time. An unsent parcel is dropped without asking the server, and
  // only when there is none does the saved copy get deleted.
  const remove = async (): Promise<void> => {
    if (parcel) return drop(parcel);
    const reply = await deleteSaved(app, work, attachment);
    if (!reply) return;
    if (reply.result !== DONE)
      return tellTrouble(app, reply, { refusal: 'putDataFailure', retry: () => void remove() });
    if (reply.data) await askPerson(app, markingTexts, 'fileChanged');
  };
  // Removing restores when something older lies beneath. One parcel over a saved file, or two
  // parcels with nothing saved, gives restore; a single parcel alone, or a saved file alone, gives
  // delete. The question, icon and title follow from this.
  const brings = parcel && (saved || unsent.length > 1) ? 'restore' : 'delete';
  const askToRemove = async () => {
    const question = brings === 'restore' ? 'confirmRestore' : 'confirmDelete';
    if ((await askPerson(app, markingTexts, question, ['yes', 'no'])) === 'yes') await remove();
  };

  return (
    <>
      <ToolTile
        icon={ICONS[attachment]}
        label={word(attachment)}
        presence={parcel ? 'new' : saved ? 'saved' : 'none'}
        onPress={parcel || saved ? () => setOpen(true) : make}
      />
      {isOpen && (
        <Sheet title={word(attachment)} onClose={() => setOpen(false)}>
          <Button
            icon={attachment === 'voice' ? 'play' : 'eye'}
            title={word('openFile')}
            onPress={then(() => openAnyFile(app, parcel?.path ?? saved ?? ''))}
          />
          <Button kind="plain" icon="retry" title={word('editFile')} onPress={then(make)} />
          <Button
            kind="plain"
            color={colors.red}
            icon={brings === 'restore' ? 'undo' : 'trash'}
            title={word(`${brings}File`)}
            onPress={then(() => void askToRemove())}
          />
        </Sheet>
      )}
    </>
  );
}
