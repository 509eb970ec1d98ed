import { act, fireEvent } from '@testing-library/react-native';
import { library } from '../../platform/library';
import type { LibraryItem } from '../../platform/library.types';
import { onStage } from '../../testing/onStage';
import { PhotoLibrary } from '../PhotoLibrary';

const photo = (place: number): LibraryItem => ({
  id: `${place}`,
  name: `${place}.jpg`,
  picture: `picture ${place}`,
  path: async () => `/photos/${place}.jpg`,
});
const photos = (count: number, from = 0) => Array.from({ length: count }, (_, place) => photo(from + place));
afterEach(() => jest.restoreAllMocks());

/** A device with so many photos. */
async function open(count: number, params: object = {}) {
  const list = jest.spyOn(library, 'list').mockImplementation(async (_kind, from, size) => ({
    items: photos(count).slice(from, from + size),
    hasMore: from + size < count,
  }));
  const give = jest.fn();
  const stage = onStage(PhotoLibrary, { most: 3, give, ...params });
  await act(async () => undefined);
  const tap = (place: number) => fireEvent.press(stage.getByLabelText(`${place}.jpg`));
  const picker = () => stage.opened.current as PhotoLibrary;
  /** What the opener gets once the picker has closed. */
  const submit = async () => {
    await act(() => picker().submit());
    stage.unmount();
    return give.mock.calls;
  };
  return { ...stage, list, tap, picker, submit };
}

test('what was tapped is handed over in that order, up to as many as are wanted', async () => {
  const { tap, submit, navigation } = await open(9);
  for (const place of [4, 1, 2, 7, 4]) tap(place);
  expect(navigation.setParams).toHaveBeenLastCalledWith({ selectedPhotos: 2 });
  expect(await submit()).toEqual([
    [
      [
        { path: '/photos/1.jpg', name: '1.jpg' },
        { path: '/photos/2.jpg', name: '2.jpg' },
      ],
    ],
  ]);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('without a choice it says so and stays; left like that it gives nothing', async () => {
  const { submit, alert, navigation } = await open(2);
  expect(await submit()).toEqual([[undefined]]);
  expect([alert.mock.lastCall?.[1], navigation.goBack.mock.calls]).toEqual(['No photo selected.', []]);
});

test('leaving with a choice asks first', async () => {
  const { tap, picker, answer, navigation } = await open(2);
  tap(1);
  void picker().leave();
  await answer('No');
  expect(navigation.goBack).not.toHaveBeenCalled();
  void picker().leave();
  await answer('Yes');
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('a pull begins anew, and a page that was on its way before is no longer taken', async () => {
  const { picker, list } = await open(40);
  let late = (_page: Awaited<ReturnType<typeof library.list>>) => {};
  list.mockImplementationOnce(() => new Promise((done) => (late = done)));
  const { refresh, fetch } = picker() as unknown as { refresh: () => void; fetch: () => void };
  await act(async () => refresh());
  await act(async () => refresh());
  await act(async () => late({ items: photos(32), hasMore: true }));
  await act(async () => fetch());
  expect(picker().state.items.map(({ id }) => Number(id))).toEqual(photos(40).map((_, place) => place));
});
