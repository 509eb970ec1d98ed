/*
 * Plays registrations against a make-believe cloud and checks both ends: what screen and alerts
 * say, and what the cloud was asked and now holds. `open` sets the stage; `openAccount` and
 * `openChildren` go on from there, so a test can begin at the step it is about. Failures are
 * ordered with `cloud.fail` before the press that meets them, and `answer` presses a button of an
 * alert. Families that are signed in start at `Reg3`, without the steps for parent and code.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import type { Fault } from '../../../cloud';
import type { FamilyMemberRecord } from '../../api/records';
import type { ScreenClass } from '../../app/Screen';
import { pressButton, write } from '../../testing/hands';
import { onStage } from '../../testing/onStage';
import { signal } from '../../testing/signal';
import { EditMember } from '../accountList/EditMember';
import { RegNavigator } from './RegNavigator';

const SAM = { userAccPassport: 'verify@plumgrove.test', userAccPassword: 'plum1234' };
/**
 * With these the form of the parent is filled in from the start, so tests write only what they
 * want to be different.
 */
const known = { initialView: 'Reg1', parentData: { first_name: 'Sam' }, ...SAM };

function open(params: object, signedIn?: string) {
  const stage = onStage(RegNavigator as ScreenClass, params, {}, ({ app, signInAs }) => {
    app.put({ skipParentalIdentification: true });
    if (signedIn) signInAs(signedIn);
  });
  // Filters anew at every call, so it can be asked again after each press.
  const asked = (path: string) => stage.cloud.seen.filter((request) => request.path === path);
  return { ...stage, asked };
}
const tick = (name: RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));

/**
 * Stops before the last Continue, the one that sends `/user/register`, so a test can still spoil a
 * field or order a failure.
 */
async function openAccount() {
  const stage = open(known);
  tick(/terms of service of ZOA/);
  tick(/terms of service of Hearth/);
  await pressButton('Continue');
  tick(/^I am 18/);
  return stage;
}
async function openChildren() {
  const stage = await openAccount();
  await pressButton('Continue');
  fireEvent.changeText(await screen.findByLabelText('Enter Verification Code'), '123456');
  await pressButton('Continue');
  await screen.findByText('Open an exclusive account for your child');
  // The title may show before the family has come. Without this wait a failure ordered for a later
  // `/user/get` could hit this one.
  await waitFor(() => expect(stage.app.state.asyncStorage.family).toHaveLength(1));
  return stage;
}
/**
 * A new family sees its tiles first, so the way to the form leads through this button. Tests that
 * open `Reg3` signed in write at once.
 */
async function writeChild(name: string) {
  await pressButton('Add a new child');
  await write(/^Name/, name);
}
/**
 * Read from the cloud and not from the screen, so a child who joined twice would be listed twice.
 */
const childrenIn = ({ cloud, personNamed }: ReturnType<typeof open>) =>
  cloud.world.people
    .filter(({ family, relation }) => family === personNamed(SAM.userAccPassport).family && relation === 7)
    .map(({ firstName }) => firstName);

test('the terms come first, and news only to those who want them', async () => {
  const { app, asked } = open(known);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  // One of the two terms isn't enough: `userAgreement` turns true only with the second.
  tick(/terms of service of ZOA/);
  expect(app.state.userAgreement).toBe(false);
  tick(/terms of service of Hearth/);
  expect(app.state.userAgreement).toBe(true);
  await pressButton('Continue');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  tick(/^I am 18/);
  await pressButton('Continue');
  await waitFor(() => expect(asked('/user/register')).toHaveLength(1));
  // The news was never ticked, hence the "N".
  const sent = { email: SAM.userAccPassport, first_name: 'Sam', subscription: 'N', region: 'hk' };
  expect(asked('/user/register')[0].fields).toMatchObject(sent);
});

test('what can not be right is said at once, not again at every letter, and stays to be mended', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const { asked } = await openAccount();
  await write(/^Email/, 'sam@plumgrove');
  expect(screen.getByText('Invalid Email Address')).toBeTruthy();
  await pressButton('Continue');
  // The button could be pressed, but the wrong address kept the request from going out.
  expect(asked('/user/register')).toEqual([]);
  // Writing in another field must not take away what was said about the address.
  await write(/^Set Your Own Password/, 'a plum a day');
  expect(screen.getByText('Invalid Email Address')).toBeTruthy();
  await write(/^Set Your Own Password/, 'plum ');
  // Once when it was written, and again at the button.
  expect(announce.mock.calls.filter(([text]) => text === 'Invalid Email Address')).toHaveLength(2);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  expect(screen.getByPlaceholderText(/^Email/).props.value).toBe('sam@plumgrove');
});

// Each row is a name for the case, the answer of the cloud to `/user/register`, and how the alert
// has to begin or what it has to contain.
test.each<[string, Fault['how'], RegExp]>([
  ['a taken address', { result: 206 }, /^The email address "verify@plumgrove.test" was registered/],
  ['one of the companion app', { result: 207 }, /was registered by another user/],
  ['a strange address', { result: 0 }, /does not match the format/],
  ['missing data', { result: 106 }, /There may be incomplete information/],
  ['a code nobody knows', { result: 999 }, /^The API access is invalid/],
])('%s is explained, and nothing written is lost', async (_, how, words) => {
  const { alert, app, cloud } = await openAccount();
  cloud.fail({ path: '/user/register', how });
  await pressButton('Continue');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  // The second argument of an alert is its message; the first is the title.
  expect(alert.mock.lastCall?.[1]).toMatch(words);
  expect(app.state.isRefreshing).toBe(false);
  expect(screen.getByPlaceholderText(/^Email/).props.value).toBe(SAM.userAccPassport);
});

test('no answer can be tried again; a wrong code stays in its boxes', async () => {
  const { app, alert, answer, cloud } = await openAccount();
  app.put({ isNetworkConnected: false });
  await pressButton('Continue');
  expect(alert.mock.lastCall?.[1]).toMatch(/network/);
  app.put({ isNetworkConnected: true });
  // The network is back, but the first answer breaks. So the first Retry ends in alert 2, and only
  // the second one reaches the code.
  cloud.fail({ path: '/user/register', how: 'broken', times: 1 });
  await answer('Retry');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(2));
  await answer('Retry');
  const boxes = await screen.findByLabelText('Enter Verification Code');
  fireEvent.changeText(boxes, '654321');
  await pressButton('Continue');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(3));
  expect(alert.mock.lastCall?.[1]).toBe('The verification code is incorrect.');
  expect(boxes.props.value).toBe('654321');
  // The first wrong code gave alert 3. These four bring 4 to 7, which makes five wrong tries.
  for (let wrong = 1; wrong < 5; wrong++) {
    await pressButton('Continue');
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(3 + wrong));
  }
  // Now even the right code is refused, with alert 8.
  fireEvent.changeText(boxes, '123456');
  await pressButton('Continue');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(8));
  expect(alert.mock.lastCall?.[1]).toMatch(/too many attempts. Please re-register again with another/);
});

test('a code whose answer got lost has counted, also where the account could not say so at once', async () => {
  const { alert, answer, cloud } = await openAccount();
  await pressButton('Continue');
  fireEvent.changeText(await screen.findByLabelText('Enter Verification Code'), '123456');
  // The cloud takes the code, but its answer never arrives; the look at the account that could
  // have told fails once as well.
  cloud.fail({ path: '/user/verify', how: 'lost', times: 1 });
  cloud.fail({ path: '/user/get', how: 'minus', times: 1 });
  await pressButton('Continue');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  await answer('Retry');
  expect(await screen.findByText('Open an exclusive account for your child')).toBeTruthy();
  // Just the one alert: Retry goes on to the children and doesn't complain about a code that was
  // used already.
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a child joins once although the answer got lost, and nobody says whether it is there', async () => {
  const stage = await openChildren();
  // The blanks around the name are there to be trimmed: field and cloud both have "Lily" in the
  // end.
  await writeChild(' Lily ');
  stage.cloud.fail({ path: '/family/add_member', how: 'lost', times: 1 });
  stage.cloud.fail({ path: '/user/get', how: 'minus', times: 1 });
  const button = screen.getByRole('button', { name: 'Continue' });
  // Two presses with no waiting between them, so the second comes while the first is still on its
  // way.
  fireEvent.press(button);
  fireEvent.press(button);
  await waitFor(() => expect(stage.alert).toHaveBeenCalled());
  await stage.answer('Cancel');
  expect(screen.getByPlaceholderText(/^Name/).props.value).toBe('Lily');
  // The form was kept, so the same child is sent off again, though the cloud has her since the
  // lost answer. The list below must still hold one Lily.
  await pressButton('Continue');
  expect(await screen.findByText('Lily')).toBeTruthy();
  expect(childrenIn(stage)).toEqual(['Lily']);
});

test('a child who has joined is there at once, though the family doesn’t come then', async () => {
  const stage = await openChildren();
  await writeChild('Lily');
  // No `times` here, unlike in the test before: the family is not to come at all while the child
  // joins.
  stage.cloud.fail({ path: '/user/get', how: 'minus' });
  await pressButton('Continue');
  expect(await screen.findByText('Lily')).toBeTruthy();
  await pressButton('Done');
  await pressButton('Lily');
  await waitFor(() => expect(stage.cloud.seen.at(-1)?.path).toBe('/user/get'));
  const swap = stage.cloud.seen.findLast(({ path }) => path === '/user/swap');
  // The swap carries the id of the newest person in the cloud, so the app knew it without fetching
  // the family.
  expect(swap?.fields.user_id).toBe(stage.cloud.world.people.at(-1)?.id);
});

test('a child joins although its mother has left meanwhile', async () => {
  const { app, cloud, unmount } = open({ initialView: 'Reg3' }, 'lin@plumgrove.test');
  await write(/^Name/, 'Jia');
  // The cloud holds its answer back until `give` is called, which leaves time to unmount the
  // screen in between.
  const { given, give } = signal();
  cloud.fail({ path: '/family/add_member', how: 'late', until: given });
  await pressButton('Continue');
  unmount();
  give();
  // No screen is left to look at, so the names are read from the state of the app.
  const names = () => app.state.asyncStorage.family?.map(({ permit_user_name }) => permit_user_name);
  await waitFor(() => expect(names()).toEqual(['Yue', 'Jia']));
});

test('a family that did not come can be fetched; then somebody is chosen and arrives', async () => {
  const stage = await openAccount();
  await pressButton('Continue');
  fireEvent.changeText(await screen.findByLabelText('Enter Verification Code'), '123456');
  stage.cloud.fail({ path: '/user/get', how: 'minus', times: 1 });
  await pressButton('Continue');
  await waitFor(() => expect(stage.alert).toHaveBeenCalled());
  await stage.answer('Cancel');
  // This Retry is a button on the screen; the alert was already closed with Cancel.
  await pressButton('Retry');
  await writeChild('Lily');
  await pressButton('Continue');
  await pressButton('Done');
  stage.cloud.fail({ path: '/user/swap', how: { result: 24 }, times: 1 });
  await pressButton('Lily');
  await waitFor(() => expect(stage.alert).toHaveBeenCalledTimes(2));
  // After the refused swap nothing has begun and the parent is still the one signed in. The second
  // press gets through.
  expect([stage.begun(), stage.app.state.asyncStorage.first_name]).toEqual([[], 'Sam']);
  await pressButton('Lily');
  await waitFor(() => expect(stage.begun()).toHaveLength(1));
  expect(stage.app.state.asyncStorage.first_name).toBe('Lily');
});

test('a family that is signed in adds a child with a friend of its own, and is back where it came from', async () => {
  const { app, asked, navigation, cloud, alert, answer } = open(
    { initialView: 'Reg3' },
    'lin@plumgrove.test',
  );
  // The form comes first here, not the tiles with their button to finish.
  expect(screen.queryByText('Done')).toBeNull();
  await write(/^Name/, 'Jia');
  // Counted from today, so the year stays that of a small child whenever the test runs.
  const year = `${new Date().getFullYear() - 4}`;
  for (const choice of [/^Gender of Kid/, 'Girl', /^Birthday/, year, 'Mar', '5']) await pressButton(choice);
  await pressButton('Continue');
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalled());
  expect(cloud.world.people.at(-1)).toMatchObject({ firstName: 'Jia', sex: 'F' });
  // Made into strings, because the animals are compared as "1" to "4" below. The new child must
  // have one of the three that are left.
  const [lin, jia] = (app.state.asyncStorage.family ?? []).map(({ permit_bg_id }) => `${permit_bg_id}`);
  expect(['1', '2', '3', '4'].filter((animal) => animal !== lin)).toContain(jia);
  expect(asked('/family/add_member')[0].fields.birthday).toBe(`${year}-03-05`);
  expect(alert).not.toHaveBeenCalled();
  // Somebody who isn't sure that it worked does the same once more.
  await pressButton('Continue');
  // `goBack` is only a mock, so the form is still there, and `add` doesn't empty it for a family
  // like this. The same name therefore meets the child who has just joined.
  expect(alert.mock.lastCall?.[1]).toMatch(/^“Jia” is in your family already/);
  await answer('No');
  // Still one request: the question came before anything was sent, and No ended it.
  expect(asked('/family/add_member')).toHaveLength(1);
});

test('a sixth member is not asked for', async () => {
  const { alert, app, asked, navigation } = open({ initialView: 'Reg3' }, 'mum@plumgrove.test');
  // The four must have come first, since the app counts them itself. Fifth makes five, and Sixth
  // is refused without a second request.
  await waitFor(() => expect(app.state.asyncStorage.family).toHaveLength(4));
  await write(/^Name/, 'Fifth');
  await pressButton('Continue');
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalled());
  await write(/^Name/, 'Sixth');
  await pressButton('Continue');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(alert.mock.lastCall?.[1]).toMatch(/reached the limit/);
  expect(asked('/family/add_member')).toHaveLength(1);
});

test('who adds a child while another device fills the family hears that it is full', async () => {
  const { alert, app, cloud } = open({ initialView: 'Reg3' }, 'mum@plumgrove.test');
  await waitFor(() => expect(app.state.asyncStorage.family).toHaveLength(4));
  const { people } = cloud.world;
  // A copy of a member is put straight into the cloud. The app still counts four and sends the
  // request, so this time the refusal comes from the cloud.
  const lok = people.find(({ userName }) => userName === 'lok') as (typeof people)[0];
  people.push({ ...lok, id: 'fifth', userName: '', firstName: 'Fifth' });
  await write(/^Name/, 'Sixth');
  await pressButton('Continue');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(alert.mock.lastCall?.[1]).toMatch(/reached the limit/);
});

test('a child of whom nobody has said whether it is a boy or a girl isn’t taken for a boy', async () => {
  const { app, cloud, navigation, unmount } = open({ initialView: 'Reg3' }, 'lin@plumgrove.test');
  await write(/^Name/, 'Jia');
  await pressButton('Continue');
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalled());
  // The cloud was told "M" because it wants something; the rest of the test is about the app not
  // believing it.
  expect(cloud.world.people.at(-1)).toMatchObject({ firstName: 'Jia', sex: 'M' });
  const jia = app.state.asyncStorage.family?.find((one) => one.permit_user_name === 'Jia');
  unmount();
  const form = (more: Partial<FamilyMemberRecord> = {}) =>
    render(<EditMember app={app} member={{ ...(jia as FamilyMemberRecord), ...more }} />);
  const is = (name: string) => screen.getByRole('radio', { name }).props.accessibilityState.checked;
  const isBoy = () => is('Boy');
  // Once the record says "F", somebody has chosen, and that counts for more than the note that
  // nothing was said.
  const chosenElsewhere = form({ permit_user_sex: 'F' });
  expect(is('Girl')).toBe(true);
  chosenElsewhere.unmount();
  const first = form();
  expect(isBoy()).toBe(false);
  fireEvent.press(screen.getByRole('radio', { name: 'Boy' }));
  expect(isBoy()).toBe(true);
  // Opened anew with the same old record, the form shows Boy, so the press was remembered outside
  // the screen.
  first.unmount();
  form();
  expect(isBoy()).toBe(true);
});
