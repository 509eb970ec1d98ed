/*
 * Draws a tile with a small note below it for those rows of the stored family whose status is
 * anything but 'VALID'. It returns a bare array, so the caller supplies the layout around it, and
 * a missing family gives an empty one.
 */
import { View } from 'react-native';
import type { App } from '../../app/App';
import { nameOfMember } from '../../app/members/members';
import { say } from '../../app/talk';
import { Txt } from '../../ui/Txt';
import { colors } from '../../ui/theme';
import { MemberTile } from '../family/MemberTile';
import { accountTexts } from './texts';

/** Those who belong to the family but can't be changed to yet. */
export const Invited = ({ app, size }: { app: App; size: number }) =>
  (app.state.asyncStorage.family ?? [])
    .filter(({ status }) => status !== 'VALID')
    .map((member) => {
      // Goes into a copy of the row, so the tile gets a worked-out name while the stored row stays
      // as it is.
      const permit_user_name = nameOfMember(app, member);
      return (
        <View key={member.permit_user}>
          <MemberTile app={app} member={{ ...member, permit_user_name }} size={size} />
          <Txt center kind="small" color={colors.inkSoft}>
            {say(app, accountTexts, 'notValidYet')}
          </Txt>
        </View>
      );
    });
