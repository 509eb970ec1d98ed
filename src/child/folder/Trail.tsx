/*
 * Draws the crumbs from the home to the present place as a row that scrolls sideways inside a
 * rounded bar. The first crumb gets the house whatever its picture is, each later one an arrow and
 * its picture. A crumb without open is disabled and in a softer ink, so the caller marks the
 * present place by leaving open out.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';

/** A place on the way from the home to here. */
export interface Crumb {
  /**
   * Shown, used as the label of the tap, and part of the key. The key also holds the place, so two
   * folders of the same name on one way don't clash.
   */
  name: string;
  /** None for the home itself. */
  picture?: string | null;
  /** Leads back there; here there is nowhere to go. */
  open?: () => void;
}
/** The way back, step by step. */
export function Trail({ crumbs }: { crumbs: Crumb[] }) {
  // Scrolls to the end whenever the content changes its size, so on a long way the present place
  // is in view and the home is what slides out.
  const list = useRef<ScrollView>(null);
  return (
    <View style={styles.bar}>
      <ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => list.current?.scrollToEnd()}
        contentContainerStyle={styles.steps}
      >
        {crumbs.map(({ name, picture, open }, place) => (
          <View key={`${place.toString()} ${name}`} style={styles.steps}>
            {place > 0 && (
              <View style={styles.onward}>
                <Icon name="back" size={20} color={colors.green} />
              </View>
            )}
            <Tap label={name} give={1.1} disabled={!open} onPress={open} style={styles.step}>
              {place === 0 ? (
                <Icon name="home" size={30} color={colors.green} />
              ) : (
                <Picture source={picture} style={styles.picture} />
              )}
              <Txt bold lines={1} color={open ? colors.greenDark : colors.inkSoft}>
                {name}
              </Txt>
            </Tap>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
/**
 * The bar clips its content, or scrolled steps would stick out past the round ends. The onward
 * arrow is the "back" icon turned by half a circle.
 */
const styles = StyleSheet.create({
  bar: {
    flex: 1,
    height: 60,
    overflow: 'hidden',
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    backgroundColor: 'rgba(255,255,255,0.9)',
  },
  steps: { flexDirection: 'row', alignItems: 'center' },
  onward: { transform: [{ rotate: '180deg' }] },
  step: { height: 60, flexDirection: 'row', alignItems: 'center', gap: space.s, paddingHorizontal: space.s },
  picture: { width: 40, height: 40, borderRadius: 20 },
});
