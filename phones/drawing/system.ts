import type { Os } from '../../e2e/devices';
import type { Held } from '../held';

const SIGNS = {
  back: '<path d="M15 5 5 12l10 7z"/>',
  home: '<circle cx="12" cy="12" r="7"/>',
  all: '<rect x="6" y="6" width="12" height="12" rx="2"/>',
};

/** What the system lays over every app: an island and a line, or the time and three buttons. */
export function systemOf(os: Os, { width, height, insets: { top, right, bottom, left } }: Held): string {
  const isAcross = width > height;
  const time =
    top > 0 ? `<div class="system" style="left:${left + 24}px;top:${top / 2 - 8}px">9:41</div>` : '';
  if (os === 'ios') {
    const island = isAcross
      ? 'left:11px;top:50%;width:37px;height:125px'
      : 'left:50%;top:8px;width:125px;height:37px';
    const hasIsland = Math.max(top, left) > 40;
    return [
      time,
      hasIsland &&
        `<div style="${island};border-radius:19px;background:black;translate:${isAcross ? '0 -50%' : '-50%'}"></div>`,
      bottom > 0 &&
        `<div class="system" style="left:50%;bottom:8px;width:139px;height:5px;border-radius:3px;background:currentColor;translate:-50%"></div>`,
    ]
      .filter(Boolean)
      .join('');
  }
  if (right === 0 && bottom === 0) return time;
  const edge =
    right > 0
      ? `right:0;top:0;width:${right}px;height:100%;flex-direction:column-reverse`
      : `left:0;bottom:0;width:100%;height:${bottom}px`;
  const buttons = Object.values(SIGNS).map(
    (sign) => `<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2">${sign}</svg>`,
  );
  return `${time}<div class="system buttons" style="${edge}">${buttons.join('')}</div>`;
}
