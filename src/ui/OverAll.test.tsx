import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OverAll, OverAllHost, useBelow } from './OverAll';

jest.unmock('./OverAll');

const Home = () => <Text {...useBelow()}>Home</Text>;

test('a question lies over the window of a screen, whichever came first; only the uppermost can be read aloud', () => {
  const draw = (hasSheet: boolean, hasQuestion: boolean) => (
    <>
      <Home />
      <OverAll isShown={hasSheet} isOverScreens={false}>
        <Text>Sheet</Text>
      </OverAll>
      <OverAllHost />
      <OverAll isShown={hasQuestion} isOverScreens={true}>
        <Text>Question</Text>
      </OverAll>
    </>
  );
  const heard = () =>
    screen.queryAllByText(/./, { includeHiddenElements: false }).map(({ children }) => children[0]);
  const all = () =>
    screen.queryAllByText(/./, { includeHiddenElements: true }).map(({ children }) => children[0]);
  jest.useFakeTimers();
  render(draw(false, true));
  screen.rerender(draw(true, true));
  act(() => void jest.advanceTimersByTime(1000));
  expect(all()).toEqual(['Home', 'Sheet', 'Question']);
  expect(heard()).toEqual(['Question']);
  screen.rerender(draw(true, false));
  expect(heard()).toEqual(['Sheet']);
  screen.rerender(draw(false, false));
  expect(heard()).toEqual(['Home']);
  expect(all()).toEqual(['Home']);
});
