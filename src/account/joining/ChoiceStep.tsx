/*
 * Lets the user pick who of the family goes on using the app. A tap on the member who is signed in
 * goes straight to the routing; a tap on another first swaps the account and signs in with what
 * the swap returned. In the binding flow it stands as the last of four steps.
 */
import { swapMember } from '../../api/account';
import { isSameId } from '../../api/ids';
import type { FamilyMemberRecord } from '../../api/records';
import { sortedValidMembers } from '../../app/members/members';
import { restartRouting } from '../../app/routing';
import { say } from '../../app/talk';
import { Txt } from '../../ui/Txt';
import { colors } from '../../ui/theme';
import { FamilyTiles } from '../family/FamilyTiles';
import { MemberTile } from '../family/MemberTile';
import { AccountFormFrame } from '../form/AccountFormFrame';
import { type JoinFlow, type JoinRoutes, JoinStep } from './JoinStep';
import { joinTexts } from './texts';

interface Params {
  /** The name of a pupil who should be in the family by now, and isn't. */
  missing?: string;
}
/**
 * The route names that JoinRoutes lists for this step take the same params; merging them into
 * RouteParams below lets the compiler check them.
 */
type Openings = Record<JoinRoutes['choice'], Params>;
declare module '../../app/navigation' {
  interface RouteParams extends Openings {}
}
/** The family is there: whoever is tapped arrives at home. */
export class ChoiceStep extends JoinStep<JoinFlow, Params> {
  protected onBackPress = () => true;

  private isOwn = ({ permit_user }: FamilyMemberRecord) =>
    isSameId(permit_user, this.app.state.asyncStorage.id);

  /**
   * The routing restarts only once the right member is signed in: without a reply, or when the
   * sign-in fails, the method returns and the faces stay for another try.
   */
  private choose = async (member: FamilyMemberRecord) => {
    const { app } = this;
    if (!this.isOwn(member)) {
      const ask = () => swapMember(app, member.permit_user);
      // isThere answers no in every case, because only the reply's data can sign the other member
      // in.
      const reply = await this.asked({ operation: 'swap', ask, isThere: async () => false });
      if (!reply || !(await this.signIn(reply.data))) return;
    }
    restartRouting(app);
  };

  render() {
    const { app } = this;
    const { isBinding } = this.flow;
    // A missing name replaces the "completed" subtitle with a line that the child comes later.
    const { missing } = this.params;
    return (
      <AccountFormFrame
        app={app}
        friend="all"
        title={say(app, joinTexts, isBinding ? 'setUp' : 'choose')}
        subtitle={isBinding && !missing ? say(app, joinTexts, 'completed') : undefined}
        step={isBinding ? { at: 4, of: 4 } : undefined}
        exceptionText={this.exceptionText}
      >
        {missing && <Txt center>{say(app, joinTexts, 'comesLater', { name: missing })}</Txt>}
        {isBinding && <Txt center>{say(app, joinTexts, 'choose')}</Txt>}
        <FamilyTiles
          members={sortedValidMembers(app.state.asyncStorage.family)}
          draw={(member, size) => (
            <MemberTile
              key={member.permit_user}
              app={app}
              member={member}
              size={size}
              ring={this.isOwn(member) ? colors.blue : colors.off}
              isOwn={this.isOwn(member)}
              onPress={() => void this.choose(member)}
            />
          )}
        />
        <Txt center kind="small" color={colors.inkSoft}>
          {say(app, joinTexts, 'changeLater')}
        </Txt>
      </AccountFormFrame>
    );
  }
}
