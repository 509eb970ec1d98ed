import type { ReactNode } from 'react';
import { Round } from './Round';
import { Circle } from './vector';

interface Props {
  size: number;
  line: number;
  /** From 0 to 100. */
  percent: number;
  color: string;
  /** The part that isn't filled yet. */
  ground?: string;
  children?: ReactNode;
}
/** A ring that fills from the top, around whatever stands in its middle. */
export function Ring({ size, line, percent, color, ground = '#CCCCCC', children }: Props) {
  const radius = (size - line) / 2;
  const length = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: line, fill: 'none' };
  const drawing = (
    <>
      <Circle {...circle} stroke={ground} />
      <Circle
        {...circle}
        stroke={color}
        strokeLinecap="round"
        strokeDasharray={[(length * percent) / 100, length]}
      />
    </>
  );
  return (
    <Round size={size} drawing={drawing}>
      {children}
    </Round>
  );
}
