/*
 * Checks that localName changes language only if all three translated keys exist, even with null
 * in them, while ownName takes whatever single translation there is.
 */
import { localName, ownName } from './localText';

test('a course is called by its name in the language of the app once there are all three', () => {
  const names = { name: '青蛙', zh_name: '青蛙', cn_name: '', english_name: 'Frog' };
  expect(localName(names, 'english')).toBe('Frog');
  expect(localName(names, 'cn')).toBe('青蛙');
  const half = { name: 'Frog', zh_name: '青蛙', cn_name: null };
  expect([localName(half, 'zh'), ownName(half, 'zh'), ownName(half, 'cn')]).toEqual(['Frog', '青蛙', 'Frog']);
  expect(localName({}, 'zh')).toBe('');
});
