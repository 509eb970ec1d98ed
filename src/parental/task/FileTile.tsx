/*
 * Draws an attachment as a coloured tile with an icon and its name. The MIME type is held against
 * the patterns in LOOKS, which give the icon and the colour together, and OTHER steps in where
 * none fits.
 */
import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import type { Attachment } from './loadTask';

interface Look {
  icon: IconName;
  color: string;
}
const OTHER: Look = { icon: 'document', color: '#666671' };
/**
 * The first pattern that fits wins, so the order counts for a type that would fit two.
 * "application/pdf" passes the first three and stops at the fourth.
 */
const LOOKS: [mime: RegExp, look: Look][] = [
  [/^image/, { icon: 'image', color: '#a86a0f' }],
  [/^video/, { icon: 'film', color: '#8427b8' }],
  [/^audio/, { icon: 'music', color: '#0f7d67' }],
  [/pdf$/, { icon: 'pdf', color: '#c71a1a' }],
  [/sheet$|excel$/, { icon: 'spreadsheet', color: '#2b7d09' }],
  [/presentation$|slideshow$|powerpoint$/, { icon: 'presentation', color: '#a85a1e' }],
  [/word/, { icon: 'document', color: '#2766bf' }],
];
interface Props extends Pick<Attachment, 'name' | 'type'> {
  onPress: () => void;
}
/** A file to open, in the colour of its kind. */
export function FileTile({ name, type, onPress }: Props) {
  // An empty type fits no pattern and so gets the look of OTHER.
  const { icon, color } = LOOKS.find(([mime]) => mime.test(type))?.[1] ?? OTHER;
  return (
    <Tap label={name} onPress={onPress} style={[styles.tile, { backgroundColor: color }]}>
      <Icon name={icon} size={44} color={colors.white} />
      <Txt bold kind="small" center lines={2} ellipsizeMode="middle" color={colors.white}>
        {name}
      </Txt>
    </Tap>
  );
}
const styles = StyleSheet.create({
  tile: {
    width: 116,
    minHeight: 104,
    padding: space.s,
    borderRadius: radius.m,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
  },
});
