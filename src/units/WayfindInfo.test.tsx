/*
 * Checks the menu of a unit against a simulated cloud: opening a section, coming back from it, and
 * asking again after a failure. `open` mounts the menu for a resource of the wanted type and signs
 * a user in; the tests then make single paths of the cloud fail and count the requests it has
 * seen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createCloud } from '../../cloud';
import { noteLearned } from '../lessons/frame/learned';
import { onStage } from '../testing/onStage';
import { WayfindInfo } from './WayfindInfo';

/**
 * Serves only to look up ids. The stage has a cloud of its own, in which these ids must exist as
 * well.
 */
const world = createCloud().world;
/**
 * The first one of that type that is already out; undefined if there is none.
 */
const resourceOf = (type: string) =>
  [...world.resources.values()].find((one) => one.type === type && !one.isComing)?.id;

const open = (type: string, { params = {}, outage = false } = {}) =>
  onStage(
    WayfindInfo,
    {
      resourceId: resourceOf(type),
      resourceType: type,
      region: 'hk',
      rsLanguage: 'english',
      displayTeachingPoint: false,
      displayHiddenMenu: false,
      langDisplayArray: ['廣東話', 'ENGLISH'],
      langValueArray: ['cantonese', 'english'],
      ...params,
    },
    {},
    ({ cloud, signInAs }) => {
      signInAs('lok');
      // Set before the menu mounts, so that even its first request fails.
      if (outage) cloud.fail({ path: '/main/get', how: 'minus' });
    },
  );
/** The menu has been measured, and shows its cards. */
const seeCard = (label: string | RegExp) => screen.findByLabelText(label);
const askedFor = (stage: ReturnType<typeof open>, path: string) =>
  stage.cloud.seen.filter((one) => one.path === path).length;

test('a card opens its section once, with a copy of what the menu knows', async () => {
  const { navigation } = open('trekway');
  const card = await seeCard('Vocabulary');
  // Changes the menu's params behind its back, to show below that the section gets its own value
  // and the menu keeps this one.
  Object.assign(navigation.params, { displayHiddenMenu: true });
  fireEvent.press(card);
  // As if the section already lay above the menu: the second tap must not open another.
  navigation.isOnTop.mockReturnValue(false);
  fireEvent.press(card);
  await waitFor(() => expect(navigation.push).toHaveBeenCalledTimes(1));
  const [route, params] = navigation.push.mock.lastCall as unknown as [string, object];
  expect([route, params]).toEqual([
    'WayfindVocab',
    expect.objectContaining({
      resourceId: navigation.params.resourceId,
      sectionStr: 'Vocabulary',
      sectionCompleted: false,
      displayHiddenMenu: false,
      rightButtonTitle: 'AutoPlay Next is Off',
    }),
  ]);
  expect(navigation.params.displayHiddenMenu).toBe(true);
});

test('whoever comes back from a section sees at once that it is done', async () => {
  const stage = open('trekway');
  await seeCard('Vocabulary');
  const before = askedFor(stage, '/main/get');
  const menu = stage.opened.current as WayfindInfo;
  act(() => menu.onReturn());
  // Nothing was learned in between, so coming back costs no request.
  expect(askedFor(stage, '/main/get')).toBe(before);

  // From here the cloud can't help: 'Done' can only come from what `noteLearned` has kept in the
  // app.
  stage.cloud.fail({ path: '/main/get', how: 'minus' });
  act(() => noteLearned(stage.app, stage.navigation.params.resourceId, 'WayfindVocab'));
  act(() => menu.onReturn());
  expect(await seeCard('Vocabulary, Done')).toBeTruthy();
  // It does ask once more, but the failure stays silent, as the next line checks.
  await waitFor(() => expect(askedFor(stage, '/main/get')).toBe(before + 1));
  expect(stage.alert).not.toHaveBeenCalled();
});

test('what a unit offers beside its sections can be asked for again when it didn’t come', async () => {
  const stage = open('news');
  // Fails only once, so the tap on the card that offers another try succeeds.
  stage.cloud.fail({ path: '/main/get_item', how: 'html', times: 1 });
  fireEvent.press(await seeCard(/Try again/));
  expect(await seeCard('Happy eyes')).toBeTruthy();
  expect(screen.queryByLabelText(/Try again/)).toBeNull();
});

test('after an outage a unit can be asked for again; a refused one says that it is empty', async () => {
  const stage = open('trekway', { outage: true });
  await waitFor(() => expect(stage.alert).toHaveBeenCalled());
  expect(stage.app.state.isRefreshing).toBe(false);
  // With the network both that have told of it ask again.
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await stage.answer('Retry');
  await waitFor(() => expect(stage.app.state.isRefreshing).toBe(false));
  // One alert for the first outage and one for the second, although two places asked again.
  expect(stage.alert).toHaveBeenCalledTimes(2);
  stage.cloud.heal();
  // The network is back, but this one reply is a refusal: it leads to the empty page.
  stage.cloud.fail({ path: '/main/get', how: { result: 7 }, times: 1 });
  await stage.answer('Retry');
  expect(await screen.findByText('No Content')).toBeTruthy();
});
