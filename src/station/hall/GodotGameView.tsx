import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { App } from '../../app/App';
import type { GameViewParams } from '../../app/gamePage';
import { GamePage } from '../../media/viewers/GamePage';
import { CloseButton } from '../../ui/CloseButton';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius } from '../../ui/theme';
import { Cover, useFrameSize } from './Cover';

const DAYS = ['Merry Mosaic', 'Letter Otter', 'Berry Lotto', 'Twin Sleuth', 'Giggle Pairs'];
const TITLES = { coralcaper: 'Coral Caper', fishgame: 'Coral Caper', awardactivity: 'Capsule Machine' };

/** Games keep their English names in every language. */
export function titleOf({ type, weekday }: GameViewParams): string {
  const title = type === 'weekdaygame' ? DAYS[Number(weekday) - 1] : type && TITLES[type];
  return title ?? 'Interactive Game';
}

interface Props {
  app: App;
  game: GameViewParams;
  close: () => void;
}
/** A game over the station, with its name above it. */
export function GodotGameView({ app, game, close }: Props) {
  const { width, height } = useWindowDimensions();
  const ratio = game.type === 'weekdaygame' ? 4 / 3 : 16 / 9;
  const size = useFrameSize(width > height ? ratio : 1 / ratio, childTouch);
  return (
    <Cover onClose={close}>
      <View style={styles.frame}>
        <View style={styles.bar}>
          <Txt accessibilityRole="header" bold kind="large" color={colors.white}>
            {titleOf(game)}
          </Txt>
          <CloseButton
            size={childTouch}
            onPress={close}
            fill="transparent"
            color={colors.white}
            style={styles.close}
          />
        </View>
        <View style={size}>
          <GamePage app={app} game={game} onClose={close} />
        </View>
      </View>
    </Cover>
  );
}
const styles = StyleSheet.create({
  frame: {
    borderWidth: 5,
    borderColor: colors.blueDark,
    borderRadius: radius.m,
    backgroundColor: colors.blueDark,
    overflow: 'hidden',
  },
  bar: { height: childTouch, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 0 },
});
