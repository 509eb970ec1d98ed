/*
 * Draws the card of whoever is signed in: picture, name with grade, the known account details, a
 * photo that still waits to be sent, and the buttons for changes. Choosing a new picture is
 * started here through changeFace, while looking at the picture, changing the password and editing
 * are left to the caller's callbacks. PROFILE and ofPhotos are handed to UnsentWork so that it
 * deals with the same target and texts that changeFace sends with.
 */
import { StyleSheet, View } from 'react-native';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { MemberFace } from '../../app/members/MemberFace';
import { memberName } from '../../app/members/members';
import { say } from '../../app/talk';
import { UnsentWork } from '../../capture/sending/UnsentWork';
import { gradeName } from '../../courses/grades';
import { accountLimit } from '../../grownUps/time/childsDay';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Icon, type IconName } from '../../ui/Icon';
import { grown } from '../../ui/letters';
import { RoundButton } from '../../ui/RoundButton';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, size as sizes, space } from '../../ui/theme';
import { isOwner } from '../family/memberType';
import { changeFace, ofPhotos, PROFILE } from './changeFace';
import { minutesName } from './DailyTime';
import { type AccountText, accountTexts } from './texts';

interface Props {
  app: App;
  /** Whoever is signed in. */
  member: FamilyMemberRecord;
  /** Of the picture. */
  size: number;
  /**
   * Can't be pressed while the member has no permit_img, since there is no photo to look at.
   */
  onLook: () => void;
  /**
   * Its button is drawn for an owner and left out for other members.
   */
  onPassword: () => void;
  onEdit: () => void;
}
/** Who is signed in, and what can be changed about it. */
export function OwnCard({ app, member, size, onLook, onPassword, onEdit }: Props) {
  // These come from the stored account, whereas the picture and permit_kid come from the member
  // passed in. Both have to be the same person, or the card mixes two.
  const { grade_type, email, tel, intranet } = app.state.asyncStorage;
  const word = (key: AccountText) => say(app, accountTexts, key);
  // Used twice: as the basis of the column of words, and in the sum that decides how wide picture
  // and words want to be together. With a picture of 200 and words of 170 that sum is 370 plus the
  // gap, which beats LEAST; a small picture falls back to 300.
  const words = grown(170, sizes.small);
  const name = memberName(app, member);
  // Carries its own leading space and brackets, so that without a grade the name stands alone.
  const grade = grade_type ? ` (${gradeName(app.state.region, grade_type)})` : '';
  // Without a limit the text below becomes empty, and Line then draws no clock row.
  const limit = accountLimit(app, member);
  // A school writes these for staff who have none of their own.
  const ownEmail = email?.includes(app.state.staffEmailMarker) ? undefined : email;
  return (
    <Card style={styles.card}>
      <View style={[styles.person, { flexBasis: Math.max(LEAST, size + space.l + words) }]}>
        <View>
          <Tap label={name} accessibilityRole="imagebutton" disabled={!member.permit_img} onPress={onLook}>
            <MemberFace member={member} size={size} />
          </Tap>
          <RoundButton
            icon="camera"
            label={word('changeImage')}
            color={colors.white}
            fill={colors.greenDark}
            onPress={() => void changeFace(app, member)}
            style={styles.camera}
          />
        </View>
        <View style={[styles.words, { flexBasis: words }]}>
          <Txt bold kind="title" lines={2}>
            {name + grade}
          </Txt>
          {member.permit_kid !== null && (
            <Line icon="intranet" label={word('accountName')} text={intranet?.acc_passport} />
          )}
          <Line icon="mail" label={word('emailRegistered')} text={ownEmail} />
          <Line icon="phone" label={word('phoneNumRegistered')} text={tel} />
          <Line icon="clock" label={word('timeSetting')} text={limit ? minutesName(app, limit) : ''} />
        </View>
      </View>
      <UnsentWork app={app} target={PROFILE} {...ofPhotos} style={styles.unsent} />
      <View style={styles.buttons}>
        {isOwner(member) && (
          <Button
            small
            kind="plain"
            icon="password"
            title={word('shortChangePassword')}
            onPress={onPassword}
          />
        )}
        <Button small kind="plain" icon="edit" title={word('shortEdit')} onPress={onEdit} />
      </View>
    </Card>
  );
}

/**
 * Draws nothing for a missing or empty text, which is how the card leaves out details that aren't
 * known. The row is read out as one element, such as "Registered Email: " followed by the address,
 * because the icon alone tells a listener nothing.
 */
const Line = ({ icon, label, text }: { icon: IconName; label: string; text?: string }) =>
  text ? (
    <View accessible accessibilityLabel={`${label}: ${text}`} style={styles.line}>
      <Icon name={icon} size={20} color={colors.greenDark} />
      <Txt kind="small" color={colors.inkSoft} style={styles.text}>
        {text}
      </Txt>
    </View>
  ) : null;

/** A mail address takes as much beside the face. */
const LEAST = 300;

/**
 * Wrapping does the work of a layout switch: the inline flexBasis says when a block moves to the
 * next row, flexGrow fills what is left, and maxWidth keeps a basis wider than the card from
 * sticking out.
 */
const styles = StyleSheet.create({
  // The buttons stand beside the person where there is room.
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.m },
  person: {
    flexGrow: 1,
    maxWidth: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
  },
  camera: {
    position: 'absolute',
    right: -space.s,
    bottom: -space.s,
    borderWidth: 3,
    borderColor: colors.white,
  },
  // Below the picture where that leaves them no room.
  words: { flexGrow: 1, maxWidth: '100%', gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  text: { flexShrink: 1 },
  unsent: { width: '100%' },
  buttons: { maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
});
