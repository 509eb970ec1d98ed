/*
 * Plays whole passages through BindNavigator on a test stage: a pupil's first sign-in, with a new
 * or a known parent, and a signed-in family that adds an account. One helper opens the stage with
 * its route parameters, sign-in and planned fault; the others write and press what several tests
 * have in common. The tests then judge by three things: the words on the screen, the requests the
 * cloud has seen, and who shares a family in its world.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../../cloud';
import { tokenFor } from '../../../cloud/testClient';
import type { ScreenClass } from '../../app/Screen';
import { pressButton, write } from '../../testing/hands';
import { onStage } from '../../testing/onStage';
import { BindNavigator } from './BindNavigator';

const WONG = 'wong@plumgrove.test';

/** The first sign-in of a school account, or a family that adds one. */
function open(first: object | undefined, pupil = 'firstday', signedIn?: string, fault?: Fault) {
  // An empty pupil stands for a family that opens the view without any account typed beforehand.
  const typed = { userAccPassport: pupil, userAccPassword: 'plum1234' };
  const params = {
    initialView: first ? 'Bind1' : 'Bind3',
    ...typed,
    ...first,
  };
  const stage = onStage(BindNavigator as ScreenClass, params, {}, ({ app, cloud, signInAs }) => {
    // The token depends on this stage's own cloud and device id, so it cannot be in params from
    // the start. It is written into the same object that onStage was given; a copy would not reach
    // the view.
    if (first) Object.assign(params, { kidToken: tokenFor(cloud, pupil, app.state.deviceId) });
    if (signedIn) signInAs(signedIn);
    if (fault) cloud.fail(fault);
  });
  // Requests that were made to fail count as well, which lets a test tell a retry from a first
  // try.
  const asked = (path: string) => stage.cloud.seen.filter((request) => request.path === path);
  // The person asked for is in the list too, and the names come in the order of the world's
  // people, on which an exact comparison relies.
  const familyOf = (name: string) =>
    stage.cloud.world.people
      .filter(({ family }) => family === stage.personNamed(name).family)
      .map(({ firstName }) => firstName);
  return { ...stage, asked, familyOf };
}
const chloe = { kidData: { name: 'Ng Chloe', sex: 'F' } };

async function introduce(email: string) {
  await write(/^Name of parent/, 'Kam');
  await write(/^Email/, email);
  await write(/^Set Your Own Password/, 'plum1234');
  // Both boxes have to be ticked before Continue; the tests go through this form with one yes for
  // each of the two services.
  for (const terms of [/service of ZOA/, /service of Hearth/])
    fireEvent.press(screen.getByRole('checkbox', { name: terms }));
  await pressButton('Continue');
}
/**
 * Wong's address already has an account, so the form leads to the password instead of a
 * verification code. The fault is set just before Login, so that it strikes what follows and not
 * the steps before.
 */
async function arriveInFamilyOfWong(fault?: Fault) {
  const stage = open(chloe);
  await introduce(WONG);
  await write('Password', 'plum1234');
  if (fault) stage.cloud.fail(fault);
  await pressButton('Login');
  await screen.findByText('Add School Accounts');
  return stage;
}
/**
 * Another code alone is enough for most callers: the school and the password have values that fit
 * the test world.
 */
async function writeAccount(userCode: string, schoolCode = 'orchard', password = 'plum1234') {
  await write('Account Code', userCode);
  await write('School Code', schoolCode);
  await write('Password', password);
}

test('a new parent has a password of their own, and the pupil joins by itself', async () => {
  const stage = open(chloe);
  await introduce('kam@plumgrove.test');
  fireEvent.changeText(await screen.findByLabelText('Enter Verification Code'), '123456');
  await pressButton('Continue');
  expect(await screen.findByText('Chloe')).toBeTruthy();
  // The list is exact: the new family holds the parent and the pupil, and nobody has pressed
  // anything to add the pupil.
  expect(stage.familyOf('kam@plumgrove.test')).toEqual(['Chloe', 'Kam']);
  expect(stage.personNamed('kam@plumgrove.test').password).toBe('plum1234');
});

test('a sign-in that is none leads nowhere, and the password stays', async () => {
  const { app, cloud } = open(chloe);
  await introduce(WONG);
  await write('Password', 'plum1234');
  // Each pair is an answer of the cloud and the words it must lead to. With times: 1 an answer is
  // used up by one login, so the next round meets its own.
  const refusals: [Fault['how'], RegExp][] = [
    [
      { result: 205, data: { email: 'kam@plumgrove.test' } },
      /only registered with the email address "kam@plumgrove.test"/,
    ],
    [{ result: 210, data: 'token' }, /First-time Login Setup has not been done/],
  ];
  for (const [how, words] of refusals) {
    cloud.fail({ path: '/auth/login', how, times: 1 });
    await pressButton('Login');
    expect(await screen.findByText(words)).toBeTruthy();
  }
  expect(screen.getByPlaceholderText('Password').props.value).toBe('plum1234');
  // A refused login must leave no token behind, or the app would take the user for signed in.
  expect(app.state.asyncStorage.familyToken).toBeFalsy();
});

test('a pupil whose way into the family broke off gets there with another try, once', async () => {
  // "broken" fails before the pupil is added, whereas "lost" adds the pupil and loses the answer.
  // The retry therefore ends well although it too brings no answer, and two requests are all there
  // are.
  const stage = await arriveInFamilyOfWong({ path: '/family/add_member', how: 'broken', times: 1 });
  expect(
    await screen.findByText(/^Ng Chloe is not in your family yet. Server response timeout/),
  ).toBeTruthy();
  stage.cloud.fail({ path: '/family/add_member', how: 'lost', times: 1 });
  await pressButton('Retry');
  expect(await screen.findByText('Chloe')).toBeTruthy();
  expect(stage.asked('/family/add_member')).toHaveLength(2);
  expect(screen.queryByText(/is not in your family/)).toBeNull();
});

test('a full family hears who is left out, also at the end', async () => {
  const stage = open(chloe);
  const { family } = stage.personNamed(WONG);
  // The copy of kit gets an id of its own and Wong's family, which brings that family to its limit
  // before the pupil comes.
  stage.cloud.world.people.push({ ...stage.personNamed('kit'), id: '999', family });
  await introduce(WONG);
  await write('Password', 'plum1234');
  await pressButton('Login');
  expect(await screen.findByText(/^Ng Chloe is not in.*reached the limit.*call/)).toBeTruthy();
  await pressButton('Go on without Ng Chloe');
  expect(await screen.findByText(/^Ng Chloe is not in your family yet. You can/)).toBeTruthy();
  expect(screen.queryByText('Setup Completed')).toBeNull();
  // The lack of room is noticed before anything is sent, so the cloud never sees an attempt.
  expect(stage.asked('/family/add_member')).toEqual([]);
});

// Although initialView is "Bind1", a signed-in family starts at Bind3: the navigator goes by the
// sign-in, and the parent's form and the password are passed over.
test('a family that is signed in takes in the child of a link, and is back where it was', async () => {
  const { familyOf, navigation } = open(chloe, 'firstday', WONG);
  expect(await screen.findByText('Chloe')).toBeTruthy();
  expect(screen.queryByText(/^First Login Setup for/)).toBeNull();
  expect(familyOf(WONG)).toContain('Chloe');
  await pressButton('Done');
  expect(navigation.goBack).toHaveBeenCalled();
});

describe('another school account', () => {
  test('is refused with the reason, until another is written', async () => {
    const { app, asked, cloud } = open(undefined, '', WONG);
    // The stored family must be there first, because the refusal of a member is decided from it
    // without a login.
    await waitFor(() => expect(app.state.asyncStorage.family).not.toHaveLength(0));
    // Blanks and capitals must not hide that this account is in the family already.
    await writeAccount(' YAN ');
    await pressButton('Continue');
    expect(await screen.findByText(/already been added to this family/)).toBeTruthy();
    expect(asked('/auth/login')).toEqual([]);
    // Where no answer is given, the cloud replies by itself. "ho" comes twice with result 205:
    // only an e-mail address in the data makes it a teacher account, and without one the general
    // failure is shown.
    const refusals: [string, Fault['how'] | undefined, RegExp][] = [
      ['mei', undefined, /added to another family group/],
      ['nobody', undefined, /^Login Failure/],
      ['ho', { result: 205, data: { email: 'ho@staff.plumgrove.test' } }, /is a teacher account/],
      ['ho', { result: 205 }, /^Login Failure/],
    ];
    for (const [code, how, words] of refusals) {
      if (how) cloud.fail({ path: '/auth/login', how, times: 1 });
      await writeAccount(code);
      // Writing alone has to take the last refusal away. Checked before Continue, since afterwards
      // an old message could pass for the new one.
      expect(screen.queryByText(/another family group|Login Failure|teacher account|this family/)).toBeNull();
      await pressButton('Continue');
      expect(await screen.findByText(words)).toBeTruthy();
    }
    expect(asked('/family/add_member')).toEqual([]);
  });

  test('joins once although the answer got lost, and leads back', async () => {
    const { app, asked, cloud, familyOf, navigation } = open(undefined, '', WONG);
    await waitFor(() => expect(app.state.asyncStorage.family).not.toHaveLength(0));
    // The School Code is left unwritten on purpose: leaving the first field must split "bo@orchard
    // " into both codes.
    await write('Account Code', 'bo@orchard ');
    await write('Password', 'plum1234');
    cloud.fail({ path: '/family/add_member', how: 'lost', times: 1 });
    await pressButton('Continue');
    await waitFor(() => expect(navigation.goBack).toHaveBeenCalled());
    // One request is enough: it took effect, and the lost answer must not lead to a second.
    expect(asked('/family/add_member')).toHaveLength(1);
    expect(familyOf(WONG)).toContain('Bo');
  });
});

test('a parent of the companion app is known at once, and needs the password only', async () => {
  const email = 'family@plumgrove.test';
  const stage = open({ kidData: { name: 'Cheung Tin', sex: 'M' }, parentEmail: email }, 'tin');
  expect(
    await screen.findByText(/^Please enter the password you used .* add the "Cheung Tin" account/),
  ).toBeTruthy();
  // This one comparison proves two things: there was a single request, and it carried no password.
  expect(stage.asked('/user/register').map(({ fields }) => fields.password)).toEqual([undefined]);
  // It may be the other parent's.
  await pressButton('Back');
  expect((await screen.findByPlaceholderText(/^Email/)).props.value).toBe(email);
  await pressButton('Back');
  expect(stage.navigation.goBack).toHaveBeenCalled();
});

test.each<[string, Fault | undefined]>([
  ['has no account yet', undefined],
  ['could not be looked for', { path: '/user/register', how: 'broken', times: 1 }],
])('a parent whose address is known but %s registers with a name, a password and a yes', async (_, fault) => {
  const email = 'new@plumgrove.test';
  const stage = open({ ...chloe, parentEmail: email }, 'firstday', undefined, fault);
  // The search for the address has to be over, found or failed, before the form is judged.
  await waitFor(() => expect(stage.app.state.isRefreshing).toBe(false));
  expect(screen.getByPlaceholderText(/^Email/).props.value).toBe(email);
  // personNamed throws for somebody unknown, so this shows that looking for the address has not
  // created an account.
  expect(() => stage.personNamed(email)).toThrow();
  await introduce(email);
  expect(await screen.findByLabelText('Enter Verification Code')).toBeTruthy();
  expect(stage.personNamed(email)).toMatchObject({ firstName: 'Kam', password: 'plum1234' });
});

test('nothing written is lost without a question', async () => {
  const { alert, answer, navigation } = open(chloe);
  await write(/^Name of parent/, 'Kam');
  await pressButton('Back');
  expect(navigation.goBack).not.toHaveBeenCalled();
  // The second argument of the alert is its message; the first is the title.
  expect(alert.mock.lastCall?.[1]).toMatch(/^Leave now/);
  await answer('Yes');
  expect(navigation.goBack).toHaveBeenCalled();
});
