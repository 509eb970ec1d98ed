import { fetchAccount } from '../../api/account';
import { DONE, isOutage, type Reply, SIGNED_OUT } from '../../api/ask';
import { isSameId } from '../../api/ids';
import { addMember, type Newcomer } from '../../api/joining';
import type { AccountRecord, FamilyMemberRecord, Id } from '../../api/records';
import { catchUpWithFamily, changeFamily, refreshFamily } from '../../app/members/refreshFamily';
import { changeSettings } from '../../app/settingKeys';
import { askPerson, say } from '../../app/talk';
import { CHILD, isChild } from '../../app/users';
import { pictures } from '../../ui/pictures';
import { AddTile } from '../family/AddTile';
import { FamilyTiles } from '../family/FamilyTiles';
import { isFamilyFull } from '../family/familySize';
import { freeAnimal } from '../family/freeAnimal';
import { MemberTile } from '../family/MemberTile';
import { isOwner } from '../family/memberType';
import { familyTexts } from '../family/texts';
import { type JoinFlow, type JoinRoutes, JoinStep } from './JoinStep';
import { joinTexts } from './texts';

interface Params {
  /** The parent's token; that of whoever is signed in where the step is the first. */
  reg1Data?: string;
}
type Openings = Record<JoinRoutes['family'], Params>;
declare module '../../app/navigation' {
  interface RouteParams extends Openings {}
}
export interface FamilyState<Form> {
  /** The family's faces, or the form for one more. */
  stage: 'preAdd' | 'add';
  form: Form;
}

type Joined = Reply<Id | AccountRecord>;

function withChild({ family = [] }: Partial<AccountRecord>, id: Id, child: Newcomer) {
  const [{ family_id, owner } = {} as Partial<FamilyMemberRecord>] = family;
  const row: FamilyMemberRecord = {
    ...{ family_id, owner, permit_user: id, permit_kid: null, status: 'VALID' },
    permit_user_name: child.first_name,
    permit_user_sex: child.sex,
    permit_bg_id: child.bg_id,
    permit_grade_type: child.grade_type,
    relation: 'CHILD',
    relation_id: CHILD,
  };
  return { family: [...family.filter(({ permit_user }) => !isSameId(permit_user, id)), row] };
}

/** The parent is signed in from here on, and takes the children into the family. */
export abstract class FamilyStep<Flow extends JoinFlow, Form> extends JoinStep<
  Flow,
  Params,
  FamilyState<Form>
> {
  /** The family as it was before a child that may have joined although nobody has heard of it. */
  private before?: readonly FamilyMemberRecord[];

  /** As the way back on screen, where there is one. */
  protected onBackPress() {
    if (this.hasFaces && this.state.stage === 'add') this.showFaces();
    else if (!this.flow.isNewFamily) this.flow.close();
    return true;
  }
  /** Else there is only the form for one more child. */
  protected get hasFaces(): boolean {
    return this.flow.isNewFamily;
  }
  protected showFaces = () => {
    this.say('');
    this.setState({ stage: 'preAdd' });
  };
  protected get token(): string {
    return this.params.reg1Data ?? this.app.state.asyncStorage.familyToken ?? '';
  }
  protected get family(): readonly FamilyMemberRecord[] {
    return this.app.state.asyncStorage.family ?? [];
  }
  /** Whoever came before this step has accepted the terms. */
  protected onMount() {
    void changeSettings(this.app, { userAgreement: true });
    void this.arrive();
  }
  /** What happens without any tap. */
  protected arrive(): Promise<unknown> {
    return this.begin();
  }
  protected begin = async (isLasting?: boolean): Promise<boolean> =>
    Boolean(await this.signIn(this.token, isLasting));

  /**
   * True once the child is in the family and has a face there. However often it is tried, it joins once, also when the
   * step has been left meanwhile. `isOptional`: nobody is told when the cloud doesn't want it.
   */
  protected async join(child: Newcomer, isOptional?: boolean): Promise<boolean> {
    if (!this.family.length && !(await this.begin())) return false;
    if (!this.before && isFamilyFull(this.app)) {
      this.refuse(say(this.app, familyTexts, 'reachLimit'));
      return false;
    }
    if (!this.before && !(await this.isMeant(child))) return false;
    const newcomer = { bg_id: freeAnimal(this.family), ...child };
    const before = this.before ?? this.family;
    const reply = await this.asked({
      operation: 'addMember',
      ask: () => this.admit(newcomer, before),
      isThere: async () => (await this.lookFor(newcomer, before)) ?? false,
      show: ({ data }) => this.show(newcomer, data),
      refusal: () => (isFamilyFull(this.app) ? say(this.app, familyTexts, 'reachLimit') : undefined),
      isLasting: true,
      isOptional,
    });
    // "In already" comes without a number.
    if (!reply || (!reply.data && !(await this.begin(true)))) return false;
    this.before = undefined;
    void refreshFamily(this.app);
    return true;
  }
  /** The cloud has told the child's number, or the whole family. */
  private show(child: Newcomer, data?: Id | AccountRecord): void {
    if (typeof data === 'object') changeFamily(this.app, () => ({ family: data.family }));
    else if (data) changeFamily(this.app, (before) => withChild(before, data, child));
  }
  /** Whoever left the step and comes back to add the same child once more finds it there already. */
  private async isMeant({ kid_token, first_name: name }: Newcomer): Promise<boolean> {
    const isThere = this.family.some((one) => isChild(one) && one.permit_user_name === name);
    if (kid_token || !isThere) return true;
    return (await askPerson(this.app, familyTexts, 'sameName', ['yes', 'no'], { names: { name } })) === 'yes';
  }
  private async admit(child: Newcomer, before: readonly FamilyMemberRecord[]): Promise<Joined> {
    const found = this.before && (await this.lookFor(child, before));
    if (found) return found;
    const reply = await addMember(this.app, this.token, child);
    this.before = reply.result === DONE || isOutage(reply) ? before : undefined;
    // That is also said of a child who is in already.
    if (reply.result === SIGNED_OUT) return (await this.lookFor(child, before)) ?? reply;
    // Another device may have filled the family.
    if (!this.before) await catchUpWithFamily(this.app);
    return reply;
  }
  /** The cloud's word on a child that is in the family now, or that it can't say. */
  private async lookFor(
    child: Newcomer,
    before: readonly FamilyMemberRecord[],
  ): Promise<Reply<AccountRecord> | undefined> {
    const reply = await fetchAccount(this.app, this.token);
    if (reply.result !== DONE) return reply;
    const isNew = ({ permit_user }: FamilyMemberRecord) =>
      !before.some((member) => isSameId(member.permit_user, permit_user));
    const isIt = ({ permit_kid_acc, permit_user_name }: FamilyMemberRecord) =>
      child.kid_token ? Boolean(permit_kid_acc) : permit_user_name === child.first_name;
    return reply.data?.family?.some((member) => isNew(member) && isIt(member)) ? reply : undefined;
  }

  /** The family's faces are here, and nobody else is to come. */
  protected finish(): void {
    if (this.flow.isNewFamily) this.navigation.navigate(this.flow.steps.choice);
    else this.flow.close();
  }

  /** What the frame around the family's faces has in common: it leads on once they are here. */
  protected familyFrame() {
    const isHere = this.family.length > 0;
    return {
      app: this.app,
      friend: pictures.dragonHappy,
      exceptionText: this.exceptionText,
      canContinue: true,
      continueText: say(this.app, joinTexts, isHere ? 'done' : 'retry'),
      onContinue: () => (isHere ? this.finish() : void this.arrive()),
      isLong: this.family.length > 3,
    };
  }
  protected renderFamily(addKid: string) {
    const { app } = this;
    return (
      <FamilyTiles
        members={this.family.filter((member) => !isOwner(member))}
        draw={(member, size) => <MemberTile key={member.permit_user} app={app} member={member} size={size} />}
        last={(size) => (
          <AddTile app={app} title={addKid} size={size} onAdd={() => this.setState({ stage: 'add' })} />
        )}
      />
    );
  }
}
