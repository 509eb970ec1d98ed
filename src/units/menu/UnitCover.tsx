/*
 * Draws the large card that opens a unit's film: picture, mark, a friend, the words and a play
 * button, all within one tap area. It measures itself after layout and puts the same three
 * elements, `friend`, `words` and `play`, into one of two arrangements. On a wide cover they stand
 * beside the picture, otherwise in a row below it. The mark lies over the picture in either case
 * and passes `onDone` on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { onSize } from '../../ui/onSize';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import { looks } from './looks';
import type { SectionCardProps } from './SectionCard';
import { SectionMark } from './SectionMark';

/** Width through height of a cover that has room for the words beside its picture. */
const WIDE = 1.6;

/** The unit as a picture book shows itself: a large picture that no words hide, its name, and the film behind it. */
export function UnitCover({
  title,
  label,
  progress,
  picture,
  state,
  onPress,
  onDone,
}: SectionCardProps & { title: string }) {
  const isTablet = useShape().startsWith('tablet');
  // Nothing is measured on the first render, so the cover begins upright and may change once
  // `onLayout` reports its size. The cover counts here, not the window: 500 by 300 is wide, since
  // 500 is more than 300 × 1.6 = 480, while 400 by 300 is not.
  const [isWide, setWide] = useState(false);
  const friend = (
    <Picture
      source={pictures.sections.MAIN}
      fit="contain"
      style={isTablet ? styles.largeFriend : styles.friend}
    />
  );
  // Only in the row below the picture do the words take `flex: 1`, to fill what the friend and the
  // play button leave; on a wide cover they stand centred under those two.
  const words = (
    <View style={!isWide && styles.words}>
      <Txt bold center={isWide} kind={isTablet ? 'huge' : 'title'} lines={2}>
        {title}
      </Txt>
      <Txt center={isWide} kind={isTablet ? 'large' : 'body'} lines={1} color={colors.inkSoft}>
        {label}
      </Txt>
    </View>
  );
  const play = (
    <View style={[styles.play, isTablet && styles.largePlay]}>
      <Icon name="play" size={isTablet ? 40 : 28} color={colors.white} />
    </View>
  );
  return (
    <Tap
      label={[title, label, progress].filter(Boolean).join(', ')}
      onPress={onPress}
      onLayout={onSize(({ width, height }) => setWide(width > height * WIDE))}
      give={0.98}
      style={[styles.cover, isWide && styles.line]}
    >
      <View style={styles.picture}>
        <Picture source={picture} style={[styles.scene, isWide ? styles.leftEnd : styles.upperEnd]} />
        {state && (
          <View style={styles.mark}>
            <SectionMark state={state} onDone={onDone} />
          </View>
        )}
      </View>
      {isWide ? (
        <View style={styles.beside}>
          <View style={styles.line}>
            {friend}
            {play}
          </View>
          {words}
        </View>
      ) : (
        <View style={[styles.line, styles.below]}>
          {friend}
          {words}
          {play}
        </View>
      )}
    </Tap>
  );
}

/**
 * `upperEnd` and `leftEnd` round the picture only where it meets the edge of the cover; its
 * corners towards the words stay square.
 */
const styles = StyleSheet.create({
  cover: { flex: 1, borderRadius: radius.l, backgroundColor: looks.MAIN.ground, ...shadow.lifted },
  line: { flexDirection: 'row', alignItems: 'center' },
  picture: { flex: 1.5, alignSelf: 'stretch' },
  scene: StyleSheet.absoluteFill,
  upperEnd: { borderTopLeftRadius: radius.l, borderTopRightRadius: radius.l },
  leftEnd: { borderTopLeftRadius: radius.l, borderBottomLeftRadius: radius.l },
  mark: { position: 'absolute', top: space.s, right: space.s },
  below: { gap: space.xs, paddingHorizontal: space.s },
  beside: { flex: 1, alignItems: 'center', padding: space.xs },
  friend: { width: 60, height: 64 },
  largeFriend: { width: 108, height: 108 },
  words: { flex: 1, paddingVertical: space.xs },
  play: {
    width: 52,
    height: 52,
    paddingLeft: 4,
    borderRadius: radius.round,
    backgroundColor: looks.MAIN.strip,
    alignItems: 'center',
    justifyContent: 'center',
  },
  largePlay: { width: 76, height: 76 },
});
