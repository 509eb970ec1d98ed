import { fetchAccount } from '../../api/account';
import { DONE, isOutage, type Reply, UNSURE } from '../../api/ask';
import type { ParentAccount } from '../../api/joining';
import type { AccountRecord } from '../../api/records';
import { bannerHeader } from '../../app/bannerHeader';
import { act, type Change } from '../../app/change';
import { whileSignedIn } from '../../app/errand';
import { Screen, type ScreenProps } from '../../app/Screen';
import { storeSession } from '../../app/session';
import { askPerson, outageWord, say, tell } from '../../app/talk';
import type { Kinship } from '../family/kinships';
import { writeFault } from '../form/ErrorLine';
import { resultLine } from '../resultLine';
import { trySignIn } from '../trySignIn';
import { joinResults } from './results';
import { joinTexts } from './texts';

/** The steps of a new family, of a school account, and of a new family in mainland China. */
export interface JoinRoutes {
  parent: 'Reg1' | 'Bind1' | 'visitorRegistration';
  code: 'Reg2' | 'Bind2A' | 'actRegVerify';
  family: 'Reg3' | 'Bind3' | 'addVisitorKid';
  choice: 'Reg4' | 'Bind4' | 'accountList';
}
/** What every step is told of the way it belongs to. */
export interface JoinFlow {
  /** Else a family that is signed in gets another child, and nothing more. */
  isNewFamily: boolean;
  /** School accounts join a family: why the cloud didn't do something stands under the fields, else in an alert. */
  isBinding: boolean;
  /** The route of each step that both ways share. */
  steps: JoinRoutes;
  /** What is known of the parent's account before anything is written. */
  known: ParentAccount;
  /** The same of the parent's place in the family, where the cloud wants to know it. */
  kinship?: Kinship;
  /** Leaves the whole way, for the screen from which it was taken. */
  close: () => void;
}
interface FlowProps<Flow> extends ScreenProps {
  flow: Flow;
}
interface Question<T> extends Pick<Change<T>, 'isThere' | 'looksWhenRefused' | 'show'> {
  operation: keyof typeof joinResults;
  ask: () => Promise<Reply<T>>;
  /** It changes nothing in the cloud, and may be asked as often as somebody likes. */
  isRead?: boolean;
  /** It concerns also whoever has left the step meanwhile. */
  isLasting?: boolean;
  /** Nobody needs to hear of a refusal. */
  isOptional?: boolean;
  /** Where more than the plain "done" leads on, or less. */
  isDone?: (reply: Reply<T>) => boolean;
  /** Words for a refusal, where they differ from the usual ones. */
  refusal?: (reply: Reply<T>) => string | undefined;
}

/** One step of a family on its way in. */
export abstract class JoinStep<
  Flow extends JoinFlow = JoinFlow,
  Params extends object = object,
  State extends object = object,
> extends Screen<Params, State> {
  static navigationOptions = (context: ScreenProps) => ({
    ...bannerHeader(context),
    ...((context as FlowProps<JoinFlow>).flow.isNewFamily && { left: null }),
  });
  protected exceptionText = '';

  protected get flow(): Flow {
    return (this.props as FlowProps<Flow>).flow;
  }
  protected say(text: string): void {
    writeFault(text, (exceptionText, then) => {
      this.exceptionText = exceptionText;
      if (!this.isClosed) this.forceUpdate(then);
    });
  }

  /** What is wrong with a field stays so while others are written in, and is heard once. */
  protected sayOnce = (text: string): void => {
    if (text !== this.exceptionText) this.say(text);
  };

  /** Leaves the whole way. Whoever has written something is asked first: it would be gone. */
  protected async leave(written: ParentAccount): Promise<void> {
    const { known, close } = this.flow;
    const isUntouched = JSON.stringify(written) === JSON.stringify(known);
    if (isUntouched || (await askPerson(this.app, joinTexts, 'leaveForm', ['yes', 'no'])) === 'yes') close();
  }
  /** Says why something wasn't done. */
  protected refuse(words: string): void {
    if (this.flow.isBinding && !this.isClosed) this.say(words);
    else tell(this.app, words, undefined, joinTexts);
  }

  /** Asks the cloud, and has it change one thing at a time. No reply when it didn't do it: then the parent knows why. */
  protected async asked<T>(question: Question<T>): Promise<Reply<T> | undefined> {
    const { app } = this;
    const { operation: what, ask: send, isRead } = question;
    const reply = await (isRead ? whileSignedIn(app, send()) : act(app, { ...question, what, send }));
    // A question ends with its step. What has changed counts all the same.
    const isLeft = this.isClosed && !question.isLasting;
    if (!reply || (isLeft && isRead)) return undefined;
    this.say('');
    if (question.isDone?.(reply) ?? reply.result === DONE) return reply;
    if (isLeft || (question.isOptional && !isOutage(reply))) return undefined;

    const isShown = this.flow.isBinding && !this.isClosed;
    if (isShown || !isOutage(reply)) this.refuse(this.reason(question, reply));
    else if ((await askPerson(app, joinTexts, outageWord(reply), ['retry', 'cancel'])) === 'retry')
      return this.asked(question);
    return undefined;
  }

  private reason<T>({ operation, refusal }: Question<T>, reply: Reply<T>): string {
    const { app } = this;
    const isKnown = this.flow.isBinding || reply.result === UNSURE;
    const usual = isKnown
      ? resultLine(app, joinResults[operation], reply)
      : say(app, joinTexts, 'apiNoResult');
    return refusal?.(reply) || usual;
  }

  /** Looks for an account whose answer got lost. Whoever had one before only gets another code. */
  protected async isRegistered({ emailPhone, password }: ParentAccount) {
    return emailPhone !== this.flow.known.emailPhone && trySignIn(this.app, emailPhone, password);
  }

  /** Makes whoever a token belongs to the one who is signed in. */
  protected async signIn(token: string, isLasting = false): Promise<AccountRecord | undefined> {
    const { app } = this;
    const ask = () => fetchAccount(app, token);
    const reply = await this.asked({ operation: 'get', ask, isRead: true, isLasting });
    if (!reply) return undefined;
    if (await storeSession(app, reply, token)) return reply.data;
    await askPerson(app, joinTexts, 'notKept');
    return undefined;
  }
}
