import { DONE, type Reply } from '../../api/ask';
import type { CourseItemRecord, ResourceDisplayInfo } from '../../api/records';
import { COMING, fetchVoicedItems } from '../../api/resources';
import type { App } from '../../app/App';
import { inTurnHere } from '../../platform/queue';
import { hasTrack, type Playable, playableOf } from '../lesson/tracks';
import type { Obstacle } from '../pictures';
import { playsAlone } from './playable';

interface Place {
  readonly app: App;
  /** Extensions of files that play as films. */
  readonly formats: string[];
  /** Cards that don't say what they are may be played all the same. */
  readonly triesUnknown: boolean;
}

/**
 * Knows which lessons a child can play alone. Most say so by their type, some only by their files, or by not being out yet:
 * those are looked into before the child comes to them.
 */
export class Lookout {
  private readonly found = new Map<string, Obstacle | undefined>();
  private readonly underway = new Map<string, Promise<void>>();

  constructor(
    private readonly place: Place,
    private readonly onFound: () => void,
  ) {}

  /** Why a child can't play it, as far as anybody knows by now. */
  obstacleTo = (row: CourseItemRecord): Obstacle | undefined => {
    const id = `${row.ref_id}`;
    if (row.type === 'COURSE') return undefined;
    if (this.found.has(id)) return this.found.get(id);
    return this.typeSays(row) === 'never' ? 'withGrownUp' : undefined;
  };
  canPlay = (row: CourseItemRecord): boolean => !this.obstacleTo(row);

  /** What a lesson has to play, or why a child can't; nothing where it didn't come. */
  lessonIn(
    row: CourseItemRecord,
    { result, data }: Reply<ResourceDisplayInfo>,
  ): Playable | Obstacle | undefined {
    if (result === COMING) return this.note(row, 'notYet');
    if (result !== DONE) return undefined;
    const lesson = playableOf(data.item ?? [], this.place.app.state.region, this.place.formats);
    const hasAny = hasTrack(lesson.videos) || hasTrack(lesson.games);
    return this.note(row, hasAny ? undefined : 'withGrownUp') ?? lesson;
  }
  private note(row: CourseItemRecord, obstacle?: Obstacle): Obstacle | undefined {
    const isNews = obstacle !== this.obstacleTo(row);
    this.found.set(`${row.ref_id}`, obstacle);
    if (isNews) this.onFound();
    return obstacle;
  }

  /** The first of them that a child can play. */
  async firstOf(rows: CourseItemRecord[]): Promise<CourseItemRecord | undefined> {
    for (const row of rows) {
      await this.look(row);
      if (this.canPlay(row)) return row;
    }
    return undefined;
  }
  /** One after the other: whoever opens a lesson meanwhile comes first. */
  look = async (row: CourseItemRecord): Promise<void> => {
    const id = `${row.ref_id}`;
    if (this.isKnown(row)) return;
    const looking = this.underway.get(id) ?? inTurnHere('lookout', () => this.lookInto(row));
    this.underway.set(id, looking);
    await looking;
    this.underway.delete(id);
  };
  private async lookInto(row: CourseItemRecord): Promise<void> {
    if (!this.isKnown(row)) this.lessonIn(row, await fetchVoicedItems(this.place.app, row.ref_id, ''));
  }
  /** What isn't out yet will be one day. */
  private isKnown(row: CourseItemRecord): boolean {
    const id = `${row.ref_id}`;
    if (this.found.has(id)) return this.found.get(id) !== 'notYet';
    return row.type === 'COURSE' || (this.typeSays(row) !== 'differs' && row.publish_status !== 'SOON');
  }
  private typeSays = (row: CourseItemRecord) =>
    this.place.triesUnknown && row.type === 'RESOURCE' && !row.res_type ? 'differs' : playsAlone(row);
}
