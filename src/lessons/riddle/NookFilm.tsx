import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import type { NavigationHandle } from '../../app/navigation';
import { PlayerStage } from '../../media/screens/PlayerStage';
import { Button } from '../../ui/Button';
import type { IconName } from '../../ui/Icon';
import { radius, space } from '../../ui/theme';

interface Props {
  app: App;
  navigation: NavigationHandle;
  /** None while the page is out of view: one film plays at a time. */
  film?: string;
  color: string;
  /** False: in full display it leads back into the screen only. */
  hasExit: boolean;
  /** Leads to the other page. */
  way: { icon: IconName; title: string; onPress: () => void };
}
/** A film that asks or explains. */
export function NookFilm({ app, navigation, film, color, hasExit, way }: Props) {
  return (
    <View style={styles.page}>
      <View style={styles.film}>
        <PlayerStage app={app} navigation={navigation} video={film} player={{ isInline: true, hasExit }} />
      </View>
      <Button large color={color} style={styles.way} {...way} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: space.m, padding: space.l },
  film: { flex: 1, alignSelf: 'stretch', borderRadius: radius.l, overflow: 'hidden' },
  way: { alignSelf: 'center' },
});
