/*
 * First of four steps for a pupil who signs in for the first time: it takes the parent's name,
 * address, password and consents. If the school already knows an address, the screen asks at once
 * whether an account exists for it and, if so, moves to Bind2B. Otherwise the parent fills in the
 * form and _register sends it: a fresh account leads on to Bind2A with the data of the reply, an
 * existing one to Bind2B. Leaving hands the written account to leave().
 */
import { DONE, isOutage } from '../../api/ask';
import { askForAccount, hasAccount, type ParentAccount, register, WRONG_FORMAT } from '../../api/joining';
import { say } from '../../app/talk';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { colors } from '../../ui/theme';
import { entryKind, faultOf } from '../emailPhone';
import { AccountFormFrame } from '../form/AccountFormFrame';
import { formTexts } from '../form/texts';
import { ConsentRows } from '../joining/ConsentRows';
import { type Consents, consentsAtFirst, hasAgreed, noteConsents } from '../joining/consents';
import { JoinStep } from '../joining/JoinStep';
import { ParentFields } from '../joining/ParentFields';
import { PolicyLinks } from '../joining/PolicyLinks';
import { isFilled, tidy } from '../joining/parentAccount';
import { joinTexts } from '../joining/texts';
import type { BindFlow } from './flow';
import { bindTexts } from './texts';

interface State {
  account: ParentAccount;
  consents: Consents;
}

/** Whose child is it that signs in for the first time? */
export class Bind1 extends JoinStep<BindFlow, object, State> {
  /**
   * Starts from what the flow already knows, so the fields needn't be empty at first.
   */
  state: State = { account: this.flow.known, consents: consentsAtFirst(this.app) };

  /**
   * Without an address from the school there is nothing to ask.
   */
  protected onMount() {
    if (this.flow.parentEmail) void this.lookForAccount(this.flow.parentEmail);
  }
  /**
   * True reports the press as dealt with, so that the default way back doesn't run as well.
   */
  protected onBackPress() {
    void this.leave(this.state.account);
    return true;
  }
  private leaveAsWritten = () => void this.leave(this.state.account);

  /** Whoever has an account with the address that the school knows needs its password only. */
  private async lookForAccount(emailPhone: string): Promise<void> {
    const reply = await this.asked({
      operation: 'register',
      ask: () => askForAccount(this.app, emailPhone),
      isRead: true,
      // That there is no account is a good answer too. Only an outage leaves the question open.
      isDone: (answer) => !isOutage(answer),
    });
    if (reply && hasAccount(reply)) this.navigation.push('Bind2B', { emailPhone });
  }
  /**
   * Notes the consents outside the component as well, so that they outlive this screen's state.
   */
  private agree = (consents: Consents) => {
    this.setState({ consents });
    noteConsents(this.app, consents);
  };

  _register = async () => {
    const { app, navigation } = this;
    // The tidied account is both shown and sent, so the parent sees exactly what is registered.
    const account = tidy(this.state.account);
    const { emailPhone } = account;
    this.setState({ account });
    const fault = faultOf(emailPhone);
    // A faulty address is reported here and no request goes out.
    if (fault) return this.say(say(app, formTexts, fault));
    // Settled before the request, for the case that the cloud refuses the format: an entry taken
    // for an e-mail gets 'notAnEmail', anything else 'notAPhone'.
    const format = entryKind(emailPhone) === 'email' ? 'notAnEmail' : 'notAPhone';
    const reply = await this.asked({
      operation: 'register',
      // Of the consents only agree3 travels with the registration; hasAgreed looks at them before
      // the form can be sent.
      ask: () => register(app, account, this.state.consents.agree3),
      isThere: () => this.isRegistered(account),
      // An account that exists already isn't a failure here but the other way on, so it has to
      // pass as done to reach the choice below.
      isDone: (answer) => answer.result === DONE || hasAccount(answer),
      refusal: ({ result }) =>
        result === WRONG_FORMAT ? say(app, bindTexts, format, { entry: emailPhone }) : undefined,
    });
    if (!reply) return;
    if (hasAccount(reply)) navigation.push('Bind2B', { emailPhone });
    else navigation.push('Bind2A', { reg1Data: reply.data, emailPhone });
  };

  render() {
    const { app, navigation } = this;
    const { account, consents } = this.state;
    return (
      <AccountFormFrame
        app={app}
        friend={pictures.bearHappy}
        title={say(app, joinTexts, 'setUp')}
        subtitle={say(app, bindTexts, 'enterParent')}
        step={{ at: 1, of: 4 }}
        exceptionText={this.exceptionText}
        canContinue={isFilled(account) && hasAgreed(consents)}
        onContinue={this._register}
        onBack={this.leaveAsWritten}
        isLong
        footer={<PolicyLinks app={app} navigation={navigation} />}
      >
        <Txt center kind="small" color={colors.inkSoft}>
          {say(app, joinTexts, 'mustFill')}
        </Txt>
        <ParentFields
          app={app}
          fields={['first_name', 'emailPhone', 'password']}
          account={account}
          onChange={(changed) => this.setState({ account: changed })}
          onFault={this.sayOnce}
          hints={{ first_name: 'firstNameHint', emailPhone: 'bindEmailTelHint', password: 'passwordHint' }}
        />
        <ConsentRows
          app={app}
          navigation={navigation}
          rows={['agree1', 'agree2', 'agree3']}
          consents={consents}
          onChange={this.agree}
        />
      </AccountFormFrame>
    );
  }
}
