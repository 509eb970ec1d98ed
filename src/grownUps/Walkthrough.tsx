/*
 * Draws an illustrated tour in which `Walkthrough` holds the one piece of shared state, the index
 * of the current page. The pager, the dots and the buttons all follow that index; a swipe changes
 * it through `onTurn`, a button through `setPage`. Each `Page` is told whether it is in view and
 * fades itself in or out accordingly. The back action, the skip button and the button on the last
 * page all leave through the same `close`.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { closeDialog } from '../app/openDialogs';
import { say } from '../app/talk';
import { dialogTexts } from '../app/texts/dialogs';
import { Button } from '../ui/Button';
import { Layer } from '../ui/Layer';
import { glide } from '../ui/motion';
import { Pager } from '../ui/Pager';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { Txt } from '../ui/Txt';
import { colors, radius, space } from '../ui/theme';
import { useWindow } from '../ui/window';
import { walkthroughTexts } from './walkthroughTexts';

/**
 * Taken from the list of pictures, which also yields the dots. A further picture therefore adds a
 * page, and that page needs a title and a description under its number.
 */
const PAGES = pictures.walkthrough.length;
const FADE = 150;

/**
 * Merges into the interface of another module, so the dialog's name is declared beside the dialog
 * itself. `object` asks for no particular prop.
 */
declare module '../app/dialogProps' {
  interface DialogProps {
    Walkthrough: object;
  }
}

/** Seven pages on the two modes; a swipe or a button turns them, and only the page at hand is seen. */
export function Walkthrough({ app }: { app: App }) {
  const { width, height } = useWindow();
  const [page, setPage] = useState(0);
  // On the last page the second button closes instead of counting on, so `page` can't be raised
  // past `PAGES - 1` there. The skip button turns invisible but keeps its place, or
  // `space-between` would move the other one across.
  const isLast = page === PAGES - 1;
  const close = () => closeDialog(app, 'Walkthrough');
  return (
    <Layer veil={colors.white} onBack={close}>
      <View style={styles.fill}>
        <Pager
          count={PAGES}
          page={page}
          onTurn={setPage}
          draw={(place, isInView) => (
            <Page app={app} number={place + 1} isInView={isInView} isUpright={height > width} />
          )}
        />
        <View style={styles.dots}>
          {pictures.walkthrough.map((_, place) => (
            <View key={`dot-${place.toString()}`} style={[styles.dot, place === page && styles.here]} />
          ))}
        </View>
        <View style={styles.buttons}>
          <Button
            kind="quiet"
            title={say(app, dialogTexts, 'skip')}
            onPress={close}
            disabled={isLast}
            style={isLast && styles.hidden}
          />
          <Button
            title={say(app, dialogTexts, isLast ? 'done' : 'next')}
            onPress={() => (isLast ? close() : setPage(page + 1))}
          />
        </View>
      </View>
    </Layer>
  );
}

interface PageProps {
  app: App;
  /**
   * Counts from 1, unlike the pager's places: place 0 is number 1, which reads `title1` and
   * `desc1` and takes picture 0.
   */
  number: number;
  isInView: boolean;
  isUpright: boolean;
}
function Page({ app, number, isInView, isUpright }: PageProps) {
  const text = (key: 'title' | 'desc') => say(app, walkthroughTexts, `${key}${number}`);
  // The ref keeps one value over all renders. It starts at 0, so the first page fades in like the
  // others.
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const fade = glide(opacity, isInView ? 1 : 0, FADE);
    fade.start();
    // Runs before the next fade and on unmount. When a page is turned back quickly, two animations
    // would otherwise pull at the same value.
    return () => fade.stop();
  }, [opacity, isInView]);
  // Upright, the picture stands above the words. Across, `row-reverse` puts it on the far side of
  // them although it comes first here.
  return (
    <Animated.View style={[styles.page, !isUpright && styles.across, { opacity }]}>
      <Picture
        source={pictures.walkthrough[number - 1]}
        fit="contain"
        style={isUpright ? styles.above : styles.beside}
      />
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.words}>
        <Txt
          accessibilityRole={isInView ? 'header' : undefined}
          bold
          kind="title"
          color={colors.greenDark}
          center={isUpright}
        >
          {text('title')}
        </Txt>
        <Txt center={isUpright}>{text('desc')}</Txt>
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignSelf: 'stretch' },
  page: { flex: 1, padding: space.xl, gap: space.l, justifyContent: 'center' },
  across: { flexDirection: 'row-reverse', alignItems: 'center' },
  // It makes room for the words first; what still doesn’t fit is scrolled to.
  above: { flexBasis: '42%', flexShrink: 1000, minHeight: 80, alignSelf: 'stretch' },
  beside: { width: '33%', height: '80%' },
  scroll: { flexGrow: 0, flexShrink: 1, maxWidth: 640, maxHeight: '100%', alignSelf: 'center' },
  words: { gap: space.m },
  dots: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: space.s, height: 20 },
  dot: { width: 8, height: 8, borderRadius: radius.round, backgroundColor: colors.off },
  here: { width: 14, height: 14, backgroundColor: colors.green },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', padding: space.m },
  hidden: { opacity: 0 },
});
