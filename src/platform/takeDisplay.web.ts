/** A page in a frame may fill the display by itself, and would hide whatever comes up in the app. */
export function takeDisplay(): void {
  if (document.fullscreenElement) document.exitFullscreen().catch(() => undefined);
}
