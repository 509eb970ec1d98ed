import type { Place } from '../places';
import { nameOf } from '../view';
import type { Deed } from './deed';
import type { Roamer } from './Roamer';

type Wishes = readonly (readonly [names: RegExp, often: number])[];
const ENDS_ALL = /Delete (the )?account|Log ?out|Sign ?out/i;
/** So often somebody wants a button of that name, beside the others. */
const WISHES: Record<Roamer['wish'], Wishes> = {
  anything: [
    [ENDS_ALL, 0.1],
    [/^(Back|Close|Home|Cancel|No|Later)$/, 0.5],
    [
      /Upload|Photo|Library|Camera|Record|Sketch|Done|Send|Submit|Homework|Use it|Hand it in|Save|Not Marked|START|END/i,
      12,
    ],
  ],
  home: [
    [ENDS_ALL, 0.1],
    [/^(Back|Close|Home|Leave|Exit|Cancel|Later|Yes|Confirm|Skip|Tap to exit|I Got It)/, 30],
    [/^(返回|關閉|关闭|主頁|主页|離開|离开|取消|稍後|稍后|是|確定|确定|略過|跳过|我知道了)/, 30],
  ],
};
const WORDS = [
  ...['plum1234', '123456', '', 'a', 'Mei 梅', '🍑🍑', 'Such a lovely house! '.repeat(20)],
  ...['<b>&amp;', 'somebody@plumgrove.test', '0', '12345678', 'orchard', 'bo'],
];
const quoted = ({ view }: Place): string => `"${nameOf(view).slice(0, 60)}"`;

const choose = ({ chance, wish }: Roamer, places: Place[]): Place => {
  const wishFor = ({ view }: Place) => WISHES[wish].find(([names]) => names.test(nameOf(view)))?.[1] ?? 1;
  return chance.weighed(places, wishFor) as Place;
};

const tap: Deed = {
  weight: (roamer) => (roamer.buttons.length ? 100 : 0),
  async do(roamer) {
    const place = choose(roamer, roamer.buttons);
    const isLong = roamer.chance.isSo(0.05);
    await roamer.hands.tap(place, isLong ? 900 : 80);
    return `${isLong ? 'holds' : 'taps'} ${quoted(place)}`;
  },
};
const tapTwice: Deed = {
  weight: (roamer) => (roamer.buttons.length ? 8 : 0),
  async do(roamer) {
    const place = choose(roamer, roamer.buttons);
    const between = roamer.chance.oneOf([30, 150, 400]);
    await roamer.hands.tap(place, 40);
    await roamer.phone.pass(between);
    // Something else may lie there by now.
    await roamer.hands.tap(place, 40);
    return `taps ${quoted(place)} twice within ${between} ms`;
  },
};
const tapBoth: Deed = {
  weight: (roamer) => (roamer.buttons.length > 1 ? 5 : 0),
  async do(roamer) {
    const [one, other] = [choose(roamer, roamer.buttons), choose(roamer, roamer.buttons)];
    await roamer.hands.tapBoth(one, other);
    return `taps ${quoted(one)} and ${quoted(other)} at once`;
  },
};
const push: Deed = {
  weight: () => 10,
  async do({ chance, hands }) {
    const [x, y] = [0.2 + 0.6 * chance.next(), 0.25 + 0.5 * chance.next()];
    const way = chance.oneOf([-0.5, -0.5, 0.5]);
    const isAcross = chance.isSo(0.3);
    await hands.push(x, y, isAcross ? way : 0, isAcross ? 0 : way);
    return `pushes ${isAcross ? (way < 0 ? 'left' : 'right') : way < 0 ? 'up' : 'down'}`;
  },
};
const write: Deed = {
  weight: (roamer) => (roamer.fields.length ? 40 : 0),
  async do(roamer) {
    const { chance, hands } = roamer;
    const field = chance.oneOf(roamer.fields);
    const [words, isSent] = [chance.oneOf(WORDS), chance.isSo(0.5)];
    await hands.write(field, words, isSent);
    return `writes "${words.slice(0, 30)}" in ${quoted(field)}${isSent ? ' and sends it' : ''}`;
  },
};
const pressBack: Deed = {
  weight: ({ phone }) => (phone.os === 'android' ? 8 : 0),
  do({ phone }) {
    phone.tell('hardwareBackPress', {});
    return 'presses the button back';
  },
};
const wait: Deed = {
  weight: (roamer) => (roamer.buttons.length ? 1 : 60),
  async do(roamer) {
    await roamer.rest(5000);
    return 'waits';
  },
};

/** What anybody does with a phone in hand. */
export const touches: readonly Deed[] = [tap, tapTwice, tapBoth, push, write, pressBack, wait];
