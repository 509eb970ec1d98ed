import type { ImageStyle, StyleProp } from 'react-native';
import type { FamilyMemberRecord } from '../../api/records';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import type { App } from '../App';
import { ownFamilyRow } from '../users';

type Member = Pick<FamilyMemberRecord, 'permit_img' | 'permit_bg_id'>;
interface MemberFaceProps {
  /** Nobody knows whoever is missing. */
  member?: Member;
  size: number;
  style?: StyleProp<ImageStyle>;
}
/** The photo, or the animal that was chosen in its place. */
export const MemberFace = ({ member, size, style }: MemberFaceProps) => (
  <Picture
    source={member?.permit_img || pictures.faces[`${member?.permit_bg_id}`] || pictures.noAvatar}
    placeholder={pictures.noAvatar}
    style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
  />
);

/** The same of whoever is signed in. */
export const OwnFace = ({ app, ...face }: Omit<MemberFaceProps, 'member'> & { app: App }) => (
  <MemberFace {...face} member={ownFamilyRow(app.state.asyncStorage)} />
);
