/*
 * Registers a parent in two stages on one screen: the terms, then the account with its own
 * consents. `stage` decides which form `render` shows, while account and consents stay in one
 * state, so going back loses nothing. `_register` tidies and checks the entry, sends it through
 * `asked`, and opens the code step with the token from the answer. Several members are protected,
 * so a subclass can change the checks, the request or the welcome and keep the course of the
 * stages.
 */
import type { ReactNode } from 'react';
import { DONE, type Reply } from '../../api/ask';
import { hasAccount, type ParentAccount, register, WRONG_FORMAT } from '../../api/joining';
import { displayParentalGate } from '../../app/grownUp';
import { say } from '../../app/talk';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { colors } from '../../ui/theme';
import { entryKind, faultOf } from '../emailPhone';
import { AccountFormFrame } from '../form/AccountFormFrame';
import { formTexts } from '../form/texts';
import { ConsentRow } from '../joining/ConsentRow';
import { ConsentRows } from '../joining/ConsentRows';
import { type Consents, consentsAtFirst, hasAgreed, noteConsents } from '../joining/consents';
import { type JoinFlow, JoinStep } from '../joining/JoinStep';
import { ParentFields } from '../joining/ParentFields';
import { PolicyLinks } from '../joining/PolicyLinks';
import { isFilled, tidy } from '../joining/parentAccount';
import { joinResults } from '../joining/results';
import { joinTexts } from '../joining/texts';
import type { PasswordRule } from '../passwordRules';
import { wordsFor } from '../resultLine';
import { regTexts } from './texts';
import { Welcome } from './Welcome';

interface State {
  /** The terms come first, then the account. */
  stage: 'preAgree' | 'postAgree';
  account: ParentAccount;
  consents: Consents;
  isAdult: boolean;
}

/** A new family begins with a parent: what they agree to, and their account. */
export class Reg1 extends JoinStep<JoinFlow, object, State> {
  state: State = {
    stage: 'preAgree',
    account: this.flow.known,
    consents: consentsAtFirst(this.app),
    isAdult: false,
  };
  /**
   * Kept outside the state because nothing drawn depends on it. It reads `this.state`, so it has
   * to stand below it.
   */
  private hasProvenAge = this.state.isAdult;

  protected readonly faultIn = faultOf;
  /**
   * At least six characters. The Continue button and the fields are both given this rule, so they
   * agree on what is good enough.
   */
  protected readonly passwordRule: PasswordRule = 'longPassword';

  /**
   * The device's own back does the same as the button on the form, and `true` says that the press
   * has been dealt with.
   */
  protected onBackPress() {
    this.goBack();
    return true;
  }
  /**
   * From the account it goes back to the terms; from the terms it leaves the screen and hands over
   * the account as typed so far.
   */
  private goBack = () => {
    if (this.state.stage === 'postAgree') this.show('preAgree');
    else void this.leave(this.state.account);
  };
  /**
   * Both stages show the same fault line, so it is cleared before the other one appears.
   */
  private show = (stage: State['stage']) => {
    this.say('');
    this.setState({ stage });
  };

  /**
   * Consents to the terms are noted at once as well as kept in the state. `agree3` on the account
   * stage goes into the state and travels with the request.
   */
  private agree = (consents: Consents) => {
    this.setState({ consents });
    noteConsents(this.app, consents);
  };
  /** A child could tick a box too: the first time a year of birth is asked for. */
  private toggleAdult = () => {
    if (this.hasProvenAge) return this.setState({ isAdult: !this.state.isAdult });
    displayParentalGate(this.app, 'BIRTH', () => {
      // Remembered apart from the tick itself, so taking the tick away and setting it again does
      // not ask for the year of birth a second time.
      this.hasProvenAge = true;
      this.setState({ isAdult: true });
    });
  };

  /**
   * Takes the entry first and gives back a function of the reply, so the line names the entry that
   * was sent, even if the field has changed since.
   */
  private refusal = (entry: string) => (reply: Reply) => {
    const isEmail = entryKind(entry) === 'email';
    if (reply.result === WRONG_FORMAT)
      return say(this.app, regTexts, isEmail ? 'notAnEmail' : 'notAPhone', { entry });
    if (hasAccount(reply)) return say(this.app, regTexts, isEmail ? 'usedEmail' : 'usedPhone', { entry });
    // Done, but without the token that the code belongs to.
    return reply.result === DONE ? undefined : wordsFor(this.app, joinResults.register, reply);
  };
  protected ask(account: ParentAccount): Promise<Reply<string>> {
    return register(this.app, account, this.state.consents.agree3);
  }
  _register = async () => {
    const { app } = this;
    const account = tidy(this.state.account);
    const { emailPhone } = account;
    // The tidied account goes back into the fields, so the person sees exactly what is sent.
    this.setState({ account });
    const fault = this.faultIn(emailPhone);
    // A faulty entry ends here with its line, before any request.
    if (fault) return this.say(say(app, formTexts, fault));
    const reply = await this.asked({
      operation: 'register',
      ask: () => this.ask(account),
      // For an answer that got lost: asks whether the account is there after all.
      isThere: () => this.isRegistered(account),
      // `DONE` with empty data does not count, since the code step needs that data as `reg1Data`.
      isDone: ({ result, data }) => result === DONE && Boolean(data),
      refusal: this.refusal(emailPhone),
    });
    // The flow names the next route, so this step is not tied to one particular code screen.
    if (reply) this.navigation.navigate(this.flow.steps.code, { reg1Data: reply.data, emailPhone });
  };

  render() {
    return this.state.stage === 'preAgree' ? this.renderTerms() : this.renderAccount();
  }
  protected renderWelcome(): ReactNode {
    return <Welcome app={this.app} />;
  }
  private renderTerms() {
    const { app, navigation } = this;
    const { consents } = this.state;
    return (
      <AccountFormFrame
        key="terms"
        app={app}
        friend={pictures.dogHappy}
        title={say(app, regTexts, 'welcome')}
        exceptionText={this.exceptionText}
        canContinue={hasAgreed(consents)}
        onContinue={() => this.show('postAgree')}
        onBack={this.goBack}
        isLong
        footer={<PolicyLinks app={app} navigation={navigation} />}
      >
        {this.renderWelcome()}
        <ConsentRows
          app={app}
          navigation={navigation}
          rows={['agree1', 'agree2']}
          consents={consents}
          onChange={this.agree}
        />
      </AccountFormFrame>
    );
  }
  /**
   * Continue needs the tick for an adult and a filled account. `agree3` is not among the
   * conditions: it may stay off, and is sent as it stands.
   */
  private renderAccount() {
    const { app, navigation } = this;
    const { account, consents, isAdult } = this.state;
    return (
      <AccountFormFrame
        key="account"
        app={app}
        friend={pictures.bearHappy}
        title={say(app, joinTexts, 'createParent')}
        exceptionText={this.exceptionText}
        canContinue={isAdult && isFilled(account, this.passwordRule)}
        onContinue={this._register}
        onBack={this.goBack}
        isLong
      >
        <Txt center kind="small" color={colors.inkSoft}>
          {say(app, joinTexts, 'mustFill')}
        </Txt>
        <ParentFields
          app={app}
          fields={['emailPhone', 'password', 'first_name']}
          account={account}
          onChange={(changed) => this.setState({ account: changed })}
          onFault={this.sayOnce}
          hints={{ emailPhone: 'regEmailTelHint', password: 'passwordHint', first_name: 'firstNameHint' }}
          faultIn={this.faultIn}
          passwordRule={this.passwordRule}
        />
        <ConsentRow text={say(app, regTexts, 'agree4')} isOn={isAdult} onToggle={this.toggleAdult} />
        <ConsentRows
          app={app}
          navigation={navigation}
          rows={['agree3']}
          consents={consents}
          onChange={(changed) => this.setState({ consents: changed })}
        />
      </AccountFormFrame>
    );
  }
}
