/*
 * Tests the film campaign, from its calendar to what it says to a family. The clock is set to a
 * chosen day, fetch is replaced by a stub that notes each request and returns the shared reply,
 * and alerts are answered from a list. Except for the calendar, each test lets the helper begin a
 * campaign and then takes the steps in question.
 */
import { App } from '../../app/App';
import type { LessonParams } from '../../lessons/frame/SectionScreen';
import { Campaign, phaseAt } from './Campaign';

// Months count from 0, so 10 is November. The rows stand in pairs on both sides of a border, one
// second apart; "closed" holds before the open weeks as well as after them.
test.each([
  [[2018, 10, 12, 0, 0, 0], 'closed'],
  [[2018, 10, 12, 0, 0, 1], 'open'],
  [[2018, 10, 28, 23, 59, 59], 'open'],
  [[2018, 10, 29, 0, 0, 0], 'closed'],
  [[2019, 0, 31, 23, 59, 59], 'closed'],
  [[2019, 1, 1, 0, 0, 0], 'over'],
] as [[number, number, number, number, number, number], string][])('at %j it is %s', (time, phase) => {
  expect(phaseAt(new Date(...time))).toBe(phase);
});

/** What the older platform answers, and what it is asked. */
let reply: object = {};
const asked: [string, string | undefined][] = [];
beforeEach(() => {
  reply = {};
  asked.length = 0;
  // Reads the reply anew at each call, so a test can change the answer after the campaign has
  // begun.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, { body } = {}) => {
    asked.push([new URL(`${url}`).pathname.replace(/.*\//, ''), body?.toString()]);
    return { status: 200, text: async () => JSON.stringify(reply) } as Response;
  });
});

/** The campaign on a day of its time, for a family that gives these answers. */
async function on(day: Date, answers: string[], lesson: object = {}) {
  // Has to come before begin, which falls back on the device's clock where the platform names no
  // time.
  jest.useFakeTimers({ now: day });
  const app = new App();
  app.put({ asyncStorage: { familyToken: 'a&b=c' } });
  const said: string[] = [];
  app._alert = (_title, message = '', buttons = []) => {
    said.push(message);
    // Once the list is used up, the plain acknowledgement is pressed, so that no question stays
    // open.
    const answer = answers.shift() ?? 'I Got It';
    buttons.find(({ text }) => text?.startsWith(answer))?.onPress?.();
  };
  const its = { resourceId: 349, region: 'hk', rsLanguage: 'english', ...lesson };
  const campaign = new Campaign(app, its as LessonParams);
  await campaign.begin();
  return { campaign, said };
}
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});
const during = new Date(2018, 10, 20);

// Only a film about a question can be entered, so it goes off whether the family agrees or not.
// The others have a fault: the .mov its type, the second .mp4 its section, the .jpg both. Then
// "Cancel upload" holds the work back and "Keep upload" sends it outside the campaign.
test.each([
  ['boat.mp4', true, 'Agree', /^Do you agree to use/, true],
  ['boat.mp4', true, 'Disagree', /^Do you agree to use/, true],
  ['boat.mov', true, 'Cancel upload', /must be a MP4 video/, false],
  ['boat.mp4', false, 'Keep upload', /you must switch to/, true],
  ['boat.jpg', false, 'Cancel upload', /section and the uploaded media must/, false],
])('%s (to a question: %s), answered "%s": %s', async (file, isQuestion, answer, question, goesOff) => {
  const { campaign, said } = await on(during, ['Yes', answer]);
  expect(await campaign.invite()).toBe(true);
  expect(await campaign.lets(file, isQuestion)).toBe(goesOff);
  expect(said[1]).toMatch(question);
});

test('who does not take part is asked once, and elsewhere nobody is', async () => {
  const { campaign, said } = await on(during, ['No']);
  await campaign.invite();
  expect([await campaign.lets('boat.jpg', false), said.length]).toEqual([true, 1]);

  const elsewhere = await on(during, [], { region: 'tw' });
  expect([await elsewhere.campaign.invite(), elsewhere.said]).toEqual([false, []]);
});

// The three days fall into the phases open, closed and over; only closed refuses the change.
test('what was entered stays as it is until the prizes are given', async () => {
  const entered = { id: 7, file: 'boat.mp4', is_campaign: 'Y' } as const;
  const mayChange = async (day: Date) => {
    const { campaign } = await on(day, []);
    campaign.know(entered);
    return campaign.allowsChange();
  };
  expect([
    await mayChange(during),
    await mayChange(new Date(2018, 11, 24)),
    await mayChange(new Date(2019, 5, 1)),
  ]).toEqual([true, false, true]);
});

test.each([
  ['a work that is to take part', 'Agree', 1, undefined],
  ['a work that is not', 'Disagree', 1, /^You have unjoined/],
  ['a work that is not, while nobody hears of it', 'Disagree', 0, /^Fail to unjoin/],
])('what was entered gives way to %s', async (_what, answer, result, outcome) => {
  const { campaign, said } = await on(during, [answer]);
  campaign.know({ id: 7, file: 'boat.mp4', is_campaign: 'Y' });
  await campaign.lets('ship.mp4', true);
  reply = { result };
  await campaign.keepWord();
  // A second call must stay silent: the first has already dropped the entry, so one request and
  // one message are expected at most.
  await campaign.keepWord();
  const left = asked.filter(([path]) => path === 'join_campaign').map(([, body]) => body);
  expect(left).toEqual(outcome ? ['accessToken=a%26b%3Dc&id=7&is_campaign=N&checksum='] : []);
  expect(said.slice(1)).toEqual(outcome ? [expect.stringMatching(outcome)] : []);
});

// The device's day lies after the campaign. A time from the platform goes before it, and the
// family is asked; without one the device's day counts and nobody is.
test.each([
  ['says', { result: 1, data: { time: during.getTime() } }, 1],
  ['does not say', { result: 0 }, 0],
])('where the older platform %s what time it is', async (_what, time, questions) => {
  reply = time;
  const { campaign, said } = await on(new Date(2019, 5, 1), ['No']);
  await campaign.invite();
  expect(said).toHaveLength(questions);
});
