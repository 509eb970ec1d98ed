import { NO_ANSWER, OFFLINE, type Reply } from '../api/ask';
import type { App } from '../app/App';
import { explain } from '../app/explain';
import { textOf } from '../app/pack';
import { homeTexts } from './texts';

export type HomeText = keyof typeof homeTexts;
export const homeText = ({ state }: App, key: HomeText): string => textOf(homeTexts, state.language, key);

/** Says something and waits for a button; the answer is the button's text key. */
export const askUser = (app: App, message: HomeText, answers: HomeText[] = ['iGotIt']): Promise<HomeText> =>
  new Promise((answered) =>
    app._alert(
      homeText(app, 'message'),
      homeText(app, message),
      answers.map((answer) => ({ text: homeText(app, answer), onPress: () => answered(answer) })),
    ),
  );

/** Says why the cloud didn't do what it was asked, and offers to try again. */
export async function tellTrouble(
  app: App,
  reply: Reply,
  refusal: 'getDataFailure' | 'putDataFailure',
  retry: () => void,
): Promise<void> {
  if (reply.result === OFFLINE || reply.result === NO_ANSWER) explain(app, homeTexts, reply, { retry });
  else if ((await askUser(app, refusal, ['iGotIt', 'retry'])) === 'retry') retry();
}
