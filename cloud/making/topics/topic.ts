import type { Scene } from '../stage';
import type { Text } from '../words';

export interface Topic {
  slug: string;
  name: Text;
  /** One sentence that a four-year-old enjoys. */
  line: Text;
  scene: Scene;
  /** The scene moves: it also becomes a film; its picture is taken at this second. */
  stillAt?: number;
}
