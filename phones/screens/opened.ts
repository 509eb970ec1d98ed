import type { Route } from '../../src/app/routes';
import type { Phone } from '../Phone';
import { dialogs } from './dialogs';
import { type Opening, screens } from './screens';

type Whose = keyof typeof screens;
type Look = (name: string) => unknown;

/** Who sees them. */
export const PEOPLE: Record<Whose, string | undefined> = {
  signIn: undefined,
  parents: 'mum@plumgrove.test',
  lessons: 'mum@plumgrove.test',
  tools: 'mum@plumgrove.test',
  children: 'mei',
  teachers: 'teacher@plumgrove.test',
};

/** Opens each from the home, for somebody to look at. */
export async function openScreens(phone: Phone, whose: Whose, look: Look, isTapped = true): Promise<void> {
  const { app } = phone;
  const home = app.state.currentScreen as 'KidHome';
  for (const [route, openings] of Object.entries(screens[whose] as Record<Route, Opening[]>))
    for (const { params, taps = [] } of openings) {
      app.open(route as Route, params);
      await phone.pass(1500);
      // Some greet with a question, which has its own turn.
      app.setState({ dialogs: [] });
      if (isTapped) for (const name of taps) await phone.tap(name);
      await look([route, ...taps].join(', '));
      app.state.navigator?.navigate(home);
      await phone.pass(500);
    }
}
export async function openDialogs(phone: Phone, look: Look): Promise<void> {
  for (const [id, [name, props]] of Object.entries(dialogs).entries()) {
    phone.app.setState({ dialogs: [{ name, props, id } as never] });
    await phone.pass(1000);
    await look(name);
  }
}
