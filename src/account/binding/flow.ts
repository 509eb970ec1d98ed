import type { AccountRecord } from '../../api/records';
import type { JoinFlow } from '../joining/JoinStep';

/** A school account that comes into a family, and what its school knows of the parent. */
export interface NewPupil {
  kidData?: Pick<AccountRecord, 'name' | 'sex'>;
  kidToken?: string;
  /** Under which the companion parents' app knows the parent. */
  parentEmail?: string;
}
export type BindFlow = JoinFlow & NewPupil;
