import { StyleSheet } from 'react-native';
import type { Language } from '../../api/records';
import { textOf } from '../../app/pack';
import { Touchable } from '../../ui/Touchable';
import { playerTexts } from './texts';

interface Props {
  language: Language;
  /** The controls are away; without a finger this is the way to them. */
  isBare: boolean;
  onPress: () => void;
}
/** The whole picture of a film: a tap shows the controls, and another one puts them away. */
export const PictureTap = ({ language, isBare, onPress }: Props) => (
  <Touchable
    accessible={isBare}
    tabIndex={isBare ? 0 : -1}
    accessibilityRole={isBare ? 'button' : undefined}
    accessibilityLabel={isBare ? textOf(playerTexts, language, 'controls') : undefined}
    onPress={onPress}
    style={StyleSheet.absoluteFill}
  />
);
