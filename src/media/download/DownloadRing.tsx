import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { shapeOf } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { Circle, Svg } from '../../ui/vector';

/** The ring of a film, and that of a sound. */
export const RING_COLORS = { video: 'rgba(66,134,244,1)', audio: 'rgba(87,194,68,1)' } as const;
const LINE = 5;

interface Props {
  /** From 0 to 100. */
  percent: number;
  color?: string;
}
/** Lies over its surroundings while something is fetched, and fills as that comes in. */
export function DownloadRing({ percent, color = RING_COLORS.video }: Props) {
  const { width, height } = useWindowDimensions();
  const size = Math.floor(width / (shapeOf(width, height) === 'phone' ? 4.5 : 8));
  const radius = (size - LINE) / 2;
  const length = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: LINE, fill: 'none' };
  return (
    <View style={styles.veil}>
      <View
        accessibilityRole="progressbar"
        accessibilityValue={{ min: 0, max: 100, now: percent }}
        style={styles.middle}
      >
        <View style={styles.ring}>
          <Svg width={size} height={size}>
            <Circle {...circle} stroke="#CCCCCC" />
            <Circle
              {...circle}
              stroke={color}
              strokeLinecap="round"
              strokeDasharray={[(length * percent) / 100, length]}
            />
          </Svg>
        </View>
        <Txt bold color={color} style={styles.text}>{`${percent}%`}</Txt>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  middle: { alignItems: 'center', justifyContent: 'center' },
  ring: { transform: [{ rotate: '-90deg' }] },
  text: { position: 'absolute', fontSize: 14 },
});
