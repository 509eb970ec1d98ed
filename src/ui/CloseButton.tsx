import { closeWord } from './closeWord';
import { RoundButton, type RoundButtonProps } from './RoundButton';
import { useStore } from './store';
import { colors, space } from './theme';
import { useWindow } from './window';

/** The cross in the corner of what lies over a screen; it shows on white and on dark grounds. */
export function CloseButton(props: Omit<RoundButtonProps, 'icon' | 'label'>) {
  const label = useStore(closeWord);
  return <RoundButton icon="close" label={label} color={colors.ink} fill="#ececf0" {...props} />;
}

interface CornerProps {
  /** How far from the edges of the window, as long as the system leaves that free. */
  top: number;
  right: number;
  onPress: () => void;
}
/** The same over a window that holds nothing else up there. */
export function CornerCross({ top, right, onPress }: CornerProps) {
  const { insets } = useWindow();
  const place = { top: Math.max(top, insets.top + space.s), right: right + insets.right };
  return <CloseButton onPress={onPress} style={{ position: 'absolute', ...place }} />;
}
