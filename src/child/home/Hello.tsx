/*
 * One effect drives the whole greeting: it starts the reveal, has the words spoken and sets the
 * timer that sends the bear down again.
 */
import { useContext, useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import { sayAloud } from '../../app/aloud';
import { say } from '../../app/talk';
import { waits } from '../../app/waits';
import { useReveal } from '../../ui/Reveal';
import { Waver } from '../../ui/Waver';
import { Ends } from '../../ui/window';
import { childTexts } from '../texts';

interface Props {
  app: App;
  /** Of the page. */
  width: number;
  height: number;
}
/** The first that a child sees: the bear comes up from the hill, waves and says hello. */
export function Hello({ app, width, height }: Props) {
  const reveal = useReveal();
  const { bottom } = useContext(Ends);
  // The tighter side decides: a page of 400 by 800 gives min(496, 320) = 320, one of 800 by 400
  // gives min(248, 640) = 248.
  const size = Math.min(height * 0.62, width * 0.8);
  // A change of `app` or `reveal` greets again, so `reveal` has to stay the same object from
  // render to render.
  useEffect(() => {
    reveal.move(true);
    sayAloud(app, say(app, childTexts, 'letsPlay'));
    const going = setTimeout(() => reveal.move(false), waits.bearStays);
    // Without this the timer would still move the reveal after the page has gone.
    return () => clearTimeout(going);
  }, [app, reveal]);
  if (!reveal.isShown) return null;
  return (
    <Animated.View
      style={[styles.bear, { bottom: -bottom, transform: [{ translateY: reveal.from(size, size * 0.08) }] }]}
    >
      <Waver friend="bear" height={size} seconds={0.9} />
    </Animated.View>
  );
}
const styles = StyleSheet.create({
  bear: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
});
