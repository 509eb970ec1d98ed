import { type Text, words } from '../making/words';

/**
 * As editors hand in a text: out of a word processor, with codes in place of letters and a style for everything. It
 * belongs to what the screens have to make readable.
 */
export const pasted = ({ zh, cn, english }: Text): Text => words(dressed(zh), dressed(cn), dressed(english));
const dressed = (text: string): string => `<!--StartFragment-->
<style>p.Normal, li.Normal { mso-style-parent: ""; color: navy !important; font-size: 9.0pt; }</style>
<div class="Normal" style="width: 700px; padding: 6px; background: #1b2350; color: white; font-size: 9px; line-height: 16px">
${text}
</div>`;

/** A week at the kindergarten: more columns than a phone has room for. */
const week = (days: string[], rows: string[][]): string => {
  const row = (cells: string[], mark: 'th' | 'td') =>
    `<tr>${cells.map((cell) => `<${mark}><p class="Normal">${cell}</p></${mark}>`).join('\n')}</tr>`;
  return `<table border="1" width="700"><tbody>
${[row(days, 'th'), ...rows.map((cells) => row(cells, 'td'))].join('\n')}
</tbody></table>`;
};

/** What goes on before the concert, and whom to ask. */
export const concertWeek = pasted(
  words(
    `<h2>音樂會這一週</h2><p>請帶&nbsp;<b>運動鞋</b>&nbsp;&amp;&nbsp;水壺。</p>
    ${week(
      ['', '星期一', '星期二', '星期三', '星期四', '星期五'],
      [
        ['上午', '唱歌', '體能活動', '唱歌', '美術勞作', '音樂會'],
        ['下午', '說故事', '唱歌', '種花', '體能活動', '收拾'],
      ],
    )}
    <p>想多聽一次？<a href="www.example.org/songs">歌曲在這裏</a>。有問題，請<a href="tel:+85221234567">致電</a>或<a href="mailto:office@orchard.test">電郵</a>校務處。<a href="#">回到頂部</a></p>`,
    `<h2>音乐会这一周</h2><p>请带&nbsp;<b>运动鞋</b>&nbsp;&amp;&nbsp;水壶。</p>
    ${week(
      ['', '星期一', '星期二', '星期三', '星期四', '星期五'],
      [
        ['上午', '唱歌', '体育活动', '唱歌', '手工', '音乐会'],
        ['下午', '讲故事', '唱歌', '种花', '体育活动', '收拾'],
      ],
    )}
    <p>想多听一次？<a href="www.example.org/songs">歌曲在这里</a>。有问题，请<a href="tel:+85221234567">致电</a>或<a href="mailto:office@orchard.test">发邮件</a>给校务处。<a href="#">回到顶部</a></p>`,
    `<h2>The week of our concert</h2><p>Please bring&nbsp;<b>gym shoes</b>&nbsp;&amp;&nbsp;a water bottle. It&#39;s going to be fun!</p>
    ${week(
      ['', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'],
      [
        ['Morning', 'Singing', 'Gymnastics', 'Singing', 'Handicrafts', 'Concert'],
        ['Afternoon', 'Story time', 'Singing', 'Gardening', 'Gymnastics', 'Tidying up'],
      ],
    )}
    <p>To hear them once more: <a href="www.example.org/songs">our songs</a>. Questions? <a href="tel:+85221234567">Call</a> or <a href="mailto:office@orchard.test">write to</a> the office. <a href="#">Back to the top</a></p>`,
  ),
);

/** A film that lies with somebody else, as its host offers it for other pages. */
export const filmFrame = (topic: string): string =>
  `<iframe width="560" height="315" src="/pages/film/${topic}" frameborder="0" allowfullscreen></iframe>`;
