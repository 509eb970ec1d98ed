/*
 * Draws the round green button that leads on; its label comes from the caller's say, so the caller
 * decides in which language it is.
 */
import { RoundButton } from '../../ui/RoundButton';
import { childTouch, colors, shadow } from '../../ui/theme';
import type { PieceText } from './texts';

interface Props {
  say: (key: PieceText) => string;
  onPress: () => void;
}
/** The way to the next piece of a lesson. */
export const NextButton = ({ say, onPress }: Props) => (
  <RoundButton
    icon="next"
    label={say('next')}
    size={childTouch}
    color={colors.white}
    fill={colors.greenDark}
    onPress={onPress}
    style={shadow.lifted}
  />
);
