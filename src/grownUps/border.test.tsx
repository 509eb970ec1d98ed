/*
 * Checks `admits` through a real `RouteStack` rather than by calling it alone. Every route is
 * drawn by an empty screen, so only the order of screens, the open dialog and `isParent` matter.
 * `childAt` builds the stack for a child alone and returns the means to navigate, to see what is
 * on top and to answer the gate. The first test covers the refusals, the second the way to the
 * parents' side and back.
 */
import { act, render } from '@testing-library/react-native';
import { App } from '../app/App';
import type { NavigationHandle } from '../app/navigation';
import { closeDialog, topDialog } from '../app/openDialogs';
import { ROUTES, type Route, rulesOf } from '../app/routes';
import { Screen } from '../app/Screen';
import { RouteStack } from '../stack/RouteStack';
import type { OpenScreen } from '../stack/ScreenStack';
import { admits } from './border';

class Empty extends Screen {
  render = () => null;
}
/**
 * Built from the keys of `ROUTES`, so a new route is covered without a change here.
 */
const routes = Object.fromEntries(Object.keys(ROUTES).map((route) => [route, Empty]));

/** Screens as they lie one on the other, with a child alone before them. */
function childAt(...initial: Route[]) {
  const app = new App();
  app.put({ isParent: false, useParentTimer: true });
  let screens: readonly OpenScreen[] = [];
  render(
    <RouteStack
      routes={routes}
      initial={initial}
      context={{ app }}
      onChange={(_before, now) => {
        // Kept outside React, so that `inView` can read the latest stack after each `act`.
        screens = now;
      }}
      admits={(route, open) => admits(app, route, open)}
    />,
  );
  const top = () => app.state.navigator as NavigationHandle;
  // Until `onChange` has reported a stack, the last of the initial routes counts as the one on
  // top.
  const inView = () => (screens.at(-1)?.name ?? initial.at(-1)) as Route;
  const grownUpAnswers = () => {
    const gate = topDialog(app);
    if (gate?.name !== 'ParentalGate') throw new Error('Nobody is asked for.');
    // Hands the gate's own `onPass` on as the step after closing, which stands for a right answer
    // without working out a sum.
    act(() => closeDialog(app, 'ParentalGate', (gate.props as { onPass: () => void }).onPass));
  };
  return { app, top, inView, grownUpAnswers };
}

/**
 * The same two conditions under which `admits` lets a route through unasked, turned round: what is
 * left has neither a side nor the mark of a start screen.
 */
const forParents = (Object.keys(ROUTES) as Route[]).filter(
  (route) => !rulesOf(route).side && !rulesOf(route).isStart,
);
test('whatever wants it there, no screen of the parents’ side comes before a child alone', () => {
  const { app, top, inView } = childAt('Router', 'KidHome', 'GodotWebView');
  for (const route of forParents)
    for (const way of ['navigate', 'push'] as const) {
      act(() => top()[way](route as 'Setting'));
      expect([route, inView(), topDialog(app)?.name]).toEqual([route, 'GodotWebView', 'ParentalGate']);
      // Clears the gate before the next round, so that each way of opening has to bring up its
      // own.
      act(() => closeDialog(app, 'ParentalGate'));
    }
  // Going back is asked about like any other move: `KidHome` lies beneath, and the child stays
  // where it is.
  act(() => top().goBack());
  expect(inView()).toBe('GodotWebView');
});

test('with a grown-up it does, who then is there; whoever opens the child’s side hands the device over', async () => {
  const { app, top, inView, grownUpAnswers } = childAt('Router', 'KidHome', 'KidHome2');
  act(() => top().goBack());
  expect(inView()).toBe('KidHome2');
  grownUpAnswers();
  // Lets pending promises settle inside `act`, so that the screen and `isParent` are read after
  // the move is done.
  await act(async () => undefined);
  expect([inView(), app.state.isParent]).toEqual(['KidHome', true]);
  act(() => top().navigate('ChildHome'));
  expect([inView(), app.state.isParent]).toEqual(['ChildHome', false]);
});
