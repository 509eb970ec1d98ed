/*
 * Asks where the child wants to learn and leads there. A tap on a card runs enter, which blocks
 * further taps, shows a spinner on the card, awaits the area's own open and only then closes the
 * dialog. The two areas for children go through openForChild; the one for parents notes the
 * company and asks for a parent instead. The rest works out sizes, as the cards stand in a row
 * across and in a column upright.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { whileBusy } from '../app/busy';
import { closeDialog } from '../app/openDialogs';
import { pause } from '../app/pause';
import { rulesOf } from '../app/routes';
import { checkUseGodot } from '../app/session';
import { say } from '../app/talk';
import { waits } from '../app/waits';
import { screen } from '../platform/screen';
import { Layer } from '../ui/Layer';
import { grown } from '../ui/letters';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { Spinner } from '../ui/Spinner';
import { useShape } from '../ui/shape';
import { Tap } from '../ui/Tap';
import { TapSound } from '../ui/TapSound';
import { Txt } from '../ui/Txt';
import { space } from '../ui/theme';
import { VeilTitle } from '../ui/VeilTitle';
import { useWindow } from '../ui/window';
import { noteCompany } from './company';
import { askForParent } from './firstQuestions';
import { parentalTexts } from './texts';

/**
 * Adds this dialog's name to the shared DialogProps by declaration merging, so dialogProps needn't
 * import anything from here.
 */
declare module '../app/dialogProps' {
  interface DialogProps {
    InitOption: object;
  }
}

/** Nobody is with the child from now on: whatever else wants to open asks for a grown-up. */
async function openForChild(app: App, route: 'ChildHome' | 'GodotWebView'): Promise<void> {
  app.setState({ isParent: false });
  // Awaited before the screen is locked and changed. The way to GodotWebView notes nothing.
  if (route === 'ChildHome') await noteCompany(app, 'N');
  // Locked ahead of the pause, which leaves the screen time to turn before the next route comes.
  screen.lock('landscape');
  await whileBusy(app, pause(waits.toChildSide));
  app.state.navigator?.navigate(route);
}
interface Area {
  name: keyof typeof pictures.areas;
  color: string;
  ground: string;
  open: (app: App) => Promise<void>;
}
/**
 * The cards appear in this order. `name` serves as the key of both the picture and the words, and
 * 'challenge' is left out unless checkUseGodot allows it.
 */
const AREAS: Area[] = [
  {
    name: 'challenge',
    color: '#f79610',
    ground: '#fdeacf',
    open: (app) => openForChild(app, 'GodotWebView'),
  },
  {
    name: 'childMode',
    color: '#88bf40',
    ground: '#e7f2d9',
    open: (app) => openForChild(app, 'ChildHome'),
  },
  {
    name: 'parentMode',
    color: '#24c6b6',
    ground: '#d3f4f0',
    open: async (app) => {
      await noteCompany(app, 'Y');
      askForParent(app);
    },
  },
];

/** The mode in brackets begins a line: Chinese words would be broken anywhere. */
const inLines = (name: string): string => name.replace(' (', '\n(');

/** In points: of the question over the cards. */
const QUESTION = 90;

/** Once after each sign-in: where does the child want to learn? */
export function InitOption({ app }: { app: App }) {
  const { width, height } = useWindow();
  const isAcross = useShape().endsWith('Across');
  const [chosen, setChosen] = useState<Area>();
  // A ref changes at once, while `chosen` changes only with the next render; a second tap before
  // that would still find the cards enabled.
  const isTaken = useRef(false);
  /** The question stays until what has been chosen is there: nobody gets at the home behind it meanwhile. */
  const enter = async (area: Area) => {
    // Two fingers may have touched two cards.
    if (isTaken.current) return;
    isTaken.current = true;
    setChosen(area);
    await area.open(app);
    closeDialog(app, 'InitOption');
  };
  // Stands below the hooks because React needs the same hooks in the same order on each render.
  if (rulesOf(app.state.currentScreen).isSignIn) return null;
  // Across, a row is 1.5 sides high plus its padding, so the height left under the question is
  // divided by 1.5. A window of 800 by 400 gives the smaller of 200 and 206.7, so 200; an upright
  // one of 400 by 800 gives 800 / 6, about 133.
  const side = isAcross ? Math.min(width / 4, (height - QUESTION) / 1.5) : height / 6;
  // What is left for each card after the padding at both ends and the two gaps. It reckons with
  // three cards even when only two are shown.
  const widest = (width - 2 * (space.l + space.xl)) / AREAS.length;
  // Tall cards widen for enlarged letters but never beyond `widest`, or the row would overflow.
  // Wide ones only have a least height, so long words can stretch them; at 400 by 800 the width is
  // 360, since 3.2 sides would be about 427.
  const card = isAcross
    ? [styles.tall, { width: Math.min(widest, Math.max(side, grown(110))) }]
    : [styles.wide, { width: Math.min(width * 0.9, Math.max(side * 3.2, 300)), minHeight: side }];
  const shorter = Math.min(width, height);
  const words = shorter < 380 ? 'body' : shorter < 600 ? 'large' : 'title';
  const picture = side * (isAcross ? 0.84 : 0.8);
  return (
    <TapSound.Provider value="tap">
      <Layer>
        <VeilTitle text={say(app, parentalTexts, 'chooseArea')} />
        <View style={[styles.cards, isAcross && [styles.row, { height: side * 1.5 + 2 * space.l }]]}>
          {AREAS.filter(({ name }) => name !== 'challenge' || checkUseGodot(app)).map((area) => {
            const { name, color, ground } = area;
            // The other cards turn invisible but keep their room, so the chosen one doesn't move.
            const isOther = chosen !== undefined && area !== chosen;
            return (
              <Tap
                key={name}
                label={say(app, parentalTexts, name)}
                disabled={chosen !== undefined}
                onPress={() => void enter(area)}
                style={[
                  styles.card,
                  card,
                  { borderColor: color, backgroundColor: ground },
                  isOther && styles.other,
                ]}
              >
                <Picture
                  source={pictures.areas[name]}
                  fit="contain"
                  style={[isAcross && styles.picture, { width: picture, height: picture }]}
                />
                {area === chosen ? (
                  <Spinner />
                ) : (
                  <Txt bold kind={words} center={isAcross} lines={4} style={!isAcross && styles.label}>
                    {inLines(say(app, parentalTexts, name))}
                  </Txt>
                )}
              </Tap>
            );
          })}
        </View>
      </Layer>
    </TapSound.Provider>
  );
}
const styles = StyleSheet.create({
  cards: { padding: space.l, gap: space.l },
  row: { flexShrink: 1, flexDirection: 'row', gap: space.xl },
  card: {
    borderWidth: 8,
    borderTopLeftRadius: 20,
    borderBottomRightRadius: 20,
    borderTopRightRadius: 60,
    borderBottomLeftRadius: 60,
    alignItems: 'center',
  },
  tall: { justifyContent: 'space-evenly', padding: space.s },
  wide: { flexDirection: 'row', paddingHorizontal: space.m, paddingVertical: space.xs, gap: space.s },
  // In a low window, or with long words, it leaves them the room.
  picture: { flexShrink: 1, minHeight: 0 },
  label: { flexShrink: 1 },
  other: { opacity: 0 },
});
