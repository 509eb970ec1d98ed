/*
 * Shows the dialog in which one more person is asked into the family by e-mail address or phone
 * number, together with their kinship. What is typed stays in local state; invite() tidies and
 * checks it, then hands act() a row to show at once, a request to send, and a test of whether the
 * cloud has the row already. A fault in the entry stops everything before a request goes out. On
 * success the dialog closes if it is still on screen, the family is fetched again and a message
 * names the address.
 */
import { useReducer, useState } from 'react';
import { DONE } from '../../api/ask';
import { inviteRelative } from '../../api/joining';
import type { AccountRecord, FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { act } from '../../app/change';
import { changeFamily, isSoInCloud, refreshFamily } from '../../app/members/refreshFamily';
import { closeDialog } from '../../app/openDialogs';
import { say, tell, tellTrouble } from '../../app/talk';
import { Button } from '../../ui/Button';
import { Dialog } from '../../ui/Dialog';
import { useIsHere } from '../../ui/useIsHere';
import { type EntryFault, entryFields, faultInMainland, tidyEntry } from '../emailPhone';
import { KinshipChoice } from '../family/KinshipChoice';
import type { Kinship } from '../family/kinships';
import { ErrorLine } from '../form/ErrorLine';
import { TextField } from '../form/TextField';
import { formTexts } from '../form/texts';
import { type AccountText, accountTexts } from './texts';

declare module '../../app/dialogProps' {
  interface DialogProps {
    InviteRelative: object;
  }
}

/**
 * Compares exactly, so the address has to be tidied first. An address counts as known whether it
 * stands in the row as e-mail or as phone.
 */
const isAt =
  (address: string) =>
  ({ permit_user_email, permit_user_tel }: FamilyMemberRecord): boolean =>
    [permit_user_email, permit_user_tel].includes(address);

/** Known by the address until the cloud has given a number. */
const withInvited = ({ family = [] }: Partial<AccountRecord>, address: string, { id }: Kinship) => ({
  family: family.some(isAt(address))
    ? family
    : [...family, { permit_user: address, permit_user_email: address, relation_id: id, status: 'INVITED' }],
});

/** Who else belongs to the family, and where do they hear of it? */
export function InviteRelative({ app }: { app: App }) {
  const word = (key: AccountText, names = {}) => say(app, accountTexts, key, names);
  const [kinship, setKinship] = useState<Kinship>();
  const [entry, setEntry] = useState('');
  const [fault, setFault] = useState<EntryFault>();
  const [tries, countTry] = useReducer((count: number) => count + 1, 0);
  const [isSending, setSending] = useState(false);
  const isHere = useIsHere();
  const close = () => closeDialog(app, 'InviteRelative');

  const write = (text: string) => {
    setEntry(text);
    setFault(undefined);
  };
  const invite = async () => {
    const address = tidyEntry(entry);
    const wrong = faultInMainland(address);
    // Also clears an old fault when this try finds none.
    setFault(wrong);
    countTry();
    if (wrong || !kinship) return;
    setSending(true);
    const { relation, sex } = kinship;
    const reply = await act(app, {
      what: `invitation of ${address}`,
      // Where the address already stands in the family, withInvited hands back the same list, so a
      // retry adds no second row.
      show: () => changeFamily(app, (me) => withInvited(me, address, kinship)),
      send: () => inviteRelative(app, { relation, sex, ...entryFields(address) }),
      isThere: () => isSoInCloud(app, ({ family }) => Boolean(family?.some(isAt(address)))),
    });
    // Comes before the reply is looked at, so that the button is free again after a failure too.
    setSending(false);
    if (!reply) return;
    // The retry calls this same closure: it sends the entry and kinship of this render, even if
    // the fields have been changed since.
    if (reply.result !== DONE)
      return tellTrouble(app, reply, { retry: () => void invite(), refusal: 'operationFailure' });
    // The next may be written by now.
    if (isHere()) close();
    void refreshFamily(app);
    tell(app, word('isInvited', { entry: address }));
  };
  return (
    <Dialog
      title={word('inviteRelative')}
      onClose={close}
      foot={
        <>
          {/* Said anew at each try. */}
          <ErrorLine key={tries} text={fault ? say(app, formTexts, fault) : ''} />
          <Button
            title={word('inviteMember')}
            busy={isSending}
            disabled={!kinship || entry.trim() === ''}
            onPress={invite}
          />
        </>
      }
    >
      <TextField
        app={app}
        icon="mail"
        placeholder={word('enterEmailTel')}
        value={entry}
        onChangeText={write}
        keyboardType="email-address"
      />
      <KinshipChoice app={app} chosen={kinship} onChoose={setKinship} />
    </Dialog>
  );
}
