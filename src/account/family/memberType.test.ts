/*
 * Runs memberTypeOf over a table of records and compares kind and color; icon and ink are not
 * looked at.
 */
import type { FamilyMemberRecord } from '../../api/records';
import { memberTypeOf } from './memberType';

/**
 * The row is spread last and wins over the defaults. There owner and permit_user differ, so a row
 * is the owner's only if it sets permit_user to 101.
 */
const member = (row: Partial<FamilyMemberRecord>) =>
  memberTypeOf({ family_id: 1, owner: '101', permit_user: 103, permit_user_name: 'Mei', ...row });

// Ids come both as strings and as numbers, and a missing school as '', null or nothing at all.
test.each<[string, Partial<FamilyMemberRecord>, string, string]>([
  ['a pupil', { relation_id: '7', permit_school_id: 9, permit_grade_type: 'K2' }, 'pupil', '#FF861C'],
  ['a pupil without a grade', { relation_id: 7, permit_school_id: 9 }, 'pupil', '#000000'],
  ['a child', { relation_id: 7, permit_school_id: '', permit_grade_type: 'PN' }, 'child', '#45A735'],
  ['a child of another grade', { relation_id: '7', permit_grade_type: 'P1' }, 'child', '#585858'],
  ['a teacher', { relation_id: 8, permit_school_id: 9 }, 'staff', '#B578F2'],
  ['the owner, whose number comes as a number', { relation_id: 2, permit_user: 101 }, 'owner', '#104891'],
  ['the other parent', { relation_id: 1, permit_school_id: null }, 'parent', '#4A98FF'],
])('%s', (_, row, kind, color) => expect(member(row)).toMatchObject({ kind, color }));
