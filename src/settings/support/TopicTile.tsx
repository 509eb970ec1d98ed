import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { type Shape, useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import { TOPIC_LOOKS, type Topic } from './topics';

/** On a phone that is held across all stand in one row. */
const SIDE: Record<Shape, number> = { phone: 160, phoneAcross: 124, tablet: 220, tabletAcross: 220 };

interface Props {
  topic: Topic;
  title: string;
  onPress: () => void;
}
export function TopicTile({ topic, title, onPress }: Props) {
  const side = SIDE[useShape()];
  const { icon, color } = TOPIC_LOOKS[topic];
  const round = side * 0.42;
  return (
    <Tap label={title} onPress={onPress} style={[styles.tile, { width: side, minHeight: side * 0.9 }]}>
      <View style={[styles.icon, { width: round, height: round, backgroundColor: color }]}>
        <Icon name={icon} size={round * 0.6} color={colors.white} />
      </View>
      <Txt bold center lines={2} kind={side > 200 ? 'large' : 'body'}>
        {title}
      </Txt>
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.m,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  icon: { borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
});
