import type { App } from '../../../app/App';
import { displayParentalGate, isChildAlone } from '../../../app/grownUp';
import { askInWords } from '../../../app/talk';
import { openOutside } from '../../../grownUps/openOutside';
import { codeOf } from '../../../links/contentLink';
import { handleCourseCode, handleResourceCode } from '../../../links/contentLinks';
import { device } from '../../../platform/device';
import { isWebAddress } from '../../../platform/fileTypes';
import { homeText, homeTexts } from '../../texts';
import type { Home } from '../homeState';
import { type NewsTarget, newsTarget } from './newsLink';

const openInApp: Record<Exclude<NewsTarget, 'outside'>, (home: Home, url: string) => void> = {
  course: ({ app }, url) => handleCourseCode(app, codeOf(url)),
  resource: ({ app }, url) => handleResourceCode(app, codeOf(url), true),
  oldResource: ({ app }, url) => handleResourceCode(app, codeOf(url), false),
  award: ({ navigation }) => navigation.navigate('AwardActivity'),
};

/** A link in a notice never opens inside it: the app takes its own, and the browser the others. */
export async function openNewsLink(home: Home, url: string): Promise<void> {
  // The device itself asks before it calls somebody or writes.
  if (!isWebAddress(url)) return passGate(home.app, () => void openOutside(home.app, url));
  // iPhones hand over every link.
  const target = device.os === 'ios' ? 'outside' : newsTarget(url, home.app.state);
  if (target === 'outside') return askToLeave(home, url);
  await home.change({ displayNews: false });
  openInApp[target](home, url);
}

async function askToLeave(home: Home, url: string): Promise<void> {
  const { app } = home;
  const question = `${homeText(app, 'doYouOpenLink')}\n${url}`;
  if ((await askInWords(app, homeTexts, '', question, ['yes', 'no'])) === 'no') return;
  // At the home a parent is there; elsewhere a child may be alone.
  if (device.os === 'ios' && home.navigation.name === 'KidHome') return void openOutside(app, url);
  await home.change({ displayNews: false });
  passGate(app, () => void openOutside(app, url));
}
const passGate = (app: App, goOn: () => void): void =>
  app.state.asyncStorage.type === 'STUDENT' && !isChildAlone(app)
    ? displayParentalGate(app, 'OPENLINK', goOn)
    : goOn();
