import { Keyboard } from 'react-native';
import { DONE, isOutage, type Reply, SIGNED_OUT } from '../api/ask';
import { fetchCourse } from '../api/courses';
import type { Id } from '../api/records';
import { fetchByOldId, fetchFullInfo, fetchPromotion } from '../api/resources';
import type { App } from '../app/App';
import { whileBusy } from '../app/busy';
import { errand } from '../app/errand';
import { initOpenResource } from '../app/launcher/initOpenResource';
import { nameForReader } from '../app/launcher/offeredVoices';
import { clearDialogs, openDialog } from '../app/openDialogs';
import { pause } from '../app/pause';
import { rulesOf } from '../app/routes';
import type { WaitingLink } from '../app/state';
import { tellTrouble } from '../app/talk';
import { waits } from '../app/waits';
import { isAtStation, openKidHome } from '../grownUps/sides';
import { contentPages, readContentLink, readResourcePath } from './contentLink';
import { sayOfLink } from './say';
import { passUserGate } from './userGate';
import { whenFree } from './whenFree';

const LONGEST_NO_COURSE = 2;

/** Every other dialog gives way, and so does a link that waited before. */
function keepWaiting(app: App, waitingLink: WaitingLink): void {
  Keyboard.dismiss();
  app.setState({ waitingLink });
  clearDialogs(app);
  openDialog(app, 'PendingLink');
}
export function handleCourseCode(app: App, code: string): void {
  passUserGate(app, true, () => {
    if (code.length > LONGEST_NO_COURSE) keepWaiting(app, { kind: 'course', code, isNew: true });
  });
}
export function handleResourceCode(app: App, code: string, isNew: boolean): void {
  passUserGate(app, false, () => {
    if (code) keepWaiting(app, { kind: 'resource', code, isNew });
  });
}

/** True when the link names a course or resource, which then waits for its moment. */
export function takeContentLink(app: App, url: string): boolean {
  const link = readContentLink(url, contentPages(app.state));
  if (!link) return false;
  if (link.kind === 'course') handleCourseCode(app, link.code);
  else handleResourceCode(app, link.code, link.isNew);
  return true;
}

/** Opens what waits. The first who asks takes it; later ones find nothing. */
export function takeUniveralLinkAction(app: App): void {
  const { waitingLink } = app.state;
  app.setState({ waitingLink: undefined });
  if (!waitingLink) return;
  const { kind, code, isNew } = waitingLink;
  passUserGate(app, kind === 'resource', async () => {
    await whileBusy(app, pause(waits.linkHandover));
    await openKidHome(app);
    if (kind === 'course') await presentCourse(app, code);
    else await presentContent(app, `resource/${code}`, isNew);
  });
}

/** A link that came before there was any home is opened by the first one that is laid out and knows who is there. */
export async function takeWaitingLink(app: App): Promise<void> {
  if (!app.state.waitingLink) return;
  await whenFree(app);
  await whileBusy(app, pause(waits.homeTakesLink));
  takeUniveralLinkAction(app);
}

type Refusal = 'noCourseData' | 'noResourceData' | 'noData';
/** Whoever has found a link, where the app itself has. */
export interface LinkFinder {
  /** Runs once it is sure that something opens: it may close before. */
  leave(): Promise<void>;
  /** Says in its own words why nothing does. */
  refuse(why: Refusal): void;
}
const refuse = (app: App, why: Refusal, finder?: LinkFinder): void =>
  finder ? finder.refuse(why) : sayOfLink(app, why);
/** An outage may pass, so it can be tried again; a refusal is final. */
function sayWhy(app: App, reply: Reply, why: Refusal, onRetry: () => void, finder?: LinkFinder): void {
  if (reply.result === SIGNED_OUT || isOutage(reply)) void tellTrouble(app, reply, { retry: onRetry });
  else refuse(app, why, finder);
}

/** Games that run in a page of their own keep their place below what they open. */
async function openHomeBelow(app: App): Promise<void> {
  if (!isAtStation(app) && !rulesOf(app.state.currentScreen).opensAbove) await openKidHome(app);
}

export async function presentCourse(app: App, id: string, finder?: LinkFinder): Promise<void> {
  const reply = await errand(app, fetchCourse(app, id));
  if (!reply) return;
  if (reply.result !== DONE)
    return sayWhy(app, reply, 'noCourseData', () => void presentCourse(app, id, finder), finder);
  const course = reply.data;
  await finder?.leave();
  await openHomeBelow(app);
  app.state.navigator?.push('KidHome2', {
    courseId: course.id ?? id,
    courseName: course[`${app.state.language}_name`] || course.name || '',
    courseImage: course.file,
    isSchoolBaseCourse: false,
  });
}

/** Opens a resource by its path, as links and the pages of games name it. */
export async function presentContent(
  app: App,
  url: string,
  isNew: boolean,
  finder?: LinkFinder,
): Promise<void> {
  const { id, section, isKnownType } = readResourcePath(url);
  if (isKnownType) await newTranslateResourceId(app, id, isNew, section, finder);
  else refuse(app, 'noData', finder);
}

export async function newTranslateResourceId(
  app: App,
  resourceId: Id,
  isNew: boolean,
  section?: string,
  finder?: LinkFinder,
): Promise<void> {
  const reply = await errand(app, (isNew ? fetchFullInfo : fetchByOldId)(app, resourceId));
  if (!reply) return;
  if (isForSchoolOnly(reply)) {
    const resourceName = await nameOfRefused(app, resourceId, reply);
    if (resourceName === undefined) return;
    await finder?.leave();
    return sayOfLink(app, 'noSchoolPermission', { names: { resourceName } });
  }
  if (reply.result !== DONE)
    return sayWhy(
      app,
      reply,
      'noResourceData',
      () => void newTranslateResourceId(app, resourceId, isNew, section, finder),
      finder,
    );
  await finder?.leave();
  await openHomeBelow(app);
  const { id, type, course_id } = reply.data;
  const { region, language } = app.state;
  const name = nameForReader(reply.data, region, language);
  await initOpenResource(app, { ref_id: id, res_type: type, course_id, name, section });
}

/** Only the school's own children may see it. */
export const isForSchoolOnly = ({ result }: Reply): boolean => result === 1403;
/** A refusal knows one name only; the page that introduces the lesson has it in the reader's language. */
async function nameOfRefused(
  app: App,
  id: Id,
  { data }: Reply<{ name?: string } | null>,
): Promise<string | undefined> {
  const promotion = await errand(app, fetchPromotion(app, id));
  return promotion && ((promotion.result === DONE && promotion.data.name) || data?.name || '');
}
