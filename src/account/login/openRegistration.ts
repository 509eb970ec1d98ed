import type { App } from '../../app/App';
import type { NavigationHandle } from '../../app/navigation';
import type { FromSignIn } from '../joining/parentAccount';

/** Mainland China has a registration of its own. */
export function openRegistration(app: App, navigation: NavigationHandle, known: FromSignIn = {}): void {
  if (app.state.region === 'cn') navigation.push('Account', known);
  else navigation.push('RegNavigator', { initialView: 'Reg1', ...known });
}
