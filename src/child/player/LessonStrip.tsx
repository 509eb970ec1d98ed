/*
 * Shows the lessons as a row of picture cards at the bottom of the stage, and slides and fades
 * them with the controls. The parent owns the choice: it passes the marked id in and gets the
 * tapped row back through onChoose. Whenever the place of the marked lesson changes, an effect
 * asks the list to bring its card into view.
 */
import { createRef, useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { isSameId } from '../../api/ids';
import type { CourseItemRecord, Id } from '../../api/records';
import type { App } from '../../app/App';
import { ownName } from '../../courses/localText';
import { gradient } from '../../ui/gradient';
import { CellList, type CellListHandle } from '../../ui/list/CellList';
import { Picture } from '../../ui/Picture';
import type { Reveal } from '../../ui/Reveal';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { ListTap } from '../ListTap';
import type { Opener } from '../lesson/lesson';
import { KindSign, SMALL_SIGN } from '../shelf/KindSign';

interface Props {
  app: App;
  rows: CourseItemRecord[];
  /** The one that plays, or that is about to. */
  marked: Id;
  /**
   * Gives the reason why a child can't play a row, or undefined; KindSign shows that reason in
   * place of the usual sign.
   */
  obstacleTo: Opener['lookout']['obstacleTo'];
  /**
   * Its height is also that of the strip. Below LOW the sign shrinks: a card 100 high gets one of
   * 34, a card of 120 keeps the usual 44.
   */
  tile: { width: number; height: number };
  controls: Reveal;
  onChoose: (row: CourseItemRecord) => void;
}
/** A name of two lines leaves little of such a card. */
const LOW = 120;

/** All lessons of the same shelf, below the film. */
export function LessonStrip({ app, rows, marked, obstacleTo, tile, controls, onChoose }: Props) {
  const { language } = app.state;
  // createRef runs on each render, but useRef keeps the first object, so the list and the effect
  // hold the same one throughout.
  const list = useRef(createRef<CellListHandle>()).current;
  const place = rows.findIndex(({ ref_id }) => isSameId(ref_id, marked));
  // Depends on the place and not on the rows, so a new array with the marked lesson at the same
  // place doesn't move a list that the child has scrolled.
  useEffect(() => list.current?.reveal(place), [list, place]);
  return (
    <Animated.View
      style={[
        styles.strip,
        {
          height: tile.height,
          opacity: controls.progress,
          transform: [{ translateY: controls.from(tile.height, 0) }],
        },
      ]}
    >
      <CellList
        ref={list}
        rows={rows}
        keyOf={({ ref_id }) => `${ref_id}`}
        cell={tile}
        draw={(row) => (
          <ListTap
            label={ownName(row, language)}
            accessibilityState={{ selected: isSameId(row.ref_id, marked) }}
            give={1.05}
            onPress={() => onChoose(row)}
            style={[styles.tile, isSameId(row.ref_id, marked) && styles.marked]}
          >
            <Picture source={row.file} style={StyleSheet.absoluteFill} />
            <KindSign
              row={row}
              obstacle={obstacleTo(row)}
              size={tile.height < LOW ? SMALL_SIGN : undefined}
            />
            <View style={styles.name}>
              <Txt bold kind="small" lines={2} color={colors.white}>
                {ownName(row, language)}
              </Txt>
            </View>
          </ListTap>
        )}
      />
    </Animated.View>
  );
}
/**
 * Cards are dimmed to 0.65 over the black strip, so the marked one stands out by its full opacity
 * as well as by its green border. The gradient keeps white names readable on light pictures.
 */
const styles = StyleSheet.create({
  // A game goes on behind it.
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: colors.black },
  tile: {
    flex: 1,
    margin: 5,
    overflow: 'hidden',
    opacity: 0.65,
    borderWidth: 4,
    borderColor: colors.white,
    borderRadius: radius.m,
  },
  marked: { opacity: 1, borderColor: colors.green },
  name: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: space.s,
    paddingTop: 20,
    ...gradient('rgba(0,0,0,0), rgba(0,0,0,0.75)'),
  },
});
