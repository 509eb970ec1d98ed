import type { Route } from '../../src/app/routes';
import type { Phone } from '../Phone';
import { dialogs, questions } from './dialogs';
import type { Opening, Openings, screens } from './screens';

export type Whose = keyof typeof screens;
/** Some close when the phone is turned: `open` opens them anew. */
type Look = (name: string, open?: () => void) => unknown;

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
export async function openScreens(phone: Phone, all: Openings, look: Look, isTapped = true): Promise<void> {
  const { app } = phone;
  const home = app.state.currentScreen as 'KidHome';
  for (const [route, openings] of Object.entries(all as Record<Route, Opening[]>))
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
  let id = 0;
  // The first notice leads to a course.
  phone.cloud.world.news.splice(0, 2);
  for (const [name, props] of Object.entries(dialogs)) {
    const open = () => phone.app.setState({ dialogs: [{ name, props, id: ++id } as never] });
    open();
    await phone.pass(1000);
    await look(name, open);
  }
  phone.app.setState({ dialogs: [] });
  for (const [message, answers] of questions) {
    let answer = () => {};
    const answered = new Promise<void>((done) => (answer = done));
    const buttons = answers.map((text) => ({ text }));
    phone.app._alert('Confirmation', message, buttons, answered);
    await phone.pass(1000);
    await look(message);
    answer();
  }
}
