import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import { looks } from './looks';
import { Mark } from './Mark';
import type { SectionCardProps } from './SectionCard';

/** The unit as a picture book shows itself: a large picture, its name, and the film behind it. */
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
  return (
    <Tap
      label={[title, label, progress].filter(Boolean).join(', ')}
      onPress={onPress}
      give={0.98}
      style={styles.cover}
    >
      <Picture source={picture} style={styles.picture} />
      <View style={styles.play}>
        <Icon name="play" size={40} color={looks.MAIN.strip} />
      </View>
      <View style={styles.foot}>
        <Picture
          source={pictures.sections.MAIN}
          fit="contain"
          style={isTablet ? styles.large : styles.character}
        />
        <View style={styles.words}>
          <Txt bold kind={isTablet ? 'huge' : 'title'} lines={2}>
            {title}
          </Txt>
          <Txt kind={isTablet ? 'large' : 'body'} lines={1} color={colors.inkSoft}>
            {label}
          </Txt>
        </View>
      </View>
      {state && (
        <View style={styles.mark}>
          <Mark state={state} onDone={onDone} />
        </View>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, borderRadius: radius.l, backgroundColor: looks.MAIN.ground, ...shadow.lifted },
  picture: { ...StyleSheet.absoluteFill, borderRadius: radius.l },
  play: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: 76,
    height: 76,
    marginLeft: -38,
    marginTop: -50,
    paddingLeft: 6,
    borderRadius: radius.round,
    backgroundColor: 'rgba(255,255,255,0.9)',
    alignItems: 'center',
    justifyContent: 'center',
    ...shadow.lifted,
  },
  foot: {
    position: 'absolute',
    left: space.s,
    bottom: space.s,
    maxWidth: '92%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: space.l,
    borderRadius: radius.l,
    backgroundColor: 'rgba(255,255,255,0.94)',
  },
  character: { width: 72, height: 72 },
  large: { width: 108, height: 108 },
  words: { flexShrink: 1, paddingVertical: space.xs },
  mark: { position: 'absolute', top: space.s, right: space.s },
});
