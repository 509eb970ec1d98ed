import { textAddress } from './textAddress';

test.each([
  ['https://school.test/a?b=1', 'https://school.test/a?b=1'],
  ['mailto:office@school.test', 'mailto:office@school.test'],
  [' tel:+85221234567', 'tel:+85221234567'],
  ['www.school.test', 'https://www.school.test'],
  ['//films.test/12', 'https://films.test/12'],
  ['/news/12', undefined],
  ['notice.pdf', undefined],
  ['#top', undefined],
  ['javascript:alert(1)', undefined],
  ['intent://scan', undefined],
  [null, undefined],
])('a text that names %p leads to %p', (written, address) => expect(textAddress(written)).toBe(address));
