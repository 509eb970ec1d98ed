import type { CourseItemRecord } from '../../api/records';
import type { App } from '../../app/App';
import { type ResourceType, resourceTypeOf } from '../../app/launcher/resourceTypes';
import { closeDialog, openDialog } from '../../app/openDialogs';
import type { Obstacle } from '../pictures';
import { cardPicture } from './Passage';

/** Whether a child can do it without somebody who helps. */
export const playsAlone = ({ type, res_type }: CourseItemRecord): ResourceType['playsAlone'] =>
  type === 'COURSE' ? 'always' : (resourceTypeOf(res_type)?.playsAlone ?? 'never');

/** Shows that it didn't come. */
export const showAway = (app: App, row: CourseItemRecord, retry: () => void): void =>
  openDialog(app, 'LessonAway', {
    picture: cardPicture(row),
    onRetry: () => closeDialog(app, 'LessonAway', retry),
  });

/** Shows why it can't be played now. */
export const refuse = (app: App, row: CourseItemRecord, why: Obstacle): void =>
  openDialog(app, 'LessonShut', {
    picture: cardPicture(row),
    why,
    isProject: row.res_type?.toLowerCase() === 'project',
  });
