/*
 * Puts the Coin screen on a stage with a simulated cloud and checks that a choice of members
 * changes both the totals and the request, that odd coin values don't spoil a sum, and that a
 * failed history can be fetched again from the list.
 */
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../cloud';
import { onStage } from '../testing/onStage';
import { Coin } from './Coin';

// Nobody looks at what the list draws ahead, frame by frame.
beforeEach(() => void jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0));

const HISTORY = '/coin/history';
async function meiCounts(fault?: Fault) {
  const stage = onStage(Coin, {}, {}, ({ app, cloud, signInAs }) => {
    signInAs('mei');
    app.put({ asyncStorage: { ...app.state.asyncStorage, id: 103 } });
    if (fault) cloud.fail(fault);
  });
  // Lets the promises begun by mounting go on, with their state updates, before a test looks.
  await act(async () => undefined);
  /** Whose coins were asked for last. */
  const asked = () => {
    // Earlier requests stay in `seen`, so only the last one tells the present choice.
    const fields = stage.cloud.seen.findLast(({ path }) => path === HISTORY)?.fields ?? {};
    return Object.keys(fields).flatMap((name) => (name.startsWith('search_user') ? fields[name] : []));
  };
  return { ...stage, asked };
}

test('the coins of one or several members, and of them all; the last one stays', async () => {
  const stage = await meiCounts();
  await stage.findAllByText('-8');
  stage.getByText('85');
  stage.getByText('275');
  fireEvent.press(stage.getByLabelText('Lok'));
  await stage.findByText('125');
  await waitFor(() => expect(stage.asked()).toEqual(['103', '104']));
  // Mei's press leaves Lok alone. Lok's press would leave nobody, so the screen keeps 104.
  for (const name of ['Mei', 'Lok']) fireEvent.press(stage.getByLabelText(name));
  await stage.findByText('40');
  await waitFor(() => expect(stage.asked()).toEqual(['104']));
  expect(stage.getByLabelText('Lok')).toBeChecked();
});

test('what is no number is no coin', async () => {
  // 12 and '7.9' make 19, as the fraction is dropped; 'abc', '' and null add nothing.
  const family = [12, '7.9', 'abc', '', null].map((coin, place) => ({
    permit_user: 103 + place,
    permit_user_name: `${place}`,
    coin,
  }));
  const stage = await meiCounts({ path: '/user/get', how: { result: 1, data: { family } } });
  await stage.findByText('19');
});

test.each(['broken', { result: 0 }] as const)(
  'a history that does not come (%p) says so once, and has another try',
  async (how) => {
    const stage = await meiCounts({ path: HISTORY, how });
    const retry = await stage.findByLabelText('Retry');
    expect(stage.queryByText(/^No record for the last/)).toBeNull();
    // The empty list already shows the failure, so an alert would say it twice.
    expect(stage.alert).not.toHaveBeenCalled();
    stage.cloud.heal();
    fireEvent.press(retry);
    await stage.findAllByText('-8');
    expect(stage.app.state.isRefreshing).toBe(false);
  },
);
