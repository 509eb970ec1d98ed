import { isSameId } from '../../api/ids';
import type { FamilyMemberRecord } from '../../api/records';

/** The animals by the numbers that the cloud keeps. */
export const ANIMALS = { 1: 'cat', 2: 'bear', 3: 'dragon', 4: 'dog' } as const;

/** For somebody new: one that stands for nobody else in the family, as long as there is one. */
export function freeAnimal(family: readonly FamilyMemberRecord[]): string {
  const ids = Object.keys(ANIMALS);
  const isTaken = (id: string) => family.some(({ permit_bg_id }) => isSameId(permit_bg_id, id));
  return ids.find((id) => !isTaken(id)) ?? ids[family.length % ids.length];
}
