import { StyleSheet, View } from 'react-native';
import type { ResourceItemRecord } from '../../api/records';
import type { App } from '../../app/App';
import { fileFor, type Lesson, versionFor } from '../../courses/voices';
import { openOutside } from '../../grownUps/openOutside';
import { GamePage } from '../../media/viewers/GamePage';
import { isTabvane } from '../../platform/tabvane';
import { Button } from '../../ui/Button';
import { RoundButton } from '../../ui/RoundButton';
import { useShape } from '../../ui/shape';
import { childTouch, colors, shadow, space } from '../../ui/theme';
import type { MixText } from './texts';

/** Many games wait for a tap on the first thing that they show. */
const START = `document.querySelector('div')?.click(); true;`;
/** One make of tablets doesn't bear that. */
const mayStart = !isTabvane();

/** What shows a page of the web here; other links lead out. */
export const isWebItem = ({ item_type, click_to_go }: ResourceItemRecord): boolean =>
  ['game', 'redirect_rs'].includes(item_type) || (item_type === 'redirect' && click_to_go !== 'Y');

interface Props {
  app: App;
  item: ResourceItemRecord;
  lesson: Lesson;
  isFullscreen: boolean;
  say: (key: MixText) => string;
  onFullscreen: () => void;
  /** The game says that it is over. */
  onClose: () => void;
}
/** A game, a page of the web, or one of the older platform: each in a frame from which it reaches nothing else. */
export function WebItem({ app, item, lesson, isFullscreen, say, onFullscreen, onClose }: Props) {
  const isUpright = !useShape().endsWith('Across');
  const { region, rsLanguage } = lesson;
  if (item.item_type === 'redirect') {
    const url = versionFor(item.lang, region, rsLanguage, 'lang')?.link ?? item.link ?? '';
    return <GamePage app={app} game={{ url }} page={{ mediaOnTap: false }} onClose={onClose} />;
  }
  const isGame = item.item_type === 'game';
  const url = isGame ? fileFor(item, region, rsLanguage, 'vo_lang') : undefined;
  return (
    <View style={styles.stage}>
      <GamePage
        app={app}
        game={isGame ? { url } : { oldResource: item.resource_id ?? undefined }}
        page={{ mediaOnTap: !isGame, injectedScript: isGame && mayStart ? START : undefined }}
        onClose={onClose}
      />
      <View style={styles.tools}>
        {isGame && isUpright && url && (
          <Button
            small
            kind="plain"
            icon="undock"
            color={colors.blue}
            title={say('useExternalBrowser')}
            onPress={() => openOutside(app, url)}
            style={styles.outside}
          />
        )}
        <RoundButton
          icon={isFullscreen ? 'exitFullscreen' : 'enterFullscreen'}
          label={say('fullscreen')}
          size={childTouch}
          color={colors.white}
          fill={colors.blueDark}
          onPress={onFullscreen}
          style={shadow.lifted}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  tools: {
    position: 'absolute',
    right: space.s,
    bottom: space.s,
    left: space.s,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.s,
    pointerEvents: 'box-none',
  },
  outside: { flexShrink: 1, ...shadow.lifted },
});
