import { StyleSheet, View } from 'react-native';
import { Screen, type ScreenProps } from '../app/Screen';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { Txt } from '../ui/Txt';
import { colors, space } from '../ui/theme';

/** Stands in the place of a screen that the app doesn't have yet. */
export class NotBuiltYet extends Screen {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.name });

  render() {
    return (
      <View style={styles.page}>
        <Picture source={pictures.bearThinking} fit="contain" style={styles.bear} />
        <Txt bold kind="title" center>
          {this.navigation.name}
        </Txt>
      </View>
    );
  }
}
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    backgroundColor: colors.ground,
  },
  bear: { width: 160, height: 160 },
});
