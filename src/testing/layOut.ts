import { fireEvent, screen } from '@testing-library/react-native';

type Found = { type: unknown; props: { onLayout?: unknown } };

/** For tests: every view is told its size, and so are those that have waited for that. */
export function layOut(layout = { width: 390, height: 600 }): void {
  const nativeEvent = { layout };
  for (let round = 0; round < 2; round++)
    for (const view of screen.UNSAFE_root.findAll(
      ({ type, props }: Found) => type === 'View' && Boolean(props.onLayout),
    ))
      fireEvent(view, 'layout', { nativeEvent });
}
