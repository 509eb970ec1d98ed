/*
 * Checks that useSteady holds on to the first address while only its signature changes, and lets
 * go once the path itself is another.
 */
import { renderHook } from '@testing-library/react-native';
import { useSteady } from './useSteady';

test('a paper stays though its address is signed anew, and gives way to another', () => {
  const { result, rerender } = renderHook(useSteady, { initialProps: 'https://host/frog.pdf?Expires=1' });
  rerender('https://host/frog.pdf?Expires=2');
  expect(result.current).toBe('https://host/frog.pdf?Expires=1');
  rerender('https://host/newt.pdf?Expires=2');
  expect(result.current).toBe('https://host/newt.pdf?Expires=2');
});
