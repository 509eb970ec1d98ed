/*
 * Draws each slice as a whole circle whose dash pattern shows one arc, placed by the running sum
 * of those before it.
 */
import type { ReactNode } from 'react';
import { Round } from './Round';
import { Circle } from './vector';

interface Props {
  size: number;
  line: number;
  slices: readonly { color: string; amount: number }[];
  children?: ReactNode;
}
const GAP = 2;

/** Parts of a whole, each as long as its share, around whatever stands in the middle. */
export function Donut({ size, line, slices, children }: Props) {
  const radius = (size - line) / 2;
  const length = 2 * Math.PI * radius;
  // With no slices or only zeros, 1 avoids a division by zero.
  const whole = slices.reduce((sum, { amount }) => sum + amount, 0) || 1;
  const gap = slices.length > 1 ? GAP : 0;
  let start = 0;
  const drawing = slices.map(({ color, amount }, place) => {
    const long = (length * amount) / whole;
    // Amounts 1 and 3 on a length of 100: the second arc starts at 25, so its offset is -25 and
    // its dash 75 - 2 = 73.
    const offset = -start;
    start += long;
    return (
      <Circle
        key={place}
        cx={size / 2}
        cy={size / 2}
        r={radius}
        fill="none"
        stroke={color}
        strokeWidth={line}
        strokeDasharray={[Math.max(0, long - gap), length]}
        strokeDashoffset={offset}
      />
    );
  });
  return (
    <Round size={size} drawing={drawing}>
      {children}
    </Round>
  );
}
