import { createContext, type ReactNode, useEffect, useReducer, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useTurn } from '../platform/focus';
import { outOfReach } from './Cover';
import { FirstMoment } from './FirstMoment';
import { onSize } from './onSize';

/** For what lies on a page and needs the fingers for itself: as long as it does, they turn no pages. */
export const HoldPage = createContext<(isHeld: boolean) => void>(() => undefined);

/** So long without a move: the swipe has come to rest. Browsers don't say so themselves. */
const REST = 100;

export interface PagerProps {
  count: number;
  /** The page in view. Another one slides in; a far one is there at once. */
  page: number;
  /** Somebody has swiped to another page. */
  onTurn: (page: number) => void;
  /** False: only the screen turns the pages. */
  canSwipe?: boolean;
  /** Only the page in view and its neighbours exist. */
  draw: (page: number, isInView: boolean) => ReactNode;
}

/** Pages side by side, however many there are. Native pagers don't run in browsers. */
export function Pager({ count, page, onTurn, canSwipe = true, draw }: PagerProps) {
  const view = useRef<ScrollView>(null);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  /** Where the pages stand, which is ahead of `page` while somebody swipes. */
  const [shown, setShown] = useState(page);
  const aim = useRef(page);
  /** The screen turns the page, not a finger. */
  const isDriven = useRef(false);
  const [turns, countTurn] = useReducer((count: number) => count + 1, 0);
  const [held, setHeld] = useState(false);
  const isTouched = useRef(false);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  /** Where they rest: phones jump there whenever it changes, and an iPhone that makes the list anew begins there. */
  const [begin, setBegin] = useState(page);
  useEffect(() => {
    if (!width) return;
    const isNeighbour = Math.abs(aim.current - page) === 1;
    if (aim.current !== page) countTurn();
    aim.current = page;
    isDriven.current = true;
    view.current?.scrollTo({ x: page * width, animated: isNeighbour });
  }, [page, width]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    const at = Math.round(x / Math.max(width, 1));
    if (at !== shown) setShown(at);
    awaitRest(at, x);
  };
  const awaitRest = (at: number, x: number) => {
    clearTimeout(resting.current);
    // A finger that pauses may go on, or back.
    resting.current = setTimeout(() => (isTouched.current ? awaitRest : rest)(at, x), REST);
  };
  const touch = (isDown: boolean) => {
    isTouched.current = isDown;
    if (isDown) isDriven.current = false;
  };
  const rest = (at: number, x: number) => {
    const goal = aim.current * width;
    if (Math.abs(x - at * width) <= 1) setBegin(at);
    if (isDriven.current || !canSwipe) {
      // A busy device holds up the slide, or lets it go too far: the page comes all the same.
      if (Math.abs(x - goal) > 1) view.current?.scrollTo({ x: goal, animated: false });
      else isDriven.current = false;
    } else if (at !== aim.current) {
      aim.current = at;
      onTurn(at);
    }
  };
  const isNear = (place: number) => Math.abs(place - page) < 2 || Math.abs(place - shown) < 2;
  return (
    <View style={styles.area} onLayout={onSize(setSize)}>
      {width > 0 && (
        <ScrollView
          ref={view}
          horizontal
          pagingEnabled
          scrollEnabled={canSwipe && !held}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          contentOffset={{ x: begin * width, y: 0 }}
          onScroll={follow}
          onTouchStart={() => touch(true)}
          onTouchEnd={({ nativeEvent }) => touch(nativeEvent.touches.length > 0)}
          onTouchCancel={() => touch(false)}
          // Android takes the touch back where it begins to scroll.
          onScrollBeginDrag={() => touch(true)}
          onScrollEndDrag={() => touch(false)}
          style={styles.area}
        >
          {Array.from({ length: count }, (_, place) => (
            // A page is known by its place alone.
            <Page
              key={`page-${place.toString()}`}
              isInView={place === page}
              onHold={setHeld}
              style={{ width, height }}
            >
              {isNear(place) && draw(place, place === page)}
            </Page>
          ))}
        </ScrollView>
      )}
      <FirstMoment key={turns} />
    </View>
  );
}

interface PageProps {
  isInView: boolean;
  onHold: (isHeld: boolean) => void;
  style: ViewStyle;
  children: ReactNode;
}
/** Nobody gets to a page that can't be seen; whoever was on the one before comes along. */
function Page({ isInView, onHold, children, style }: PageProps) {
  const area = useRef<View>(null);
  const [isHeld, setHeld] = useState(false);
  useTurn(area, isInView);
  useEffect(() => {
    if (isInView) onHold(isHeld);
  }, [isInView, isHeld, onHold]);
  return (
    <View ref={area} tabIndex={-1} {...outOfReach(!isInView)} style={style}>
      <HoldPage value={setHeld}>{children}</HoldPage>
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });
