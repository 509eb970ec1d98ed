/*
 * Holds the ideas for a Sunday as data: growing a bean and watching the moon. Texts pass through
 * `words` and `say`, while a picture between two texts is a piece of its own whose path comes from
 * `sceneOf`. Neither article asks a question, so `questions` is left out of both.
 */
import { words } from '../../../making/words';
import { sceneOf } from '../../made';
import { type Article, say } from '../magazine';

/**
 * The bean's steps are an `<ol>`, since their order counts: the beans soak for a night before they
 * go between paper and glass. The warning about raw beans stands in all three languages and has to
 * stay in each. In `4002`, `sceneOf('moon', 'facts', 0)` gives `/made/scenes/moon/facts/0.png`,
 * the picture of the first fact, as counting begins at 0. It is tied to the unit by the name
 * `moon` and that number alone, so if the unit's facts change their order, another picture appears
 * here without any error.
 */
export const sunday: Article[] = [
  {
    id: '4001',
    place: '40',
    day: -10,
    title: words('瓶子裏的豆豆', '瓶子里的豆豆', 'A bean in a jar'),
    line: words('一星期，就看得見根。', '一星期，就看得见根。', 'In a week you can see its roots.'),
    badge: 'seedling',
    scene: {
      place: 'room',
      cast: [
        ['jar', 600, 560, 230],
        ['seedling', 600, 450, 150],
        ['mei', 410, 560, 290],
        ['lok', 800, 560, 270],
      ],
    },
    pieces: [
      say(
        words(
          '<p>你要有：一個玻璃瓶、一張廚房紙、幾粒乾豆（紅腰豆就可以）。</p><h2>一起做</h2><ol><li>豆豆在水裏睡一晚。</li><li>把廚房紙弄濕，貼着瓶子裏面圍一圈。</li><li>把豆豆放在紙和玻璃中間，看得見的地方。</li><li>放在窗邊，每天加一點點水。</li></ol><p>三至七天，先長出來的是根，然後才是芽。叫孩子每天畫一幅，就是一本自己的書。</p><p>生的腰豆不能吃，請看着小小孩。</p>',
          '<p>你要有：一个玻璃瓶、一张厨房纸、几粒干豆（红腰豆就可以）。</p><h2>一起做</h2><ol><li>豆豆在水里睡一晚。</li><li>把厨房纸弄湿，贴着瓶子里面围一圈。</li><li>把豆豆放在纸和玻璃中间，看得见的地方。</li><li>放在窗边，每天加一点点水。</li></ol><p>三至七天，先长出来的是根，然后才是芽。让孩子每天画一幅，就是一本自己的书。</p><p>生的腰豆不能吃，请看着小小孩。</p>',
          '<p>You need a glass jar, a sheet of kitchen paper, and a few dried beans; kidney beans will do.</p><h2>Together</h2><ol><li>Let the beans sleep in water for a night.</li><li>Wet the paper and line the jar with it.</li><li>Push the beans between paper and glass, where you can see them.</li><li>Stand the jar by a window, and add a little water each day.</li></ol><p>After three to seven days the root comes first, and then the shoot. One drawing a day makes a book of your own.</p><p>Raw kidney beans mustn’t be eaten, so stay near the very small ones.</p>',
        ),
      ),
    ],
    votes: [38, 7, 15, 42, 31, 0],
  },
  {
    id: '4002',
    place: '40',
    day: -3,
    title: words('晚飯後，去看月亮', '晚饭后，去看月亮', 'After dinner, look for the moon'),
    line: words('它每晚都有一點不同。', '它每晚都有一点不同。', 'It is a little different every night.'),
    badge: 'full-moon-face',
    scene: {
      place: 'night',
      cast: [
        ['dad', 430, 560, 390],
        ['mei', 600, 560, 280],
        ['cat', 780, 560, 210],
        ['full-moon-face', 820, 150, 170],
      ],
    },
    pieces: [
      say(
        words(
          '<p>穿着睡衣也可以去：樓下、天台、窗前都行。月亮今晚是圓的，還是像一隻小船？</p>',
          '<p>穿着睡衣也可以去：楼下、阳台、窗前都行。月亮今晚是圆的，还是像一只小船？</p>',
          '<p>You can go in pyjamas: downstairs, onto the roof, or only to the window. Is the moon round tonight, or a little boat?</p>',
        ),
      ),
      { picture: sceneOf('moon', 'facts', 0) },
      say(
        words(
          '<h2>畫月亮</h2><p>在日曆上每天畫一個小圓圈，把亮的地方留白。從滿月到下一次滿月，大約二十九天半。</p><p>找不到月亮？它有時白天才出來。早上上學的路上，抬頭看一看。</p>',
          '<h2>画月亮</h2><p>在日历上每天画一个小圆圈，把亮的地方留白。从满月到下一次满月，大约二十九天半。</p><p>找不到月亮？它有时白天才出来。早上上学的路上，抬头看一看。</p>',
          '<h2>Draw it</h2><p>Put a small circle on the calendar each day, and leave the bright part white. From one full moon to the next it takes about twenty-nine and a half days.</p><p>No moon? Sometimes it only comes out by day. Look up on the way to school.</p>',
        ),
      ),
    ],
    votes: [16, 11, 21, 18, 8, 1],
  },
];
