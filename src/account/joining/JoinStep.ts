import { fetchAccount } from '../../api/account';
import { DONE, isOutage, type Reply } from '../../api/ask';
import type { ParentAccount } from '../../api/joining';
import type { AccountRecord } from '../../api/records';
import { bannerHeader } from '../../app/bannerHeader';
import type { FlowRoute } from '../../app/routes';
import { Screen, type ScreenProps } from '../../app/Screen';
import { storeSession } from '../../app/session';
import { askPerson, outageWord, say, tell } from '../../app/talk';
import type { UserOperation } from '../../app/texts/userResults';
import { resultLine } from '../resultLine';
import { joinTexts } from './texts';

/** What every step is told of the way it belongs to. */
export interface JoinFlow {
  /** Else a family that is signed in gets another child, and nothing more. */
  isNewFamily: boolean;
  /** School accounts join a family: why the cloud didn't do something stands under the fields, else in an alert. */
  isBinding: boolean;
  /** The route of each step that both ways share. */
  steps: { parent: FlowRoute; code: FlowRoute; family: FlowRoute; choice: FlowRoute };
  /** What is known of the parent's account before anything is written. */
  known: ParentAccount;
  /** Leaves the whole way, for the screen from which it was taken. */
  close: () => void;
}
interface FlowProps<Flow> extends ScreenProps {
  flow: Flow;
}
interface Question<T> {
  operation: UserOperation;
  ask: () => Promise<Reply<T>>;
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
  private underWay?: Promise<Reply>;

  protected get flow(): Flow {
    return (this.props as FlowProps<Flow>).flow;
  }
  protected say(exceptionText: string): void {
    this.exceptionText = exceptionText;
    if (!this.isClosed) this.forceUpdate();
  }

  /** Leaves the whole way. Whoever has written something is asked first: it would be gone. */
  protected async leave(written: ParentAccount): Promise<void> {
    const { known, close } = this.flow;
    const isUntouched = JSON.stringify(written) === JSON.stringify(known);
    if (isUntouched || (await askPerson(this.app, joinTexts, 'leaveForm', ['yes', 'no'])) === 'yes') close();
  }
  /** Says why something wasn't done. */
  protected refuse(words: string): void {
    if (this.flow.isBinding) this.say(words);
    else tell(this.app, words, undefined, joinTexts);
  }

  /** Asks the cloud, one thing at a time. No reply when it didn't do it: then the parent knows why. */
  protected async asked<T>(question: Question<T>): Promise<Reply<T> | undefined> {
    if (this.underWay) {
      // Somebody has tapped the busy sign away, and now hears that it isn't over.
      await this.whileBusy(this.underWay);
      return undefined;
    }
    const answer = question.ask();
    this.underWay = answer;
    const reply = await this.whileBusy(answer);
    this.underWay = undefined;
    if (this.isClosed) return undefined;
    this.say('');
    if (question.isDone?.(reply) ?? reply.result === DONE) return reply;

    const { app } = this;
    const { isBinding } = this.flow;
    const usual = isBinding ? resultLine(app, question.operation, reply) : say(app, joinTexts, 'apiNoResult');
    const words = question.refusal?.(reply) || usual;
    if (isBinding || !isOutage(reply)) this.refuse(words);
    else if ((await askPerson(app, joinTexts, outageWord(reply), ['retry', 'cancel'])) === 'retry')
      return this.asked(question);
    return undefined;
  }

  /** Makes whoever a token belongs to the one who is signed in. */
  protected async signIn(token: string): Promise<AccountRecord | undefined> {
    const { app } = this;
    const reply = await this.asked({ operation: 'get', ask: () => fetchAccount(app, token) });
    if (!reply) return undefined;
    if (await storeSession(app, reply, token)) return reply.data;
    await askPerson(app, joinTexts, 'notKept');
    return undefined;
  }
}
