import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as picker from '../../app/picker';
import { commonTexts } from '../../app/texts/common';
import * as network from '../../platform/network';
import { sharedGroup } from '../../platform/sharedGroup';
import { storage } from '../../platform/storage';
import { onStage } from '../../testing/onStage';
import { LoginMain } from './LoginMain';

const typed = (userAccPassport: string, userAccPassword = 'plum1234') => ({
  userAccPassport,
  userAccPassword,
});

function open() {
  const stage = onStage(LoginMain);
  const signIn = ({ userAccPassport, userAccPassword } = typed('mum@plumgrove.test')) => {
    fireEvent.changeText(screen.getByPlaceholderText(/^ZOA Account/), userAccPassport);
    fireEvent.changeText(screen.getByPlaceholderText('Password'), userAccPassword);
    fireEvent.press(screen.getByRole('button', { name: 'Login' }));
  };
  const group = stage.app.state.companionGroup;
  return { ...stage, signIn, shared: () => sharedGroup.get('zoaZariInfo', group) };
}

test('whoever signs in is kept on the device, and the way in is taken up again', async () => {
  const { app, signIn, begun, shared } = open();
  signIn(typed(' mum@plumgrove .test ', ' plum1234 '));
  await waitFor(() => expect(begun()).toEqual([{ entry: 'start' }]));
  const { familyToken, ...record } = JSON.parse((await storage.getItem('getUser')) ?? '');
  expect(record).toMatchObject({ first_name: 'Wing', family_id: '1' });
  expect(app.state.asyncStorage.familyToken).toBe(familyToken);
  expect(app.state.isRefreshing).toBe(false);
  expect(await shared()).toMatchObject({ token: '', region: 'hk' });
});

test('a number signs in as contacts write it', async () => {
  const { signIn, begun } = open();
  signIn(typed('+86 138 0000 0001'));
  await waitFor(() => expect(begun()).toHaveLength(1));
});

test('the companion app learns the token of a school account only', async () => {
  const { app, signIn, begun, shared } = open();
  signIn(typed('mei'));
  await waitFor(() => expect(begun()).toHaveLength(1));
  expect(await shared()).toMatchObject({ token: app.state.asyncStorage.familyToken });
});

const LATE = 'Server response timeout. Please try again.';
test.each([
  ['a wrong password', typed('mum@plumgrove.test', 'plum'), undefined, /^Login Failure.*5555 0100 or help@/],
  ['no answer', undefined, { path: '/auth/login', how: 'minus' }, LATE],
  ['a page in place of an answer', undefined, { path: '/auth/login', how: 'html' }, LATE],
  ['a connection that breaks off', undefined, { path: '/auth/login', how: 'broken' }, LATE],
  ['no account', undefined, { path: '/user/get', how: 'minus' }, LATE],
  [
    'a refused token',
    undefined,
    { path: '/user/get', how: { result: 24 } },
    /ACCESS TOKEN is probably no longer valid/,
  ],
] as const)('%s is explained under the fields', async (_, who, fault, line) => {
  const { app, cloud, signIn, begun } = open();
  if (fault) cloud.fail(fault);
  signIn(who);
  expect(await screen.findByText(line)).toBeTruthy();
  expect(app.state.isRefreshing).toBe(false);
  expect(begun()).toEqual([]);

  cloud.heal();
  signIn();
  await waitFor(() => expect(begun()).toHaveLength(1));
  await waitFor(() => expect(screen.queryByText(line)).toBeNull());
});

test('who needs help is sent to somebody in the own region', async () => {
  const { app, signIn } = open();
  act(() => app.setState({ region: 'tw' }));
  signIn(typed('mum@plumgrove.test', 'plum'));
  expect(await screen.findByText(/officers at \+886 5555 0100/)).toBeTruthy();
});

test('a refusal that nobody knows is one all the same', async () => {
  const { cloud, signIn } = open();
  cloud.fail({ path: '/auth/login', how: { result: 999 } });
  signIn();
  expect(await screen.findByText(commonTexts.operationFailure[2])).toBeTruthy();
});

test('without a network nothing is sent', async () => {
  const { app, cloud, signIn } = open();
  app.put({ isNetworkConnected: false });
  signIn();
  expect(await screen.findByText(/^Please check the network/)).toBeTruthy();
  expect(cloud.seen).toEqual([]);
});

test("a pupil's first sign-in goes on to the set-up", async () => {
  const { navigation, signIn } = open();
  signIn(typed('firstday '));
  await waitFor(() => expect(navigation.push).toHaveBeenCalled());
  expect(navigation.push).toHaveBeenCalledWith('BindNavigator', {
    ...typed('firstday'),
    initialView: 'Bind1',
    kidData: expect.objectContaining({ first_name: 'Chloe' }),
    kidToken: expect.any(String),
  });
  expect(screen.getByText(/First-time Login Setup has not been done/)).toBeTruthy();
});

test('a parent known to the companion app only is told before the set-up', async () => {
  const { alert, answer, navigation, signIn } = open();
  signIn(typed('family@plumgrove.test'));
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(alert.mock.lastCall?.[1]).toContain(
    'only registered with the email address "family@plumgrove.test"',
  );
  expect(navigation.push).not.toHaveBeenCalled();
  await answer('I Got It');
  await waitFor(() => expect(navigation.push).toHaveBeenCalled());
  const known = {
    parentEmail: 'family@plumgrove.test',
    kidData: expect.objectContaining({ first_name: 'Tin' }),
  };
  expect(navigation.push).toHaveBeenCalledWith('BindNavigator', expect.objectContaining(known));
});

describe('a parent who never entered the code', () => {
  async function signInUnverified() {
    const stage = open();
    stage.signIn(typed('verify@plumgrove.test'));
    await waitFor(() => expect(stage.alert).toHaveBeenCalled());
    return stage;
  }
  test.each([
    ['Yes, bind School Account after completion', 'BindNavigator'],
    ['Yes, add Trial Account after completion', 'RegNavigator'],
  ])('"%s" leads to %s', async (button, route) => {
    const { answer, navigation } = await signInUnverified();
    await answer(button);
    const parentData = expect.objectContaining({ first_name: 'Sam' });
    const given = expect.objectContaining({ ...typed('verify@plumgrove.test'), parentData });
    expect(navigation.push).toHaveBeenCalledWith(route, given);
  });
  test('"No" begins anew, and nobody is signed in', async () => {
    const { answer, begun } = await signInUnverified();
    await answer('No');
    expect(screen.getByPlaceholderText(/^ZOA Account/).props.value).toBe('');
    expect(begun()).toEqual([]);
  });
});

test('an account that cannot be read leads back to the sign-in', async () => {
  const { alert, answer, app, cloud, signIn, begun } = open();
  cloud.fail({ path: '/user/get', how: { result: 1, data: { status: 'VALID' } } });
  signIn();
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(alert.mock.lastCall?.[1]).toMatch(/rebuild the local data/);
  await answer('I Got It');
  expect(begun()).toEqual([{ entry: 'login' }]);
  expect(app.state.asyncStorage).toEqual({});
});

test('what is typed stays after a look at “Forgot password”; the password goes once it is another one', async () => {
  const { navigation, opened } = open();
  const values = () =>
    [/^ZOA Account/, 'Password'].map((hint) => screen.getByPlaceholderText(hint).props.value);
  fireEvent.changeText(screen.getByPlaceholderText(/^ZOA Account/), 'mei');
  fireEvent.changeText(screen.getByPlaceholderText('Password'), 'plum');
  fireEvent.press(screen.getByText('Forgot Password'));
  act(() => (opened.current as LoginMain).onReturn?.('PasswordNavigator'));
  expect(values()).toEqual(['mei', 'plum']);
  const [, params] = navigation.push.mock.lastCall as unknown as [string, { onReset: () => void }];
  act(() => params.onReset());
  expect(values()).toEqual(['mei', '']);
});

test('a region brings its script, and the choice is kept', async () => {
  await storage.removeItem('getUser');
  const { app, shared, navigation } = open();
  act(() => app.setState({ language: 'zh' }));
  const openPicker = jest.spyOn(picker, 'openPicker').mockImplementation(() => undefined);
  fireEvent.press(screen.getByRole('button', { name: /^Region/ }));
  const { labels, onChoose } = openPicker.mock.calls[0][1];
  expect(labels[3]).toBe('中國大陸');
  act(() => onChoose(3));
  await waitFor(async () =>
    expect(await shared()).toMatchObject({ token: '', region: 'cn', language: 'cn' }),
  );
  expect(await storage.getItem('region')).toBe('cn');
  expect(await storage.getItem('zoaZariRegion')).toBe('cn');
  expect(await storage.getItem('zoaZariLanguage')).toBe('cn');
  expect(await storage.getItem('zoaZariCBSEnabled')).toBe('N');
  expect(await storage.getItem('zoaZariToken')).toBeFalsy();
  fireEvent.press(screen.getByText(/^访客注册$/));
  expect(navigation.push.mock.lastCall?.[0]).toBe('Account');
});

test('what was said without a network goes once there is one; what else is wrong stays', async () => {
  const told = new Set<(isThere: boolean) => void>();
  jest.spyOn(network, 'onNetworkChange').mockImplementation((tell) => {
    told.add(tell);
    tell(app.state.isNetworkConnected);
    return () => void told.delete(tell);
  });
  const turn = (isNetworkConnected: boolean) =>
    act(async () => {
      app.setState({ isNetworkConnected });
      for (const tell of told) tell(isNetworkConnected);
    });
  const { app, signIn } = open();
  await turn(false);
  signIn();
  const line = /network|connection/i;
  await screen.findByText(line);
  await turn(true);
  expect(screen.queryByText(line)).toBeNull();

  signIn(typed('mum@plumgrove.test', 'wrong'));
  const wrong = await screen.findByText(/^Login Failure/);
  await turn(false);
  await turn(true);
  expect(wrong).toBeOnTheScreen();
});
