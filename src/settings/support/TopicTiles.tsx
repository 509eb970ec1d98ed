/*
 * Lays the support topics out as a centred, wrapping grid of buttons. One width is worked out for
 * all tiles, and from it the number of columns; the grid's greatest width then makes the rows wrap
 * at that number. A press hands the tile's topic to `onChoose`.
 */
import { StyleSheet, View } from 'react-native';
import { CardButton } from '../../ui/Card';
import { evenColumns } from '../../ui/evenColumns';
import { IconTile } from '../../ui/IconTile';
import { grown } from '../../ui/letters';
import { type Shape, useShape } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { TOPIC_LOOKS, type Topic } from './topics';

/** On most phones that are held across all stand in one row. */
const SIDE: Record<Shape, number> = { phone: 160, phoneAcross: 104, tablet: 220, tabletAcross: 220 };
const GAP = space.m;
const WIDEST = 820;

/** The longest word. */
const WORD = 78;

interface Props {
  topics: Topic[];
  nameOf: (topic: Topic) => string;
  onChoose: (topic: Topic) => void;
}
export function TopicTiles({ topics, nameOf, onChoose }: Props) {
  const room = Math.min(useWindow().width - 2 * space.l, WIDEST);
  // What a tile needs to hold the longest word between its paddings.
  const word = grown(WORD) + 2 * space.m;
  // Two stand side by side on the smallest phones, too.
  const side = Math.min(Math.max(SIDE[useShape()], word), (room - GAP) / 2);
  // n tiles need n sides and n - 1 gaps, so one gap is added to the room before dividing: with a
  // gap of 10, (820 + 10) / (220 + 10) gives 3.
  const columns = evenColumns(topics.length, Math.floor((room + GAP) / (side + GAP)));
  // The width counts one gap more than the columns need, and is rounded up, so that no fraction
  // pushes the last tile into the next row.
  return (
    <View style={[styles.tiles, { maxWidth: Math.ceil(columns * (side + GAP)) }]}>
      {topics.map((topic) => (
        <TopicTile
          key={topic}
          {...TOPIC_LOOKS[topic]}
          side={side}
          title={nameOf(topic)}
          onPress={() => onChoose(topic)}
        />
      ))}
    </View>
  );
}

type Look = (typeof TOPIC_LOOKS)[Topic];
interface TileProps extends Look {
  side: number;
  title: string;
  onPress: () => void;
}
/**
 * `room` measures the space between the paddings in unscaled words: 156 / 78 is 2.
 */
const TopicTile = ({ icon, color, side, title, onPress }: TileProps) => (
  <CardButton label={title} onPress={onPress} style={[styles.tile, { width: side, minHeight: side * 0.9 }]}>
    <IconTile icon={icon} color={color} size={side * 0.44} />
    <Txt bold center room={(side - 2 * space.m) / WORD} kind={side > 200 ? 'large' : 'body'}>
      {title}
    </Txt>
  </CardButton>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: GAP },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.m,
  },
});
