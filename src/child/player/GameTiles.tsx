/*
 * Draws one tile for each game of a lesson: in a column at the right when the stage is wider than
 * high, otherwise in a row. Either way it leaves a strip of one tile's height free at the bottom.
 * Its opacity follows the controls, so the tiles fade along with them. It keeps no state: a tap
 * hands the place of the game to onChoose, and the parent says through playing which tile gets the
 * orange border.
 */
import { Animated, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Dance } from '../../ui/Dance';
import { CellList } from '../../ui/list/CellList';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import type { Reveal } from '../../ui/Reveal';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { ListTap } from '../ListTap';
import { childPictures } from '../pictures';
import { childTexts } from '../texts';
import { BAR, type StageSizes } from './sizes';

interface Props {
  app: App;
  /**
   * Each string is also the key of its tile, so it must occur only once.
   */
  games: string[];
  /** Its place, while it is played where films are shown. */
  playing?: number;
  stage: StageSizes;
  controls: Reveal;
  /**
   * Counts from zero, while the label on the tile counts from one.
   */
  onChoose: (place: number) => void;
}
/**
 * Tiles take these in turn by place % 2. The same remainder gives ahead 0 or 0.5, so neighbours
 * don't hop in step.
 */
const FRIENDS = [pictures.catHappy, pictures.dragonHappy] as number[];
const TITLE = 30;

/** The games of a lesson, beside its film. */
export function GameTiles({ app, games, playing, stage, controls, onChoose }: Props) {
  const { tile, isAcross } = stage;
  // On a stage of 800 by 400 a tile is 168 by 133, so the column is 168 wide and 400 - 64 - 133 =
  // 203 high; the title takes 30 of that.
  const place = isAcross
    ? { top: BAR, right: 0, width: tile.width, bottom: tile.height }
    : { left: 0, right: 0, bottom: tile.height, height: tile.height };
  return (
    <Animated.View style={[styles.column, place, { opacity: controls.progress }]}>
      {isAcross && (
        <Dance name="breathe" seconds={1.5} style={styles.title}>
          <Txt bold center kind="small" lines={1} color="#d0d0d8">
            {say(app, childTexts, 'game')}
          </Txt>
        </Dance>
      )}
      <CellList
        rows={games}
        keyOf={(game) => game}
        cell={{ width: tile.width, height: tile.height }}
        columns={isAcross ? 1 : 0}
        draw={(_game, place) => (
          <ListTap
            label={say(app, childTexts, 'gameShort', { rowId: place + 1 })}
            give={1.08}
            onPress={() => onChoose(place)}
            style={[styles.tile, place === playing && styles.playing]}
          >
            <View style={styles.scene}>
              <Dance name="hop" seconds={3} ahead={(place % 2) / 2} style={styles.friend}>
                <Picture source={FRIENDS[place % 2]} fit="contain" />
              </Dance>
              <Dance name="sway" seconds={2} ahead={(place % 2) / 2} style={styles.pad}>
                <Picture source={childPictures.game} fit="contain" />
              </Dance>
            </View>
            <Txt bold center kind="small" lines={1}>
              {say(app, childTexts, 'gameShort', { rowId: place + 1 })}
            </Txt>
          </ListTap>
        )}
      />
    </Animated.View>
  );
}
/**
 * The border is equally wide with and without playing, so only its colour changes and nothing
 * inside shifts.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', backgroundColor: colors.black },
  title: { height: TITLE, justifyContent: 'center' },
  tile: {
    flex: 1,
    margin: 5,
    padding: space.xs,
    borderWidth: 5,
    borderColor: colors.white,
    borderRadius: radius.m,
    backgroundColor: colors.orangePale,
  },
  playing: { borderColor: colors.orange },
  // They hop.
  scene: { flex: 1, flexDirection: 'row', justifyContent: 'center', paddingTop: 18 },
  friend: { flex: 1 },
  pad: { width: '40%' },
});
