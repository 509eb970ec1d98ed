/*
 * Checks plainText on paragraphs, lists, codes and tables. Codes are decoded only after the marks
 * are gone, which is why `&lt;b&gt;` comes out as `<b>` and isn't removed; an unknown code stays
 * as it was written.
 */
import { plainText } from './plainText';

test.each([
  ['<p>One</p><p>Two<br />Three</p>', 'One\nTwo\nThree\n'],
  ['<p>Hello</p><ul><li><strong>A</strong></li></ul>', 'Hello\n-A\n'],
  ['<p></p>', ''],
  [
    '3 < 4 &amp;&nbsp;it&#39;s &#x1F438; caf&eacute; &ldquo;ok&rdquo; &#146;',
    "3 < 4 &\u00a0it's 🐸 café “ok” ’",
  ],
  ['AT&T &unknown; &#99999999;', 'AT&T &unknown; \ufffd'],
  ['&lt;b&gt; is a mark', '<b> is a mark'],
  ['<style>p { color: red }</style><!-- note --><script>go()</script>Bring a hat<style>p', 'Bring a hat'],
  [
    '<table>\n <tr><th></th> <th>What</th></tr>\n <tr>\n  <td><p>Monday</p></td>\n  <td><p>Gym</p></td>\n </tr>\n</table>',
    'What\nMonday · Gym\n',
  ],
])('%p reads as plain text', (marked, plain) => expect(plainText(marked)).toBe(plain));
