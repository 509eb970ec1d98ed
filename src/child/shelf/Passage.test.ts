/*
 * Runs Passage on fake timers, with views that report fixed boxes, to check that a reward star
 * outlives the picture's return to its card.
 */
import type { View } from 'react-native';
import type { CourseItemRecord } from '../../api/records';
import { Passage } from './Passage';

const placed = (width: number) =>
  ({ measureInWindow: (tell: (...box: number[]) => void) => tell(0, 0, width, width) }) as unknown as View;

test('a star goes on to its card though the picture is back there sooner', async () => {
  jest.useFakeTimers();
  const frog = { type: 'RESOURCE', ref_id: '7' } as CourseItemRecord;
  const passage = new Passage(() => undefined);
  Object.assign(passage.page, { current: placed(800) });
  passage.keepPlace(frog, placed(200));
  passage.grow(frog);
  await jest.advanceTimersByTimeAsync(1000);
  const landed = jest.fn();
  void passage.shrink(frog);
  void passage.reward(frog, landed);
  // Shrinking takes 350 ms, so the picture is gone by now; the star has no timer in Passage and
  // stays until its onLanded is called.
  await jest.advanceTimersByTimeAsync(500);
  expect(passage.picture).toBeUndefined();
  passage.star?.onLanded();
  expect(landed).toHaveBeenCalled();
  jest.useRealTimers();
});
