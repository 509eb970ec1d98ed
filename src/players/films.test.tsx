import { act, fireEvent, screen } from '@testing-library/react-native';
import { onStage } from '../testing/onStage';
import { CourseIntroduction } from './CourseIntroduction';
import { SuccessivePlayer } from './SuccessivePlayer';

jest.mock('../media/EmbeddedVideoPlayer', () => ({ EmbeddedVideoPlayer: 'Player' }));

function playerIn({ UNSAFE_root }: ReturnType<typeof onStage>) {
  for (const view of UNSAFE_root.findAll(
    ({ type, props }: { type: unknown; props: { onLayout?: unknown } }) =>
      type === 'View' && Boolean(props.onLayout),
  ))
    fireEvent(view, 'layout', { nativeEvent: { layout: { width: 300, height: 400 } } });
  return UNSAFE_root.findAllByType('Player' as never)[0]?.props;
}

test('films follow each other, the same one twice too, and rest after the last', () => {
  const stage = onStage(SuccessivePlayer, {
    videos: ['/frog.mp4', '/frog.mp4', '/duck.mp4'],
    resourceName: 'Three',
  });
  const rewind = jest.fn();
  const seen = [0, 1, 2].map(() => {
    const { video, onEnd } = playerIn(stage);
    act(() => onEnd(rewind));
    return video;
  });
  expect([seen, rewind.mock.calls.length]).toEqual([['/frog.mp4', '/frog.mp4', '/duck.mp4'], 1]);
  fireEvent.press(screen.getByLabelText('1'));
  expect(playerIn(stage).video).toBe('/frog.mp4');
});

test.each([
  ['a home, that has no resource', undefined, 0],
  ['a resource', '7', 1],
])('an introduction opened from %s', async (_from, resourceId, noted) => {
  const { cloud, UNSAFE_root } = onStage(CourseIntroduction, { videos: [''], descs: ['Hello!'], resourceId });
  await act(() => new Promise<void>((done) => setTimeout(done, 50)));
  expect(screen.getByText('Hello!')).toBeTruthy();
  expect(UNSAFE_root.findAllByType('Player' as never)).toEqual([]);
  expect(cloud.seen.filter(({ path }) => path === '/main/set_log')).toHaveLength(noted);
});
