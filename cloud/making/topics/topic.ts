import type { Scene } from '../stage';
import type { Words } from '../words';

export interface Topic {
  slug: string;
  name: Words;
  /** One sentence that a four-year-old enjoys. */
  line: Words;
  scene: Scene;
  /** The scene moves: it also becomes a film; its picture is taken at this second. */
  stillAt?: number;
}
