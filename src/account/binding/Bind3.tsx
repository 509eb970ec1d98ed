/*
 * Takes pupils into the family, as the third of four steps for a new family or on its own for an
 * existing one. It switches between two views by `stage`: 'preAdd' shows the family's faces, 'add'
 * the form for a school account. On arrival the first pupil is taken in; further ones are proven
 * by school account and password, which yields a token, then looked up with that token, and then
 * joined. `first` and `proven` hold whoever isn't in yet, so a failed try can be taken up again
 * without starting over.
 */
import {
  fetchAccount,
  type KidOfCompanion,
  PARENT_IN_COMPANION,
  proveAccount,
  SET_UP_MISSING,
} from '../../api/account';
import type { Reply } from '../../api/ask';
import type { Newcomer } from '../../api/joining';
import type { AccountRecord } from '../../api/records';
import { memberTexts } from '../../app/members/texts';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { pictures } from '../../ui/pictures';
import { Txt } from '../../ui/Txt';
import { withoutBlanks } from '../emailPhone';
import { isFamilyFull } from '../family/familySize';
import { AccountFormFrame } from '../form/AccountFormFrame';
import { type FamilyState, FamilyStep } from '../joining/FamilyStep';
import { joinTexts } from '../joining/texts';
import { resultLine } from '../resultLine';
import { loginResults } from '../results';
import type { BindFlow } from './flow';
import { type SchoolAccount, SchoolFields } from './SchoolFields';
import { bindTexts } from './texts';

const EMPTY: SchoolAccount = { userCode: '', schoolCode: '', password: '' };

/**
 * The data has two shapes: for SET_UP_MISSING it is the token itself, for PARENT_IN_COMPANION an
 * object that may hold one.
 */
type Proof = Reply<string | Partial<KidOfCompanion>>;
/** A pupil without a family proves itself by the sign-in that asks for the set-up. */
const tokenIn = ({ result, data }: Proof): string | undefined => {
  // With any other result, or without a kid_token, there is no token, and the sign-in counts as
  // refused.
  if (result === SET_UP_MISSING) return data as string;
  return result === PARENT_IN_COMPANION ? (data as Partial<KidOfCompanion>)?.kid_token : undefined;
};
/**
 * An empty sex becomes 'M' just as a missing one does, because || is used. An empty name stays
 * empty.
 */
const childFrom = ({ name = '', sex }: Pick<AccountRecord, 'name' | 'sex'>, token: string): Newcomer => ({
  first_name: name,
  sex: sex || 'M',
  kid_token: token,
});

/** The pupils of the family: the one who has just signed in comes first, and brothers and sisters may follow. */
export class Bind3 extends FamilyStep<BindFlow, SchoolAccount> {
  /** Who signed in, or came by a link, until the family has taken them in. */
  private first = this.firstPupil();
  /**
   * With a first pupil at hand or a new family the faces come first; otherwise the form opens
   * straight away.
   */
  state: FamilyState<SchoolAccount> = { stage: this.hasFaces ? 'preAdd' : 'add', form: EMPTY };
  /** The first try to take them in is over. */
  private hasTried = false;
  /** Proven but not yet in the family: another try begins there. */
  private proven?: { account: string; child: Newcomer };

  /**
   * Needs both the pupil's data and the token. With one of them missing, nobody is taken in on
   * arrival.
   */
  private firstPupil(): Newcomer | undefined {
    const { kidData, kidToken } = this.flow;
    return kidData && kidToken ? childFrom(kidData, kidToken) : undefined;
  }
  protected get hasFaces(): boolean {
    return this.flow.isNewFamily || Boolean(this.flow.kidToken);
  }
  protected arrive = async () => {
    // Stops at the first step that fails, and `first` is cleared only after all have succeeded.
    // What remains in it is what wayOnWithout speaks of.
    if ((await this.begin()) && this.first && (await this.join(this.first))) this.first = undefined;
    this.hasTried = true;
    // `first` and `hasTried` are plain fields, so React has to be told to draw again, unless the
    // screen is closed by now.
    if (!this.isClosed) this.forceUpdate();
  };

  /**
   * The user code "s123" and the school code "abc" give "s123@abc". It is worked out from the form
   * at each reading, so it changes while somebody types.
   */
  private get account(): string {
    const { userCode, schoolCode } = this.state.form;
    return `${withoutBlanks(userCode)}@${withoutBlanks(schoolCode)}`;
  }
  private isFilled(): boolean {
    const { userCode, schoolCode, password } = this.state.form;
    return [userCode, schoolCode, password].every((value) => value.trim());
  }
  /**
   * Capitals make no difference: "S123@ABC" is found as "s123@abc".
   */
  private isInFamily = (account: string): boolean =>
    this.family.some(({ permit_kid_acc }) => permit_kid_acc?.toLowerCase() === account.toLowerCase());

  private add = async () => {
    // Kept for the whole run, because the form may be changed during the requests.
    const { account } = this;
    if (this.isInFamily(account)) return this.say(say(this.app, memberTexts, 'isInFamily'));
    // If joining failed last time and the account is still the same, neither the password nor the
    // pupil's record is asked for again.
    const child = this.proven?.account === account ? this.proven.child : await this._checkUser(account);
    if (!child) return;
    // Noted before the join, so that it survives a failure there.
    this.proven = { account, child };
    if (!(await this.join(child))) return;
    this.proven = undefined;
    // If the form brought in a pupil with the first name of the one still missing, nobody is
    // missing any more.
    if (child.first_name === this.first?.first_name) this.first = undefined;
    // Somebody has begun to write the next.
    if (this.account !== account) return;
    // Back to the faces with an empty form, or, where there are no faces to show, out of the flow.
    if (this.hasFaces) this.setState({ stage: 'preAdd', form: EMPTY });
    else this.flow.close();
  };
  /**
   * Asks twice: the sign-in gives the token, and the token gives the name and sex. If either fails
   * the result is undefined, and add() stops without joining anybody.
   */
  _checkUser = async (account: string): Promise<Newcomer | undefined> => {
    const { app } = this;
    const proof = await this.asked({
      operation: 'login',
      ask: () => proveAccount(app, account, this.state.form.password.trim()),
      isRead: true,
      isLasting: true,
      // Goes by the token, not by DONE: the results that carry one would be refusals elsewhere.
      isDone: (reply) => Boolean(tokenIn(reply)),
      refusal: this.refusal,
    });
    const token = proof && tokenIn(proof);
    if (!token) return undefined;
    const ask = () => fetchAccount(app, token);
    const pupil = await this.asked({ operation: 'get', ask, isRead: true, isLasting: true });
    return pupil?.data && childFrom(pupil.data, token);
  };
  /** Teachers sign in by themselves; whoever else comes without a token has no place here either. */
  private refusal = ({ result, data }: Proof): string | undefined => {
    // Gets here with PARENT_IN_COMPANION only when no kid_token came along. The staff marker in
    // the address then decides between the line for teachers and the general one.
    if (result !== PARENT_IN_COMPANION) return undefined;
    const email = (data as Partial<KidOfCompanion>)?.email ?? '';
    const isTeacher = email.includes(this.app.state.staffEmailMarker);
    return resultLine(this.app, loginResults, { result: isTeacher ? '205t' : 0 });
  };

  render() {
    return this.state.stage === 'preAdd' ? this.renderTiles() : this.renderForm();
  }
  private renderTiles() {
    const { app } = this;
    const { isNewFamily } = this.flow;
    return (
      <AccountFormFrame
        key="family"
        {...this.familyFrame()}
        title={isNewFamily ? say(app, joinTexts, 'setUp') : say(app, bindTexts, 'addAccount')}
        subtitle={isNewFamily ? say(app, bindTexts, 'addAccounts') : undefined}
        step={isNewFamily ? { at: 3, of: 4 } : undefined}
        {...this.wayOnWithout()}
      >
        <Txt center kind="small">
          {say(app, bindTexts, 'others')}
        </Txt>
        {this.renderFamily(say(app, bindTexts, 'addAccount'))}
      </AccountFormFrame>
    );
  }
  /** Nobody goes on unawares without whom the family was opened for. */
  private wayOnWithout() {
    const { app, first, family } = this;
    // Speaks up only if somebody is still missing, the first try is over and the family has at
    // least one member. The empty object leaves the frame's own props as they are.
    if (!first || !this.hasTried || !family.length) return {};
    const { hotline, region, language } = app.state;
    const names = { name: first.first_name, hotline: hotline[region] };
    const help = isFamilyFull(app) ? say(app, bindTexts, 'makeRoom', names) : '';
    // Spread last into the frame, so these props win over those of familyFrame(). Empty parts drop
    // out, and English sentences are joined with a space, while Chinese ones need none.
    return {
      exceptionText: [say(app, bindTexts, 'notIn', names), this.exceptionText, help]
        .filter(Boolean)
        .join(language === 'english' ? ' ' : ''),
      continueText: say(app, joinTexts, 'retry'),
      onContinue: this.arrive,
      between: (
        <Button
          small
          kind="plain"
          title={say(app, bindTexts, 'goOnWithout', names)}
          onPress={this.finishWithout}
        />
      ),
    };
  }
  /**
   * A new family goes on to the next step, which is told the name of whoever is missing; for an
   * existing family the flow simply ends.
   */
  private finishWithout = () => {
    const { isNewFamily, steps, close } = this.flow;
    if (isNewFamily) this.navigation.navigate(steps.choice, { missing: this.first?.first_name });
    else close();
  };
  /**
   * The way back leads to the faces. Where there are none, the form gets no way back.
   */
  private renderForm() {
    const { app, flow } = this;
    const { form } = this.state;
    return (
      <AccountFormFrame
        key="child"
        app={app}
        friend={pictures.catHappy}
        title={say(app, bindTexts, 'addAccount')}
        step={flow.isNewFamily ? { at: 3, of: 4 } : undefined}
        exceptionText={this.exceptionText}
        canContinue={this.isFilled()}
        onContinue={this.add}
        onBack={this.hasFaces ? this.showFaces : undefined}
      >
        <SchoolFields
          app={app}
          account={form}
          onChange={(changed) => this.setState({ form: changed })}
          onWrite={() => this.sayOnce('')}
        />
      </AccountFormFrame>
    );
  }
}
