import { View } from 'react-native';
import { RouteStack } from '../../stack/RouteStack';
import type { OpenScreen } from '../../stack/ScreenStack';
import { ChoiceStep } from '../joining/ChoiceStep';
import { CodeStep } from '../joining/CodeStep';
import { JoinNavigator } from '../joining/JoinNavigator';
import { accountKnownBy, type FromSignIn } from '../joining/parentAccount';
import { Reg1, type RegFlow } from './Reg1';
import { Reg3 } from './Reg3';
import { RegProgress } from './RegProgress';

interface Params extends FromSignIn {
  /** A new family begins with the parent, one that is signed in with another child. */
  initialView: 'Reg1' | 'Reg3';
}
declare module '../../app/navigation' {
  interface RouteParams {
    RegNavigator: Params;
  }
}
const steps = { Reg1, Reg2: CodeStep, Reg3, Reg4: ChoiceStep };
const numberOf = (step: string): number => Number(step.replace('Reg', ''));

/** How a new family registers, a step at a time. */
export class RegNavigator extends JoinNavigator<Params, { at: number }> {
  private readonly initial = this.isSignedInAlready ? 'Reg3' : 'Reg1';
  state = { at: numberOf(this.initial) };
  private readonly given = {
    ...this.props,
    flow: {
      isNewFamily: this.params.initialView === 'Reg1',
      isBinding: false,
      steps: { parent: 'Reg1', family: 'Reg3', choice: 'Reg4' },
      close: () => this.navigation.goBack(),
      known: accountKnownBy(this.params),
    } satisfies RegFlow,
  };
  private follow = (_: unknown, open: readonly OpenScreen[]) =>
    this.setState({ at: numberOf(open[open.length - 1].name) });

  render() {
    return (
      <View style={{ flex: 1 }}>
        <RouteStack routes={steps} initial={this.initial} context={this.given} onChange={this.follow} />
        {this.given.flow.isNewFamily && <RegProgress app={this.app} at={this.state.at} />}
      </View>
    );
  }
}
