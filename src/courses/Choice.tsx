/*
 * Shows the chosen option on a button and offers the whole list in a picker when tapped. The
 * choice is held by the caller, who passes it in as a value and hears of a new one through
 * onChoose. The picker works with places in the list, so values are turned into places on the way
 * in and back on the way out.
 */
import { StyleSheet } from 'react-native';
import type { App } from '../app/App';
import { openPicker } from '../app/picker';
import { say } from '../app/talk';
import { commonTexts } from '../app/texts/common';
import { Icon } from '../ui/Icon';
import { grown } from '../ui/letters';
import { Tap } from '../ui/Tap';
import { Txt } from '../ui/Txt';
import { colors, radius, size, space, touch } from '../ui/theme';

interface Option {
  value: string;
  text: string;
  /** On the button itself, where there is less room. */
  short?: string;
}
interface ChoiceProps {
  app: App;
  options: Option[];
  chosen: string;
  onChoose: (value: string) => void;
}
/** A button that says what is chosen, and offers the others. */
export function Choice({ app, options, chosen, onChoose }: ChoiceProps) {
  // A value that isn't among the options gives -1, which becomes 0, the first option. The list
  // must therefore hold at least one option, as its text is read while drawing.
  const selected = Math.max(
    0,
    options.findIndex(({ value }) => value === chosen),
  );
  const open = () =>
    openPicker(app, {
      title: say(app, commonTexts, 'pleaseChoose'),
      confirm: say(app, commonTexts, 'confirm'),
      cancel: say(app, commonTexts, 'cancel'),
      labels: options.map(({ text }) => text),
      selected,
      // With the values '', '3' and '4', place 2 reports '4'.
      onChoose: (place) => onChoose(options[place].value),
    });
  return (
    <Tap
      label={options[selected].text}
      onPress={open}
      style={[styles.choice, { flexBasis: grown(100, size.small) }]}
    >
      <Txt bold kind="small" lines={2} center color={colors.orangeDark} style={styles.text}>
        {options[selected].short ?? options[selected].text}
      </Txt>
      <Icon name="down" size={18} color={colors.orangeDark} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  choice: {
    flexGrow: 1,
    maxWidth: 320,
    minHeight: touch,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    backgroundColor: colors.orangePale,
  },
  text: { flexShrink: 1 },
});
