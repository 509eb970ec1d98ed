/*
 * Shows the family as tiles or a form for one more child, as `stage` says. A new family starts at
 * the tiles and returns to them after a child has joined; a family that was signed in already
 * starts at the form, and the flow closes afterwards. What is typed or chosen goes through
 * `change` into `form`. From there `add` takes it, fills what was left open and hands it to the
 * inherited `join`.
 */
import type { ImageRequireSource } from 'react-native';
import { say } from '../../app/talk';
import { isChild } from '../../app/users';
import { pictures } from '../../ui/pictures';
import { AnimalChoice } from '../family/AnimalChoice';
import { ChildFacts, type Facts } from '../family/ChildFacts';
import { freeAnimal } from '../family/freeAnimal';
import { GradeChoice } from '../family/GradeChoice';
import { leaveSexUnsaid } from '../family/unsaidSex';
import { AccountFormFrame } from '../form/AccountFormFrame';
import { TextField } from '../form/TextField';
import { type FamilyState, FamilyStep } from '../joining/FamilyStep';
import type { JoinFlow } from '../joining/JoinStep';
import { joinTexts } from '../joining/texts';
import { WithHint } from '../joining/WithHint';
import { regTexts } from './texts';

interface Child extends Facts {
  first_name: string;
  /** Until an animal is chosen, a free one stands for the child. */
  bg_id?: string;
  grade_type: string;
}
/** Whoever is chosen comes to look. */
const FRIENDS: Record<string, ImageRequireSource> = {
  1: pictures.catHappy,
  2: pictures.bearHappy,
  3: pictures.dragonHappy,
  4: pictures.dogHappy,
};
/**
 * There is no `bg_id` here, so `animal` falls back to a free one, while the grade starts at K1 and
 * is sent as that where it is asked but not touched.
 */
const NOBODY: Child = { first_name: '', sex: '', birthday: '', grade_type: 'K1' };
/** The cloud wants both of every child, also where nobody has said. */
const complete = ({ sex, birthday }: Facts): Facts => ({
  sex: sex || 'M',
  birthday: birthday || '2019-01-01',
});

/** The children of the family, who have no school here. */
export class Reg3 extends FamilyStep<JoinFlow, Child> {
  state: FamilyState<Child> = {
    stage: this.flow.isNewFamily ? 'preAdd' : 'add',
    form: NOBODY,
  };

  private add = async () => {
    const { form } = this.state;
    const first_name = form.first_name.trim();
    // Outside `cn` this is `false`, and spreading `false` adds nothing, so the request has no
    // `grade_type` at all.
    const grade = this.asksGrade && { grade_type: form.grade_type };
    if (!(await this.join({ first_name, ...complete(form), bg_id: this.animal, ...grade }))) return;
    // Looked up only after `join`, when the family can hold the new child; of two children with
    // one name the later is taken.
    const child = this.family.findLast((one) => isChild(one) && one.permit_user_name === first_name);
    // `form` was read before the waiting, so this is the sex as it was sent. An empty one went out
    // as "M", and this call keeps that from passing for an answer.
    if (child && !form.sex) void leaveSexUnsaid(child.permit_user);
    // Somebody has begun to write the next.
    if (this.state.form.first_name.trim() !== first_name) return;
    // The whole form is replaced, the chosen animal too, so the next child gets a free one again.
    if (this.flow.isNewFamily) this.setState({ stage: 'preAdd', form: NOBODY });
    else this.flow.close();
  };
  /** In mainland China no school says it. */
  private get asksGrade(): boolean {
    return this.app.state.region === 'cn';
  }
  /**
   * The friend in the frame, the marked choice and the `bg_id` that is sent all come from here, so
   * they agree even when nobody has chosen.
   */
  private get animal(): string {
    return this.state.form.bg_id ?? freeAnimal(this.family);
  }
  private change = (part: Partial<Child>) => this.setState({ form: { ...this.state.form, ...part } });

  render() {
    return this.state.stage === 'preAdd' ? this.renderTiles() : this.renderForm();
  }
  private renderTiles() {
    const { app } = this;
    return (
      <AccountFormFrame
        key="family"
        {...this.familyFrame()}
        title={say(app, joinTexts, 'addKid')}
        subtitle={say(app, regTexts, 'addKidDesc')}
      >
        {this.renderFamily(say(app, joinTexts, 'addKid'))}
      </AccountFormFrame>
    );
  }
  /**
   * Its `key` differs from that of the tiles, so React builds a new frame when the stage changes.
   * A name of nothing but blanks keeps the button off.
   */
  private renderForm() {
    const { app } = this;
    const { form } = this.state;
    const { first_name } = form;
    return (
      <AccountFormFrame
        key="child"
        app={app}
        friend={FRIENDS[this.animal]}
        title={say(app, joinTexts, 'addKid')}
        exceptionText={this.exceptionText}
        canContinue={first_name.trim() !== ''}
        onContinue={this.add}
        onBack={this.hasFaces ? this.showFaces : undefined}
        isLong={this.asksGrade}
      >
        <AnimalChoice app={app} chosen={this.animal} onChoose={(id) => this.change({ bg_id: id })} />
        <WithHint app={app} hint="firstNameHint">
          <TextField
            app={app}
            icon="child"
            placeholder={say(app, regTexts, 'name')}
            value={first_name}
            onChangeText={(text) => this.change({ first_name: text })}
            onEnd={() => this.change({ first_name: first_name.trim() })}
            autoCapitalize="words"
          />
        </WithHint>
        <ChildFacts app={app} facts={form} onChange={this.change} />
        {this.asksGrade && (
          <GradeChoice
            app={app}
            chosen={form.grade_type}
            onChoose={(grade_type) => this.change({ grade_type })}
          />
        )}
      </AccountFormFrame>
    );
  }
}
