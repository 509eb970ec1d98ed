import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { fingersAt } from '../../testing/hands';
import { layOut } from '../../testing/layOut';
import { Pager } from '../../ui/Pager';
import { ZoomablePicture } from './ZoomablePicture';

jest.mock('../../platform/touches', () => ({
  ...jest.requireActual('../../platform/touches'),
  boxOf: () => ({ x: 0, y: 0, width: 390, height: 600 }),
}));

test('a finger on a picture turns the page, unless two have drawn it closer', () => {
  const pager = (page: number) => (
    <Pager count={2} page={page} onTurn={jest.fn()} draw={() => <ZoomablePicture address="a.png" />} />
  );
  render(pager(0));
  layOut();
  const [window] = screen.UNSAFE_getAllByType(View).filter(({ props }) => props.onResponderGrant);
  const touch = (what: string, ...places: [number, number][]) =>
    fireEvent(window, `responder${what}`, fingersAt(...places));
  const turns = () => screen.UNSAFE_getByType(ScrollView).props.scrollEnabled;
  // Android holds back what lies around a view that answers with true.
  expect([touch('Grant', [200, 300]), turns()]).toEqual([false, true]);

  touch('Start', [200, 300], [220, 300]);
  expect(turns()).toBe(false);
  touch('Move', [180, 300], [240, 300]);
  touch('Release', [180, 300]);
  expect([touch('Grant', [200, 300]), turns()]).toEqual([true, false]);
  screen.rerender(pager(1));
  expect(turns()).toBe(true);
});
