/*
 * Gives RadioRow the two values M and F with their words. Both have the same ink, so only the
 * filling tells which is chosen. The caller keeps the choice, and without chosen neither button is
 * marked.
 */
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { colors } from '../../ui/theme';
import { RadioRow } from './RadioRow';
import { familyTexts } from './texts';

interface SexChoiceProps {
  app: App;
  chosen?: string;
  onChoose: (sex: 'M' | 'F') => void;
}
/** Of a child. */
export const SexChoice = ({ app, chosen, onChoose }: SexChoiceProps) => (
  <RadioRow
    label={say(app, familyTexts, 'sex')}
    choices={[
      { value: 'M', text: say(app, familyTexts, 'boy'), ink: colors.blueDark },
      { value: 'F', text: say(app, familyTexts, 'girl'), ink: colors.blueDark },
    ]}
    chosen={chosen}
    onChoose={onChoose}
  />
);
