import { StyleSheet, View } from 'react-native';
import { Icon } from '../ui/Icon';
import { Txt } from '../ui/Txt';
import { colors, radius } from '../ui/theme';
import type { Progress } from './sections';

/** How much of a resource is done; the cup turns golden when it is won. */
export const ProgressCup = ({ done, total, isSubmitted, isWon }: Progress) => (
  <View style={styles.box}>
    <Icon name={isSubmitted ? 'cupDone' : 'cup'} size={24} color={isWon ? colors.orange : colors.off} />
    <Txt bold kind="tiny" color={isWon ? colors.orange : colors.black}>
      {`${done}/${total}`}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  box: {
    minWidth: 40,
    padding: 3,
    borderRadius: radius.s,
    backgroundColor: 'rgba(255,255,255,0.92)',
    alignItems: 'center',
  },
});
