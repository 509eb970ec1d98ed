import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { addIfRoom, isFamilyFull } from './familySize';

interface AddTileProps {
  app: App;
  title: string;
  /** Of the circle; as large as the faces beside it. */
  size: number;
  color?: string;
  onAdd: () => void;
}
/** Room for one more in the family; grey and with a word of explanation when there is none. */
export function AddTile({ app, title, size, color = colors.green, onAdd }: AddTileProps) {
  const isFull = isFamilyFull(app);
  const ink = isFull ? colors.off : color;
  return (
    <Tap
      label={title}
      give={isFull ? 1 : undefined}
      onPress={() => addIfRoom(app, onAdd)}
      style={[styles.tile, { width: size + 2 * space.m }]}
    >
      <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2, borderColor: ink }]}>
        <Icon name="plus" size={size * 0.4} color={ink} />
      </View>
      <Txt bold center kind="small" color={isFull ? colors.inkFaint : colors.ink}>
        {title}
      </Txt>
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 2 },
  circle: {
    margin: 7,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderStyle: 'dashed',
    backgroundColor: colors.white,
  },
});
