import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import type { GameViewParams } from '../../app/gamePage';
import { pack } from '../../app/pack';
import { say } from '../../app/talk';
import { GamePage } from '../../media/viewers/GamePage';
import { CloseButton } from '../../ui/CloseButton';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { HallCover, useFrameSize } from './HallCover';

const coral = ['珊瑚歷險', '珊瑚历险', 'Coral Caper'] as const;
const titles = pack({
  coralcaper: coral,
  fishgame: coral,
  awardactivity: ['扭蛋機', '扭蛋机', 'Capsule Machine'],
  weekdaygame1: ['開心拼圖', '开心拼图', 'Merry Mosaic'],
  weekdaygame2: ['水獺認字', '水獭认字', 'Letter Otter'],
  weekdaygame3: ['莓果賓果', '莓果宾果', 'Berry Lotto'],
  weekdaygame4: ['誰是雙胞胎', '谁是双胞胎', 'Twin Sleuth'],
  weekdaygame5: ['哈哈配對', '哈哈配对', 'Giggle Pairs'],
  game: ['遊戲', '游戏', 'Game'],
});
const titleOf = (app: App, { type, weekday = '' }: GameViewParams): string =>
  say(app, titles, `${type ?? 'game'}${weekday}`) || say(app, titles, 'game');

interface Props {
  app: App;
  game: GameViewParams;
  close: () => void;
}
/** A game over the station, with its name above it. */
export function GodotGameView({ app, game, close }: Props) {
  const { width, height } = useWindow();
  const ratio = game.type === 'weekdaygame' ? 4 / 3 : 16 / 9;
  const size = useFrameSize(width > height ? ratio : 1 / ratio, childTouch);
  return (
    <HallCover onClose={close}>
      <View style={styles.frame}>
        <View style={styles.bar}>
          <Txt accessibilityRole="header" bold kind="large" color={colors.white}>
            {titleOf(app, game)}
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
    </HallCover>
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
