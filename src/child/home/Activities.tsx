/*
 * Stacks one picture button for each web game in the middle of the space and reports the chosen
 * one through onOpen; opening it is left to the caller. The pictures depend on the language in the
 * app's state.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { space } from '../../ui/theme';
import { childPictures } from '../pictures';
import { childTexts } from '../texts';

export type WebGame = 'coralcaper' | 'awardactivity';
/**
 * Shown from top to bottom in this order. Each name is also the key of its label in childTexts and
 * of its pictures in childPictures, so a new game needs both.
 */
const ACTIVITIES: WebGame[] = ['coralcaper', 'awardactivity'];

interface Props {
  app: App;
  /**
   * The pictures are 40 narrower: 360 gives 320, and 180 high at 16 to 9.
   */
  width: number;
  onOpen: (activity: WebGame) => void;
}
/** Web games that belong to no course. */
export const Activities = ({ app, width, onOpen }: Props) => (
  <View style={styles.cards}>
    {ACTIVITIES.map((activity) => (
      <Tap key={activity} label={say(app, childTexts, activity)} give={1.05} onPress={() => onOpen(activity)}>
        <Picture
          source={childPictures[activity][app.state.language]}
          ratio={16 / 9}
          style={{ width: width - 40 }}
        />
      </Tap>
    ))}
  </View>
);
const styles = StyleSheet.create({
  cards: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.l },
});
