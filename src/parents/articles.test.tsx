/*
 * Tests the parents' articles from the home with its covers, through the parts and their lists, to
 * a single article with its questions, stars and comments. Most tests open a screen on a stage
 * with a pretend cloud, make chosen requests fail, come late or get lost, and then check what is
 * in view and what the cloud was asked. The last two call the paging helper and the page builder
 * directly, without a screen.
 */
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../cloud';
import { fetchRowsInTurn } from '../api/pages';
import type { ArticleMenuRecord } from '../api/records';
import { closeDialog, isDialogOpen } from '../app/openDialogs';
import type { ScreenClass } from '../app/Screen';
import { device } from '../platform/device';
import { onStage } from '../testing/onStage';
import { signal } from '../testing/signal';
import { ArticleContent } from './ArticleContent';
import { ArticleReadRecord } from './ArticleReadRecord';
import { articlePage } from './articles/articlePage';
import { ParentsHome } from './ParentsHome';
import { ParentsHome2 } from './ParentsHome2';

// Nobody looks at what a list draws ahead, frame by frame.
beforeEach(() => void jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0));
// Takes back the spy on requestAnimationFrame, which beforeEach sets up again for the next test.
afterEach(jest.restoreAllMocks);

/**
 * What the home hands to the second screen. The menuId is the parent_id that the menu records
 * below refer to.
 */
const school = { menuId: '10', alias: 'ceo', title: 'School for parents' };
/**
 * Stands for an article that has loaded. It is found as text, unlike the other signs, which are
 * labels.
 */
const RATING = /^Rate And .?Vote$/;
const book = { ...school, resourceId: '1101', resourceTitle: 'Ten minutes and a book' };

/**
 * Opens a screen for somebody signed in, on an upright 390 by 844 screen, with the given faults in
 * place. Faults that a test needs later are added through stage.cloud.
 */
function open(Screen: ScreenClass, params: object, ...faults: Fault[]) {
  return onStage(Screen, params, {}, ({ app, cloud, signInAs }) => {
    signInAs('dad@plumgrove.test');
    // The home asks who is there.
    app.put({ screenWidth: 390, screenHeight: 844, isParentSeen: false });
    for (const fault of faults) cloud.fail(fault);
  });
}
type Stage = ReturnType<typeof open>;
/**
 * The async act lets the promises that a press sets off move on before the test looks again.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));
/**
 * Compares the end of the path, so whatever stands before it doesn't matter.
 */
const asked = ({ cloud }: Stage, path: string) => cloud.seen.filter((visit) => visit.path.endsWith(path));

// The first two buttons have to be the covers in their order. Talking is a part below a cover, so
// it mustn't appear among the buttons here.
test('the home shows its covers in their order to somebody who is grown up', async () => {
  const stage = open(ParentsHome, {});
  expect(isDialogOpen(stage.app, 'ParentUnlocker')).toBe(true);
  const cover = await stage.findByRole('button', { name: 'School for parents' });
  const names = stage.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(names.slice(0, 2)).toEqual(['School for parents', 'Learning by playing']);
  expect(names).not.toContain('Talking');
  await press(cover);
  expect(stage.navigation.navigate).toHaveBeenCalledWith(
    'ParentsHome2',
    expect.objectContaining({ ...school, region: 'HK', platform: 'zoa_app' }),
  );
});

// Each row names the screen, its params, the request that fails and the sign that proves a
// successful retry. ParentsHome2 comes twice because its parts and its articles are asked for
// separately, and either can fail.
test.each<[string, ScreenClass, object, string, string | RegExp]>([
  ['covers', ParentsHome, {}, '/main/get_menu', 'School for parents'],
  ['parts', ParentsHome2, school, '/main/get_menu', '1. Ten minutes and a book'],
  ['articles', ParentsHome2, school, '/main/get_display_list', '1. Ten minutes and a book'],
  ['badges', ArticleReadRecord, school, '/main/get_display_list', 'Ten minutes and a book'],
  ['an article', ArticleContent, book, '/main/get_display', RATING],
])(
  '%s that didn’t come are no empty page, and can be asked for again',
  async (_what, Screen, params, path, sign) => {
    // This fault has no limit of times, so it lasts until heal; the retry would otherwise fail as
    // well.
    const stage = open(Screen, params, { path, how: 'html' });
    await stage.findByText(/didn’t load/);
    stage.cloud.heal();
    await press(stage.getByRole('button', { name: 'Retry' }));
    if (sign === RATING) await stage.findByText(sign);
    else await stage.findByLabelText(sign);
  },
);

// The dialog is closed before the language changes, so finding it open at the end proves that the
// question was asked a second time.
test('in another language the home begins anew, and asks again who is there', async () => {
  const { app, findByLabelText, queryByLabelText } = open(ParentsHome, {});
  await findByLabelText('School for parents');
  act(() => closeDialog(app, 'ParentUnlocker'));
  await act(async () => app.setState({ language: 'cn' }));
  await findByLabelText('家长小学堂');
  expect(queryByLabelText('School for parents')).toBeNull();
  expect(isDialogOpen(app, 'ParentUnlocker')).toBe(true);
});

// The only record has a parent, so it is a part and no cover. The home has to say that it is empty
// although the menu brought something.
test('an empty home says so, also when there are only parts', async () => {
  const menu = { id: 11, parent_id: 10, name: 'Talking' } as ArticleMenuRecord;
  const stage = open(ParentsHome, {}, { path: '/main/get_menu', how: { result: 1, data: [menu] } });
  await stage.findByText('No Content');
});

// Sorted at -1, the part is selected from the start. Exactly one list request, carrying its id 11,
// shows that the articles of another part weren't fetched first.
test('a part that comes before all others opens with its own articles', async () => {
  const part = { id: 11, parent_id: 10, sort: -1, name: 'Talking' } as ArticleMenuRecord;
  const stage = open(ParentsHome2, school, { path: '/main/get_menu', how: { result: 1, data: [part] } });
  await stage.findByRole('tab', { name: 'TALKING', selected: true });
  await waitFor(() => expect(asked(stage, '/main/get_display_list')).toHaveLength(1));
  expect(Object.values(asked(stage, '/main/get_display_list')[0].fields)).toContain('11');
});

// Guards against a slow answer overwriting a newer choice: Talking is pressed first but answers
// last, after Feelings is already in view.
test('the articles of the part chosen last are shown, though those of another come later', async () => {
  const stage = open(ParentsHome2, school);
  await stage.findByText('ALL (6)');
  const late = signal();
  // Once only, so it holds back the request for Talking and lets the one for Feelings through.
  stage.cloud.fail({ path: '/main/get_display_list', how: 'late', until: late.given, times: 1 });
  await press(stage.getByRole('tab', { name: 'TALKING' }));
  await press(stage.getByRole('tab', { name: 'FEELINGS' }));
  await stage.findByLabelText('2. The first morning at school');
  late.give();
  // Gives the late answer 50 ms to do its harm; checked at once, the expectation would pass before
  // that answer had arrived.
  await act(() => new Promise((done) => setTimeout(done, 50)));
  expect(stage.getByLabelText('1. Big feelings, small body')).toBeTruthy();
});

// The second question stays disabled until the first is answered. Saying No to the dialog must
// send nothing; saying Yes closes the first question and opens the second.
test('what has been read counts as finished once its questions are answered', async () => {
  const stage = open(ArticleContent, book);
  await stage.findByText(RATING);
  const isOpen = (name: string) =>
    !stage.getByRole('radio', { name: new RegExp(`^${name}`) }).props.accessibilityState.disabled;
  const [first, second] = ['Read it again, gladly', 'Talking about the pictures'];
  expect([isOpen(first), isOpen(second)]).toEqual([true, false]);
  await press(stage.getByRole('radio', { name: 'Hide the book' }));
  await stage.answer('No');
  expect(asked(stage, '/main/add_record')).toHaveLength(0);
  await press(stage.getByRole('radio', { name: first }));
  await stage.answer('Yes');
  await waitFor(() => expect([isOpen(first), isOpen(second)]).toEqual([false, true]));
  await stage.findByText(/Correct Answer/);
});

// The first attempt, with three stars, fails and must leave the stars free. The second, with five,
// succeeds and must lock them.
test('stars are given once; a failure is told and leaves them to be given', async () => {
  const stage = open(ArticleContent, book, { path: '/main/add_record', how: 'minus', times: 1 });
  await stage.findByText(RATING);
  const star = (count: number) => stage.getByRole('radio', { name: `Rate ${count}` });
  await press(star(3));
  await stage.answer('Yes');
  await waitFor(() => expect(stage.alert.mock.lastCall?.slice(0, 2)).toEqual(['Message', 'Fail to submit.']));
  await press(star(5));
  // The cloud has it, although the page doesn't come anew.
  stage.cloud.fail({ path: '/main/get_display', how: 'minus' });
  await stage.answer('Yes');
  await waitFor(() => expect(star(1).props.accessibilityState.disabled).toBe(true));
  expect(star(5).props.accessibilityState.checked).toBe(true);
  expect(stage.getByText(RATING)).toBeTruthy();
});

// The first answer is lost on its way, so the app can't know whether four stars were taken. When
// two are tried afterwards, the page has to end with four, which the cloud already had.
test('whatever came of the answer, the stars that the cloud has are those in view', async () => {
  const stage = open(ArticleContent, book);
  await stage.findByText(RATING);
  const star = (count: number) => stage.getByRole('radio', { name: `Rate ${count}` });
  stage.cloud.fail({ path: '/main/add_record', how: 'lost', times: 1 });
  // Keeps the page from learning about the four stars right after the lost answer; the next look
  // at the article succeeds.
  stage.cloud.fail({ path: '/main/get_display', how: 'minus', times: 1 });
  await press(star(4));
  await stage.answer('Yes');
  await waitFor(() => expect(stage.alert.mock.lastCall?.[1]).toMatch('may have been done or not'));
  await press(star(2));
  await stage.answer('Yes');
  await waitFor(() => expect(star(2).props.accessibilityState.disabled).toBe(true));
  expect(star(4).props.accessibilityState.checked).toBe(true);
});

test('where films play on, one is reminded before the article closes', async () => {
  const { os, model } = device;
  // Changed by hand on the shared device object, which restoreAllMocks doesn't undo, so the last
  // line of the test puts the old values back.
  Object.assign(device, { os: 'android', model: 'TabVane 8' });
  const stage = open(ArticleContent, book);
  // Calls the screen's own leave. Cancel must keep the article open, and only agreeing goes back,
  // once.
  const leave = () => void (stage.opened.current as ArticleContent).leave();
  leave();
  await stage.answer('Cancel');
  expect(stage.navigation.goBack).not.toHaveBeenCalled();
  leave();
  await stage.answer("I'm Sure");
  expect(stage.navigation.goBack).toHaveBeenCalledTimes(1);
  Object.assign(device, { os, model });
});

// A page of comments that fails must offer a retry and mustn't be taken for the end; All Loaded
// may appear only after the last one has come. The second half follows an unsent comment through
// closing and reopening the article.
test('comments come a page at a time; one that didn’t come isn’t the last', async () => {
  const stage = open(ArticleContent, book);
  const more = await stage.findByRole('button', { name: 'Load More' });
  stage.cloud.fail({ path: '/user_comment/get_list', how: 'minus', times: 1 });
  await press(more);
  await waitFor(() => expect(stage.alert).toHaveBeenCalled());
  await stage.answer('Retry');
  await stage.findByText('第一個留言！');
  expect(stage.getByText('All Loaded')).toBeTruthy();
  fireEvent.changeText(stage.getByLabelText('What is your opinion about this article?'), 'Good night!');
  stage.unmount();

  // What was written is there the next time.
  const later = open(ArticleContent, book);
  // Read anew at each call, since the field's value changes between renders.
  const box = () => later.getByLabelText(/^What is your opinion/).props.value;
  await waitFor(() => expect(box()).toBe('Good night!'));
  await press(later.getByRole('button', { name: 'Submit Comment' }));
  await later.answer('Yes');
  // The draft is emptied only after posting, and the comment then stands in the list.
  await waitFor(() => expect(box()).toBe(''));
  await later.findByText('Good night!');
});

// Five rows at two a time take three requests, from 0, 2 and 4, and the last brings a single row.
// The ids are out of order on purpose: rows must stay as they came, not be sorted.
test('a list goes on until it is whole, however little comes at a time', async () => {
  const all = [3, 1, 2, 5, 4].map((id) => ({ id }));
  const page = jest.fn(async (offset: number) => ({
    result: 1,
    data: { total: all.length, rows: all.slice(offset, offset + 2), came: 2 },
  }));
  expect(await fetchRowsInTurn(page)).toEqual({ result: 1, data: all });
  expect(page.mock.calls).toEqual([[0], [2], [4]]);
});

// The sort values mix text and numbers. Compared as text, '10' would come before 9 and put the
// image ahead of the paragraph. Quotes in an address must be escaped so that it stays inside src,
// and a file: address must not reach the page at all.
test('the pieces of an article stand in their order, and an address can’t become more than that', () => {
  const page = articlePage([
    { type: 'image', file: 'https://a.test/"onerror="alert(1)', sort: '10' },
    { type: 'text', text: '<p>First</p>', sort: 9 },
    { type: 'video', file: 'file:///secret.mp4', sort: 11 },
  ]);
  expect(page.indexOf('First')).toBeLessThan(page.indexOf('<img'));
  expect(page).toContain('src="https://a.test/&quot;onerror=&quot;alert(1)"');
  expect(page).not.toContain('secret');
});
