/*
 * Plays the password steps against a pretend cloud, which can be told to fail at a given path and
 * which records the requests it has seen. `open` puts one step on the stage with a mocked flow,
 * and `press` and `write` act as the person does. The three groups follow the steps: asking for a
 * code, entering it with a new password, and changing a known password. Many tests check two
 * things together: what the screen says, and what the cloud holds or has been asked.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, PixelRatio } from 'react-native';
import type { Fault } from '../../../cloud';
import type { ScreenClass } from '../../app/Screen';
import { storage } from '../../platform/storage';
import { onStage } from '../../testing/onStage';
import { Password1 } from './Password1';
import { Password2 } from './Password2';
import { Password3 } from './Password3';

const LATE = 'Server response timeout. Please try again.';
const UNSURE = /^No answer came. If no code arrives/;
const MUM = 'mum@plumgrove.test';

/**
 * The flow comes as an extra prop, the way `PasswordStep` reads it, and its mocks show whether a
 * step has reported a reset or closed.
 */
function open(step: ScreenClass, params: object = {}, emailPhone = '') {
  const flow = { emailPhone, onReset: jest.fn(), close: jest.fn() };
  return { ...onStage(step, params, { flow }), flow };
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Leaving the field matters: the blur is what makes a step trim the text and write it back.
 */
const write = (hint: RegExp, text: string) => {
  const field = screen.getByPlaceholderText(hint);
  fireEvent.changeText(field, text);
  fireEvent(field, 'blur');
};
describe('asking for a code', () => {
  test.each([
    [MUM, 'email'],
    ['5555-0101', 'phone'],
  ])('%s is sent one, however impatient somebody is', async (entry, theType) => {
    const { cloud, navigation } = open(Password1);
    write(/^Email Address/, entry);
    press('Continue');
    press('Continue');
    await waitFor(() => expect(navigation.navigate).toHaveBeenCalled());
    // The next step gets the number without its hyphen: '5555-0101' becomes '55550101'. The email
    // address has none and stays as it is.
    const emailPhone = entry.replace('-', '');
    expect(navigation.navigate).toHaveBeenCalledWith('Password2', { emailPhone, theType, line: '' });
    // Two presses, one request: the second comes while the first is under way.
    expect(cloud.seen).toHaveLength(1);
  });

  // In both cases the sending is uncertain, so the next step opens all the same and carries the
  // doubtful line with it.
  test.each<Fault['how']>(['lost', 'html'])('one that may be on its way can be entered: %s', async (how) => {
    const { cloud, navigation } = open(Password1, {}, MUM);
    cloud.fail({ path: '/user/send_reset', how });
    press('Continue');
    await waitFor(() => expect(navigation.navigate).toHaveBeenCalled());
    const line = expect.stringMatching(UNSURE);
    expect(navigation.navigate).toHaveBeenCalledWith('Password2', {
      emailPhone: MUM,
      theType: 'email',
      line,
    });
  });

  test.each([
    ['mum@plumgrove..test', 'Invalid Email Address'],
    ['mei', /ask the school for the password/],
  ])('%s, where no code can be sent, has to be written anew', async (entry, line) => {
    const { cloud } = open(Password1, {}, entry);
    press('Continue');
    expect(await screen.findByText(line)).toBeTruthy();
    expect(screen.getByPlaceholderText(/^Email Address/).props.value).toBe('');
    // The entry has been emptied, so there is nothing to continue with until something is typed,
    // and the cloud has seen no request.
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    expect(cloud.seen).toEqual([]);
    // The field has the keyboard by itself: whoever has only just been told why still reads it.
    const openKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidShow', {}));
    openKeyboard();
    expect(screen.getByText(line)).toBeTruthy();
    act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
    const now = Date.now();
    // The clock is put ten seconds ahead, so the line is shown to stay because there is room for
    // it, not just because it is new.
    jest.spyOn(Date, 'now').mockReturnValue(now + 10_000);
    openKeyboard();
    expect(screen.getByText(line)).toBeTruthy();
    // Only large letters leave no room for it beside the field.
    act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
    jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(3);
    openKeyboard();
    // The real clock and letter size come back before the last check, so a failure there leaves no
    // mock behind for the next test.
    jest.restoreAllMocks();
    expect(screen.queryByText(line)).toBeNull();
  });

  // A row without a fault gets the cloud's own answer to an entry it does not know.
  test.each<[string, string, Fault | undefined, string | RegExp]>([
    ['nobody', 'nobody@plumgrove.test', undefined, /^The email address "nobody@plumgrove.test" has not/],
    ['no number', '99', undefined, 'The phone number "99" has not been registered.'],
    [
      'a refusal',
      MUM,
      { path: '/user/send_reset', how: { result: 106 } },
      /^Send .?Verification Code Failure/,
    ],
  ])('%s: the line says why, and the step stays', async (_, entry, fault, line) => {
    const { app, cloud, navigation } = open(Password1, {}, entry);
    if (fault) cloud.fail(fault);
    press('Continue');
    expect(await screen.findByText(line)).toBeTruthy();
    // A refusal must also end the busy state, or the app would go on looking occupied.
    expect(app.state.isRefreshing).toBe(false);
    expect(navigation.navigate).not.toHaveBeenCalled();
  });

  test('an answer that comes after the screen has closed opens nothing', async () => {
    const { app, cloud, navigation, unmount } = open(Password1, {}, MUM);
    cloud.fail({ path: '/user/send_reset', how: 'late', ms: 50 });
    press('Continue');
    unmount();
    // The end of the busy state shows that the late answer has been dealt with. Checked any
    // earlier, the missing navigation would prove nothing.
    await waitFor(() => expect(app.state.isRefreshing).toBe(false));
    expect(navigation.navigate).not.toHaveBeenCalled();
  });
});

describe('code and new password', () => {
  // The countdown and the end of a code depend on time, which these tests move by hand.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  function openWithCode() {
    const stage = open(Password2, { emailPhone: MUM, theType: 'email', line: '' });
    const { id } = stage.personNamed(MUM);
    // Puts a known code into the cloud for this person, sent just now and with no wrong tries, so
    // no test has to ask for one first.
    stage.cloud.world.codes.set(id, '123456');
    stage.cloud.world.codeTrials.set(id, { sentAt: [Date.now()], wrong: 0 });
    return stage;
  }
  const enter = (code: string) =>
    fireEvent.changeText(screen.getByLabelText('Please enter the Verification Code'), code);

  test('the new password is in force, without the blanks around it, although the answer got lost', async () => {
    const stage = openWithCode();
    stage.cloud.fail({ path: '/user/reset_password', how: 'lost' });
    enter('12345');
    // Five digits are one too few.
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    // A look at the message, and back.
    const boxes = screen.getByLabelText('Please enter the Verification Code');
    for (const event of ['blur', 'focus']) fireEvent(boxes, event);
    expect(boxes.props.value).toBe('12345');
    // One digit too many is cut off by the entry: '1234567' goes on as '123456', the code that the
    // cloud knows. Otherwise the step would not continue.
    enter('1234567');
    press('Continue');
    // Pressed while the keyboard is still there.
    fireEvent.changeText(screen.getByPlaceholderText(/^New/), ' plum12345 ');
    press('Continue');
    // The second press must not send the code again, or its answer could call the used code wrong;
    // the last check of this test looks for that line.
    press('Continue');
    await waitFor(() => expect(stage.alert).toHaveBeenCalled());
    expect(stage.personNamed(MUM).password).toBe('plum12345');
    await stage.answer('I Got It');
    expect(stage.flow.onReset).toHaveBeenCalled();
    expect(stage.flow.close).toHaveBeenCalled();
    expect(screen.queryByText(/code entered is incorrect/)).toBeNull();
  });

  test('a wrong code leads back to the boxes', async () => {
    const stage = openWithCode();
    enter('654321');
    press('Continue');
    write(/^New/, 'plum12345');
    press('Continue');
    expect(await screen.findByText(/code entered is incorrect/)).toBeTruthy();
    expect(screen.getByLabelText('Please enter the Verification Code')).toBeTruthy();
    // The old password is still in force: a wrong code changes nothing in the cloud.
    expect(stage.personNamed(MUM).password).toBe('plum1234');
    enter('1');
    expect(screen.queryByText(/code entered is incorrect/)).toBeNull();
  });

  test('the right code that comes too late is not called wrong', async () => {
    openWithCode();
    // Sixteen minutes pass, so the code is the right one but has ended, and the line has to say
    // that instead of calling it incorrect.
    act(() => jest.advanceTimersByTime(16 * 60_000));
    enter('123456');
    press('Continue');
    write(/^New/, 'plum12345');
    press('Continue');
    expect(await screen.findByText(/no longer valid. Please ask for a new one/)).toBeTruthy();
    expect(screen.getByRole('button', { name: 'Resend Verification Code' })).toBeEnabled();
  });

  test('a short password goes nowhere; no answer leaves everything as it is', async () => {
    const { cloud } = openWithCode();
    enter('123456');
    press('Continue');
    write(/^New/, 'plum');
    // 'plum' has four characters, and six are the least.
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    write(/^New/, 'plum12345');
    cloud.fail({ path: '/user/reset_password', how: 'broken' });
    press('Continue');
    expect(await screen.findByText(LATE)).toBeTruthy();
    // The password stays in its field, so Continue can simply be pressed again.
    expect(screen.getByPlaceholderText(/^New/).props.value).toBe('plum12345');
  });

  test('another code can be had after a minute, and a failure shows here', async () => {
    const { alert, cloud } = openWithCode();
    press('Resend Verification Code(60seconds)');
    // Most of it the app sleeps, behind the one that gets the code.
    jest.setSystemTime(Date.now() + 58_000);
    act(() => jest.advanceTimersByTime(1000));
    press('Resend Verification Code(1seconds)');
    // Neither press during the countdown has sent anything.
    expect(cloud.seen).toEqual([]);
    act(() => jest.advanceTimersByTime(1000));

    cloud.fail({ path: '/user/send_reset', how: 'minus' });
    press('Resend Verification Code');
    expect(await screen.findByText(UNSURE)).toBeTruthy();
    cloud.heal();
    press('Resend Verification Code');
    await waitFor(() => expect(alert).toHaveBeenCalled());
    expect(alert.mock.lastCall?.[1]).toContain(`the email of (${MUM})`);
    // The successful second try clears the doubtful line that the first one left.
    expect(screen.queryByText(UNSURE)).toBeNull();
  });
});

describe('changing the password', () => {
  function openSignedIn() {
    const stage = open(Password3);
    stage.signInAs(MUM);
    // `Password3` takes the name for its trial sign-in from here; without it a lost answer could
    // not be cleared up.
    stage.app.put({ asyncStorage: { ...stage.app.state.asyncStorage, email: MUM } });
    return stage;
  }
  const change = (old: string, fresh: string) => {
    write(/^Old/, old);
    write(/^New/, fresh);
    press('Continue');
  };

  test('it is in force although the answer got lost, and then one signs in with it', async () => {
    const stage = openSignedIn();
    stage.cloud.fail({ path: '/user/update_password', how: 'lost' });
    // The two differ only in the capital, which is enough to count as a new password, and the
    // blank at the end is not kept.
    change('plum1234', 'Plum1234 ');
    await waitFor(() => expect(stage.alert).toHaveBeenCalled());
    expect(stage.personNamed(MUM).password).toBe('Plum1234');
    // Nothing restarts until the notice has been answered.
    expect(stage.begun()).toEqual([]);
    await stage.answer('I Got It');
    await waitFor(() => expect(stage.begun()).toHaveLength(1));
    expect(await storage.getItem('zoaZariToken')).toBeFalsy();
    expect(stage.app.state.syncAccountRequired).toBe(false);
  });

  test('whoever can’t sign in anew without a network leaves the form: it has nothing more to do', async () => {
    const stage = openSignedIn();
    change('plum1234', 'Plum1234');
    await waitFor(() => expect(stage.alert).toHaveBeenCalled());
    // The network goes after the change but before the sign-out. The first answer below is to the
    // notice of success, the second to the one that follows the failed sign-out.
    stage.app.put({ isNetworkConnected: false });
    await stage.answer('I Got It');
    await stage.answer('I Got It');
    expect(stage.flow.close).toHaveBeenCalled();
  });

  test('the same again is not sent', async () => {
    const { cloud } = openSignedIn();
    // Equal once the blank in front is gone.
    change('plum1234', ' plum1234');
    expect(screen.getByText('The old and new passwords cannot be the same')).toBeTruthy();
    expect(cloud.seen).toEqual([]);
  });

  test.each<[string, string, Fault['how'] | undefined, string]>([
    [
      'a wrong old password',
      'plum',
      undefined,
      'Changed Password Failure - The old password entered is incorrect.',
    ],
    [
      'a sign-in that has ended',
      'plum1234',
      { result: 24 },
      'Changed Password Failure - The ACCESS TOKEN is no longer valid.',
    ],
    ['no answer', 'plum1234', 'html', LATE],
  ])('%s is explained until the old one is written anew', async (_, old, how, line) => {
    const { alert, cloud } = openSignedIn();
    if (how) cloud.fail({ path: '/user/update_password', how });
    change(old, 'plum12345');
    expect(await screen.findByText(line)).toBeTruthy();
    expect(alert).not.toHaveBeenCalled();
    // Writing in the old field is enough to clear the line, even if what is written is still
    // wrong.
    write(/^Old/, 'plum12');
    expect(screen.queryByText(line)).toBeNull();
  });
});
