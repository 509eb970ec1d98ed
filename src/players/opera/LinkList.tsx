import { ScrollView, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { openOutside } from '../../grownUps/openOutside';
import { CloseButton } from '../../ui/CloseButton';
import { Icon, type IconName } from '../../ui/Icon';
import { Layer } from '../../ui/Layer';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, shadow, space } from '../../ui/theme';
import type { Link, ListName } from './operaOf';

/** They are called the same in every language. */
export const listLooks: Record<ListName, { icon: IconName; title: string }> = {
  game: { icon: 'game', title: '網上遊戲' },
  song: { icon: 'film', title: '相關影片' },
  download: { icon: 'download', title: '下載區' },
};

interface Props {
  app: App;
  name: ListName;
  list: Link[];
  onClose: () => void;
}
/** What there is beside the lesson; it opens outside the app. */
export function LinkList({ app, name, list, onClose }: Props) {
  const { icon, title } = listLooks[name];
  return (
    <Layer onBack={onClose}>
      <View style={styles.card}>
        <View style={styles.bar}>
          <Icon name={icon} size={30} color={colors.white} />
          <Txt accessibilityRole="header" bold kind="large" color={colors.white} style={styles.title}>
            {title}
          </Txt>
          <CloseButton onPress={onClose} />
        </View>
        <ScrollView contentContainerStyle={styles.rows}>
          {list.map((one, place) => (
            <Tap
              key={`${one.link}-${place.toString()}`}
              label={one.name}
              onPress={() => void openOutside(app, one.link)}
              style={styles.row}
            >
              <Txt bold style={styles.title}>{`${place + 1}. ${one.name}`}</Txt>
              <Icon name="undock" size={24} color={colors.greenDark} />
            </Tap>
          ))}
        </ScrollView>
      </View>
    </Layer>
  );
}
const styles = StyleSheet.create({
  card: {
    width: '80%',
    maxWidth: 480,
    maxHeight: '80%',
    borderRadius: radius.l,
    overflow: 'hidden',
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    backgroundColor: '#177a60',
  },
  title: { flex: 1 },
  rows: { padding: space.m, gap: space.s },
  row: {
    minHeight: childTouch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    borderRadius: radius.m,
    backgroundColor: colors.greenPale,
  },
});
