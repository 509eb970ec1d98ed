import { createRef } from 'react';
import type { TextInput } from 'react-native';
import { textOf } from '../../app/pack';
import { pictures } from '../../ui/pictures';
import { faultOf, kindOf, withoutBlanks } from '../emailPhone';
import { AccountFormFrame } from '../form/AccountFormFrame';
import { TextField } from '../form/TextField';
import { formTexts } from '../form/texts';
import { PasswordStep } from './PasswordStep';
import { sendReset } from './sendReset';

interface State {
  emailPhone: string;
  exceptionText: string;
}
/** Forgotten: where may the code be sent? */
export class Password1 extends PasswordStep<object, State> {
  state: State = { emailPhone: this.flow.emailPhone, exceptionText: '' };
  private readonly entry = createRef<TextInput>();

  /** False when what is written can't be an address or a number: then it has to be written anew. */
  private onEntryEnd = (): boolean => {
    const emailPhone = withoutBlanks(this.state.emailPhone);
    const fault = emailPhone ? faultOf(emailPhone) : undefined;
    if (!fault) {
      this.setState({ emailPhone });
      return true;
    }
    const exceptionText = textOf(formTexts, this.app.state.language, fault);
    this.setState({ emailPhone: '', exceptionText }, () => this.entry.current?.focus());
    return false;
  };

  private onContinue = () => {
    // The keyboard is still there when the button is pressed right after writing.
    if (this.entry.current?.isFocused() && !this.onEntryEnd()) return;
    this.setState({}, this._sendReset);
  };
  _sendReset = async () => {
    const { emailPhone } = this.state;
    const exceptionText = await sendReset(this.app, emailPhone);
    // Nothing opens any more when the screen has closed meanwhile.
    this.setState({ exceptionText: exceptionText ?? '' }, () => {
      if (exceptionText === undefined)
        this.navigation.navigate('Password2', { emailPhone, theType: kindOf(emailPhone) });
    });
  };

  render() {
    const { app, text } = this;
    const { emailPhone, exceptionText } = this.state;
    return (
      <AccountFormFrame
        app={app}
        friend={pictures.bearThinking}
        title={text('resetPassword')}
        subtitle={text('askEntry')}
        step={{ at: 1, of: 3 }}
        exceptionText={exceptionText}
        canContinue={emailPhone.trim() !== ''}
        onContinue={this.onContinue}
        onBack={this.flow.close}
      >
        <TextField
          ref={this.entry}
          app={app}
          icon="mail"
          placeholder={text('emailPhone')}
          value={emailPhone}
          onChangeText={(value) => this.setState({ emailPhone: value, exceptionText: '' })}
          onEnd={this.onEntryEnd}
          keyboardType="email-address"
        />
      </AccountFormFrame>
    );
  }
}
