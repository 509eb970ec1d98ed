import { act, fireEvent, screen } from '@testing-library/react-native';

/** Lets happen what follows at once; what a button asks may wait for its answer. */
async function touch(found: ReturnType<typeof screen.getByText>): Promise<void> {
  fireEvent.press(found);
  await act(() => new Promise(setImmediate));
}
/** Touches what is called so as soon as it is there. */
export const press = async (label: string | RegExp): Promise<void> =>
  touch(await screen.findByLabelText(label));
export const pressButton = async (name: string | RegExp): Promise<void> =>
  touch(await screen.findByRole('button', { name }));
/** Writes into the field that says so, and leaves it. */
export async function write(hint: string | RegExp, text: string): Promise<void> {
  const field = await screen.findByPlaceholderText(hint);
  fireEvent.changeText(field, text);
  fireEvent(field, 'blur');
}

let time = 0;
/** What views are told of fingers on the display. */
export function fingersAt(...places: [x: number, y: number][]) {
  const touches = places.map(([pageX, pageY], identifier) => ({ identifier, pageX, pageY }));
  const touchHistory = { touchBank: [], numberActiveTouches: 0, mostRecentTimeStamp: ++time };
  return { nativeEvent: { ...touches.at(-1), touches, changedTouches: touches }, touchHistory };
}
