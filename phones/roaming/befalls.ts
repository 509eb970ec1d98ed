import type { Fault } from '../../cloud';
import type { Deed } from './deed';
import { anyCourse, anyLesson } from './lessons';
import type { Roamer } from './Roamer';

const [MINUTE, HOUR] = [60_000, 3_600_000];
const tellState = ({ phone }: Roamer, app_state: string) => phone.tell('appStateDidChange', { app_state });

const otherApp: Deed = {
  weight: () => 3,
  async do(roamer) {
    const seconds = roamer.chance.oneOf([0.3, 3, 20]);
    for (const state of ['inactive', 'background']) tellState(roamer, state);
    await roamer.phone.pass(seconds * 1000);
    tellState(roamer, 'active');
    return `looks at another app for ${seconds} s`;
  },
};
const sleep: Deed = {
  weight: () => 2,
  do({ phone, chance }) {
    const ms = chance.oneOf([MINUTE, 17 * MINUTE, 11 * HOUR]);
    phone.sleep(ms);
    return `puts it away for ${ms / MINUTE} minutes`;
  },
};
const call: Deed = {
  weight: () => 2,
  async do(roamer) {
    const { phone, chance } = roamer;
    phone.sounds.isInCall = true;
    tellState(roamer, 'inactive');
    await phone.pass(chance.oneOf([500, 5000]));
    phone.sounds.isInCall = false;
    tellState(roamer, 'active');
    return 'gets a call';
  },
};
const endOfApp: Deed = {
  weight: () => 2,
  async do(roamer) {
    await roamer.startAnew();
    return 'sees the app start anew, which the system has ended';
  },
};
/** Android keeps the process. */
const endOfWindow: Deed = {
  weight: ({ phone }) => (phone.os === 'android' ? 4 : 0),
  async do({ phone, chance }) {
    const open = phone.closeWindow();
    await phone.pass(chance.oneOf([500, 5000, 90_000]));
    open();
    return 'opens the app again, whose window the system has ended';
  },
};
const network: Deed = {
  weight: ({ isOnline }) => (isOnline ? 2 : 10),
  do(roamer) {
    roamer.setOnline(!roamer.isOnline);
    return roamer.isOnline ? 'is back in a network' : 'loses the network';
  },
};
const PLACES = ['-service/', 'user_record', 'store', 'upload', 'course', 'legacy', 'made|media'];
/** Whatever has left the device for longer than 15 seconds counts as lost. */
const FAULTS: Pick<Fault, 'how' | 'ms'>[] = [
  ...[1000, 4000, 12_000].map((ms) => ({ how: 'late', ms }) as const),
  ...(['minus', 'html', 'broken', 'empty', 'lost'] as const).map((how) => ({ how })),
];
const fault: Deed = {
  weight: ({ isOnline }) => (isOnline ? 4 : 0),
  do({ phone, chance }) {
    const [place, kind] = [chance.oneOf(PLACES), chance.oneOf(FAULTS)];
    const times = 1 + Math.floor(chance.next() * 4);
    phone.cloud.fail({ ...kind, path: new RegExp(place), times });
    return `meets a cloud that fails ${times} times: ${place} ${kind.how} ${kind.ms ?? ''}`;
  },
};
const slowNetwork: Deed = {
  weight: () => 1,
  do({ phone, chance }) {
    phone.disk.pace = chance.oneOf([0, 300, 2000]);
    return `sends each tenth of a file in ${phone.disk.pace} ms`;
  },
};
const turn: Deed = {
  weight: () => 5,
  do({ phone, chance }) {
    const way = chance.oneOf(['upright', 'across'] as const);
    phone.turn(way, phone.isTablet ? chance.oneOf(['tablet', 'half']) : undefined);
    return `holds it ${way}`;
  },
};

const link: Deed = {
  weight: () => 5,
  do(roamer) {
    const url = roamer.chance.oneOf([
      `zoakids://course?code=${anyCourse(roamer)}`,
      ...Array(3).fill(`zoakids://resource?code=${anyLesson(roamer)}`),
      'plumgrove://replyfromzoafamily?token=none',
    ]);
    roamer.phone.tell('url', { url });
    return `opens the link ${url}`;
  },
};
const message: Deed = {
  weight: ({ phone }) => (phone.os === 'ios' ? 3 : 0),
  async do(roamer) {
    const { phone, chance, trail } = roamer;
    const { id, family = [] } = phone.app.state.asyncStorage;
    const user = chance.oneOf([id, ...family.map(({ permit_user }) => permit_user)]);
    const about = { user_id: `${user}`, message_id: `${9000 + trail.length}` };
    const data = chance.oneOf([{}, about, { ...about, res_id: anyLesson(roamer), res_type: 'project' }]);
    const title = `Message ${trail.length}`;
    if (chance.isSo(0.5)) {
      phone.tray.receive(title, data);
      return `gets the message ${JSON.stringify(data)}`;
    }
    tellState(roamer, 'background');
    await phone.pass(500);
    phone.tray.tap(title, data);
    tellState(roamer, 'active');
    return `taps the message ${JSON.stringify(data)}`;
  },
};

/** What befalls a phone by itself. */
export const befalls: readonly Deed[] = [
  ...[otherApp, sleep, call, endOfApp, endOfWindow, network, fault, slowNetwork, turn, link, message],
];
