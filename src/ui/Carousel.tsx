import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet } from 'react-native';
import { useNativeDriver } from './motion';
import { snapping } from './snapping';

interface Props<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  draw: (item: Item, place: number) => ReactNode;
  width: number;
  itemWidth: number;
  /** Place of the item that stands in the middle at first. */
  start?: number;
}
/** Items side by side: one comes to rest in the middle, its neighbours stand back. */
export function Carousel<Item>({ items, keyOf, draw, width, itemWidth, start = 0 }: Props<Item>) {
  const [x] = useState(() => new Animated.Value(start * itemWidth));
  const list = useRef<ScrollView>(null);
  // Later it stays where the user has moved it, but for a turn of the device.
  useEffect(() => list.current?.scrollTo({ x: start * itemWidth, animated: false }), [itemWidth]);

  return (
    <Animated.ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x } } }], { useNativeDriver })}
      {...snapping.props(itemWidth)}
      contentContainerStyle={{ paddingHorizontal: (width - itemWidth) / 2 }}
      style={[styles.list, snapping.list, { width }]}
    >
      {items.map((item, place) => {
        const inputRange = [place - 1, place, place + 1].map((step) => step * itemWidth);
        const aside = (far: number) =>
          x.interpolate({ inputRange, outputRange: [far, 1, far], extrapolate: 'clamp' });
        return (
          <Animated.View
            key={keyOf(item)}
            style={[
              snapping.item,
              { width: itemWidth, opacity: aside(0.9), transform: [{ scale: aside(0.8) }] },
            ]}
          >
            {draw(item, place)}
          </Animated.View>
        );
      })}
    </Animated.ScrollView>
  );
}
const styles = StyleSheet.create({ list: { flexGrow: 0 } });
