import type { ImageRequireSource } from 'react-native';
import { isSameId } from '../../api/ids';
import type { Relative } from '../../api/joining';
import type { FamilyMemberRecord } from '../../api/records';
import { pictures } from '../../ui/pictures';

export interface Kinship extends Relative {
  /** By which the cloud knows it in the family's records. */
  id: number;
  face: ImageRequireSource;
}
const { relatives } = pictures;
const kinship = (id: number, relation: string, sex: 'F' | 'M', face: keyof typeof relatives): Kinship => ({
  id,
  relation,
  sex,
  face: relatives[face],
});

export const MOTHER = kinship(2, 'MOTHER', 'F', 'mother');
/** What a grown-up can be to the children of a family; those who belong together stand together. */
export const KINSHIPS: readonly (readonly Kinship[])[] = [
  [MOTHER, kinship(1, 'FATHER', 'M', 'father'), kinship(8, 'OTHER', 'F', 'relative')],
  [
    kinship(4, 'MATERNAL_GRANDMOTHER', 'F', 'grandmother'),
    kinship(3, 'MATERNAL_GRANDFATHER', 'M', 'grandfather'),
  ],
  [
    kinship(6, 'PATERNAL_GRANDMOTHER', 'F', 'grandmother'),
    kinship(5, 'PATERNAL_GRANDFATHER', 'M', 'grandfather'),
  ],
];
export const kinshipOf = (member?: FamilyMemberRecord): Kinship | undefined =>
  KINSHIPS.flat().find(({ id }) => isSameId(id, member?.relation_id));
