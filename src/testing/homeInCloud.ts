/*
 * Builds a home for tests from a signed-in app, a copied state and a navigation of mocks, with
 * alerts answered at once from a queue. Tests push keys into `answers` before the alert comes; a
 * key that matches no button presses nothing.
 */
import { type Home, homeState } from '../home/kidhome/homeState';
import { type HomeText, homeTexts } from '../home/texts';
import { familyInCloud } from './appInCloud';

/**
 * Compares only the first language of each text, so wording in another language gives undefined.
 */
const keyOf = (text?: string) =>
  (Object.keys(homeTexts) as HomeText[]).find((key) => homeTexts[key][0] === text);

/** A home without a screen. Alerts are noted by the key of their text, and answered as told: at first with "I got it". */
export async function homeInCloud(name?: string) {
  const { app, cloud, signIn } = await familyInCloud(name);
  app.put({ mainViewIsLoaded: true });
  const alerts: (HomeText | undefined)[] = [];
  const answers: HomeText[] = [];
  app._alert = (_title, message, buttons = []) => {
    alerts.push(keyOf(message));
    const answer = answers.shift() ?? 'iGotIt';
    buttons.find(({ text }) => keyOf(text) === answer)?.onPress?.();
  };
  // One object shared by the navigation and the test: what setParams merges in shows here too.
  const params: Record<string, unknown> = {};
  const home: Home & { state: typeof homeState } = {
    app,
    state: { ...homeState },
    navigation: {
      name: 'KidHome',
      params,
      isOnTop: () => true,
      setParams: (more) => Object.assign(params, more),
      navigate: jest.fn(),
      push: jest.fn(),
      goBack: jest.fn(),
    },
    change: async (fields) => void Object.assign(home.state, fields),
  };
  return { home, app, cloud, signIn, alerts, answers, params };
}
