/*
 * Shows the page in view as "page/count" between a back and a forward button. No page is kept
 * here: a press hands the wanted number to `onTurn`, and the display follows once the parent
 * passes a new `page`.
 */
import { StyleSheet, View } from 'react-native';
import { RoundButton } from '../../ui/RoundButton';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, space } from '../../ui/theme';
import type { DrawingText } from './texts';

interface Props {
  page: number;
  count: number;
  isAcross: boolean;
  color: string;
  say: (key: DrawingText) => string;
  onTurn: (page: number) => void;
}
/** Leads through the pages of a document. */
export function PageTurner({ page, count, isAcross, color, say, onTurn }: Props) {
  // The target decides whether a button can be pressed: on page 1 of 3, back leads to 0 and is
  // disabled, while forward leads to 2.
  const arrow = (icon: 'back' | 'forward', label: DrawingText, to: number) => (
    <RoundButton
      icon={icon}
      label={say(label)}
      size={childTouch}
      color={colors.white}
      fill={color}
      disabled={to < 1 || to > count}
      onPress={() => onTurn(to)}
    />
  );
  return (
    <View style={[styles.row, isAcross && styles.column]}>
      {arrow('back', 'previousPage', page - 1)}
      <Txt bold kind="large">{`${page}/${count}`}</Txt>
      {arrow('forward', 'nextPage', page + 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.l },
  column: { flexDirection: 'column' },
});
