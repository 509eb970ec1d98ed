import type { Reply } from '../../api/ask';
import type { CourseItemRecord } from '../../api/records';
import type { App } from '../../app/App';
import { type ResourceType, resourceTypeOf } from '../../app/launcher/resourceTypes';
import { closeDialog, isDialogOpen, openDialog } from '../../app/openDialogs';
import { networkBack } from '../../app/talk';
import { pictureOf } from './Passage';

/** Whether a child can do it without somebody who helps. */
export const playsAlone = ({ type, res_type }: CourseItemRecord): ResourceType['playsAlone'] =>
  type === 'COURSE' ? 'always' : (resourceTypeOf(res_type)?.playsAlone ?? 'never');

/** Shows that it didn't come. With the network it is asked for again, or when the child wants it. */
export function showAway(app: App, row: CourseItemRecord, reply: Reply, retry: () => void): void {
  const again = () => closeDialog(app, 'LessonAway', retry);
  openDialog(app, 'LessonAway', { picture: pictureOf(row), onRetry: again });
  void networkBack(app, reply)?.then(() => isDialogOpen(app, 'LessonAway') && again());
}

/** Shows that somebody has to be there for this one. */
export const refuse = (app: App, row: CourseItemRecord): void =>
  openDialog(app, 'GrownUpNeeded', {
    picture: pictureOf(row),
    isProject: row.res_type?.toLowerCase() === 'project',
  });
