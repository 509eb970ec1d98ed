/*
 * Turns the entries of GRADES into choices for RadioRow, worded by gradeName for the region in the
 * app's state and coloured by gradeInk. It keeps nothing itself: a tap goes to onChoose, and the
 * mark moves once the caller passes a new chosen.
 */
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { GRADES, gradeName } from '../../courses/grades';
import { gradeInk } from './memberType';
import { RadioRow } from './RadioRow';
import { familyTexts } from './texts';

interface GradeChoiceProps {
  app: App;
  chosen?: string;
  onChoose: (grade: string) => void;
}
/** Of a child whose school doesn't say it. */
export const GradeChoice = ({ app, chosen, onChoose }: GradeChoiceProps) => (
  <RadioRow
    label={say(app, familyTexts, 'grade')}
    choices={GRADES.map((value) => ({
      value,
      text: gradeName(app.state.region, value),
      ink: gradeInk(value),
    }))}
    chosen={chosen}
    onChoose={onChoose}
  />
);
