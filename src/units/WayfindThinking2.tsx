import { fetchAnswer } from '../api/submissions';
import type { UploadTarget } from '../api/upload';
import { countUsage } from '../api/usage';
import type { Source } from '../capture/sources/sources';
import type { PageTab } from '../lessons/frame/PageTabs';
import type { SectionParams } from '../lessons/frame/SectionScreen';
import { type Activity, fetchIdeas } from './sharing/activities';
import { WayfindSharing } from './WayfindSharing';

declare module '../app/navigation' {
  interface RouteParams {
    WayfindThinking2: SectionParams;
  }
}
/** The ideas of a unit that has no exploration. It keeps one answer to all of them. */
export class WayfindThinking2 extends WayfindSharing {
  /** A pupil who has answered on a worksheet may also draw. */
  protected get sources(): readonly Source[] {
    const draws = this.isPupil && this.own?.section === 'WORKSHEET';
    return draws ? [...super.sources, 'sketchBoard'] : super.sources;
  }
  protected readonly longestFilm = 20;
  protected onMount(): void {
    super.onMount();
    this.atClose(countUsage(this.app, this.params.resourceId));
  }
  protected fetchActivities = () => fetchIdeas(this.app, this.params);
  protected fetchOwn = () => fetchAnswer(this.app, { res_id: this.params.resourceId });
  protected readonly isOfLesson = true;
  protected targetAt(): UploadTarget {
    const { resourceId: res_id, courseId: course_id = '' } = this.params;
    return { kind: 'user_record/add', res_id, course_id };
  }
  protected noteDone(): void {}
  /** All are of one kind: their pictures tell them apart. */
  protected tabOf(activity: Activity, page: number): PageTab {
    const { icon, label } = super.tabOf(activity, page);
    const picture = activity.kind === 'worksheet' ? undefined : activity.question.picture;
    return { icon, picture, label: `${label} ${page + 1}` };
  }
}
