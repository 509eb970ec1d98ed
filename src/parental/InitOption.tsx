/*
 * Shows three cards on the home screen and takes the person to the area they press. A table holds
 * each card's text, colours and action; the component only draws it. A press goes through
 * closeDialog first, which is handed the card's action to run. Two of the actions end in the same
 * helper, which turns the screen before it navigates, while the parents' one goes on to a question
 * instead.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { whileBusy } from '../app/busy';
import { noteCompany } from '../app/company';
import { askForParent } from '../app/firstQuestions';
import { closeDialog } from '../app/openDialogs';
import { pause } from '../app/pause';
import type { Route } from '../app/routes';
import { say } from '../app/talk';
import { waits } from '../app/waits';
import { screen } from '../platform/screen';
import { Layer } from '../ui/Layer';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { useShape } from '../ui/shape';
import { Tap } from '../ui/Tap';
import { TapSound } from '../ui/TapSound';
import { Txt } from '../ui/Txt';
import { colors, space } from '../ui/theme';
import { type ParentalText, parentalTexts } from './texts';

/**
 * Merges one more key into the interface of that module, so the dialog's name is typed there;
 * object means that it asks for no particular props.
 */
declare module '../app/openDialogs' {
  interface DialogProps {
    InitOption: object;
  }
}

/**
 * The lock comes before the pause, so the screen has that time to turn before the route opens.
 */
async function openAcross(app: App, route: Route): Promise<void> {
  screen.lock('landscape');
  await whileBusy(app, pause(waits.toChildSide));
  app.state.navigator?.navigate(route);
}
/**
 * The cards appear in this order. Each text is also the React key, so no two entries may share
 * one.
 */
const AREAS: { text: ParentalText; color: string; ground: string; open: (app: App) => Promise<void> }[] = [
  { text: 'challenge', color: '#f79610', ground: '#fdeacf', open: (app) => openAcross(app, 'GodotWebView') },
  {
    text: 'childMode',
    color: '#88bf40',
    ground: '#e7f2d9',
    // Each step waits for the one before: if noting 'N' fails, ChildHome doesn't open.
    open: async (app) => {
      await noteCompany(app, 'N');
      app.setState({ isParent: false });
      await openAcross(app, 'ChildHome');
    },
  },
  {
    text: 'parentMode',
    color: '#24c6b6',
    ground: '#d3f4f0',
    // Unlike the child's card, this neither sets isParent here nor locks the screen.
    open: async (app) => {
      await noteCompany(app, 'Y');
      await askForParent(app);
    },
  },
];

/** Once after each sign-in: where does the child want to learn? */
export function InitOption({ app }: { app: App }) {
  const text = (key: ParentalText) => say(app, parentalTexts, key);
  const shape = useShape();
  // Lying across, the cards stand in a row and the heading is left out; otherwise they stack below
  // it.
  const isAcross = shape.endsWith('Across');
  // This return must stay below useShape, since hooks have to run in the same order on every
  // render.
  if (app.state.currentScreen !== 'KidHome') return null;
  return (
    <TapSound.Provider value="tap">
      <Layer veil="rgba(0,0,0,0.65)">
        {!isAcross && (
          <Txt bold kind="title" color={colors.white}>
            {text('chooseArea')}
          </Txt>
        )}
        <View style={isAcross && styles.row}>
          {AREAS.map(({ text: name, color, ground, open }) => (
            <Tap
              key={name}
              label={text(name)}
              onPress={() => closeDialog(app, 'InitOption', () => void open(app))}
              style={[styles.card, { borderColor: color, backgroundColor: ground }]}
            >
              <Picture source={pictures.fourAnimals} fit="contain" style={styles.picture} />
              <Txt bold kind="large" center lines={4}>
                {text(name)}
              </Txt>
            </Tap>
          ))}
        </View>
      </Layer>
    </TapSound.Provider>
  );
}
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  card: {
    borderWidth: 8,
    borderTopLeftRadius: 20,
    borderBottomRightRadius: 20,
    borderTopRightRadius: 60,
    borderBottomLeftRadius: 60,
    padding: space.m,
    margin: space.s,
    maxWidth: 300,
  },
  picture: { width: 160, height: 120 },
});
