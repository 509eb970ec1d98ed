import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appInCloud } from '../../testing/appInCloud';
import { createStore } from '../../ui/store';
import { Viewfinder } from './Viewfinder';

jest.mock('../../platform/Lens', () => {
  const { forwardRef, useEffect, useImperativeHandle } = jest.requireActual('react');
  return {
    Lens: forwardRef(function Lens({ onReady }: { onReady: () => void }, ref: unknown) {
      useEffect(onReady, []);
      useImperativeHandle(ref, () => ({ film: () => Promise.reject(new Error('nothing recorded')) }));
      return null;
    }),
  };
});

test('a film that came out empty can’t be handed in, but taken again', async () => {
  const { app, alerts } = appInCloud();
  const shot = createStore<string | undefined>(undefined);
  render(
    <Viewfinder app={app} language="english" facing="back" seconds={40} shot={shot} onClose={jest.fn()} />,
  );
  await act(async () => void fireEvent.press(screen.getByLabelText('Take it')));
  expect(alerts).toMatchObject([{ message: 'Nothing was recorded. Please try again.' }]);
  expect(screen.queryByText('Use it')).toBeNull();
  screen.getByLabelText('Take it');
});
