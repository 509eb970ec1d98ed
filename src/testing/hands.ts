import { act, fireEvent, screen } from '@testing-library/react-native';

/** Touches what is called so as soon as it is there, and lets happen what follows at once. */
export async function press(label: string | RegExp): Promise<void> {
  fireEvent.press(await screen.findByLabelText(label));
  await act(() => new Promise(setImmediate));
}
export async function pressButton(name: string | RegExp): Promise<void> {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
}
/** Writes into the field that says so, and leaves it. */
export async function write(hint: string | RegExp, text: string): Promise<void> {
  const field = await screen.findByPlaceholderText(hint);
  fireEvent.changeText(field, text);
  fireEvent(field, 'blur');
}
