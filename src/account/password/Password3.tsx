/*
 * Changes the password of somebody who knows the old one. Both fields live in the state and are
 * trimmed when left and again when sent; equal passwords are stopped before any request. Success,
 * which includes `SAME_AS_BEFORE`, shows a notice, and answering it runs `signOut`, which ends the
 * old sign-in and restarts the routing. Any other answer becomes a line on the form, which typing
 * in either field clears.
 */
import { createRef } from 'react';
import type { ScrollView, TextInput } from 'react-native';
import { updatePassword } from '../../api/account';
import { DONE } from '../../api/ask';
import { act } from '../../app/change';
import { restartRouting } from '../../app/routing';
import { logout } from '../../app/session';
import { tell } from '../../app/talk';
import { pictures } from '../../ui/pictures';
import { AccountFormFrame } from '../form/AccountFormFrame';
import { NewPasswordField } from '../form/NewPasswordField';
import { PasswordField } from '../form/PasswordField';
import { isGoodPassword, SAME_AS_BEFORE } from '../passwordRules';
import { resultLine } from '../resultLine';
import { trySignIn } from '../trySignIn';
import { PasswordStep } from './PasswordStep';
import { updatePasswordResults } from './results';

interface State {
  password1: string;
  password2: string;
  hidePassword: boolean;
  exceptionText: string;
}
/** A signed-in owner of a family changes the password, and then signs in with it. */
export class Password3 extends PasswordStep<object, State> {
  state: State = { password1: '', password2: '', hidePassword: true, exceptionText: '' };
  private readonly newPassword = createRef<TextInput>();
  private readonly scroll = createRef<ScrollView>();

  private onOldEnd = () => {
    const password1 = this.state.password1.trim();
    this.setState({ password1 });
    // The keyboard moves on only to an empty new password; somebody who comes back to correct the
    // old one is not sent away from it.
    if (password1 && !this.state.password2) this.newPassword.current?.focus();
  };
  private onNewEnd = () => {
    const password2 = this.state.password2.trim();
    this.setState({ password2 });
    if (this.state.password1 && isGoodPassword(password2)) this.scroll.current?.scrollToEnd();
  };

  _updatePassword = async () => {
    const old_password = this.state.password1.trim();
    const password = this.state.password2.trim();
    // Compared after trimming, so 'plum1234' and ' plum1234' are the same and nothing is sent.
    if (old_password === password) return this.say(this.text('cannotBeTheSame'));
    const { email, tel } = this.app.state.asyncStorage;
    // An empty email falls through to the phone number.
    const name = email || tel;
    const reply = await act<unknown>(this.app, {
      what: 'new password',
      send: () => updatePassword(this.app, old_password, password),
      // Without a name there is nothing to sign in with, so the question stays open with
      // `undefined` instead of being answered with a no.
      isThere: async () => (name ? trySignIn(this.app, name, password) : undefined),
    });
    if (!reply) return;
    const isDone = reply.result === DONE || reply.result === SAME_AS_BEFORE;
    this.say(isDone ? '' : resultLine(this.app, updatePasswordResults, reply));
    if (isDone) tell(this.app, this.text('signInAgain'), this.signOut);
  };
  private signOut = async () => {
    const { app } = this;
    // Handed to `logout` instead of being run here, since the routing must not start anew if the
    // sign-out fails.
    const leave = () => {
      app.setState({ syncAccountRequired: false });
      restartRouting(app);
    };
    // Whoever got here has been let in already; the old sign-in must not stay.
    const isSignedOut = await logout(app, leave);
    // Sent once more, the form would hear that the old password is wrong.
    if (!isSignedOut) this.flow.close();
  };

  /**
   * The old password only has to be more than blanks, while the new one must pass
   * `isGoodPassword`. An old one that breaks the rule can therefore still be replaced.
   */
  render() {
    const { app, text } = this;
    const { password1, password2, hidePassword, exceptionText } = this.state;
    // Both fields share one `hidePassword`, so either eye shows or hides the two together.
    const eye = { hidden: hidePassword, onToggle: () => this.setState({ hidePassword: !hidePassword }) };
    return (
      <AccountFormFrame
        app={app}
        friend={pictures.dragonHappy}
        title={text('changePassword')}
        subtitle={text('askBothPasswords')}
        exceptionText={exceptionText}
        canContinue={password1.trim() !== '' && isGoodPassword(password2)}
        onContinue={this._updatePassword}
        onBack={this.flow.close}
        scroll={this.scroll}
      >
        <PasswordField
          {...eye}
          app={app}
          placeholder={text('enterOldPassword')}
          value={password1}
          onChangeText={(value) => this.setState({ password1: value, exceptionText: '' })}
          onEnd={this.onOldEnd}
        />
        <NewPasswordField
          {...eye}
          ref={this.newPassword}
          app={app}
          placeholder={text('enterNewPassword')}
          value={password2}
          onChangeText={(value) => this.setState({ password2: value, exceptionText: '' })}
          onEnd={this.onNewEnd}
        />
      </AccountFormFrame>
    );
  }
}
