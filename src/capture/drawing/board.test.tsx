/*
 * Checks through a mounted `DragAndDrop` that a drawing comes back for the same child and lesson,
 * and that its paper keeps the ratio it was begun with. Each test calls `memoryFiles` once before
 * several mounts, so that a later mount can find what an earlier one stored.
 */
import { act, screen } from '@testing-library/react-native';
import { layOut } from '../../testing/layOut';
import { memoryFiles } from '../../testing/memoryFiles';
import { onStage } from '../../testing/onStage';
import { DragAndDrop } from '../DragAndDrop';
import type { Board } from './Board';

afterEach(() => jest.restoreAllMocks());

/** The white paper that a child finds for a lesson. */
async function paperOf(child: string, resourceId: string, size?: { width: number; height: number }) {
  const { opened } = onStage(DragAndDrop, { resourceId }, {}, ({ signInAs }) => signInAs(child));
  layOut(size);
  // Lets promises that are already under way go on before the board is looked at.
  await act(() => new Promise(setImmediate));
  const { current: board } = (opened.current as unknown as { board: { current: Board } }).board;
  const { sketch } = board;
  // `isDrawn` and `ratio` are read once, here; `draw` doesn't renew them, so the first test mounts
  // again to look.
  return {
    isDrawn: sketch.isDrawn,
    ratio: board.state.sheet?.ratio,
    async draw() {
      const ink = { strokeColor: 'red', strokeWidth: 3, fillColor: 'transparent' };
      act(() => {
        sketch.begin('polyline', ink, [{ x: 1, y: 1 }]);
        sketch.end();
      });
      await act(() => new Promise(setImmediate));
    },
  };
}

test('what a child has begun to draw stays on its own paper, and on that of its lesson', async () => {
  memoryFiles();
  const isDrawn = async (child: string, resourceId: string) => {
    screen.unmount();
    return (await paperOf(child, resourceId)).isDrawn;
  };
  await (await paperOf('mei', 'frog')).draw();
  // Another child, another lesson, then the same pair again, one mount after the other.
  expect([await isDrawn('yan', 'frog'), await isDrawn('mei', 'whale'), await isDrawn('mei', 'frog')]).toEqual(
    [false, false, true],
  );
});

test('a drawing keeps its shape on a device that was turned meanwhile', async () => {
  memoryFiles();
  const upright = await paperOf('mei', 'frog', { width: 400, height: 800 });
  await upright.draw();
  screen.unmount();
  const across = await paperOf('mei', 'frog', { width: 800, height: 400 });
  // The first window gives 400 / 800 = 0.5; the shape of the second would be 800 / 400 = 2.
  expect([upright.ratio, across.ratio]).toEqual([0.5, 0.5]);
});
