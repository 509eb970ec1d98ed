import { StyleSheet, View } from 'react-native';
import { CornerCross } from '../../ui/CloseButton';
import { waitWord } from '../../ui/closeWord';
import { Ring } from '../../ui/Ring';
import { shapeOf } from '../../ui/shape';
import { useStore } from '../../ui/store';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';

/** The ring of a film, and that of a sound. */
export const RING_COLORS = { video: 'rgba(66,134,244,1)', audio: 'rgba(87,194,68,1)' } as const;
const LINE = 5;

interface Props {
  /** From 0 to 100. */
  percent: number;
  color?: string;
  /** Whoever doesn't want to wait ends it. */
  onLeave?: () => void;
}
/** Lies over its surroundings while something is fetched, and fills as that comes in. */
export function DownloadRing({ percent, color = RING_COLORS.video, onLeave }: Props) {
  const { width, height } = useWindow();
  const size = Math.floor(width / (shapeOf(width, height) === 'phone' ? 4.5 : 8));
  return (
    <View style={styles.veil}>
      <View
        accessibilityRole="progressbar"
        accessibilityLabel={useStore(waitWord)}
        accessibilityValue={{ min: 0, max: 100, now: percent }}
        style={styles.ground}
      >
        <Ring size={size} line={LINE} percent={percent} color={color}>
          <Txt bold>{`${percent}%`}</Txt>
        </Ring>
      </View>
      {onLeave && <CornerCross top={space.m} right={space.m} onPress={onLeave} />}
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
  ground: { padding: space.s, borderRadius: radius.round, backgroundColor: colors.white },
});
