import { DONE, type Reply } from '../../api/ask';
import type { CourseItemRecord, ResourceDisplayInfo } from '../../api/records';
import { fetchVoicedItems } from '../../api/resources';
import type { App } from '../../app/App';
import { inTurnHere } from '../../platform/queue';
import { hasTrack, type Playable, playableOf } from '../lesson/tracks';
import { playsAlone } from './playable';

interface Place {
  readonly app: App;
  /** Extensions of files that play as films. */
  readonly formats: string[];
  /** Cards that don't say what they are may be played all the same. */
  readonly triesUnknown: boolean;
}

/**
 * Knows which lessons a child can play alone. Most say so by their type, some only by their files: those are looked
 * into before the child comes to them.
 */
export class Lookout {
  private readonly found = new Map<string, boolean>();
  private readonly looked = new Map<string, Promise<void>>();

  constructor(
    private readonly place: Place,
    private readonly onFound: () => void,
  ) {}

  /** As far as anybody knows by now. */
  canPlay = (row: CourseItemRecord): boolean =>
    row.type === 'COURSE' || (this.found.get(`${row.ref_id}`) ?? this.typeSays(row) !== 'never');

  /** What a lesson has to play; nothing where a grown-up is needed, or where it didn't come. */
  lessonIn(row: CourseItemRecord, { result, data }: Reply<ResourceDisplayInfo>): Playable | undefined {
    if (result !== DONE) return undefined;
    const lesson = playableOf(data.item ?? [], this.place.app.state.region, this.place.formats);
    const couldPlay = this.canPlay(row);
    const hasAny = hasTrack(lesson.videos) || hasTrack(lesson.games);
    this.found.set(`${row.ref_id}`, hasAny);
    if (hasAny !== couldPlay) this.onFound();
    return hasAny ? lesson : undefined;
  }

  /** The first of them that a child can play. */
  async firstOf(rows: CourseItemRecord[]): Promise<CourseItemRecord | undefined> {
    for (const row of rows) {
      await this.look(row);
      if (this.canPlay(row)) return row;
    }
    return undefined;
  }
  /** Once, and one after the other: whoever opens a lesson meanwhile comes first. */
  look = async (row: CourseItemRecord): Promise<void> => {
    if (this.typeSays(row) !== 'differs') return;
    const looked = this.looked.get(`${row.ref_id}`) ?? inTurnHere('lookout', () => this.lookInto(row));
    this.looked.set(`${row.ref_id}`, looked);
    await looked;
  };
  private async lookInto(row: CourseItemRecord): Promise<void> {
    if (!this.found.has(`${row.ref_id}`))
      this.lessonIn(row, await fetchVoicedItems(this.place.app, row.ref_id, ''));
  }
  private typeSays = (row: CourseItemRecord) =>
    this.place.triesUnknown && row.type === 'RESOURCE' && !row.res_type ? 'differs' : playsAlone(row);
}
