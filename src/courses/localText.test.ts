import { localDescription, localName } from './localText';

test('a name is shown in the language of the app once there are all three', () => {
  const names = { name: '青蛙', zh_name: '青蛙', cn_name: '', english_name: 'Frog' };
  expect(localName(names, 'english')).toBe('Frog');
  expect(localName(names, 'cn')).toBe('青蛙');
  expect(localName({ name: 'Frog', zh_name: '青蛙', cn_name: '青蛙' }, 'zh')).toBe('Frog');
  expect(localName({}, 'zh')).toBe('');
});

test.each([
  ['<p>Hello</p><ul><li>A</li></ul>', 'Hello\n-A\n'],
  ['<p></p>', ''],
  ['<p class="x">a<BR><strong>b</strong><br/>c</p>', 'a\nbc\n'],
  ['1 &lt; 2 < 3 <em>apples</em>', '1 &lt; 2 < 3 apples'],
])('%s is read as plain text', (description, text) => {
  expect(localDescription({ description }, 'zh')).toBe(text);
});
