/*
 * A text field with a lock and an eye button. Whether the text is hidden is the caller's state:
 * the button only calls onToggle. Icon, hiding and button are set after the caller's props, which
 * is why the props type leaves them out.
 */
import { textOf } from '../../app/pack';
import { RoundButton } from '../../ui/RoundButton';
import { colors } from '../../ui/theme';
import { TextField, type TextFieldProps } from './TextField';
import { formTexts } from './texts';

export interface PasswordFieldProps extends Omit<TextFieldProps, 'right' | 'icon' | 'secureTextEntry'> {
  hidden: boolean;
  onToggle: () => void;
}
/** The eye at its end shows or hides what is written. */
export const PasswordField = ({ hidden, onToggle, ...field }: PasswordFieldProps) => (
  <TextField
    {...field}
    icon="lock"
    secureTextEntry={hidden}
    right={
      <RoundButton
        icon={hidden ? 'eyeOff' : 'eye'}
        label={textOf(formTexts, field.app.state.language, hidden ? 'showPassword' : 'hidePassword')}
        color={hidden ? colors.inkFaint : colors.greenDark}
        onPress={onToggle}
      />
    }
  />
);
