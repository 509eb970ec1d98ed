/*
 * Draws a member as a circle of the given diameter. The source falls from the photo to the face
 * filed under permit_bg_id and then to noAvatar, so an empty photo or an unknown number still
 * gives a picture.
 */
import type { FamilyMemberRecord } from '../../api/records';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';

export interface MemberFaceProps {
  member: Pick<FamilyMemberRecord, 'permit_img' | 'permit_bg_id'>;
  size: number;
}
/** The photo, or the animal that was chosen in its place. */
export const MemberFace = ({ member, size }: MemberFaceProps) => (
  <Picture
    source={member.permit_img || pictures.faces[`${member.permit_bg_id}`] || pictures.noAvatar}
    placeholder={pictures.noAvatar}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
