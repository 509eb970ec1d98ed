import { createRef } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import type { App } from '../../app/App';
import { chooseLanguage, chooseRegion, languageName, regionName } from '../../app/choosePlace';
import { displayParentalGate } from '../../app/grownUp';
import { keepPlaceOnly, moveTo } from '../../app/regionChoice';
import { Screen } from '../../app/Screen';
import { say } from '../../app/talk';
import { openOtherApp } from '../../grownUps/openOutside';
import { storage } from '../../platform/storage';
import { Button } from '../../ui/Button';
import { HeardTitle } from '../../ui/HeardTitle';
import { fetchPictures } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { space } from '../../ui/theme';
import { withoutBlanks } from '../emailPhone';
import { ChoiceButton } from '../form/ChoiceButton';
import { ErrorLine, writeFault } from '../form/ErrorLine';
import { LinkText } from '../form/LinkText';
import { PasswordField } from '../form/PasswordField';
import { TextField } from '../form/TextField';
import { LoginFooter } from './LoginFooter';
import { LoginLayout } from './LoginLayout';
import { openRegistration } from './openRegistration';
import { signIn } from './signIn';
import { loginTexts } from './texts';

interface State {
  userAccPassport: string;
  userAccPassword: string;
  hidePassword: boolean;
  exceptionText: string;
}
const COMPANION_ASKED = 'zoafamily://requestfromplumgrove?request=token';

/** The first screen of a family that isn't signed in. */
export class LoginMain extends Screen<object, State> {
  static prepare = async ({ state }: App): Promise<void> => {
    const { childHomeBackground, fourAnimals } = pictures;
    fetchPictures([state.appBanner.short, childHomeBackground, fourAnimals]);
  };
  state: State = { userAccPassport: '', userAccPassword: '', hidePassword: true, exceptionText: '' };
  private readonly passport = createRef<TextInput>();
  private readonly password = createRef<TextInput>();

  protected onMount() {
    // Messages of whoever was signed in before.
    void storage.setItem('notifs', '[]');
  }
  /** The system leads out of the app. */
  protected onBackPress = () => false;

  private text = (key: keyof typeof loginTexts) => say(this.app, loginTexts, key);
  private say = (text: string) =>
    writeFault(text, (exceptionText, then) => this.setState({ exceptionText }, then));

  private isComplete(): boolean {
    return Boolean(this.state.userAccPassport.trim() && this.state.userAccPassword.trim());
  }
  _login = () => {
    Keyboard.dismiss();
    const { app, navigation, say, startOver } = this;
    const typed = {
      userAccPassport: withoutBlanks(this.state.userAccPassport),
      userAccPassword: this.state.userAccPassword.trim(),
    };
    return signIn({ app, navigation, say, startOver, typed });
  };
  private startOver = () =>
    this.setState({ userAccPassport: '', userAccPassword: '' }, () => this.passport.current?.focus());

  /** On to the password, unless a tap has opened something else. */
  private onPassportEnd = () =>
    this.timers.after(0, () => {
      const { displayLanguagePicker, dialogs } = this.app.state;
      const isFree = this.isOnTop() && !displayLanguagePicker && !dialogs.length;
      const { userAccPassport, userAccPassword } = this.state;
      if (isFree && userAccPassport.trim() && !userAccPassword.trim()) this.password.current?.focus();
    });

  _initRegionPicker = () => {
    Keyboard.dismiss();
    chooseRegion(this.app, (choice) => {
      this.say('');
      moveTo(this.app, choice);
    });
  };
  _initLanguagePicker = () => {
    Keyboard.dismiss();
    chooseLanguage(this.app, (language) => {
      this.say('');
      this.app.setState({ language });
      void keepPlaceOnly(this.app);
    });
  };

  private openForgotPassword = () => {
    Keyboard.dismiss();
    const { userAccPassport: emailPhone } = this.state;
    const onReset = () => this.setState({ userAccPassword: '', exceptionText: '' });
    this.navigation.push('PasswordNavigator', { initialView: 'Password1', emailPhone, onReset });
  };
  private openRegistration = () => {
    Keyboard.dismiss();
    openRegistration(this.app, this.navigation);
  };
  private openSupport = () => {
    Keyboard.dismiss();
    displayParentalGate(this.app, 'SUPPORT', () =>
      this.navigation.push('Support', { supportType: 'prelogin' }),
    );
  };
  private askCompanion = () => void openOtherApp(this.app, COMPANION_ASKED);

  render() {
    const { app, text } = this;
    const { canOpenZOAFamily, isTaiwanVersion } = app.state;
    const { userAccPassport, userAccPassword, hidePassword, exceptionText } = this.state;
    const footer = (
      <LoginFooter
        app={app}
        onCompanion={canOpenZOAFamily && !isTaiwanVersion ? this.askCompanion : undefined}
        onRegister={this.openRegistration}
        onSupport={this.openSupport}
      />
    );
    return (
      <View style={styles.page}>
        <HeardTitle text={text('title')} />
        <LoginLayout app={app} footer={footer}>
          <View style={styles.places}>
            <ChoiceButton
              icon="region"
              label={text('region')}
              value={regionName(app)}
              fixed={isTaiwanVersion}
              onPress={this._initRegionPicker}
            />
            <ChoiceButton
              icon="language"
              label={text('language')}
              value={languageName(app)}
              onPress={this._initLanguagePicker}
            />
          </View>
          <TextField
            ref={this.passport}
            app={app}
            icon="account"
            placeholder={text('userAccPassport')}
            value={userAccPassport}
            onChangeText={(value) => this.setState({ userAccPassport: value })}
            onEnd={this.onPassportEnd}
            keyboardType="email-address"
            textContentType="oneTimeCode"
          />
          <PasswordField
            ref={this.password}
            app={app}
            placeholder={text('userAccPassword')}
            value={userAccPassword}
            onChangeText={(value) => this.setState({ userAccPassword: value })}
            hidden={hidePassword}
            onToggle={() => this.setState({ hidePassword: !hidePassword })}
            onSubmitEditing={() => this.isComplete() && this._login()}
            textContentType="oneTimeCode"
          />
          <ErrorLine text={exceptionText} />
          <LinkText title={text('forgotPassword')} onPress={this.openForgotPassword} style={styles.forgot} />
          <Button title={text('login')} disabled={!this.isComplete()} onPress={this._login} />
        </LoginLayout>
      </View>
    );
  }
}
const styles = StyleSheet.create({
  page: { flex: 1 },
  places: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  forgot: { alignSelf: 'flex-end', marginVertical: -space.s },
});
