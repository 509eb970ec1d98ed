/*
 * Asks for the code that was sent and has it verified. The token in the params identifies the
 * account throughout: it goes along with the check, with a request for another code and on to the
 * family step. Opening the step starts the countdown; a successful resend empties the entry and
 * starts it again. Refusals become the text in the frame, which typing clears.
 */
import { createRef } from 'react';
import type { ScrollView, TextInput } from 'react-native';
import { fetchAccount } from '../../api/account';
import { DONE, UNSURE } from '../../api/ask';
import { resendCode, verify } from '../../api/joining';
import { say } from '../../app/talk';
import { waits } from '../../app/waits';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { entryKind } from '../emailPhone';
import { AccountFormFrame } from '../form/AccountFormFrame';
import { CODE_LENGTH, CodeEntry } from '../form/CodeEntry';
import { countDown, hasCodeEnded, ResendButton, TOO_MANY_WRONG } from '../form/resend';
import { formTexts } from '../form/texts';
import { resultLine } from '../resultLine';
import { type JoinFlow, type JoinRoutes, JoinStep } from './JoinStep';
import { joinResults } from './results';
import { joinTexts } from './texts';

interface Params {
  /** The token of an account that counts once the code is entered. */
  reg1Data: string;
  /**
   * Only picks and fills the sentence about where the code went; the requests go by the token.
   */
  emailPhone: string;
}
type Openings = Record<JoinRoutes['code'], Params>;
declare module '../../app/navigation' {
  interface RouteParams extends Openings {}
}
interface State {
  vcode: string;
  timeLeft: number;
}

/** The code that has been sent to the parent. */
export class CodeStep extends JoinStep<JoinFlow, Params, State> {
  state: State = { vcode: '', timeLeft: 0 };
  /**
   * When the latest code was sent, by this device's clock. A wrong code refused 16 minutes later
   * is reported as ended, since the limit is 15; after 5 minutes it is reported as incorrect.
   */
  private sentAt = 0;
  private readonly code = createRef<TextInput>();
  private readonly scroll = createRef<ScrollView>();

  protected onMount() {
    this.startClock();
  }
  protected onOpen() {
    this.code.current?.focus();
  }
  /** One press too many would lose the code. */
  protected onBackPress = () => true;

  /**
   * The age of the code and the wait for another one start together. The resend button stays off
   * until timeLeft is 0, and at that tick the former clock stops, so two don't tick side by side.
   */
  private startClock = () => {
    this.sentAt = Date.now();
    countDown(this.timers, (timeLeft) => this.setState({ timeLeft }));
  };
  private goBack = () => this.navigation.navigate(this.flow.steps.parent);

  /** A new family is told in few words; the first sign-in of a pupil goes by what the service says. */
  private refusal = (key: 'vcodeIncorrect' | 'resendError') => () =>
    this.flow.isBinding ? undefined : say(this.app, joinTexts, key);

  /** A code counts once. Whether it was taken although nobody heard of it, the account knows. */
  private isTaken = async (): Promise<boolean> => {
    const { result, data } = await fetchAccount(this.app, this.params.reg1Data);
    // A lookup that fails counts as not taken, just as an account with another status does.
    return result === DONE && data?.status === 'VALID';
  };
  _verify = async () => {
    const { reg1Data } = this.params;
    const reply = await this.asked({
      operation: 'verify',
      ask: () => verify(this.app, reg1Data, this.state.vcode.trim()),
      isThere: this.isTaken,
      looksWhenRefused: true,
      refusal: (answer) => {
        // This has to come first: hasCodeEnded is also true for this result, and would replace its
        // own line with the general one about an ended code.
        if (answer.result === TOO_MANY_WRONG) return resultLine(this.app, joinResults.verify, answer);
        const hasEnded = hasCodeEnded(answer, this.sentAt);
        return hasEnded ? say(this.app, formTexts, 'codeEnded') : this.refusal('vcodeIncorrect')();
      },
    });
    if (reply) this.navigation.navigate(this.flow.steps.family, { reg1Data });
  };
  _resendVcode = async () => {
    const reply = await this.asked({
      operation: 'resend',
      ask: () => resendCode(this.app, this.params.reg1Data),
      // With an unsure result a code may still be on its way, so the text says that no answer came
      // instead of calling the resend failed.
      refusal: ({ result }) =>
        result === UNSURE ? say(this.app, formTexts, 'codeUnsure') : this.refusal('resendError')(),
    });
    // After a failed resend the typed digits, the code's age and the countdown stay as they are,
    // so the earlier code can still be entered.
    if (!reply) return;
    this.setState({ vcode: '' });
    this.startClock();
    this.timers.after(waits.firstRequest, () => this.code.current?.focus());
  };

  render() {
    const { app } = this;
    const { isBinding } = this.flow;
    const { emailPhone: entry } = this.params;
    const { vcode, timeLeft } = this.state;
    return (
      <AccountFormFrame
        app={app}
        friend={pictures.catHappy}
        title={say(app, joinTexts, isBinding ? 'setUp' : 'enterVcode')}
        subtitle={isBinding ? say(app, joinTexts, 'verification') : undefined}
        step={isBinding ? { at: 2, of: 4 } : undefined}
        exceptionText={this.exceptionText}
        canContinue={vcode.trim().length === CODE_LENGTH}
        onContinue={this._verify}
        between={<ResendButton app={app} timeLeft={timeLeft} onPress={this._resendVcode} />}
        onBack={this.goBack}
        scroll={this.scroll}
      >
        <Txt center>
          {say(app, formTexts, entryKind(entry) === 'email' ? 'checkEmail' : 'checkPhone', { entry })}
        </Txt>
        <CodeEntry
          ref={this.code}
          app={app}
          label={say(app, joinTexts, 'enterVcode')}
          value={vcode}
          onChange={(typed) => {
            // The message was about the code before this change, so it goes with the first new
            // digit.
            this.sayOnce('');
            this.setState({ vcode: typed });
          }}
          onEnd={() => vcode.trim().length === CODE_LENGTH && this.scroll.current?.scrollToEnd()}
        />
      </AccountFormFrame>
    );
  }
}
