/*
 * Draws one support topic as a button, its icon above its title, and works out its own width from
 * the window, the device's shape and the size of the letters. Title and press handler come from
 * the parent; nothing is kept between renders.
 */
import { StyleSheet } from 'react-native';
import { CardButton } from '../../ui/Card';
import { IconTile } from '../../ui/IconTile';
import { grown } from '../../ui/letters';
import { type Shape, useShape } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { TOPIC_LOOKS, type Topic } from './topics';

/** On a phone that is held across all stand in one row. */
const SIDE: Record<Shape, number> = { phone: 160, phoneAcross: 124, tablet: 220, tabletAcross: 220 };

/** The longest word. */
const WORD = 78;

interface Props {
  topic: Topic;
  title: string;
  onPress: () => void;
}
export function TopicTile({ topic, title, onPress }: Props) {
  // Two stand side by side on the smallest phones, too.
  const half = (useWindow().width - 2 * space.l - space.m) / 2;
  // A need of 190 on a phone beats the 160 of its shape, yet a half of 170 cuts the tile to 170.
  const side = Math.min(Math.max(SIDE[useShape()], grown(WORD) + 2 * space.m), half);
  // True only where `half` did the cutting.
  const isTight = side < grown(WORD) + 2 * space.m;
  const { icon, color } = TOPIC_LOOKS[topic];
  return (
    <CardButton label={title} onPress={onPress} style={[styles.tile, { width: side, minHeight: side * 0.9 }]}>
      <IconTile icon={icon} color={color} size={side * 0.44} />
      <Txt bold center inBar={isTight} kind={side > 200 ? 'large' : 'body'}>
        {title}
      </Txt>
    </CardButton>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.m,
  },
});
