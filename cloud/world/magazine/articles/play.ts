/*
 * Holds the articles about playing, and shows two ways to put a film into one. A film can be part
 * of the text, when `filmFrame` is written into the HTML and the whole goes through `pasted`
 * before `say`; or it can be a piece of its own, with one file for each language. `served` makes
 * the addresses of those files from their names. Everything is put together once, when the module
 * loads.
 */
import { words } from '../../../making/words';
import { served } from '../../media';
import { filmFrame, pasted } from '../../pasted';
import { type Article, question, say } from '../magazine';

/**
 * In `2001` the frame stands inside each of the three texts, because each is a complete piece of
 * HTML; another film has to be changed in all three. In `2002` the film is an object instead: `zh`
 * gets the Cantonese sound, `cn` the Putonghua one. The order of the pieces matters there, as the
 * first text says to watch the film and then go out, and the experiments follow it. The question
 * looks back to the chalk line around the puddle, with the fitting answer first. Simplified texts
 * use other words where needed, such as 公交车 for 巴士, so they aren't mere conversions.
 */
export const play: Article[] = [
  {
    id: '2001',
    place: '20',
    day: -20,
    title: words('一個空紙箱', '一个空纸箱', 'An empty box'),
    line: words(
      '最好的玩具，可能正要被丟掉。',
      '最好的玩具，可能正要被丢掉。',
      'The best toy may be on its way to the bin.',
    ),
    badge: 'package',
    scene: {
      place: 'room',
      cast: [
        ['kit', 440, 560, 290],
        ['package', 640, 570, 230],
        ['cat', 830, 560, 250],
        ['rocket', 620, 180, 120],
      ],
    },
    pieces: [
      say(
        words(
          '<p>今天是火箭，明天是茶餐廳，後天是小貓的家。一個紙箱沒有說明書，所以甚麼都可以是。</p><h2>扮演的時候，孩子在學甚麼？</h2><ul><li><b>說話：</b>「請問你要熱的還是凍的？」</li><li><b>想別人所想：</b>小貓會不會怕黑？</li><li><b>商量：</b>誰先當船長？</li></ul><h2>大人做甚麼？</h2><p>當客人就好。跟着孩子的故事走，不用教，也不用改。箱子上的釘和膠帶邊，請先拿走。</p>',
          '<p>今天是火箭，明天是小饭馆，后天是小猫的家。一个纸箱没有说明书，所以什么都可以是。</p><h2>扮演的时候，孩子在学什么？</h2><ul><li><b>说话：</b>“请问你要热的还是冰的？”</li><li><b>想别人所想：</b>小猫会不会怕黑？</li><li><b>商量：</b>谁先当船长？</li></ul><h2>大人做什么？</h2><p>当客人就好。跟着孩子的故事走，不用教，也不用改。箱子上的钉子和胶带边，请先拿走。</p>',
          '<p>Today it is a rocket, tomorrow a café, and then a house for the cat. A box comes without instructions, so it can be anything.</p><h2>What pretending teaches</h2><ul><li><b>Talking:</b> “Would you like it hot or cold?”</li><li><b>Thinking of others:</b> is the cat afraid of the dark?</li><li><b>Agreeing:</b> who is captain first?</li></ul><h2>And you?</h2><p>Be a guest. Follow the story; there is nothing to teach and nothing to correct. Only take out staples and sharp tape first.</p>',
        ),
      ),
      say(
        pasted(
          words(
            `<p>今天，紙箱是一輛巴士。先看看誰會上車：</p>${filmFrame('bus')}`,
            `<p>今天，纸箱是一辆公交车。先看看谁会上车：</p>${filmFrame('bus')}`,
            `<p>Today the box is a bus. See who gets on first:</p>${filmFrame('bus')}`,
          ),
        ),
      ),
    ],
    votes: [35, 18, 27, 49, 12, 0],
  },
  {
    id: '2002',
    place: '20',
    day: -13,
    title: words('下雨了，出去玩！', '下雨了，出去玩！', 'It’s raining. Let’s go out!'),
    line: words('水窪是免費的樂園。', '水洼是免费的乐园。', 'Puddles are a playground that costs nothing.'),
    badge: 'umbrella-with-rain-drops',
    scene: {
      place: 'rainy',
      cast: [
        ['mei', 450, 560, 290],
        ['frog', 640, 560, 150],
        ['lok', 810, 560, 270],
      ],
    },
    pieces: [
      say(
        words(
          '<p>水鞋、雨衣、一條留在門口的毛巾：準備好了。先看一看這段短片，再一起出門找答案。</p>',
          '<p>雨靴、雨衣、一条留在门口的毛巾：准备好了。先看一看这段短片，再一起出门找答案。</p>',
          '<p>Boots, a raincoat, and a towel left by the door: that is all. Watch this little film first, and then go out to see for yourselves.</p>',
        ),
      ),
      {
        film: {
          zh: served('films/rain-cantonese.mp4'),
          cn: served('films/rain-putonghua.mp4'),
          english: served('films/rain-english.mp4'),
        },
      },
      say(
        words(
          '<h2>水窪裏的三個實驗</h2><ul><li>甚麼會浮？葉子、小石頭、樹枝，先猜再放。</li><li>跳得高一點，水花會不會大一點？</li><li>用粉筆沿着水窪畫一圈。明天回來看，水去哪裏了？</li></ul><p>打雷的時候，請留在屋裏，聽雨打窗子也很好玩。</p>',
          '<h2>水洼里的三个实验</h2><ul><li>什么会浮？叶子、小石头、树枝，先猜再放。</li><li>跳得高一点，水花会不会大一点？</li><li>用粉笔沿着水洼画一圈。明天回来看，水去哪里了？</li></ul><p>打雷的时候，请留在屋里，听雨打窗子也很好玩。</p>',
          '<h2>Three experiments in a puddle</h2><ul><li>What floats? A leaf, a pebble, a twig: guess first, then try.</li><li>Does a higher jump make a bigger splash?</li><li>Draw around the puddle with chalk. Come back tomorrow: where has the water gone?</li></ul><p>When it thunders, stay inside. Rain on the window is a fine concert too.</p>',
        ),
      ),
    ],
    questions: [
      question(
        words(
          '明天水窪變小了。水去了哪裏？',
          '明天水洼变小了。水去了哪里？',
          'Tomorrow the puddle is smaller. Where did the water go?',
        ),
        words(
          '變成看不見的水氣，也滲進泥土裏',
          '变成看不见的水汽，也渗进泥土里',
          'Into the air as vapour, and into the ground',
        ),
        words('給青蛙喝光了', '给青蛙喝光了', 'The frog drank it'),
      ),
    ],
    votes: [20, 6, 18, 33, 9, 1],
  },
];
