import { type Deed, FIRST } from './deed';
import { anyLesson } from './lessons';
import type { Roamer } from './Roamer';

const AWAY = 2000;
/** Back has led out of the app. */
const comeBack: Deed = {
  weight: ({ phone }) => (phone.hasLeft ? FIRST : 0),
  async do({ phone, chance }) {
    phone.hasLeft = false;
    if (chance.isSo(0.5)) {
      phone.sleep(AWAY);
      return 'opens the app again';
    }
    const open = phone.closeWindow();
    await phone.pass(AWAY);
    open();
    return 'opens the app again, whose window has ended';
  },
};

/** The system's own window lies over the app. */
const answerWindow: Deed = {
  weight: ({ phone }) => (phone.windows.upper ? FIRST : 0),
  async do({ phone, chance, newWork }) {
    const { name, wish, close, fail } = phone.windows.upper as NonNullable<typeof phone.windows.upper>;
    await phone.pass(chance.oneOf([100, 1500, 5000]));
    if (chance.isSo(0.1)) {
      fail();
      return `sees the ${name} fail`;
    }
    if (name === 'page' || name === 'viewer' || chance.isSo(0.3)) {
      close({ type: 'cancel', canceled: true, assets: null });
      return `leaves the ${name}`;
    }
    const count = wish.allowsMultipleSelection ? 1 + Math.floor(chance.next() * 3) : 1;
    const isFilm = /video/.test(String(wish.mediaTypes));
    const assets = Array.from({ length: count }, () => {
      const work = newWork();
      const uri = `file:///cache/ImagePicker/${work.replace(/\W+/g, '-')}.${isFilm ? 'mov' : 'jpg'}`;
      phone.disk.put(uri, work.repeat(chance.oneOf([1, 1, 50_000])));
      return { uri, mimeType: isFilm ? 'video/quicktime' : 'image/jpeg', fileName: work };
    });
    close({ canceled: false, assets });
    return `takes ${count} from the ${name}`;
  },
};

const GATES = ['ParentAge', 'ParentUnlocker', 'ParentalGate'];
function answerIn({ phone, lock }: Roamer): string {
  const { parentalPasscode1 } = phone.app.state;
  if (lock !== 'ParentAge' && parentalPasscode1) return parentalPasscode1;
  const [, one, other] = /([4-9]) x ([4-9])/.exec(phone.words.join(' ')) ?? [];
  return one ? `${Number(one) * Number(other)}` : '1985';
}
const [ERASE, SUBMIT, LOGIN] = [/^(Delete|刪除|删除)$/, /^(Submit|提交)$/, /^(Login|登入|登录)$/];
const showToBeGrownUp: Deed = {
  weight: ({ isAlone, lock = '' }) => (!isAlone && GATES.includes(lock) ? 200 : 0),
  async do(roamer) {
    const { hands } = roamer;
    const answer = answerIn(roamer);
    // Somebody may have typed there before.
    const digits = [...answer].map((digit) => new RegExp(`^${digit}$`));
    for (const name of [...Array(4).fill(ERASE), ...digits, SUBMIT]) await hands.tapName(name);
    return 'answers the question for grown-ups';
  },
};
const ACCOUNTS = [
  ...['mum@plumgrove.test', 'dad@plumgrove.test', 'teacher@plumgrove.test', 'mei', 'lok', 'kit', 'yan'],
  ...['verify@plumgrove.test', 'firstday', 'family@plumgrove.test', 'lin@plumgrove.test', '13800000001'],
];
const signIn: Deed = {
  weight: (roamer) =>
    !roamer.isAlone && roamer.state.currentScreen === 'LoginMain' && roamer.fields.length > 1 ? 100 : 0,
  async do(roamer) {
    const { hands, chance } = roamer;
    const account = chance.oneOf(ACCOUNTS);
    for (const [place, words] of [account, 'plum1234'].entries()) {
      const field = roamer.fields[place];
      if (field) await hands.write(field, words, false);
    }
    await hands.tapName(LOGIN);
    return `signs in as ${account}`;
  },
};
/** What a grown-up has opened counts as seen by one for a while. */
const GROWN_UP_STAYS = 75_000;
const handOver: Deed = {
  weight: ({ isAlone, isSignedIn, state, rules, lock }) =>
    !isAlone && isSignedIn && !state.isParent && rules.side === 'child' && !lock ? 10 : 0,
  async do(roamer) {
    await roamer.rest(GROWN_UP_STAYS);
    roamer.isAlone = true;
    return 'goes away, and a child is alone with it from now on';
  },
};

/** Its page is a browser’s: only what it tells the app counts. */
const STATION = [
  ...['bridge-connected', 'openPlumGrove', 'openEvalTaskList', 'openCapsuleMachine', 'openCoralCaper'],
  ...['switchUser', 'openNews', 'openTimerSetting', 'openQRCodeCamera', 'askAuthenToken'],
];
const playAtStation: Deed = {
  weight: ({ state, lock }) => (state.currentScreen === 'GodotWebView' && !lock ? 60 : 0),
  do(roamer) {
    const { phone, pages, chance } = roamer;
    const isLesson = chance.isSo(0.5);
    const wish = isLesson
      ? { action: 'openResource', payload: anyLesson(roamer) }
      : { action: chance.oneOf(STATION) };
    const page = pages.find(/station/);
    if (!page) return 'waits for the station';
    phone.hear(page, JSON.stringify(wish), (page.props.newSource as { uri: string }).uri);
    return `taps ${JSON.stringify(wish)} at the station`;
  },
};
/** What is done in some places only. */
export const answers: readonly Deed[] = [
  ...[comeBack, answerWindow, showToBeGrownUp, signIn, handOver, playAtStation],
];
