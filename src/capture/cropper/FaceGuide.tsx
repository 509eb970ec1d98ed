import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '../../ui/vector';

/** Where a face should be. */
export const FaceGuide = ({ side }: { side: number }) => (
  <View style={styles.area}>
    <Svg width={side} height={side} viewBox="0 0 100 100">
      <Path d="M0 0H100V100H0Z" fill="#46505c" />
      <Path
        d="M50 18C66 18 72 31 70 46C68 60 60 69 50 69C40 69 32 60 30 46C28 31 34 18 50 18ZM8 100C10 84 25 78 38 75Q50 82 62 75C75 78 90 84 92 100Z"
        fill="#8b97a5"
      />
    </Svg>
  </View>
);

/** The corners of what will be seen; all around it is dark. */
export const FaceFrame = ({ side }: { side: number }) => (
  <View style={styles.area}>
    <View style={styles.veil}>
      <Svg width={side} height={side} viewBox="0 0 100 100">
        <Path
          d="M0.5 12.5V0.5H12.5M87.5 0.5H99.5V12.5M99.5 87.5V99.5H87.5M12.5 99.5H0.5V87.5"
          fill="none"
          stroke="#fff"
          strokeWidth={1}
        />
      </Svg>
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // A border so wide that it reaches beyond every display. An iPhone would paint it all on a picture unless it clips.
  veil: { flexShrink: 0, overflow: 'hidden', borderWidth: 2000, borderColor: 'rgba(0,0,0,0.5)' },
});
