/*
 * Plays one riddle, with a film as its single item, on two screens and looks for a "Leave" button
 * once the film has the full display. The order matters: the answer has to arrive and the layout
 * be given before the button for full display is pressed.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { layOut } from '../testing/layOut';
import { onStage } from '../testing/onStage';
import { WayfindMC2 } from '../units/WayfindMC2';
import { ChildWonderNook } from './ChildWonderNook';

jest.mock('../platform/film', () => require('../testing/filmStage'));
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test.each([
  ['a child alone', ChildWonderNook, false],
  ['a family', WayfindMC2, true],
])('whether the film of a riddle leads %s out of it from full display', async (_whom, Riddle, leads) => {
  const params = { region: 'hk', rsLanguage: 'english', resourceId: '7' };
  const item = [{ item_type: 'video', file: 'https://host/frog.mp4' }];
  onStage(Riddle, params, {}, ({ cloud }) =>
    cloud.fail({ path: '/main/get_full_info', how: { result: 1, data: { name: 'Frog', item } } }),
  );
  await pass(100);
  layOut();
  fireEvent.press(screen.getByLabelText('Full screen'));
  await pass(1500);
  // queryByLabelText gives null for a missing button where getByLabelText would throw, so one line
  // checks both cases.
  expect(screen.queryByLabelText('Leave') !== null).toBe(leads);
});
