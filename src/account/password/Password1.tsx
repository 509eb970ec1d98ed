import { createRef } from 'react';
import type { TextInput } from 'react-native';
import { say } from '../../app/talk';
import { pictures } from '../../ui/pictures';
import { entryKind, faultOf, isOfSchool, tidyEntry } from '../emailPhone';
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

  /** Where a code can be sent; nothing when what is written has to be written anew. */
  private checkEntry = (): string | undefined => {
    const emailPhone = tidyEntry(this.state.emailPhone);
    const fault = emailPhone ? faultOf(emailPhone) : undefined;
    if (!fault) {
      this.setState({ emailPhone });
      return emailPhone;
    }
    const { app } = this;
    const exceptionText = isOfSchool(emailPhone) ? this.text('askSchool') : say(app, formTexts, fault);
    this.setState({ emailPhone: '', exceptionText }, () => this.entry.current?.focus());
    return undefined;
  };

  _sendReset = async () => {
    const emailPhone = this.checkEntry();
    if (!emailPhone) return;
    const sent = await sendReset(this.app, emailPhone);
    if (!sent || this.isClosed) return;
    const { isSent, line } = sent;
    this.say(isSent ? '' : line);
    if (isSent) this.navigation.navigate('Password2', { emailPhone, theType: entryKind(emailPhone), line });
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
        onContinue={this._sendReset}
        onBack={this.flow.close}
      >
        <TextField
          ref={this.entry}
          app={app}
          icon="mail"
          placeholder={text('emailPhone')}
          value={emailPhone}
          onChangeText={(value) => this.setState({ emailPhone: value, exceptionText: '' })}
          onEnd={this.checkEntry}
          keyboardType="email-address"
        />
      </AccountFormFrame>
    );
  }
}
