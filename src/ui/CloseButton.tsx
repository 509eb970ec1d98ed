import { RoundButton, type RoundButtonProps } from './RoundButton';
import { colors } from './theme';

/** The cross in the corner of what lies over a screen. */
export const CloseButton = ({
  fill = colors.green,
  ...props
}: Omit<RoundButtonProps, 'icon' | 'label'> & { label?: string }) => (
  <RoundButton icon="close" label="×" size={40} color={colors.white} fill={fill} {...props} />
);
