import { type IconName, useDrawing } from './icons/useDrawing';
import { Path, Svg } from './vector';

export type { IconName };

interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
}

export function Icon({ name, size = 24, color = '#000' }: IconProps) {
  const drawing = useDrawing(name);
  return (
    <Svg width={size} height={size} viewBox="0 0 256 256">
      {drawing?.tint && <Path d={drawing.tint} fill={color} opacity={0.25} />}
      {drawing && <Path d={drawing.solid} fill={color} />}
    </Svg>
  );
}
