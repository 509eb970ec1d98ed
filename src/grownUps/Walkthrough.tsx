import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { App } from '../app/App';
import { closeDialog } from '../app/openDialogs';
import { say } from '../app/talk';
import { dialogTexts } from '../app/texts/dialogs';
import { Button } from '../ui/Button';
import { Layer } from '../ui/Layer';
import { glide } from '../ui/motion';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { Txt } from '../ui/Txt';
import { colors, radius, space } from '../ui/theme';
import { walkthroughTexts } from './walkthroughTexts';

const PAGES = pictures.walkthrough.length;
const FADE = 150;

declare module '../app/dialogProps' {
  interface DialogProps {
    Walkthrough: object;
  }
}

/** Seven pages on the two modes; a swipe or a button turns them, and only the page at hand is seen. */
export function Walkthrough({ app }: { app: App }) {
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const pager = useRef<ScrollView>(null);
  const opacity = useRef(new Animated.Value(0)).current;
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [page, setPage] = useState(0);
  const [tall, setTall] = useState(0);
  const isLast = page === PAGES - 1;

  useEffect(() => {
    const fade = glide(opacity, 1, FADE);
    fade.start();
    return () => fade.stop();
  }, [opacity, page]);

  const turnTo = (next: number) => {
    if (next === page) return;
    opacity.setValue(0);
    setTimeout(() => setPage(next), FADE);
  };
  /** Comes to rest when no more word of the scrolling arrives; browsers don't say so themselves. */
  const swiped = (offset: number) => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => turnTo(Math.round(offset / width)), FADE);
  };
  const close = () => closeDialog(app, 'Walkthrough');
  const goOn = () => {
    if (isLast) return close();
    pager.current?.scrollTo({ x: (page + 1) * width, animated: true });
    turnTo(page + 1);
  };
  return (
    <Layer veil={colors.white} onBack={close}>
      <View style={[styles.fill, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          onLayout={({ nativeEvent }) => setTall(nativeEvent.layout.height)}
          scrollEventThrottle={64}
          onScroll={({ nativeEvent }) => swiped(nativeEvent.contentOffset.x)}
        >
          {pictures.walkthrough.map((picture, place) => (
            <Animated.View
              key={`page-${place.toString()}`}
              style={{ width, height: tall, opacity: place === page ? opacity : 0 }}
            >
              <Page app={app} picture={picture} number={place + 1} isUpright={height > width} />
            </Animated.View>
          ))}
        </ScrollView>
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
          <Button title={say(app, dialogTexts, isLast ? 'done' : 'next')} onPress={goOn} />
        </View>
      </View>
    </Layer>
  );
}

interface PageProps {
  app: App;
  picture: number | object;
  number: number;
  isUpright: boolean;
}
function Page({ app, picture, number, isUpright }: PageProps) {
  const text = (key: 'title' | 'desc') => say(app, walkthroughTexts, `${key}${number}`);
  return (
    <View style={[styles.page, !isUpright && styles.across]}>
      <Picture source={picture as number} fit="contain" style={isUpright ? styles.above : styles.beside} />
      <View style={styles.words}>
        <Txt bold kind="title" color={colors.greenDark} center={isUpright}>
          {text('title')}
        </Txt>
        <Txt>{text('desc')}</Txt>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignSelf: 'stretch' },
  page: { flex: 1, padding: space.xl, gap: space.l, justifyContent: 'center' },
  across: { flexDirection: 'row-reverse', alignItems: 'center' },
  above: { height: '42%', alignSelf: 'stretch' },
  beside: { width: '33%', height: '80%' },
  words: { gap: space.m, flexShrink: 1, maxWidth: 640, alignSelf: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: space.s, height: 20 },
  dot: { width: 8, height: 8, borderRadius: radius.round, backgroundColor: colors.off },
  here: { width: 14, height: 14, backgroundColor: colors.green },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', padding: space.m },
  hidden: { opacity: 0 },
});
