import { type IconName, icons } from './icons';
import { Path, Svg } from './vector';

export type { IconName };

interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
}

export function Icon({ name, size = 24, color = '#000' }: IconProps) {
  const { solid, tint } = icons[name];
  return (
    <Svg width={size} height={size} viewBox="0 0 256 256">
      {tint && <Path d={tint} fill={color} opacity={0.25} />}
      <Path d={solid} fill={color} />
    </Svg>
  );
}
