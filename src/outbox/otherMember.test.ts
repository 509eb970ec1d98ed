/*
 * Checks when `changeTo` asks before another member takes over, and for whom `useHasUnsent` then
 * reports homework. One parcel goes through two stages: while it is merely packed the change
 * happens without a word, and once it is handed in the answer decides.
 */
import { renderHook } from '@testing-library/react-native';
import * as swapping from '../app/members/swapTo';
import { workAt } from '../capture/work';
import { familyInCloud } from '../testing/appInCloud';
import { memoryFiles } from '../testing/memoryFiles';
import { changeTo, useHasUnsent } from './otherMember';
import { note, packParcel } from './parcels';

const target = { kind: 'user_record/add', res_id: '7', course_id: '501' } as const;

test('whoever changes to another member hears of homework that waits, and finds whose it is', async () => {
  const { app, alerts, press, personNamed } = await familyInCloud('mei');
  memoryFiles().stored.set('/temporary/plums.jpg', 'plums');
  // The mocked change leaves Mei signed in, so each later call still finds her as the own member,
  // with her parcel.
  const swapTo = jest.spyOn(swapping, 'swapTo').mockReturnValue();
  const [mei, mum] = ['mei', 'mum@plumgrove.test'].map((name) => ({ permit_user: personNamed(name).id }));
  const isMarked = ({ permit_user }: typeof mum) =>
    renderHook(() => useHasUnsent(permit_user)).result.current;

  const parcel = await packParcel(app, workAt('/temporary/plums.jpg'), target);
  await changeTo(app, mum);
  expect([swapTo.mock.calls.length, alerts, isMarked(mei)]).toEqual([1, [], false]);

  await note(parcel, { isHandedIn: true });
  for (const [word, times] of [
    ['否', 1],
    ['是', 2],
  ] as const) {
    // Not awaited yet: it stays pending until the question is answered by the press below.
    const changed = changeTo(app, mum);
    expect(alerts.at(-1)?.message).toMatch(/功課還未送出/);
    press(word);
    await changed;
    expect(swapTo).toHaveBeenCalledTimes(times);
  }
  expect([mei, mum].map(isMarked)).toEqual([true, false]);
});
