/*
 * Checks that a screen which stays open catches up with what others have changed in the cloud.
 * Each entry of `places` tells who is signed in, which screen is open, what shows at first, what
 * changes in the fake cloud's world and what has to show then. `open` waits until a place has come
 * to rest and returns `sleep`, which sends the app to the background and wakes it at a later time.
 * One test runs through the whole table; the others look at how much a home asks for, at the way
 * back from other screens and at what a child learns.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { Cloud } from '../cloud';
import { words } from '../cloud/making/words';
import type { Submission } from '../cloud/world/types';
import { DONE } from './api/ask';
import type { ReadLogType } from './api/readLog';
import type { ScreenClass } from './app/Screen';
import { waits } from './app/waits';
import { ChildHome } from './child/ChildHome';
import { Coin } from './community/Coin';
import { MessageCenter } from './community/MessageCenter';
import { Showcase } from './community/Showcase';
import { Showone } from './community/Showone';
import { KidHome } from './home/KidHome';
import { KidHome2 } from './home/KidHome2';
import { WayfindNewProject } from './homework/WayfindNewProject';
import { WayfindProjectResult } from './homework/WayfindProjectResult';
import { setReadLog } from './outbox/readLogs';
import { Achievement } from './parents/Achievement';
import { ArticleContent } from './parents/ArticleContent';
import { Bookmark } from './parents/Bookmark';
import { ParentsHome2 } from './parents/ParentsHome2';
import { onStage } from './testing/onStage';

// Nobody looks at what the lists draw ahead, frame by frame.
beforeEach(() => void jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0));
afterEach(jest.restoreAllMocks);

/**
 * The person in the cloud's world to whom the handed-in works, bookmarks, viewings and coins below
 * are given.
 */
const MEI = '103';
/**
 * Puts a work straight into the cloud's world, past the app, so that no screen is told of it. It
 * belongs to the first lesson of course 501 and borrows the file of an earlier work. `more` is
 * spread last and can replace any field.
 */
const handIn = ({ world }: Cloud, more: Partial<Submission> = {}): void => {
  const resource = world.courses.get('501')?.rows[0].resource ?? '';
  const own = { person: MEI, resource, course: '501', section: '', sectionId: '' };
  world.submissions.push({ id: 'new', file: world.submissions[0].file, ...own, ...more });
};
const resourceNamed = ({ resources }: Cloud['world'], name: string): string =>
  [...resources.values()].find((one) => one.name.english === name)?.id ?? '';
const courses = { courseId: '501', courseName: 'Our lessons', isSchoolBaseCourse: true };
const homework = { courseId: '501', region: 'hk', rsLanguage: 'english', resourceType: 'project' };
const song = { work: { ur_id: '903', name: 'Chloe', is_comment: 'Y' } };
const school = { menuId: '10', alias: 'ceo', title: 'School for parents' };
const book = { ...school, resourceId: '1101', resourceTitle: 'Ten minutes and a book' };
const mum = 'mum@plumgrove.test';

/**
 * Changes the names in place. A course that stands in several categories is renamed once, as it no
 * longer has the old name when it is met again.
 */
const renameExplorers = ({ world: { categories, courses } }: Cloud): void => {
  for (const { course } of categories) {
    const name = courses.get(course)?.name;
    if (name?.english === 'Plum Explorers') name.english = 'Bugs and bees';
  }
};

interface Place {
  who: string;
  Screen: ScreenClass;
  /**
   * A function where they depend on the world, which exists only once the test has begun.
   */
  params?: object | ((cloud: Cloud) => object);
  /** What shows at first, by its label or its words. */
  before: string | RegExp;
  /** What somebody does elsewhere, and what shows then. */
  others: (cloud: Cloud) => unknown;
  /**
   * It must not match what is there at first, or the wait would end at once and prove nothing.
   */
  after: string | RegExp;
}
/**
 * The key becomes part of the test's title.
 */
const places: Record<string, Place> = {
  'the home': {
    who: 'mei',
    Screen: KidHome,
    before: /^1\. Frog · My task, Not Submitted/,
    others: handIn,
    after: /^1\. Frog · My task, Submitted/,
  },
  'what there is to learn': {
    who: 'mei',
    Screen: KidHome,
    before: 'Plum Explorers',
    others: renameExplorers,
    after: 'Bugs and bees',
  },
  'what there is for a child alone': {
    who: 'mei',
    Screen: ChildHome,
    before: 'Plum Explorers',
    others: renameExplorers,
    after: 'Bugs and bees',
  },
  'a course': {
    who: 'mei',
    Screen: KidHome2,
    params: courses,
    before: /^1\. Frog · My task, Not Submitted/,
    others: handIn,
    after: /^1\. Frog · My task, Submitted/,
  },
  homework: {
    who: 'mei',
    Screen: WayfindNewProject,
    // The same lesson into which `handIn` puts the work.
    params: ({ world }) => ({ ...homework, resourceId: world.courses.get('501')?.rows[0].resource }),
    before: 'Upload Homework',
    // With stars and a comment the work arrives already marked, so the screen goes from the upload
    // straight to what the teacher says.
    others: (cloud) => handIn(cloud, { star: 4, comment: 'What a frog!' }),
    after: "Teacher's Comment",
  },
  'what the teacher says of a work': {
    who: 'mei',
    Screen: WayfindProjectResult,
    // `own` reads the comment anew at each call. A copy made once would bring the old words again,
    // however often the screen asked. The first comment is set before the params are built, so
    // that they already hold it.
    params: ({ world }) => {
      const [{ id, file }] = world.submissions;
      const own = () => ({ id, file, comment: [{ comment: world.submissions[0].comment }] });
      const fetchOwn = async () => ({ result: DONE, data: own() });
      world.submissions[0].comment = 'What a frog!';
      return { region: 'hk', rsLanguage: 'english', userRecordData: own(), fetchOwn };
    },
    before: 'What a frog!',
    others: ({ world }) => Object.assign(world.submissions[0], { comment: 'It can jump!' }),
    after: 'It can jump!',
  },
  bookmarks: {
    who: 'mei',
    Screen: Bookmark,
    before: 'Frog · Story time',
    others: ({ world }) => world.bookmarks.get(MEI)?.add(resourceNamed(world, 'Rain · Guess who')),
    after: 'Rain · Guess who',
  },
  'what was learned': {
    who: 'mei',
    Screen: Achievement,
    before: /^Visited Learning Resource: In all: 182/,
    // One more viewing raises the total from 182 to 183; its time of 0 doesn't keep it out.
    others: ({ world }) =>
      world.viewings.push({
        person: MEI,
        resource: resourceNamed(world, 'Frog · My task'),
        time: 0,
        minutes: 3,
      }),
    after: /^Visited Learning Resource: In all: 183/,
  },
  coins: {
    who: 'mei',
    Screen: Coin,
    before: 'A dinosaur sticker',
    others: ({ world }) => {
      const title = words('', '', 'A song');
      // What doesn't matter here is borrowed from the first entry. The time lies far ahead, so
      // this is the latest.
      world.coins.push({ ...world.coins[0], person: MEI, title, coins: 3, time: '2099-01-01 08:00:00' });
    },
    after: 'A song',
  },
  messages: {
    who: mum,
    Screen: MessageCenter,
    before: 'Story time today',
    // A copy with an id of its own, so that the two messages can be told apart.
    others: ({ world }) =>
      world.messages.push({ ...world.messages[0], id: 'new', title: words('', '', 'Hello') }),
    after: 'Hello',
  },
  articles: {
    who: 'dad@plumgrove.test',
    Screen: ParentsHome2,
    params: school,
    before: '6. Out of the door, every day',
    // Put last and with the latest time, the new article follows the sixth as number 7.
    others: ({ world: { magazine } }) => {
      const [one] = magazine.articles;
      magazine.articles.push({
        ...one,
        id: 'new',
        title: words('', '', 'Good night'),
        time: '2099-01-01 08:00:00',
      });
    },
    after: '7. Good night',
  },
  'an article': {
    who: mum,
    Screen: ArticleContent,
    params: book,
    before: 'Load More',
    others: ({ world }) =>
      world.magazine.comments.unshift({
        article: book.resourceId,
        name: 'Kam',
        text: 'Again!',
        time: '2027-01-01 08:00:00',
      }),
    after: 'Again!',
  },
  'the wall': {
    who: mum,
    Screen: Showcase,
    before: /^Mei, Little artists/,
    others: ({ world }) =>
      world.works.unshift({ ...world.works[0], id: 'new', course: words('', '', 'A kite') }),
    after: /^Mei, A kite/,
  },
  'a work on the wall': {
    who: mum,
    Screen: Showone,
    params: song,
    before: 'No Comment',
    // 903 is the work that `song` opens. If it weren't found, nothing would be added, and the test
    // would fail while it waits.
    others: ({ world }) =>
      world.works
        .find(({ id }) => id === '903')
        ?.comments?.push({ id: '1', person: '102', text: 'Bravo!', time: '2027-01-01 08:00:00' }),
    after: 'Bravo!',
  },
};

/**
 * Looks for labels and for words, as a place may be known by either. Several matches are fine,
 * where a `getBy` query would throw.
 */
const isThere = (what: string | RegExp) =>
  waitFor(() =>
    expect([...screen.queryAllByLabelText(what), ...screen.queryAllByText(what)]).not.toEqual([]),
  );
async function open({ who, Screen, params = {}, before }: Place) {
  // Handed to the stage while it is still empty, because the params may need the cloud that the
  // setup brings. They have to be assigned into this very object: a new one wouldn't reach the
  // screen.
  const its = {};
  const stage = onStage(Screen, its, {}, ({ cloud, signInAs }) => {
    signInAs(who);
    Object.assign(its, typeof params === 'function' ? params(cloud) : params);
  });
  const { app } = stage;
  await isThere(before);
  // The first load has to be over, or `busy` would count its sign of refreshing as one of catching
  // up.
  await waitFor(() => expect(app.state.isRefreshing).toBe(false));
  const busy = jest.fn();
  // Called at each change of state during a refresh. No call means that the screen has caught up
  // without showing it.
  app.subscribe(() => app.state.isRefreshing && busy());
  const sleep = (ms: number) => {
    const now = Date.now();
    act(() => app.setState({ appState: 'background' }));
    // The clock jumps between the two states, so the app falls asleep at the old time and wakes at
    // the new one. It then stands still, and a second sleep counts on from there.
    jest.spyOn(Date, 'now').mockReturnValue(now + ms);
    act(() => app.setState({ appState: 'active' }));
  };
  return { ...stage, sleep, busy };
}

test.each(Object.entries(places))(
  '%s shows what others have done once the app wakes',
  async (_what, place) => {
    const { cloud, alert, busy, sleep } = await open(place);
    place.others(cloud);
    // One millisecond past the wait is enough for the screen to ask again.
    sleep(waits.othersChange + 1);
    await isThere(place.after);
    // Neither an alert nor a sign of refreshing has disturbed whoever was looking.
    expect([alert.mock.calls, busy.mock.calls]).toEqual([[], []]);
  },
);

test('a home asks again only after a while, for no more than it needs, and says nothing of an outage', async () => {
  const { cloud, alert, busy, sleep } = await open(places['the home']);
  const hasAsked = (...paths: string[]) =>
    waitFor(() => expect(cloud.seen.map(({ path }) => path)).toEqual(expect.arrayContaining(paths)));
  // These come with the first load and may be later than the list. They are awaited so that they
  // don't slip into the emptied record below.
  await hasAsked('/device/get_list', '/news/get_list');
  cloud.seen.length = 0;
  sleep(1000);
  // A second is less than the wait, so waking asks for nothing.
  expect(cloud.seen).toEqual([]);
  places['the home'].others(cloud);
  // So short that the second try comes while the test is still waiting.
  jest.replaceProperty(waits, 'askedAgain', 1 as never);
  // Fails a single time, so that the next try brings the work that was handed in.
  cloud.fail({ path: '/course_item/get_list', how: 'minus', times: 1 });
  sleep(waits.othersChange + 1);
  await isThere(places['the home'].after);
  await hasAsked('/device/get_list');
  const courses = ['/user_favourite/get_list 100', '/course/get_menu undefined', '/course_item/get_list 50'];
  const asked = cloud.seen.map(({ path, fields }) => `${path} ${fields.limit}`);
  // One failed list brings the whole round of three again, in the same order. The devices are
  // asked for once, and the news, which came with the first load, not at all.
  expect(asked).toEqual([...courses, ...courses, '/device/get_list 1']);
  expect([alert.mock.calls, busy.mock.calls]).toEqual([[], []]);
});

test('whoever comes back from the child’s side finds the topics of by now', async () => {
  const { cloud, opened } = await open(places['what there is to learn']);
  renameExplorers(cloud);
  (opened.current as KidHome).onReturn('Setting');
  (opened.current as KidHome).onReturn('ChildHome');
  await isThere('Bugs and bees');
  // One request is from the first load, so the two returns together have brought just one more.
  expect(cloud.seen.filter(({ path }) => path === '/course/get_menu')).toHaveLength(2);
});

test('what a child learns shows on its home, whatever lies between, and however late the cloud hears of it', async () => {
  // Fits with and without “Seen” and with any count; the exact start is checked once the home is
  // open.
  const whale = /^2\. Whale, (Seen, )?\d of 5/;
  const home = { ...places['the home'], who: 'lok', before: whale };
  const { app, cloud, navigation } = await open(home);
  const learn = (type: ReadLogType) =>
    act(async () => void (await setReadLog(app, { id: resourceNamed(cloud.world, 'Whale'), type })));
  // The mock answers only when it is asked, so an empty change of state makes the screen look
  // again at whether it is on top.
  const show = (isOnTop: boolean) => {
    navigation.isOnTop.mockReturnValue(isOnTop);
    act(() => app.setState({}));
  };
  await isThere('2. Whale, 0 of 5');
  show(false);
  cloud.seen.length = 0;
  await learn('movie');
  // While something lies over the home, a finished step doesn't make it ask for its list.
  expect(cloud.seen.filter(({ path }) => path === '/course_item/get_list')).toEqual([]);
  show(true);
  await isThere('2. Whale, Seen, 1 of 5');
  // This time the home is on top, and the step shows without any return to it.
  await learn('vocab');
  await isThere('2. Whale, Seen, 2 of 5');
});
