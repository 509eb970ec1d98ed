import { closeWord } from './closeWord';
import { RoundButton, type RoundButtonProps } from './RoundButton';
import { useStore } from './store';
import { colors } from './theme';

/** The cross in the corner of what lies over a screen; it shows on white and on dark grounds. */
export function CloseButton(props: Omit<RoundButtonProps, 'icon' | 'label'>) {
  const label = useStore(closeWord);
  return <RoundButton icon="close" label={label} color={colors.ink} fill="#ececf0" {...props} />;
}
