/*
 * Asks a parent who already has an account for its password, as the second of four steps. The
 * address comes with the route and can't be changed here. _checkUser proves address and password
 * to the cloud and passes the string it gets back to Bind3 as reg1Data. A refusal is put into
 * words from loginResults, and a forgotten password leads to the password screens with the address
 * filled in.
 */
import { createRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { type KidOfCompanion, proveAccount } from '../../api/account';
import { DONE } from '../../api/ask';
import { say } from '../../app/talk';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { entryKind } from '../emailPhone';
import { AccountFormFrame } from '../form/AccountFormFrame';
import { LinkText } from '../form/LinkText';
import { PasswordField } from '../form/PasswordField';
import { JoinStep } from '../joining/JoinStep';
import { joinTexts } from '../joining/texts';
import { resultLine } from '../resultLine';
import { loginResults } from '../results';
import type { BindFlow } from './flow';
import { bindTexts } from './texts';

/**
 * The address that was found to have an account, by e-mail or by phone. The subtitle is chosen by
 * which of the two it is.
 */
interface Params {
  emailPhone: string;
}
declare module '../../app/navigation' {
  interface RouteParams {
    Bind2B: Params;
  }
}
interface State {
  userAccPassword: string;
  hidePassword: boolean;
}

/** The parent has an account already, and proves it. */
export class Bind2B extends JoinStep<BindFlow, Params, State> {
  state: State = { userAccPassword: '', hidePassword: true };
  /**
   * Shared with the frame, so that tidyPassword can move the form it lies in.
   */
  private readonly scroll = createRef<ScrollView>();

  /**
   * Counts the press as dealt with and stays here. The way back is the frame's onBack.
   */
  protected onBackPress = () => true;
  private openForgotPassword = () => {
    const { emailPhone } = this.params;
    this.navigation.navigate('PasswordNavigator', { initialView: 'Password1', emailPhone });
  };
  /**
   * Runs when the field is finished. Once something is written it scrolls down, so that the button
   * to go on comes into view.
   */
  private tidyPassword = () => {
    const userAccPassword = this.state.userAccPassword.trim();
    this.setState({ userAccPassword });
    if (userAccPassword) this.scroll.current?.scrollToEnd();
  };

  _checkUser = async () => {
    const { emailPhone } = this.params;
    // Trimmed again, as the button may be pressed before tidyPassword has run.
    const password = this.state.userAccPassword.trim();
    const reply = await this.asked({
      operation: 'login',
      ask: () => proveAccount(this.app, emailPhone, password),
      isRead: true,
      // A success without a string counts as not done. The cast to string further down rests on
      // this.
      isDone: ({ result, data }) => result === DONE && typeof data === 'string',
      refusal: (answer) => {
        // Object() turns null or undefined into an empty object, so taking the address out can't
        // throw. The message then names the address that was typed.
        const { email = emailPhone } = Object(answer.data) as Partial<KidOfCompanion>;
        return resultLine(this.app, loginResults, answer, { emailAddress: email });
      },
    });
    if (reply) this.navigation.navigate('Bind3', { reg1Data: reply.data as string });
  };

  render() {
    const { app, flow } = this;
    const { emailPhone } = this.params;
    const { userAccPassword, hidePassword } = this.state;
    // userName may be empty, but the line that uses these names is drawn only when kidData is
    // there.
    const names = { emailPhone, userName: flow.kidData?.name ?? '' };
    return (
      <AccountFormFrame
        app={app}
        friend={pictures.dogHappy}
        title={say(app, joinTexts, 'setUp')}
        subtitle={say(app, bindTexts, entryKind(emailPhone) === 'email' ? 'knownEmail' : 'knownPhone')}
        step={{ at: 2, of: 4 }}
        exceptionText={this.exceptionText}
        canContinue={userAccPassword.trim() !== ''}
        continueText={say(app, bindTexts, 'login')}
        onContinue={this._checkUser}
        between={
          <LinkText
            title={say(app, bindTexts, 'forgotPassword')}
            onPress={this.openForgotPassword}
            style={styles.forgot}
          />
        }
        onBack={this.navigation.goBack}
        scroll={this.scroll}
      >
        {flow.kidData && (
          <Txt kind="small" center>
            {say(app, bindTexts, flow.parentEmail === emailPhone ? 'itIsYou' : 'isItYou', names)}
          </Txt>
        )}
        <PasswordField
          app={app}
          placeholder={say(app, bindTexts, 'password')}
          value={userAccPassword}
          onChangeText={(value) => {
            // A message about the last password goes away as soon as the next is being written.
            this.sayOnce('');
            this.setState({ userAccPassword: value });
          }}
          onEnd={this.tidyPassword}
          hidden={hidePassword}
          onToggle={() => this.setState({ hidePassword: !hidePassword })}
        />
      </AccountFormFrame>
    );
  }
}
const styles = StyleSheet.create({ forgot: { alignSelf: 'center' } });
