import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Profile, updateProfile } from '../../api/account';
import { DONE } from '../../api/ask';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { wish } from '../../app/change';
import { displayParentalGate } from '../../app/grownUp';
import { MemberFace } from '../../app/members/MemberFace';
import { fetchOwn, isSoInCloud, refreshFamily } from '../../app/members/refreshFamily';
import { closeDialog } from '../../app/openDialogs';
import { askPerson, say, tellTrouble } from '../../app/talk';
import { isChild, ownFamilyRow } from '../../app/users';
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

const profileOf = (member: FamilyMemberRecord): Profile => ({
  first_name: member.permit_user_name ?? '',
  sex: member.permit_user_sex ?? '',
  relation: isChild(member) ? 'CHILD' : (member.relation ?? 'OTHER').replaceAll(' ', '_').toUpperCase(),
  // A school says it itself.
  grade_type: memberTypeOf(member).kind === 'child' ? (member.permit_grade_type ?? '') : undefined,
});
const isSame = (one: Profile, other: Profile): boolean => JSON.stringify(one) === JSON.stringify(other);
const changesOf = (profile: Profile, known: Profile): Partial<Profile> =>
  Object.fromEntries(
    Object.entries(profile).filter(([field, value]) => value !== known[field as keyof Profile]),
  );

/** What somebody is called, and is in the family; of a child the grade where no school says it. */
export function EditMember({ app, member }: Props & { app: App }) {
  const word = (key: AccountText) => say(app, accountTexts, key);
  const known = profileOf(member);
  const [written, write] = useState(known);
  const profile = { ...written, first_name: written.first_name.trim() };
  const latest = useRef(profile);
  latest.current = profile;
  const [saving, setSaving] = useState<Profile>();
  const isHere = useIsHere();
  const { kind } = memberTypeOf(member);
  const hasKinship = app.state.region === 'cn' && (kind === 'owner' || kind === 'parent');
  const hasRoom = useWindow().height >= (hasKinship ? 800 : 600);

  const close = (then?: () => void) => closeDialog(app, 'EditMember', then);
  const leave = async () => {
    const isKept = isSame(profile, saving ?? known);
    if (isKept || (await askPerson(app, accountTexts, 'unsavedChange', ['yes', 'no'])) === 'yes') close();
  };
  const save = async () => {
    setSaving(profile);
    let sent: Profile | undefined;
    const reply = await wish(app, {
      what: 'profile',
      send: async () => {
        const now = await fetchOwn(app);
        if (now.result !== DONE) return now;
        // The rest may have been changed on another device.
        const me = ownFamilyRow(now.data);
        sent = { ...profile, ...(me && profileOf(me)), ...changesOf(profile, known) };
        return updateProfile(app, sent);
      },
      isThere: async () =>
        sent !== undefined &&
        isSoInCloud(app, (account) => {
          const me = ownFamilyRow(account);
          return me !== undefined && isSame(profileOf(me), sent as Profile);
        }),
    });
    if (!reply) return;
    setSaving(undefined);
    if (reply.result !== DONE)
      return tellTrouble(app, reply, { retry: () => void save(), refusal: 'operationFailure' });
    if (isHere() && isSame(latest.current, profile)) close();
    await refreshFamily(app);
  };
  const remove = async () => {
    if ((await askPerson(app, accountTexts, 'askSupport', ['contactUs', 'cancel'])) !== 'contactUs') return;
    close(() => displayParentalGate(app, 'SUPPORT', () => app.state.navigator?.navigate('Support')));
  };
  return (
    <Dialog title={word('shortEdit')} onClose={leave}>
      <View style={styles.content}>
        {hasRoom && <MemberFace member={member} size={96} />}
        <TextField
          app={app}
          placeholder={word('enterName')}
          value={written.first_name}
          onChangeText={(first_name) => write({ ...written, first_name })}
          autoCapitalize="words"
        />
        {isChild(member) && (
          <View style={styles.facts}>
            <SexChoice app={app} chosen={written.sex} onChoose={(sex) => write({ ...written, sex })} />
            {kind === 'child' && (
              <GradeChoice
                app={app}
                chosen={written.grade_type}
                onChoose={(grade_type) => write({ ...written, grade_type })}
              />
            )}
          </View>
        )}
        {hasKinship && (
          <KinshipChoice
            app={app}
            chosen={KINSHIPS.flat().find(({ relation }) => relation === written.relation)}
            onChoose={({ relation, sex }) => write({ ...written, relation, sex })}
          />
        )}
        <Button
          title={word('saveInfo')}
          busy={saving !== undefined}
          disabled={isSame(profile, known) || !profile.first_name}
          onPress={save}
        />
        <Button small kind="quiet" title={word('removeAccount')} onPress={remove} />
      </View>
    </Dialog>
  );
}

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
