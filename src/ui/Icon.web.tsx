/*
 * Draws an icon as inline SVG from drawings imported with the code, so that it never has to wait
 * for one.
 */
import type { IconProps } from './Icon';
import { icons } from './icons';

export type { IconName } from './icons';

/** The browser draws these itself. */
export function Icon({ name, size = 24, color = '#000' }: IconProps) {
  const { solid, tint } = icons[name];
  return (
    <svg aria-hidden width={size} height={size} viewBox="0 0 256 256" fill={color} style={{ flexShrink: 0 }}>
      {tint && <path d={tint} opacity={0.25} />}
      <path d={solid} />
    </svg>
  );
}
