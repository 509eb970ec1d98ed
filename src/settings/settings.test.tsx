/*
 * Tests the settings screens through what a person reads and presses, with onStage putting up each
 * screen. It follows the agreements up to the stored answer, a change of language and region, the
 * browser inside the app and the words for the playing time. The tests fire the events of the
 * WebView by hand and spy on the picker and on outgoing links, so that they decide when and how
 * each of these answers.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { isDialogOpen } from '../app/openDialogs';
import * as pickers from '../app/picker';
import { waysOut } from '../platform/out/waysOut';
import { storage } from '../platform/storage';
import { onStage } from '../testing/onStage';
import { InAppBrowser } from './InAppBrowser';
import { Setting } from './Setting';
import { UserAgreement } from './UserAgreement';

/**
 * getByRole throws unless exactly one button fits, so each press also checks that the button is
 * there.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Looks for the type by its name as a string, which the typing does not allow, hence the cast. It
 * throws unless exactly one page is shown.
 */
const pageOf = ({ UNSAFE_getByType }: ReturnType<typeof onStage>) => UNSAFE_getByType('WebView' as never);

describe('the agreements', () => {
  function open() {
    const callback = jest.fn();
    const stage = onStage(UserAgreement, { callback });
    stage.signInAs('dad@plumgrove.test');
    // Reports the page as loaded under the address it has at that moment, so it has to be called
    // again for each agreement.
    const arrive = () => {
      const { uri: url } = pageOf(stage).props.source;
      fireEvent(pageOf(stage), 'load', { nativeEvent: { url } });
    };
    return { ...stage, callback, arrive };
  }

  test('only what has arrived can be accepted', async () => {
    const stage = open();
    // Kept to tell the pages apart: the address must be the same after the early press and the
    // retry, and another one after the real acceptance.
    const first = pageOf(stage).props.source.uri;
    press('I have read and accept');
    fireEvent(pageOf(stage), 'error');
    expect(screen.getByRole('button', { name: 'I have read and accept' })).toBeDisabled();
    press('Retry');
    expect(pageOf(stage).props.source.uri).toBe(first);
    stage.arrive();
    press('I have read and accept');
    expect(pageOf(stage).props.source.uri).not.toBe(first);
    expect(screen.getByRole('button', { name: 'I have read and accept' })).toBeDisabled();
  });

  test('no child accepts them: before any home has asked, a grown-up is fetched', () => {
    const stage = open();
    // The page arrives next and the button is enabled, so only the gate for grown-ups can hold the
    // press back.
    stage.app.put({ isParentSeen: false });
    const first = pageOf(stage).props.source.uri;
    stage.arrive();
    press('I have read and accept');
    expect([pageOf(stage).props.source.uri, isDialogOpen(stage.app, 'ParentalGate')]).toEqual([first, true]);
  });

  test('the answer reaches the cloud before the way is free', async () => {
    const { app, cloud, callback, arrive, answer, alert, personNamed } = open();
    // Two rounds pass the two pages of terms; the third page is the question about news.
    for (let page = 0; page < 2; page++) {
      arrive();
      press('I have read and accept');
    }
    arrive();
    // Fails once: the first attempt ends in an alert without the callback, and the retry gets
    // through.
    cloud.fail({ path: '/user/update', how: 'minus', times: 1 });
    press('Yes, please tell me');
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
    expect(callback).not.toHaveBeenCalled();
    await answer('Retry');
    await waitFor(() => expect(callback).toHaveBeenCalledTimes(1));
    // The retry has to carry the same answer, which is looked for in the cloud, in the app state
    // and in the storage.
    expect(personNamed('dad@plumgrove.test')).toMatchObject({ hasReadAgreements: true, wantsNews: true });
    expect(app.state.asyncStorage).toMatchObject({ is_read: 'Y', subscription: 'Y' });
    expect(await storage.getItem('zoaZariUserAgreement')).toBe('Y');
  });

  test('who does not accept is signed out', async () => {
    const { app, answer, begun } = open();
    press(/logout$/);
    await answer('Yes');
    // The sign-out goes on after the answer, so the token is read only once begun has an entry.
    await waitFor(() => expect(begun()).toHaveLength(1));
    expect(app.state.asyncStorage.familyToken).toBe('');
  });
});

describe('the settings', () => {
  async function open(state = {}) {
    const stage = onStage(Setting);
    stage.signInAs('mei');
    const { app } = stage;
    // Nothing is drawn; the spy only records what the picker was offered, for pick to choose from.
    const picker = jest.spyOn(pickers, 'openPicker').mockImplementation(() => undefined);
    const asyncStorage = { ...app.state.asyncStorage, type: 'STUDENT' as const };
    // state is spread first, so what a test passes in cannot replace the version or the student's
    // asyncStorage.
    await act(async () => app.setState({ ...state, latestVersion: '9.0', asyncStorage }));
    return { ...stage, picker };
  }

  test('another language leaves the sign-in alone; another region needs a new one', async () => {
    const { app, answer, begun, picker } = await open();
    // Presses a line, takes the latest offer from the spy and answers with the index of the name
    // among its labels, since onChoose expects a place and not a word.
    const pick = async (line: RegExp, name: string) => {
      press(line);
      const offered = picker.mock.lastCall?.[1];
      await act(async () => offered?.onChoose(offered.labels.indexOf(name)));
    };
    // Remembered from before, as neither the new language nor a refused region may change it.
    const { familyToken } = app.state.asyncStorage;
    await pick(/^Interface Language/, '繁體中文');
    expect([app.state.language, app.state.asyncStorage.familyToken]).toEqual(['zh', familyToken]);
    await waitFor(async () => expect(await storage.getItem('zoaZariLanguage')).toBe('zh'));

    // The line now has to be found by its Chinese title, because the language has changed above.
    // The first round is answered with no and must leave 'hk'; the second says yes.
    await pick(/^所屬國家或地區/, '馬來西亞');
    await answer('否');
    expect([app.state.region, app.state.asyncStorage.familyToken]).toEqual(['hk', familyToken]);
    await pick(/^所屬國家或地區/, '馬來西亞');
    await answer('是');
    await waitFor(() => expect(begun()).toEqual([{ entry: 'login' }]));
    // The region brings a language along: 'zh' has become 'cn' together with 'my'.
    expect(app.state).toMatchObject({ region: 'my', language: 'cn', asyncStorage: { familyToken: '' } });
    await waitFor(async () => expect(await storage.getItem('zoaZariRegion')).toBe('my'));
  });
});

describe('the browser inside the app', () => {
  test.each(['javascript:alert(1)', 'file:///data/app', 'zoafamily://open', ''])('never opens %p', (url) => {
    const stage = onStage(InAppBrowser, { url });
    // queryByType gives null where getByType would throw, so it can show that no page was made.
    expect(stage.UNSAFE_queryByType('WebView' as never)).toBeNull();
    expect(screen.getByText('This link is not a web page.')).toBeTruthy();
  });

  test('follows the page: its title, and the ways back and forward', () => {
    const stage = onStage(InAppBrowser, { url: 'https://site.test/' });
    // A button without any accessibilityState counts as open too.
    const isOpen = (name: string) => !screen.getByRole('button', { name }).props.accessibilityState?.disabled;
    // Hides the imported waysOut within this test. The result is in the order back, forward.
    const waysOut = () => ['Previous page', 'Next page'].map(isOpen);
    expect(waysOut()).toEqual([false, false]);
    const moved = { loading: false, title: 'Trees', canGoBack: true, canGoForward: false };
    act(() => pageOf(stage).props.onNavigationStateChange(moved));
    expect(waysOut()).toEqual([true, false]);
    expect(stage.navigation.setParams).toHaveBeenCalledWith({ pageTitle: 'Trees' });
  });

  test('what a phone’s page can’t show opens beside it: files, calls and letters', () => {
    const call = jest.spyOn(waysOut, 'openLink').mockResolvedValue(true);
    const stage = onStage(InAppBrowser, { url: 'https://site.test/' });
    // Puts the question that a WebView asks before it loads an address: true loads it in the page,
    // false keeps the page where it is.
    const staysAt = (url: string) => pageOf(stage).props.onShouldStartLoadWithRequest({ url });
    const file = 'https://site.test/menu.pdf';
    expect(['https://site.test/b', file, 'tel:123'].map(staysAt)).toEqual([true, false, false]);
    expect(stage.navigation.navigate).toHaveBeenCalledWith(
      'PDFViewer',
      expect.objectContaining({ pdfUrl: file }),
    );
    expect(call).toHaveBeenCalledWith('tel:123');
  });
});

// Each case gives the app's own limit, the limits by the account and the text to be read. Equal
// limits become one line, as with 45 and 45, and different ones are listed by child. A timeSetting
// of 30 is shown even where the account has 45, and with neither it reads "No limit".
test.each([
  [{ timeSetting: 0 }, ['45', '45'], 'A child alone: 45 min a day'],
  [{ timeSetting: 30 }, ['45', ''], 'A child alone: 30 min a day'],
  [{ timeSetting: 0 }, ['45', ''], 'Mei: 45 min\nLok: No limit'],
  [{ timeSetting: 0 }, [], 'No limit'],
  [{ timeSetting: 30 }, [], 'A child alone: 30 min a day'],
])(
  'with %j, and %j by the account, a parent reads how long children may play',
  async (state, limits, text) => {
    onStage(Setting, {}, {}, ({ app }) => {
      // The index supplies both id and name, so the first limit is Mei's and the second Lok's; an
      // empty list makes an empty family.
      const family = limits.map((permit_user_duration, place) => ({
        permit_user: `${place}`,
        permit_user_name: ['Mei', 'Lok'][place],
        relation_id: 7,
        permit_user_duration,
      }));
      app.put({ ...state, region: 'cn', asyncStorage: { id: 9, type: 'PARENT', familyToken: 'a', family } });
    });
    await screen.findByText(text);
    // Gives work that is still pending one more turn inside act, so that its updates don't arrive
    // after the test has ended.
    await act(() => new Promise(setImmediate));
  },
);
