/*
 * Edits the signed-in person's name, sex, kinship or grade, and offers removal of the account. The
 * form compares three profiles: `written` is what stands in the fields, `known` what it started
 * from, and `saving` what is on its way to the cloud. Saving is a wish under one key, so a form
 * closed and opened again finds the save still running. Before sending, the account is fetched
 * again and just the fields changed here are laid over it, which keeps changes from other devices.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Profile, updateProfile } from '../../api/account';
import { DONE } from '../../api/ask';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { useUnderWay, wish } from '../../app/change';
import { displayParentalGate } from '../../app/grownUp';
import { MemberFace } from '../../app/members/MemberFace';
import {
  changeFamily,
  fetchOwn,
  isSoInCloud,
  refreshFamily,
  withMember,
} from '../../app/members/refreshFamily';
import { closeDialog } from '../../app/openDialogs';
import { askPerson, say, tellTrouble } from '../../app/talk';
import { isChild, ownFamilyRow } from '../../app/users';
import { openOutside } from '../../grownUps/openOutside';
import { Button } from '../../ui/Button';
import { Dialog } from '../../ui/Dialog';
import { space } from '../../ui/theme';
import { useIsHere } from '../../ui/useIsHere';
import { useWindow } from '../../ui/window';
import { GradeChoice } from '../family/GradeChoice';
import { KinshipChoice } from '../family/KinshipChoice';
import { KINSHIPS } from '../family/kinships';
import { memberTypeOf } from '../family/memberType';
import { SexChoice } from '../family/SexChoice';
import { loadUnsaidSex, noteSexSaid, useSexIsUnsaid } from '../family/unsaidSex';
import { TextField } from '../form/TextField';
import { type AccountText, accountTexts } from './texts';

interface Props {
  /** Whoever is signed in. */
  member: FamilyMemberRecord;
}
declare module '../../app/dialogProps' {
  interface DialogProps {
    EditMember: Props;
  }
}

/**
 * Shared by `wish` and `useUnderWay`; with different keys the form would not see its own save.
 */
const PROFILE = 'profile';
/**
 * Brings a stored row into the form the cloud takes: `Paternal Grandfather` becomes
 * `PATERNAL_GRANDFATHER`, a missing relation becomes `OTHER`, and a child is `CHILD` whatever the
 * row says.
 */
const profileOf = (member: FamilyMemberRecord): Profile => ({
  first_name: member.permit_user_name ?? '',
  sex: member.permit_user_sex ?? '',
  relation: isChild(member) ? 'CHILD' : (member.relation ?? 'OTHER').replaceAll(' ', '_').toUpperCase(),
  // A school says it itself.
  grade_type: memberTypeOf(member).kind === 'child' ? (member.permit_grade_type ?? '') : undefined,
});
/**
 * Depends on the order of keys, which holds because profiles start from `profileOf` and spreading
 * keeps its order. An undefined grade is left out of the text and so equals a missing one.
 */
const isSame = (one: Profile, other: Profile): boolean => JSON.stringify(one) === JSON.stringify(other);
/**
 * Writes the profile to the member's row and to the account's own fields, as both hold name, sex
 * and grade. A relation that is not among `KINSHIPS` leaves the stored relation and its id alone,
 * so the two stay a pair; an empty grade is not written either.
 */
const showProfile = (app: App, { first_name, sex, relation, grade_type }: Profile): void => {
  const { id = '' } = app.state.asyncStorage;
  const relation_id = KINSHIPS.flat().find((one) => one.relation === relation)?.id;
  const row = {
    permit_user_name: first_name,
    permit_user_sex: sex,
    ...(relation_id && { relation, relation_id }),
    ...(grade_type && { permit_grade_type: grade_type }),
  };
  changeFamily(app, (me) => ({
    ...withMember(me, id, row),
    first_name,
    sex,
    ...(grade_type && { grade_type }),
  }));
};
/**
 * With `known` named Lok and the form saying Little Lok, the result is the first name alone; sex,
 * relation and grade drop out as unchanged.
 */
const changesOf = (profile: Profile, known: Profile): Partial<Profile> =>
  Object.fromEntries(
    Object.entries(profile).filter(([field, value]) => value !== known[field as keyof Profile]),
  );

/** What somebody is called, and is in the family; of a child the grade where no school says it. */
export function EditMember({ app, member }: Props & { app: App }) {
  const word = (key: AccountText) => say(app, accountTexts, key);
  const saving = useUnderWay<Profile>(app, PROFILE);
  // Opened while it is being saved, the form goes by what comes of that.
  const [opened, setOpened] = useState(saving ? undefined : profileOf(member));
  // What the form opened with or last saved comes first, then a save under way, then the stored
  // row, and the prop last.
  const known = opened ?? saving ?? profileOf(ownFamilyRow(app.state.asyncStorage) ?? member);
  // Takes `known` on the first render alone, so later changes to the account do not overwrite what
  // is being typed.
  const [written, setWritten] = useState(known);
  // Trimmed for comparing and sending. The field keeps the raw text, or a blank typed between two
  // words would vanish at once.
  const profile = { ...written, first_name: written.first_name.trim() };
  const latest = useRef(profile);
  // `save` goes on with the profile of the render it was started in; the ref tells it after the
  // wait what stands in the form by then.
  latest.current = profile;
  // Measured against the save under way if there is one, so text that is already on its way does
  // not count as unsaved.
  const isKept = isSame(profile, saving ?? known);
  const isHere = useIsHere();
  const isSexUnsaid = useSexIsUnsaid(member);
  const [isSexChosen, setSexChosen] = useState(false);
  useEffect(() => void loadUnsaidSex(), []);
  const { kind } = memberTypeOf(member);
  const hasKinship = app.state.region === 'cn' && (kind === 'owner' || kind === 'parent');
  // The picture gives way first on a low window. At a height of 700 it is shown without the
  // kinship choice and left out with it.
  const hasRoom = useWindow().height >= (hasKinship ? 800 : 600);

  const close = (then?: () => void) => closeDialog(app, 'EditMember', then);
  // The question is put just for unsaved changes, and any answer but yes keeps the form open.
  const leave = async () => {
    if (isKept || (await askPerson(app, accountTexts, 'unsavedChange', ['yes', 'no'])) === 'yes') close();
  };
  const save = async () => {
    // Filled by `send` and read by `show` and `isThere`, so all three speak of the same merged
    // profile.
    let sent: Profile | undefined;
    const reply = await wish(app, {
      what: PROFILE,
      aim: profile,
      // Before `send` has merged anything, `sent` is undefined and adds nothing, so the form's own
      // profile is shown.
      show: () => showProfile(app, { ...profile, ...sent }),
      send: async () => {
        const now = await fetchOwn(app);
        // If the account cannot be read, nothing is sent, and that failure becomes the reply.
        if (now.result !== DONE) return now;
        // The rest may have been changed on another device.
        const me = ownFamilyRow(now.data);
        // The order decides: the cloud's row overrides the form, then the fields changed here
        // override the cloud. A grade that became K3 elsewhere survives a save that changed the
        // name only.
        sent = { ...profile, ...(me && profileOf(me)), ...changesOf(profile, known) };
        return updateProfile(app, sent);
      },
      // As long as nothing was sent, the answer is no. Otherwise the whole merged profile has to
      // be in the cloud, not just the changed fields.
      isThere: async () =>
        sent !== undefined &&
        isSoInCloud(app, (account) => {
          const me = ownFamilyRow(account);
          return me !== undefined && isSame(profileOf(me), sent as Profile);
        }),
    });
    if (!reply) return;
    // Retry runs this same `save` again, with the profile it had, and reads the account afresh.
    if (reply.result !== DONE)
      return tellTrouble(app, reply, { retry: () => void save(), refusal: 'operationFailure' });
    // From here on changes are counted from what was saved.
    setOpened(profile);
    if (isSexChosen) void noteSexSaid(member.permit_user);
    // Stays open if something was typed during the save, and does nothing for a form that has gone
    // meanwhile.
    if (isHere() && isSame(latest.current, profile)) close();
    void refreshFamily(app);
  };
  // The page is chosen by the app's language. Where there is none, the person is asked whether to
  // write to support, and cancelling ends it there.
  const remove = async () => {
    const page = app.state.accountRemoval?.[app.state.language];
    const askToWrite = () => askPerson(app, accountTexts, 'askSupport', ['contactUs', 'cancel']);
    if (!page && (await askToWrite()) === 'cancel') return;
    const goOn = () => (page ? void openOutside(app, page) : app.state.navigator?.navigate('Support'));
    // The parental gate waits until the form has closed, and the page or the support screen waits
    // for the gate.
    close(() => displayParentalGate(app, 'SUPPORT', goOn));
  };
  // Save shows as busy while the form holds just what is being saved. It is disabled when there is
  // nothing new to save or the trimmed name is empty.
  return (
    <Dialog
      title={word('shortEdit')}
      onClose={leave}
      foot={
        <Button
          title={word('saveInfo')}
          busy={saving !== undefined && isKept}
          disabled={(!saving && isKept) || !profile.first_name}
          onPress={save}
        />
      }
    >
      <View style={styles.content}>
        {hasRoom && <MemberFace member={member} size={96} />}
        <TextField
          app={app}
          placeholder={word('enterName')}
          value={written.first_name}
          onChangeText={(first_name) => setWritten({ ...written, first_name })}
          autoCapitalize="words"
        />
        {isChild(member) && (
          <View style={styles.facts}>
            <SexChoice
              app={app}
              chosen={isSexUnsaid && !isSexChosen ? undefined : written.sex}
              onChoose={(sex) => {
                // From now on the choice is shown even if the sex counted as unsaid. Picking the
                // stored value changes nothing that could be saved, so it is noted right away
                // instead of after a save.
                setSexChosen(true);
                setWritten({ ...written, sex });
                // So it stands there already.
                if (sex === known.sex) void noteSexSaid(member.permit_user);
              }}
            />
            {kind === 'child' && (
              <GradeChoice
                app={app}
                chosen={written.grade_type}
                onChoose={(grade_type) => setWritten({ ...written, grade_type })}
              />
            )}
          </View>
        )}
        {hasKinship && (
          <KinshipChoice
            app={app}
            chosen={KINSHIPS.flat().find(({ relation }) => relation === written.relation)}
            onChoose={({ relation, sex }) => setWritten({ ...written, relation, sex })}
          />
        )}
        <Button small kind="quiet" title={word('removeAccount')} onPress={remove} />
      </View>
    </Dialog>
  );
}

/**
 * Sex and grade stand side by side and wrap below each other where there is no room.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: space.m },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: space.xl,
    rowGap: space.m,
  },
});
