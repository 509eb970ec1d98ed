/*
 * Takes a forgotten password from the code that was sent to a new password, both on one screen
 * that `isPassword` switches between. The code is not checked when the first half is left: it
 * waits in the state until `_resetPassword` sends it with the password. The answer then decides
 * the way: success calls `flow.onReset` and closes the flow once the notice is answered, while a
 * wrong or ended code leads back to the first half. `sentAt` is shared between `resend`, which
 * moves it, and `_resetPassword`, which judges by it whether the code has ended.
 */
import { createRef } from 'react';
import type { ScrollView, TextInput } from 'react-native';
import { resetPassword } from '../../api/account';
import { DONE } from '../../api/ask';
import { act } from '../../app/change';
import { say, tell } from '../../app/talk';
import { nativeLog } from '../../platform/log';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import type { EntryKind } from '../emailPhone';
import { AccountFormFrame } from '../form/AccountFormFrame';
import { CODE_LENGTH, CodeEntry } from '../form/CodeEntry';
import { NewPasswordField } from '../form/NewPasswordField';
import { countDown, hasCodeEnded, ResendButton } from '../form/resend';
import { formTexts } from '../form/texts';
import { isGoodPassword, SAME_AS_BEFORE } from '../passwordRules';
import { resultLine } from '../resultLine';
import { trySignIn } from '../trySignIn';
import { PasswordStep } from './PasswordStep';
import { resetPasswordResults } from './results';
import { sendReset } from './sendReset';

interface Params {
  emailPhone: string;
  theType: EntryKind;
  /** What there is to say about the code. */
  line: string;
}
declare module '../../app/navigation' {
  interface RouteParams {
    Password2: Params;
  }
}
interface State {
  /** The code comes first, then the new password. */
  isPassword: boolean;
  vcode: string;
  /**
   * Seconds until another code can be asked for; 0 until `countDown` first reports.
   */
  timeLeft: number;
  password: string;
  hidePassword: boolean;
  exceptionText: string;
}
const WRONG_CODE = 0;

/** The code that was sent, and the new password; both go to the cloud together. */
export class Password2 extends PasswordStep<Params, State> {
  state: State = {
    isPassword: false,
    vcode: '',
    timeLeft: 0,
    password: '',
    hidePassword: true,
    exceptionText: this.params.line,
  };
  /**
   * Starts at the opening of the screen, which follows the sending of the first code.
   */
  private sentAt = Date.now();
  /**
   * Empty while the password half is shown, hence the optional call in `onOpen`.
   */
  private readonly code = createRef<TextInput>();
  private readonly scroll = createRef<ScrollView>();

  protected onMount() {
    countDown(this.timers, (timeLeft) => this.setState({ timeLeft }));
  }
  protected onOpen() {
    this.code.current?.focus();
  }
  /** One press too many would lose the code. */
  protected onBackPress = () => true;

  private whereToLook(): string {
    const { emailPhone: entry, theType } = this.params;
    const key = theType === 'email' ? 'checkEmail' : 'checkPhone';
    return say(this.app, formTexts, key, { entry });
  }
  private canContinue(): boolean {
    const { isPassword, vcode, password } = this.state;
    // Both sides ignore blanks at the ends, since `isGoodPassword` trims for itself: ' plum1 '
    // counts as five characters and is too short.
    return isPassword ? isGoodPassword(password) : vcode.trim().length === CODE_LENGTH;
  }

  /**
   * The first press only turns to the password half and clears the line; the second sends both
   * entries.
   */
  private onContinue = () => {
    if (this.state.isPassword) void this._resetPassword();
    else this.setState({ isPassword: true, exceptionText: '' });
  };
  private onBack = () => {
    if (this.state.isPassword) this.setState({ isPassword: false });
    else this.navigation.goBack();
  };
  /**
   * Runs when the field is left: ' plum12345 ' is written back as 'plum12345', and the form
   * scrolls down only if the password will do.
   */
  private onPasswordEnd = () => {
    const password = this.state.password.trim();
    this.setState({ password });
    if (isGoodPassword(password)) this.scroll.current?.scrollToEnd();
  };

  private resend = async () => {
    const sent = await sendReset(this.app, this.params.emailPhone);
    // Nothing came back because a request was already under way, so the line and `sentAt` stay as
    // they are.
    if (!sent) return;
    this.say(sent.line);
    // An unsure sending counts too, as that code may still arrive. A refusal keeps the old time,
    // because the earlier code is still the one in hand.
    if (sent.isSent) this.sentAt = Date.now();
    // An empty line means that the sending is certain. An unsure one has a line on the form
    // already and gets no notice.
    if (!sent.line && !this.isClosed) tell(this.app, this.whereToLook());
  };
  _resetPassword = async () => {
    const { emailPhone: input } = this.params;
    const vcode = this.state.vcode.trim();
    // Trimmed again, because Continue can be pressed before the field is left and `onPasswordEnd`
    // has run.
    const password = this.state.password.trim();
    const reply = await act<unknown>(this.app, {
      what: 'new password',
      send: () => resetPassword(this.app, { input, vcode, password }),
      // If the answer gets lost, signing in with the new password shows whether it is in force.
      isThere: () => trySignIn(this.app, input, password),
    });
    if (!reply) return;
    nativeLog(`resetPasswordResult:${reply.result}`);
    const isDone = reply.result === DONE || reply.result === SAME_AS_BEFORE;
    const hasEnded = hasCodeEnded(reply, this.sentAt);
    const fault = () =>
      hasEnded ? say(this.app, formTexts, 'codeEnded') : resultLine(this.app, resetPasswordResults, reply);
    this.say(isDone ? '' : fault());
    // The code and the password both stay in the state, so after correcting the code nobody has to
    // think of a password again.
    if (hasEnded || reply.result === WRONG_CODE) this.setState({ isPassword: false });
    if (!isDone) return;
    this.flow.onReset();
    tell(this.app, this.text('useNewPassword'), this.flow.close);
  };

  /**
   * The `key` differs between the halves, so React mounts a new frame at each change instead of
   * carrying over what the former one held.
   */
  render() {
    const { app, text } = this;
    const { isPassword, timeLeft, exceptionText } = this.state;
    return (
      <AccountFormFrame
        key={isPassword ? 'password' : 'code'}
        app={app}
        friend={isPassword ? pictures.dogHappy : pictures.catHappy}
        title={text('resetPassword')}
        subtitle={text(isPassword ? 'askNewPassword' : 'askCode')}
        step={{ at: isPassword ? 3 : 2, of: 3 }}
        exceptionText={exceptionText}
        canContinue={this.canContinue()}
        onContinue={this.onContinue}
        between={!isPassword && <ResendButton app={app} timeLeft={timeLeft} onPress={this.resend} />}
        onBack={this.onBack}
        scroll={this.scroll}
      >
        {isPassword ? this.renderPassword() : this.renderCode()}
      </AccountFormFrame>
    );
  }
  private renderCode() {
    return (
      <>
        <Txt center>{this.whereToLook()}</Txt>
        <CodeEntry
          ref={this.code}
          app={this.app}
          label={this.text('askCode')}
          value={this.state.vcode}
          onChange={(vcode) => this.setState({ vcode, exceptionText: '' })}
        />
      </>
    );
  }
  private renderPassword() {
    const { password, hidePassword } = this.state;
    return (
      <NewPasswordField
        app={this.app}
        placeholder={this.text('enterNewPassword')}
        value={password}
        onChangeText={(value) => this.setState({ password: value, exceptionText: '' })}
        onEnd={this.onPasswordEnd}
        hidden={hidePassword}
        onToggle={() => this.setState({ hidePassword: !hidePassword })}
      />
    );
  }
}
