interface Wish {
  accept: string;
  multiple?: boolean;
  /** Phones open their camera at once, towards what is around or the one who holds it. */
  capture?: 'environment' | 'user';
}
/** Opens the window in which the device's files are chosen, right after a tap; gives none when it was left. */
export function chooseFiles(wish: Wish): Promise<File[]> {
  const input = Object.assign(document.createElement('input'), { type: 'file', hidden: true }, wish);
  // Safari may forget one that stands nowhere, and with it what is chosen.
  document.body.append(input);
  const choosing = new Promise<File[]>((done) => {
    input.oncancel = () => done([]);
    input.onchange = () => done([...(input.files ?? [])]);
    input.click();
  });
  return choosing.finally(() => input.remove());
}
