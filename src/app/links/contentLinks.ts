/*
 * Takes links to courses and resources in two stages: first a code is kept in the app's state,
 * later what it names is opened. Storing one kind of code empties the other, so a single link
 * waits at a time. `takeUniveralLinkAction` reads and clears both codes, passes the user gate
 * again and then goes to the home before it presents anything. Courses and resources are fetched
 * first and opened only when the reply is DONE; other results end in a message.
 */
import { Keyboard } from 'react-native';
import { ask, DONE, identity, NO_ANSWER, OFFLINE, type Reply } from '../../api/ask';
import type { CourseRecord, Id, ResourceFullInfo } from '../../api/records';
import type { App } from '../App';
import { noDialog } from '../dialogsOf';
import { openKidHome } from '../home';
import type { AppState } from '../state';
import { waits } from '../waits';
import { codeOf, readContentLink, readResourcePath } from './contentLink';
import { sayOfLink } from './say';
import { passUserGate } from './userGate';

interface Link {
  url: string;
}
/**
 * A course code must be longer than this to be kept: two characters are dropped, three are stored.
 */
const LONGEST_NO_COURSE = 2;
/** Games that run in a page of their own keep their place below what they open. */
const STAYS_BELOW = ['KidHome', 'GodotWebView', 'GodotNative'];
const NOTHING_ELSE: Partial<AppState> = {
  accountModalVisible: false,
  displayLanguageMenu: false,
  ...noDialog,
  apnAlertIsShown: false,
};

/** The link waits until a home screen can open it; every other dialog gives way. */
function keepWaiting(
  app: App,
  code: Pick<AppState, 'courseCode' | 'resourceCode' | 'isNewResourceCode'>,
): void {
  // The code is spread after the defaults, so its fields win. An emptied `getPromoResult` keeps an
  // earlier resource's promo from showing with this code, and the keyboard goes once the state is
  // applied.
  app.setState({ ...NOTHING_ELSE, ...code, skipModeSelection: true, getPromoResult: {} }, Keyboard.dismiss);
}
/**
 * The code is read and stored only after the gate lets the user on, so a refusal leaves the state
 * as it was.
 */
export function handleCourseCode(app: App, { url }: Link): void {
  passUserGate(app, true, () => {
    const courseCode = codeOf(url);
    if (courseCode.length > LONGEST_NO_COURSE)
      keepWaiting(app, { courseCode, resourceCode: '', isNewResourceCode: false });
  });
}
/**
 * Any code that isn't empty will do here; the minimum length holds for courses alone.
 */
export function handleResourceCode(app: App, { url }: Link, isNewResourceCode: boolean): void {
  passUserGate(app, false, () => {
    const resourceCode = codeOf(url);
    if (resourceCode) keepWaiting(app, { courseCode: '', resourceCode, isNewResourceCode });
  });
}

/** True when the link names a course or resource, which then waits for its moment. */
export function takeContentLink(app: App, url: string): boolean {
  const link = readContentLink(url, app.state);
  if (!link) return false;
  // `handleResourceCode` reads the code out of a url again, so the code already found is wrapped
  // as a short path, `abc` becoming `/abc`.
  if (link.kind === 'course') handleCourseCode(app, { url });
  else handleResourceCode(app, { url: `/${link.code}` }, link.isNew);
  // Says that the link was recognised, not that its code was stored: the gate may still hold it
  // back.
  return true;
}

/** Opens what waits. The first who asks takes it; later ones find nothing. */
export function takeUniveralLinkAction(app: App): void {
  const { courseCode, resourceCode, isNewResourceCode, webHosts, legacyWebHosts } = app.state;
  // Cleared before the gate asks, so a user who declines there loses the link. The constants above
  // still hold the codes for the callbacks below.
  app.setState({ courseCode: '', resourceCode: '' });
  // Builds what the gate calls later. The home has to open before `present`, which pushes onto it
  // or reaches for it by reference.
  const open = (present: () => void) => () => {
    app.setState({ isRefreshing: true });
    setTimeout(() => {
      openKidHome(app);
      present();
    }, waits.linkHandover);
  };
  if (courseCode) {
    passUserGate(
      app,
      false,
      open(() => void presentCourse(app, `https://${webHosts.live}/course/${courseCode}`)),
    );
  } else if (resourceCode) {
    // Host and flag go together: a new code takes `webHosts.live` and later `/main/get_full_info`,
    // an old one `legacyWebHosts.hk` and `/main/get_by_old_id`.
    const host = isNewResourceCode ? webHosts.live : legacyWebHosts.hk;
    passUserGate(
      app,
      true,
      open(() => presentContent(app, `https://${host}/resource/${resourceCode}`, isNewResourceCode)),
    );
  }
}

/**
 * Applied on OK only. A retry leaves the section in the state, so the next attempt still opens the
 * same one.
 */
const clear: Partial<AppState> = { isSectionPath: false, sectionType: '', isRefreshing: false };

/** An outage may pass, so it can be tried again; a refusal is final. */
function sayWhy(
  app: App,
  { result }: Reply,
  refusal: 'noCourseData' | 'noResourceData',
  onRetry: () => void,
): void {
  const onOk = () => app.setState(clear);
  if (result === OFFLINE) sayOfLink(app, 'noNetwork', { onOk, onRetry });
  else if (result === NO_ANSWER) sayOfLink(app, 'timeout', { onOk, onRetry });
  else sayOfLink(app, refusal, { onOk });
}

function openHomeBelow(app: App): void {
  if (STAYS_BELOW.includes(app.state.currentScreen)) return;
  app.state.references.Navigator?.setState({ fromDrawer: false, activeFuncName: 'kidhome' });
  openKidHome(app);
}

export async function presentCourse(app: App, url: string): Promise<void> {
  const id = url.slice(url.lastIndexOf('/') + 1);
  const reply = await ask<CourseRecord>(app, 'resource', '/course/get', {
    ...identity(app),
    id,
    merchant_id: '',
    checksum: '',
  });
  if (reply.result !== DONE) return sayWhy(app, reply, 'noCourseData', () => void presentCourse(app, url));
  const course = reply.data;
  app.setState({ isRefreshing: false });
  openHomeBelow(app);
  // The name in the user's language wins, such as `english_name` for `english`; where that is
  // empty the plain `name` stands in.
  app.state.references.Router?.navigation.push('KidHome2', {
    courseId: course.id,
    courseName: course[`${app.state.language}_name`] || course.name,
    courseImage: course.file,
    isSchoolBaseCourse: false,
    fullscreen: false,
  });
}

/** Opens a resource by its path, as links and the pages of games name it. */
export function presentContent(app: App, url: string, isNew: boolean): void {
  const { id, section, isKnownType } = readResourcePath(url);
  if (section === '') return;
  if (!isKnownType) {
    app.setState({ isRefreshing: false });
    return sayOfLink(app, 'noData');
  }
  // Set before the fetch, so it is in place when the resource opens. A path without a section
  // gives false and an empty type.
  app.setState({ isSectionPath: section !== undefined, sectionType: section ?? '' });
  void newTranslateResourceId(app, id, isNew);
}

export async function newTranslateResourceId(app: App, resourceId: Id, isNew: boolean): Promise<void> {
  const path = isNew ? '/main/get_full_info' : '/main/get_by_old_id';
  const reply = await ask<ResourceFullInfo>(app, 'resource', path, {
    ...identity(app),
    id: resourceId,
    checksum: '',
  });
  // Caught before the general check, which would report it as `noResourceData`.
  if (reply.result === 1403) {
    app.setState({ isRefreshing: false });
    return handleResourcePermission(app, reply);
  }
  if (reply.result !== DONE) {
    return sayWhy(app, reply, 'noResourceData', () => void newTranslateResourceId(app, resourceId, isNew));
  }
  app.setState({ isRefreshing: false });
  openHomeBelow(app);
  // The id comes from the reply, since `resourceId` may be an old one.
  const { id, type } = reply.data;
  app.state.references.KidHome?._initOpenResource({ ...reply.data, ref_id: id, res_type: type }, id);
}

/** Only the school's own children may see it. */
export function handleResourcePermission(app: App, reply: Reply<{ name?: string } | unknown>): void {
  if (reply.result !== 1403) return;
  const { name = '' } = (reply.data ?? {}) as { name?: string };
  sayOfLink(app, 'noSchoolPermission', { names: { resourceName: name } });
}

/** What the resource that waits has to show to somebody who isn't signed in. */
export async function getPromo(app: App, failoverCallback?: () => void): Promise<void> {
  const { resourceCode, deviceId, language } = app.state;
  const fields = { access_token: '', device_id: deviceId, id: resourceCode, lang: language, language };
  const reply = await ask<AppState['getPromoResult']['data']>(app, 'resource', '/main/get_promo', fields, {
    evenOffline: true,
  });
  // A failed fetch leaves `getPromoResult` as it was and hands over to the caller's fallback, if
  // there is one.
  if (reply.result === DONE) app.setState({ getPromoResult: reply });
  else failoverCallback?.();
}
