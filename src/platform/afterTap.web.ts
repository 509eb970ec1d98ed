let isDown = false;
const follow = ({ type }: Event): void => {
  isDown = type === 'mousedown';
};
for (const type of ['mousedown', 'mouseup']) addEventListener(type, follow, true);

/** Browsers take the keyboard away while a tap is still on its way: what moves now would not be there any more for it. */
export function afterTap(then: () => void): void {
  if (isDown) addEventListener('mouseup', () => setTimeout(then), { capture: true, once: true });
  else then();
}
