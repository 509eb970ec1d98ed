import { RoundButton, type RoundButtonProps } from './RoundButton';
import { colors } from './theme';

/** The cross in the corner of what lies over a screen; it shows on white and on dark grounds. */
export const CloseButton = (props: Omit<RoundButtonProps, 'icon' | 'label'> & { label?: string }) => (
  <RoundButton icon="close" label="×" color={colors.ink} fill="#ececf0" {...props} />
);
