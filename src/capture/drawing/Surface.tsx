/*
 * Draws a sheet and the marks of a sketch, fitted into the window that the layout gives. The size
 * of that window is kept in state and also told to the hand, whose handlers sit on the outer view
 * and whose transform moves the inner one. Finished marks and the one being drawn come from two
 * stores and are drawn in two stacked layers, so a growing mark redraws just the upper one.
 */
import { memo, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import type { Size } from '../../media/viewers/zoom';
import { onSize } from '../../ui/onSize';
import { useStore } from '../../ui/store';
import { shadow } from '../../ui/theme';
import { Path, Svg } from '../../ui/vector';
import type { Hand } from './Hand';
import { lineOf, type Mark, outlineOf, SHEET_WIDTH } from './marks';
import type { Sketch } from './Sketch';
import { type DrawingSheet, fitInto, sheetHeight } from './sheet';

interface Props {
  sketch: Sketch;
  sheet: DrawingSheet;
  hand: Hand;
}
/** The sheet with all that is drawn on it, in a window in which it can be moved. */
export function Surface({ sketch, sheet, hand }: Props) {
  // Stays 0 by 0 until the first layout, so `fitInto` is also called with an empty window.
  const [window, setWindow] = useState<Size>({ width: 0, height: 0 });
  const fitted = fitInto(window, sheet);
  // The view box is in units of the sheet, 1000 wide, whatever size is shown, so marks are drawn
  // without converting their points.
  const canvas = { ...fitted, viewBox: `0 0 ${SHEET_WIDTH} ${sheetHeight(sheet)}` };
  return (
    <View
      ref={hand.zooming.ref}
      onLayout={onSize((size) => {
        setWindow(size);
        hand.measure(size);
      })}
      style={styles.window}
      {...hand.handlers}
    >
      <Animated.View style={[styles.moved, { transform: hand.zooming.transform }]}>
        <View style={[styles.sheet, fitted]}>
          {sheet.picture && <Image source={{ uri: sheet.picture }} style={styles.whole} />}
          <View style={styles.whole}>
            <Svg {...canvas}>
              <Finished sketch={sketch} />
            </Svg>
          </View>
          {/* Apart from the others, which then needn't be drawn anew while the finger moves. */}
          <View style={[styles.whole, styles.apart]}>
            <Svg {...canvas}>
              <Live sketch={sketch} />
            </Svg>
          </View>
        </View>
      </Animated.View>
    </View>
  );
}

function Finished({ sketch }: { sketch: Sketch }) {
  // Within a page marks come and go at the end, so a place can serve as key.
  return useStore(sketch.marks).map((mark, place) => <Drawn key={place} mark={mark} />);
}
function Live({ sketch }: { sketch: Sketch }) {
  const mark = useStore(sketch.live);
  return mark ? <Drawn mark={mark} /> : null;
}
/**
 * A mark is replaced and not altered, so `memo` can go by its reference: a tenth mark leaves the
 * nine before it alone.
 */
const Drawn = memo(function Drawn({ mark }: { mark: Mark }) {
  return (
    <Path
      d={outlineOf(mark)}
      fill={mark.ink.fillColor}
      stroke={mark.ink.strokeColor}
      strokeWidth={lineOf(mark)}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  );
});

/**
 * `moved` takes no touches itself, so that they land on the window, which has the handlers.
 */
const styles = StyleSheet.create({
  // The browser leaves every finger to the board.
  window: { flex: 1, overflow: 'hidden', touchAction: 'none' } as object,
  moved: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  sheet: { backgroundColor: '#fff', overflow: 'hidden', ...shadow.soft },
  whole: { ...StyleSheet.absoluteFill },
  apart: { willChange: 'transform' } as object,
});
