import type { AccountRecord } from '../../api/records';
import type { JoinFlow } from '../joining/JoinStep';

/** A school account that comes into a family, and what its school knows of the parent. */
export interface NewPupil {
  kidData?: Pick<AccountRecord, 'name' | 'sex'> | null;
  kidToken?: string | null;
  /** Under which the companion parents' app knows the parent. */
  parentEmail?: string | null;
}
export type BindFlow = JoinFlow & NewPupil;
