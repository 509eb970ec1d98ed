import { StyleSheet, View } from 'react-native';
import type { Language, ListedResource } from '../api/records';
import { TypeIcon } from '../courses/CardCover';
import { ownName } from '../courses/localText';
import { Picture } from '../ui/Picture';
import { Tap } from '../ui/Tap';
import { Txt } from '../ui/Txt';
import { colors, radius, shadow, space } from '../ui/theme';

/** On every side of a card. */
export const RESOURCE_CARD_GAP = 6;
const TEXT_HEIGHT = 54;
/** The longest of a name is so wide. */
const WORD = 72;
const pictureHeight = (cell: number): number => Math.round((cell - 2 * RESOURCE_CARD_GAP) * 0.75);
/** Of a card with the space around it. */
export const cardHeight = (cell: number): number => pictureHeight(cell) + TEXT_HEIGHT + 2 * RESOURCE_CARD_GAP;

interface Props {
  resource: ListedResource;
  language: Language;
  /** Width of the card with the space around it. */
  cell: number;
  onPress: () => void;
}
/** Something to watch or to read, by its picture and its name. */
export function ResourceCard({ resource, language, cell, onPress }: Props) {
  const name = ownName(resource, language);
  const icon = cell > 150 ? 38 : 30;
  const room = (cell - 2 * RESOURCE_CARD_GAP - 2 * space.s) / WORD;
  return (
    <Tap label={name} onPress={onPress} style={styles.card}>
      <Picture source={resource.file} style={{ height: pictureHeight(cell) }} />
      <View style={styles.text}>
        <Txt bold even kind="small" lines={4} room={room}>
          {name}
        </Txt>
      </View>
      <View style={[styles.type, { top: pictureHeight(cell) - icon + 6 }]}>
        <TypeIcon row={resource} size={icon} />
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    margin: RESOURCE_CARD_GAP,
    borderRadius: radius.m,
    overflow: 'hidden',
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  text: { minHeight: TEXT_HEIGHT, padding: space.s, justifyContent: 'center' },
  type: { position: 'absolute', right: 4 },
});
