import { RoundButton } from '../../ui/RoundButton';
import type { App } from '../App';
import { say } from '../talk';
import { displayUserModal } from './members';
import { memberTexts } from './texts';

/** In the bar above a home: leads to the other members of the family. */
export const MembersButton = ({ app }: { app: App }) => (
  <RoundButton
    icon="account"
    label={say(app, memberTexts, 'members')}
    color={app.state.appColor.navBarText}
    onPress={() => displayUserModal(app)}
  />
);
