import Svg, { Path } from 'react-native-svg';
import { type IconName, icons } from './icons';

export type { IconName };

interface Props {
  name: IconName;
  size?: number;
  color?: string;
}

export function Icon({ name, size = 24, color = '#000' }: Props) {
  const { solid, tint } = icons[name];
  return (
    <Svg width={size} height={size} viewBox="0 0 256 256">
      {tint && <Path d={tint} fill={color} opacity={0.25} />}
      <Path d={solid} fill={color} />
    </Svg>
  );
}
