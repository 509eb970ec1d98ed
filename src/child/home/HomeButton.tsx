/*
 * Draws one button of the home and hands its drawer's name back when pressed, so a single
 * `onPress` can serve them all. The same name selects the text and, except for the parents, the
 * picture.
 */
import { StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius } from '../../ui/theme';
import { childPictures } from '../pictures';
import { childTexts } from '../texts';

/** What comes in from a side of the home. */
export type DrawerName = 'parents' | 'medals' | 'activities';

/**
 * `as const` keeps the values as literal keys of the texts. A new drawer needs an entry here, or
 * `nameOf` no longer compiles.
 */
const TEXTS = { parents: 'parentMenu', medals: 'achievements', activities: 'activities' } as const;
export const nameOf = (app: App, drawer: DrawerName): string => say(app, childTexts, TEXTS[drawer]);
/**
 * The parents have no entry: the button takes their case first, which narrows `opens` to these two
 * keys.
 */
const PICTURES = { medals: childPictures.medal, activities: childPictures.game };

interface Props {
  app: App;
  opens: DrawerName;
  onPress: (drawer: DrawerName) => void;
}
/** Children know it by its picture, grown-ups by its name. */
export function HomeButton({ app, opens, onPress }: Props) {
  // Also the label of the buttons that show a picture alone.
  const text = nameOf(app, opens);
  return (
    <Tap label={text} give={1.2} onPress={() => onPress(opens)} style={styles.button}>
      {opens === 'parents' ? (
        <>
          <Icon name="parents" size={24} color={colors.greenDark} />
          <Txt bold kind="tiny" lines={1} color={colors.greenDark}>
            {text}
          </Txt>
        </>
      ) : (
        <Picture source={PICTURES[opens]} fit="contain" style={styles.picture} />
      )}
    </Tap>
  );
}
/**
 * The height is fixed but the width is a minimum, so a longer name widens the button.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: childTouch,
    height: childTouch,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: radius.l,
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
  picture: { width: 48, height: 48 },
});
