import { type ReactNode, useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet } from 'react-native';

/** So long without a move: the swipe has come to rest. */
const REST = 100;

interface Props {
  /** Of one page. */
  width: number;
  page: number;
  onPage: (page: number) => void;
  children: ReactNode;
}
/** Pages side by side, to swipe from one to the next. */
export function Pager({ width, page, onPage, children }: Props) {
  const view = useRef<ScrollView>(null);
  const shown = useRef(0);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (shown.current !== page) view.current?.scrollTo({ x: page * width });
    shown.current = page;
  }, [page, width]);
  useEffect(() => () => clearTimeout(resting.current), []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = Math.round(nativeEvent.contentOffset.x / width);
    clearTimeout(resting.current);
    resting.current = setTimeout(() => {
      shown.current = place;
      onPage(place);
    }, REST);
  };
  return (
    <ScrollView
      ref={view}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      style={[styles.pager, { width }]}
    >
      {children}
    </ScrollView>
  );
}
const styles = StyleSheet.create({ pager: { flexGrow: 1, flexShrink: 1 } });
