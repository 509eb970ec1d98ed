import type { Roamer } from '../Roamer';

type Fault = string | undefined;
/** Says what doesn't hold. */
export interface Look {
  afterStep(): Fault;
  /** All is well again, and there was time enough. */
  atEnd?(): Fault | Promise<Fault>;
}
export type Rule = (roamer: Roamer) => Look;
