import { renderHook } from '@testing-library/react-native';
import { useSteady } from './useSteady';

test('a film goes on though its address is signed anew, and gives way to another', () => {
  const { result, rerender } = renderHook(useSteady, { initialProps: 'https://host/frog.mp4?Expires=1' });
  rerender('https://host/frog.mp4?Expires=2');
  expect(result.current).toBe('https://host/frog.mp4?Expires=1');
  rerender('https://host/newt.mp4?Expires=2');
  expect(result.current).toBe('https://host/newt.mp4?Expires=2');
});
