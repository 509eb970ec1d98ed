/*
 * Checks how the scanner answers codes: when it rests, what it says and which pages it opens. The
 * lens is replaced by a mock that keeps its props, so a test can report a code as the camera
 * would.
 */
import { deployment } from '@deployment';
import { act, waitFor } from '@testing-library/react-native';
import type { LensProps } from '../platform/Lens.types';
import { waysOut } from '../platform/out/waysOut';
import * as tabvane from '../platform/tabvane';
import { onStage } from '../testing/onStage';
import { openWindows } from '../ui/openWindows';
import { QRCodeCamera } from './QRCodeCamera';

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only when
 * their names begin with mock.
 */
const mockLens = { props: {} as LensProps };
jest.mock('../platform/Lens', () => ({
  Lens: (props: LensProps) => {
    mockLens.props = props;
    return null;
  },
}));
afterEach(() => jest.restoreAllMocks());
const see = (text: string) => act(async () => mockLens.props.onCode?.(text));

function scan() {
  const stage = onStage(QRCodeCamera, {}, {}, ({ signInAs }) => signInAs('mum@plumgrove.test'));
  // Stands in for the browser, so that nothing really opens and the calls can be counted.
  const opened = jest.spyOn(waysOut, 'browse').mockResolvedValue(true);
  return { ...stage, opened };
}

test('the scanner rests until an alert is answered, whoever has shown it', async () => {
  const { alert, answer } = scan();
  // The texts all differ, so it is the open alert that holds the second one back, not the memory
  // for repeated codes.
  await see('a plum');
  await see('another plum');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  expect(alert.mock.lastCall?.[1]).toBe('The QRCode is invalid.');
  await answer('I Got It');
  // Counts as a window opened by somebody else.
  openWindows.set(1);
  await see('a third plum');
  openWindows.set(0);
  expect(alert).toHaveBeenCalledTimes(1);
  await see('a fourth plum');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(2));
});

test.each([
  ['resource/45', 'Fail to get data. The courseware may no longer exist.'],
  ['course/ab12', 'Fail to get data. The courseware may no longer exist.'],
  ['resource/poster/45', 'PlumGrove App does not support this resource type.'],
])('a code that leads to nothing (%s) says so in the words of the scanner', async (place, words) => {
  const { cloud, alert } = scan();
  for (const path of ['/main/get_full_info', '/course/get']) cloud.fail({ path, how: { result: 9 } });
  await see(`https://${deployment.webHosts.live}/${place}`);
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe(words));
});

// The middle column lists the calls with their arguments: one call with one address, or none.
test.each([
  [true, [['https://somewhere.test/']], 0],
  [false, [], 1],
])('a page of somebody else opens on one make of tablets only (%s)', async (isOne, pages, alerts) => {
  jest.spyOn(tabvane, 'isTabvane').mockReturnValue(isOne);
  const { alert, opened } = scan();
  await see('https://somewhere.test/');
  await waitFor(() => expect([opened.mock.calls, alert.mock.calls.length]).toEqual([pages, alerts]));
});
