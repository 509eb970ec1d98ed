import { renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent } from 'react-native';
import type { DrawnRows } from './DrawnRows';
import { useSteadyRow } from './useSteadyRow';

test('a row stays in view through a turn, also where Android tells a width to other decimals while a list scrolls', async () => {
  const drawn = { firstInView: () => 7, offsetOf: (row: number) => row * 100 } as DrawnRows;
  const scrollTo = jest.fn();
  const { result, rerender } = await renderHook(
    ({ columns }: { columns: number }) => useSteadyRow(() => drawn, [columns], scrollTo),
    { initialProps: { columns: 3 } },
  );
  result.current.resize(491.8095397949219);
  result.current.follow({ layoutMeasurement: { width: 491.80950927734375 } } as NativeScrollEvent);
  await rerender({ columns: 2 });
  expect(scrollTo).toHaveBeenLastCalledWith(700);
});
