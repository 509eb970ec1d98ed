/*
 * Holds the articles about sleeping and eating as plain data, built once when the module loads.
 * `words` joins the three language versions of each text, `say` turns such a text into a piece of
 * the article, and `question` joins a question to its answers. The finished list goes to
 * `index.ts`, which puts it among the other articles.
 */
import { words } from '../../../making/words';
import { type Article, question, say } from '../magazine';

/**
 * An `id` is the `place` with two digits after it: `3002` lies in `30`, the id of a cover in
 * `covers/index.ts`. Readers' comments are found by the same id, and since it is a plain string
 * there, the compiler won't notice if an article is renumbered and its comments stay behind. The
 * texts stand in the order traditional, simplified, English, and the three carry the same HTML
 * tags, so a paragraph added to one belongs in all. The two Chinese versions differ in words too
 * (螢幕, 屏幕), so converting the characters alone isn't enough. `questions` may be left out, as in
 * `3002`.
 */
export const health: Article[] = [
  {
    id: '3001',
    place: '30',
    day: -17,
    title: words('孩子要睡多久？', '孩子要睡多久？', 'How much sleep is enough?'),
    line: words(
      '三至五歲：十至十三小時，連午睡。',
      '三至五岁：十至十三小时，连午睡。',
      'From three to five: ten to thirteen hours, naps included.',
    ),
    badge: 'crescent-moon',
    scene: {
      place: 'night',
      cast: [
        ['bed', 600, 570, 300],
        ['bear', 850, 560, 230],
        ['owl', 400, 300, 120],
        ['crescent-moon', 800, 130, 120],
      ],
    },
    pieces: [
      say(
        words(
          '<p>三至五歲的孩子，一天大約要睡十至十三小時，午睡也算在內。睡得夠，心情、記性和身體都會好一點。</p><h2>每晚一樣的三步</h2><ul><li>洗澡、刷牙</li><li>一本書、一首歌</li><li>親一親，關燈</li></ul><p>每天差不多同一時間開始，身體就會記得。睡前一小時，把螢幕也送上牀。</p><p>如果孩子常常很大聲地打鼾，或者白天總是很睏，請問一問醫生。</p>',
          '<p>三至五岁的孩子，一天大约要睡十至十三小时，午睡也算在内。睡得够，心情、记性和身体都会好一点。</p><h2>每晚一样的三步</h2><ul><li>洗澡、刷牙</li><li>一本书、一首歌</li><li>亲一亲，关灯</li></ul><p>每天差不多同一时间开始，身体就会记得。睡前一小时，把屏幕也送上床。</p><p>如果孩子常常很大声地打鼾，或者白天总是很困，请问一问医生。</p>',
          '<p>Between three and five, children need about ten to thirteen hours in a day, naps included. Enough sleep is good for their mood, their memory and their health.</p><h2>The same three steps each night</h2><ul><li>Bath and teeth</li><li>One book, one song</li><li>A kiss, and lights out</li></ul><p>Begin at about the same time, and the body remembers. Put the screens to bed an hour earlier.</p><p>If your child often snores loudly, or is always tired by day, ask your doctor.</p>',
        ),
      ),
    ],
    questions: [
      question(
        words('午睡算不算在內？', '午睡算不算在内？', 'Do naps count?'),
        words('算', '算', 'Yes'),
        words('不算', '不算', 'No'),
      ),
    ],
    votes: [33, 12, 6, 4, 70, 5],
  },
  {
    id: '3002',
    place: '30',
    day: -6,
    title: words('「我不要吃綠色的！」', '“我不要吃绿色的！”', '“I don’t eat green!”'),
    line: words(
      '新的味道，要見很多次面。',
      '新的味道，要见很多次面。',
      'A new taste has to be met many times.',
    ),
    badge: 'broccoli',
    scene: {
      place: 'kitchen',
      cast: [
        ['yan', 450, 560, 290],
        ['broccoli', 640, 560, 190],
        ['rabbit', 830, 560, 260],
      ],
    },
    pieces: [
      say(
        words(
          '<p>孩子第一次推開西蘭花，不等於永遠不吃。很多孩子要見過一種食物十次或以上，才願意吃下去。</p><h2>分工合作</h2><ul><li><b>大人決定</b>吃甚麼、甚麼時候吃、在哪裏吃。</li><li><b>孩子決定</b>吃不吃、吃多少。</li></ul><h2>不用哄，不用騙</h2><p>放一小口在碟子上，旁邊有他喜歡的東西。你自己吃得香，就是最好的廣告。一起洗菜、一起撕菜葉，也算認識新朋友。</p><p>體重輕了，或者很多種食物都不肯吃，請和醫生談談。</p>',
          '<p>孩子第一次推开西兰花，不等于永远不吃。很多孩子要见过一种食物十次或以上，才愿意吃下去。</p><h2>分工合作</h2><ul><li><b>大人决定</b>吃什么、什么时候吃、在哪里吃。</li><li><b>孩子决定</b>吃不吃、吃多少。</li></ul><h2>不用哄，不用骗</h2><p>放一小口在碟子上，旁边有他喜欢的东西。你自己吃得香，就是最好的广告。一起洗菜、一起撕菜叶，也算认识新朋友。</p><p>体重轻了，或者很多种食物都不肯吃，请和医生谈谈。</p>',
          '<p>Pushing the broccoli away once doesn’t mean never. Many children have to meet a food ten times or more before they eat it.</p><h2>Share the work</h2><ul><li><b>You decide</b> what there is, when and where.</li><li><b>Your child decides</b> whether to eat, and how much.</li></ul><h2>No tricks needed</h2><p>Put one small piece on the plate, beside something your child likes. If you enjoy yours, that is the best advertisement. Washing and tearing the leaves together counts as making friends.</p><p>If your child loses weight, or refuses very many foods, talk to your doctor.</p>',
        ),
      ),
    ],
    votes: [27, 45, 9, 15, 38, 4],
  },
];
