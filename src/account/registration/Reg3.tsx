import { say } from '../../app/talk';
import { pictures } from '../../ui/pictures';
import { AnimalChoice } from '../family/AnimalChoice';
import { AccountFormFrame } from '../form/AccountFormFrame';
import { TextField } from '../form/TextField';
import { type FamilyState, FamilyStep } from '../joining/FamilyStep';
import type { JoinFlow } from '../joining/JoinStep';
import { joinTexts } from '../joining/texts';
import { WithHint } from '../joining/WithHint';
import { regTexts } from './texts';

interface Child {
  first_name: string;
  /** The animal that stands for the child. */
  bg_id: string;
}
/** The cloud wants both of every child, and nobody is asked for them. */
const NOT_ASKED = { sex: 'M', birthday: '2019-01-01' };

/** The children of the family, who have no school here. */
export class Reg3 extends FamilyStep<JoinFlow, Child> {
  state: FamilyState<Child> = {
    stage: this.flow.isNewFamily ? 'preAdd' : 'add',
    form: { first_name: '', bg_id: '3' },
  };

  private goOn = () => {
    if (this.family.length) this.navigation.navigate('Reg4');
    else void this.begin();
  };
  private add = async () => {
    const { bg_id, first_name } = this.state.form;
    if (!(await this.join({ first_name: first_name.trim(), ...NOT_ASKED, bg_id }))) return;
    if (this.flow.isNewFamily) this.setState({ stage: 'preAdd', form: { first_name: '', bg_id } });
    else this.flow.close();
  };
  private change = (part: Partial<Child>) => this.setState({ form: { ...this.state.form, ...part } });

  render() {
    return this.state.stage === 'preAdd' ? this.renderTiles() : this.renderForm();
  }
  private renderTiles() {
    const { app } = this;
    return (
      <AccountFormFrame
        app={app}
        friend={pictures.dragonHappy}
        title={say(app, joinTexts, 'addKid')}
        subtitle={say(app, regTexts, 'addKidDesc')}
        exceptionText={this.exceptionText}
        canContinue
        continueText={say(app, joinTexts, this.family.length ? 'done' : 'retry')}
        onContinue={this.goOn}
        isLong={this.family.length > 2}
      >
        {this.renderFamily(say(app, joinTexts, 'addKid'))}
      </AccountFormFrame>
    );
  }
  private renderForm() {
    const { app } = this;
    const { first_name, bg_id } = this.state.form;
    const canContinue = first_name.trim() !== '';
    return (
      <AccountFormFrame
        app={app}
        friend="all"
        title={say(app, joinTexts, 'addKid')}
        exceptionText={this.exceptionText}
        canContinue={canContinue}
        onContinue={this.add}
        onBack={this.flow.isNewFamily ? () => this.setState({ stage: 'preAdd' }) : undefined}
      >
        <AnimalChoice app={app} chosen={bg_id} onChoose={(id) => this.change({ bg_id: id })} />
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
      </AccountFormFrame>
    );
  }
}
