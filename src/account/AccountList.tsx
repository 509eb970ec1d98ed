/*
 * Draws the signed-in person's card, a tile for each other valid family member, and tiles for
 * adding an account and, in mainland China, for inviting a relative. What it shows comes from
 * `app.state.asyncStorage`: stored rows are drawn at once, and opening the screen starts a
 * catch-up whose changes arrive through that same state. Editing and inviting open dialogs by
 * name, while passwords and new accounts go to other navigators. Changing the password, adding and
 * inviting first pass the device owner's check, and the work sits in its callback, so a refusal
 * leaves everything as it was.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { FamilyMemberRecord } from '../api/records';
import { drawerScreenHeader } from '../app/drawerHeader';
import { shapeIn } from '../app/layout';
import { sortedValidMembers } from '../app/members/members';
import { catchUpWithFamily } from '../app/members/refreshFamily';
import { openDialog } from '../app/openDialogs';
import { type HeaderContext, Screen } from '../app/Screen';
import { askToSignOut } from '../app/signOut';
import { askPerson, ifOwnerAllows, say } from '../app/talk';
import { ownFamilyRow } from '../app/users';
import { askToSwap } from '../outbox/otherMember';
import { Button } from '../ui/Button';
import { SectionTitle } from '../ui/SectionTitle';
import type { Shape } from '../ui/shape';
import { Txt } from '../ui/Txt';
import { colors, space } from '../ui/theme';
import { chooseKind } from './accountList/AddChild';
import { DailyTime } from './accountList/DailyTime';
import { Invited } from './accountList/Invited';
import { OwnCard } from './accountList/OwnCard';
import { accountTexts } from './accountList/texts';
import { AddTile } from './family/AddTile';
import { MemberTile } from './family/MemberTile';
import { isOwner } from './family/memberType';

interface Params {
  /** The menu beside the app leads here; elsewhere the bar leads back. */
  fromDrawer?: boolean;
}
/**
 * Merged into the shared route types, so that this route's params are known by name wherever
 * `RouteParams` is used. It has no effect at run time.
 */
declare module '../app/navigation' {
  interface RouteParams {
    AccountList: Params;
  }
}
/** Of the pictures. */
const SIZES: Record<Shape, { own: number; other: number }> = {
  phone: { own: 108, other: 84 },
  phoneAcross: { own: 92, other: 70 },
  tablet: { own: 240, other: 200 },
  tabletAcross: { own: 220, other: 160 },
};

/** The family: who is signed in, who else there is, and room for one more. */
export class AccountList extends Screen<Params> {
  /**
   * Static, so there is no instance to ask: params and app both come from the header's context.
   */
  static navigationOptions = (context: HeaderContext) =>
    context.navigation.params.fromDrawer
      ? drawerScreenHeader(context)
      : { title: say(context.app, accountTexts, 'title') };

  /**
   * Not awaited, so the screen need not wait for the network before it draws.
   */
  protected onOpen() {
    void catchUpWithFamily(this.app);
  }
  /**
   * Navigation happens inside the callback, so without the owner's consent the password screen is
   * not reached.
   */
  private changePassword = () =>
    ifOwnerAllows(this.app, () =>
      this.navigation.navigate('PasswordNavigator', { initialView: 'Password3', emailPhone: '' }),
    );
  /**
   * A member without a picture has nothing to enlarge, and the press does nothing.
   */
  private look = ({ permit_img: imageUrl, permit_user_name: name }: FamilyMemberRecord) =>
    imageUrl && this.navigation.navigate('ImageViewerWithDownload', { imageUrl, name });

  /**
   * Waits for the answer to the dialog; leaving it gives undefined and ends here. `pupil` leads to
   * binding a school account, `child` to registering a new one, each after the owner's check.
   */
  private add = async () => {
    const kind = await chooseKind(this.app);
    if (kind) ifOwnerAllows(this.app, kind === 'pupil' ? this.addPupil : this.addChild);
  };
  /**
   * An arrow field, like its neighbours, because it is handed over as a bare function and still
   * needs `this`.
   */
  private addPupil = () => this.navigation.navigate('BindNavigator', { initialView: 'Bind3' });
  /**
   * Rights come before the owner's check: whoever is no owner, or has no row of their own, is told
   * to swap and is not asked to identify themselves for nothing.
   */
  private invite = () => {
    const me = ownFamilyRow(this.app.state.asyncStorage);
    if (!me || !isOwner(me)) return void askPerson(this.app, accountTexts, 'swapToAdmin');
    ifOwnerAllows(this.app, () => openDialog(this.app, 'InviteRelative'));
  };
  private addChild = () => this.navigation.navigate('RegNavigator', { initialView: 'Reg3' });

  render() {
    const { app } = this;
    const { asyncStorage, region } = app.state;
    const isMainland = region === 'cn';
    const shape = shapeIn(app.state);
    const { own, other } = SIZES[shape];
    const me = ownFamilyRow(asyncStorage);
    // `phoneAcross` and `tabletAcross` put the card and the family side by side, each in a half. A
    // new wide shape has to end in `Across` as well to get this.
    const isAcross = shape.endsWith('Across');
    // Compared by reference, so both helpers must hand out the same row objects. If one of them
    // copied rows, the signed-in person would also appear among the others. Without an own row
    // nobody is left out.
    const others = sortedValidMembers(asyncStorage.family).filter((member) => member !== me);
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.whole}>
        {me?.family_name && (
          <Txt accessibilityRole="header" bold kind="title" center color={colors.greenDark}>
            {me.family_name.toUpperCase()}
          </Txt>
        )}
        <View style={isAcross ? styles.across : styles.content}>
          {me && (
            <View style={isAcross && styles.half}>
              <OwnCard
                app={app}
                member={me}
                size={own}
                onLook={() => this.look(me)}
                onPassword={this.changePassword}
                onEdit={() => openDialog(app, 'EditMember', { member: me })}
              />
            </View>
          )}
          <View style={isAcross && styles.half}>
            <SectionTitle text={say(app, accountTexts, 'swapUser')} />
            {others.length > 0 && (
              <Txt even kind="small" color={colors.inkSoft} style={styles.hint}>
                {say(app, accountTexts, 'swapHint')}
              </Txt>
            )}
            <View style={styles.family}>
              <AddTile app={app} title={say(app, accountTexts, 'addAccount')} size={other} onAdd={this.add} />
              {isMainland && (
                <AddTile
                  app={app}
                  title={say(app, accountTexts, 'inviteRelative')}
                  size={other}
                  color={colors.blue}
                  onAdd={this.invite}
                />
              )}
              {others.map((member) => (
                <View key={member.permit_user}>
                  <MemberTile app={app} member={member} size={other} onPress={() => askToSwap(app, member)} />
                  {isMainland && <DailyTime app={app} member={member} />}
                </View>
              ))}
              {isMainland && <Invited app={app} size={other} />}
            </View>
          </View>
        </View>
        <Button
          kind="quiet"
          icon="signOut"
          title={say(app, accountTexts, 'logoutFamily')}
          onPress={() => void askToSignOut(app)}
          style={styles.signOut}
        />
      </ScrollView>
    );
  }
}

/**
 * `flexGrow` on the content and the automatic top margin on the sign-out button work together: on
 * a short page the button sits at the bottom, on a long one it follows the family and scrolls with
 * it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  whole: { flexGrow: 1, padding: space.l, gap: space.l },
  content: { gap: space.l },
  across: { flexDirection: 'row', alignItems: 'flex-start', gap: space.xl },
  half: { flex: 1 },
  hint: { marginTop: -space.s, marginBottom: space.m, paddingHorizontal: space.l },
  family: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: space.l },
  signOut: { alignSelf: 'center', marginTop: 'auto' },
});
