import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { updateProfile } from '../../api/account';
import { DONE } from '../../api/ask';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { displayParentalGate } from '../../app/grownUp';
import { MemberFace } from '../../app/members/MemberFace';
import { refreshFamily } from '../../app/members/refreshFamily';
import { closeDialog } from '../../app/openDialogs';
import { askPerson, say, tellTrouble } from '../../app/talk';
import { GRADES, gradeName } from '../../courses/grades';
import { Button } from '../../ui/Button';
import { Dialog } from '../../ui/Dialog';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, space } from '../../ui/theme';
import { memberTypeOf } from '../family/memberType';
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

/** What somebody is called, and a child's grade where no school says it. */
export function EditMember({ app, member }: Props & { app: App }) {
  const word = (key: AccountText) => say(app, accountTexts, key);
  const [name, setName] = useState(member.permit_user_name ?? '');
  const [grade, setGrade] = useState(member.permit_grade_type ?? '');
  const [isSaving, setSaving] = useState(false);
  const isChanged =
    name.trim() !== (member.permit_user_name ?? '') || grade !== (member.permit_grade_type ?? '');
  const { kind } = memberTypeOf(member);
  const isTall = useWindowDimensions().height >= 600;
  const isChild = kind === 'child' || kind === 'pupil';

  const close = (then?: () => void) => closeDialog(app, 'EditMember', then);
  const leave = async () => {
    if (!isChanged || (await askPerson(app, accountTexts, 'unsavedChange', ['yes', 'no'])) === 'yes') close();
  };
  const save = async () => {
    setSaving(true);
    const reply = await updateProfile(app, {
      first_name: name.trim(),
      sex: member.permit_user_sex ?? '',
      relation: isChild ? 'CHILD' : (member.relation ?? 'OTHER').replaceAll(' ', '_').toUpperCase(),
      grade_type: kind === 'child' ? grade : undefined,
    });
    setSaving(false);
    if (reply.result === DONE) return close(() => void refreshFamily(app));
    await tellTrouble(app, reply, { retry: () => void save(), refusal: 'operationFailure' });
  };
  const remove = async () => {
    if ((await askPerson(app, accountTexts, 'askSupport', ['contactUs', 'cancel'])) !== 'contactUs') return;
    close(() => displayParentalGate(app, 'SUPPORT', () => app.state.navigator?.navigate('Support')));
  };
  return (
    <Dialog title={word('shortEdit')} onClose={leave}>
      <View style={styles.content}>
        {isTall && <MemberFace member={member} size={96} />}
        <TextField
          app={app}
          placeholder={word('enterName')}
          value={name}
          onChangeText={setName}
          autoCapitalize="words"
        />
        {kind === 'child' && (
          <View accessibilityRole="radiogroup" accessibilityLabel={word('gradeType')} style={styles.grades}>
            {GRADES.map((one) => {
              const { ink } = memberTypeOf({ ...member, permit_grade_type: one });
              const isChosen = one === grade;
              return (
                <Tap
                  key={one}
                  label={gradeName(app.state.region, one)}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: isChosen }}
                  onPress={() => setGrade(one)}
                  style={[styles.grade, { borderColor: ink }, isChosen && { backgroundColor: ink }]}
                >
                  <Txt bold color={isChosen ? colors.white : ink}>
                    {gradeName(app.state.region, one)}
                  </Txt>
                </Tap>
              );
            })}
          </View>
        )}
        <Button
          title={word('saveInfo')}
          busy={isSaving}
          disabled={!isChanged || name.trim() === ''}
          onPress={save}
        />
        <Button small kind="quiet" title={word('removeAccount')} onPress={remove} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: space.m },
  grades: { flexDirection: 'row', justifyContent: 'center', gap: space.s },
  grade: {
    width: childTouch,
    height: childTouch,
    borderRadius: radius.round,
    borderWidth: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
