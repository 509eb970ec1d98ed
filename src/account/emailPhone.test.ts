/*
 * Pins down by examples how an entry is judged, tidied for sending and told apart from a school
 * account.
 */
import { faultOf, isOfSchool, tidyEntry } from './emailPhone';

test.each([
  ['mum@plumgrove.test', undefined],
  ['ab@c.d.e', undefined],
  ['a@plumgrove.test', 'invalidEmail'],
  ['@plumgrove.test', 'invalidEmail'],
  ['mum@plumgrove', 'invalidEmail'],
  ['mum@plumgrove.', 'invalidEmail'],
  ['mum@.test', 'invalidEmail'],
  ['mum@plum..test', 'invalidEmail'],
  ['mum@plum@grove.test', 'invalidEmail'],
  ['5', undefined],
  ['55550101', undefined],
  ['+85255550101', 'invalidPhone'],
  ['5555-0101', 'invalidPhone'],
  ['mum', 'invalidEntry'],
])('%s: %s', (entry, fault) => expect(faultOf(entry)).toBe(fault));

// "+886 912 345 678" loses its blanks, then "+886" gives way to "0", which makes "0912345678". The
// code 44 is not in the table, so that number keeps its plus sign. Hyphens go from numbers only,
// never from an address.
test.each([
  [' 5555 01\u300001 ', '55550101'],
  ['138-1111\u20132222', '13811112222'],
  ['\u202a+852 9123 4567\u202c', '91234567'],
  ['+86 138-1111-2222', '13811112222'],
  ['+886 912 345 678', '0912345678'],
  ['+44 7700 900123', '+447700900123'],
  [' an-na@plum-grove.test', 'an-na@plum-grove.test'],
])('“%s” is sent as %s', (entry, sent) => expect(tidyEntry(entry)).toBe(sent));

test.each([
  ['mei', true],
  ['bo@orchard', true],
  ['mum@plumgrove.test', false],
  ['+852 5555', false],
  ['@orchard', false],
])('%s is an account of a school: %s', (entry, is) => expect(isOfSchool(entry)).toBe(is));
