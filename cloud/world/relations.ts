/** What the members of a family are to each other, by the numbers that the records bear. */
export const relations = {
  1: 'FATHER',
  2: 'MOTHER',
  3: 'MATERNAL_GRANDFATHER',
  4: 'MATERNAL_GRANDMOTHER',
  5: 'PATERNAL_GRANDFATHER',
  6: 'PATERNAL_GRANDMOTHER',
  7: 'CHILD',
  8: 'OTHER',
} as const;
export type RelationId = keyof typeof relations;

export const relationNamed = (name: string): RelationId =>
  (Object.entries(relations)
    .find((one) => one[1] === name)
    ?.map(Number)[0] ?? 8) as RelationId;
