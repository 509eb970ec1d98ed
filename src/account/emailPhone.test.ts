import { faultOf, withoutBlanks } from './emailPhone';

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
  ['mum', 'invalidPhone'],
])('%s: %s', (entry, fault) => expect(faultOf(entry)).toBe(fault));

test('numbers may be typed in groups', () => expect(withoutBlanks(' 5555 01 01 ')).toBe('55550101'));
