import { words } from '../../../making/words';
import { sceneOf } from '../../made';
import { served } from '../../media';
import { type Article, question, say } from '../magazine';

/** The little school for parents: every article has a badge to win. */
export const school: Article[] = [
  {
    id: '1101',
    place: '11',
    day: -62,
    title: words('睡前十分鐘，一本書', '睡前十分钟，一本书', 'Ten minutes and a book'),
    line: words(
      '同一本書讀第十遍？太好了！',
      '同一本书读第十遍？太好了！',
      'The same book again? Wonderful!',
    ),
    badge: 'open-book',
    scene: {
      place: 'night',
      cast: [
        ['dad', 470, 560, 390],
        ['lok', 660, 560, 280],
        ['open-book', 575, 505, 120],
        ['crescent-moon', 850, 140, 130],
      ],
    },
    pieces: [
      say(
        words(
          '<p>燈調暗了，枕頭放好了，有人又想聽那本青蛙書。好啊！每多讀一遍，孩子就多聽一遍同樣的詞語，詞語就這樣留下來。</p><h2>少讀一點，多聊一點</h2><p>不用每次都讀完。停在一幅圖前面，一起想一想：</p><ul><li>「青蛙在看甚麼？」</li><li>「換了是你，會躲在哪裏？」</li><li>「我們一起說『撲通』好嗎？」</li></ul>',
          '<p>灯调暗了，枕头放好了，有人又想听那本青蛙书。好啊！每多读一遍，孩子就多听一遍同样的词语，词语就这样留下来。</p><h2>少读一点，多聊一点</h2><p>不用每次都读完。停在一幅图前面，一起想一想：</p><ul><li>“青蛙在看什么？”</li><li>“换成是你，会躲在哪里？”</li><li>“我们一起说‘扑通’好吗？”</li></ul>',
          '<p>The lamp is low, the pillow is ready, and somebody wants the frog book again. Good! With every reading your child hears the same words once more, and that is how words stay.</p><h2>Read less, talk more</h2><p>You needn’t finish the book. Stop at a picture and wonder together:</p><ul><li>“What is the frog looking at?”</li><li>“Where would you hide?”</li><li>“Shall we do the splash together?”</li></ul>',
        ),
      ),
      { picture: sceneOf('frog', 'story', 0) },
      say(
        words(
          '<h2>讓孩子拿着書</h2><p>倒着翻、跳着翻都可以。十分鐘已經足夠，最重要的是你坐在旁邊。</p>',
          '<h2>让孩子拿着书</h2><p>倒着翻、跳着翻都可以。十分钟已经足够，最重要的是你坐在旁边。</p>',
          '<h2>Let small hands hold it</h2><p>Pages may turn backwards, or three at a time. Ten minutes are plenty. What counts is that you sit there too.</p>',
        ),
      ),
    ],
    questions: [
      question(
        words(
          '孩子第十次拿來同一本書，怎麼辦？',
          '孩子第十次拿来同一本书，怎么办？',
          'The same book for the tenth time. What now?',
        ),
        words('高高興興再讀一遍', '高高兴兴再读一遍', 'Read it again, gladly'),
        words('把書藏起來', '把书藏起来', 'Hide the book'),
        words('以後只讀新書', '以后只读新书', 'Only new books from now on'),
      ),
      question(
        words('讀書時，甚麼最有幫助？', '读书时，什么最有帮助？', 'What helps most while you read?'),
        words('一起聊圖畫', '一起聊图画', 'Talking about the pictures'),
        words('讀得越快越好', '读得越快越好', 'Reading as fast as you can'),
      ),
      question(
        words('一定要把書讀完嗎？', '一定要把书读完吗？', 'Must you reach the last page?'),
        words('不用，開心地停下來就好', '不用，开心地停下来就好', 'No, a happy stop in the middle will do'),
        words('要，每次都要讀完', '要，每次都要读完', 'Yes, every time'),
      ),
    ],
    votes: [41, 28, 12, 17, 36, 2],
  },
  {
    id: '1102',
    place: '11',
    day: -55,
    title: words('把看見的說出來', '把看见的说出来', 'Say what you see'),
    line: words('走路回家，就是一堂語文課。', '走路回家，就是一堂语文课。', 'The way home is full of words.'),
    badge: 'bus',
    scene: {
      place: 'street',
      cast: [
        ['mum', 470, 560, 390],
        ['yan', 650, 560, 280],
        ['bus', 860, 550, 170],
      ],
    },
    pieces: [
      say(
        words(
          '<p>「紅色的巴士停下來了。一、二、三個人上車。」這樣的話不用準備，孩子卻聽到了顏色、數字和先後。</p><h2>說完，等一等</h2><p>小孩子想好怎樣說，需要時間。問完以後，在心裏慢慢數到五，常常就有答案。</p><h2>接着孩子的話說下去</h2><p>孩子說：「狗狗！」你說：「對，一隻毛茸茸的大狗！」不用說他錯，只要把句子說得長一點。</p>',
          '<p>“红色的公交车停下来了。一、二、三个人上车。”这样的话不用准备，孩子却听到了颜色、数字和先后。</p><h2>说完，等一等</h2><p>小孩子想好怎样说，需要时间。问完以后，在心里慢慢数到五，常常就有答案。</p><h2>接着孩子的话说下去</h2><p>孩子说：“狗狗！”你说：“对，一只毛茸茸的大狗！”不用说他错，只要把句子说得长一点。</p>',
          '<p>“The red bus is stopping. One, two, three people get on.” Nobody has to prepare that, and yet your child hears colours, numbers, and what comes first.</p><h2>Then wait</h2><p>Small children need time to find their words. After a question, count slowly to five in your head. Often the answer comes at four.</p><h2>Make it a little longer</h2><p>Your child says “Dog!” You say “Yes, a big fluffy dog!” Nothing was wrong, and there is more to hear.</p>',
        ),
      ),
    ],
    questions: [
      question(
        words(
          '問了孩子一個問題，他還沒回答。',
          '问了孩子一个问题，他还没回答。',
          'You have asked something, and no answer comes.',
        ),
        words('慢慢數到五', '慢慢数到五', 'Count slowly to five'),
        words('馬上替他回答', '马上替他回答', 'Answer it yourself at once'),
        words('再問一個難一點的', '再问一个难一点的', 'Ask something harder'),
      ),
    ],
    votes: [19, 22, 8, 11, 30, 1],
  },
  {
    id: '1201',
    place: '12',
    day: -48,
    title: words('小小身體，大大脾氣', '小小身体，大大脾气', 'Big feelings, small body'),
    line: words(
      '躺在地上大哭的時候，可以怎樣做？',
      '躺在地上大哭的时候，可以怎样做？',
      'What helps when somebody lies on the floor and howls.',
    ),
    badge: 'red-heart',
    scene: {
      place: 'room',
      cast: [
        ['mum', 480, 560, 380],
        ['lok', 650, 565, 270],
        ['red-heart', 560, 130, 80],
      ],
    },
    pieces: [
      say(
        words(
          '<p>兩三歲到四歲的孩子常常發脾氣。他們不是壞，也不是你教得不好：感覺已經很大，管住感覺的本領還在長。</p><h2>三件小事</h2><ul><li><b>留在旁邊。</b>先看看安全不安全，再蹲下來，少說話。</li><li><b>說出感覺。</b>「積木倒了，你很生氣。」</li><li><b>一起呼氣。</b>像吹熄生日蠟燭那樣，慢慢地。</li></ul><h2>道理，等一會兒才說</h2><p>大哭的時候，誰也聽不進去。等呼吸慢下來，抱一抱，再說下次可以怎樣做。</p>',
          '<p>两三岁到四岁的孩子常常发脾气。他们不是坏，也不是你教得不好：感觉已经很大，管住感觉的本领还在长。</p><h2>三件小事</h2><ul><li><b>留在旁边。</b>先看看安全不安全，再蹲下来，少说话。</li><li><b>说出感觉。</b>“积木倒了，你很生气。”</li><li><b>一起呼气。</b>像吹灭生日蜡烛那样，慢慢地。</li></ul><h2>道理，等一会儿才说</h2><p>大哭的时候，谁也听不进去。等呼吸慢下来，抱一抱，再说下次可以怎样做。</p>',
          '<p>Between two and four, storms like this are common. Your child isn’t bad, and you aren’t a bad parent: the feelings are already big, and the skill to hold them is still growing.</p><h2>Three small things</h2><ul><li><b>Stay near.</b> See that nobody gets hurt, kneel down, and say little.</li><li><b>Name it.</b> “The tower fell. You are angry.”</li><li><b>Breathe out together,</b> slowly, as if for birthday candles.</li></ul><h2>Reasons can wait</h2><p>Nobody listens while they howl. When the breath is slow again, have a hug, and then talk about next time.</p>',
        ),
      ),
    ],
    questions: [
      question(
        words('孩子正在大哭，先做甚麼？', '孩子正在大哭，先做什么？', 'The storm is here. What comes first?'),
        words('留在旁邊，說出他的感覺', '留在旁边，说出他的感觉', 'Stay near and name the feeling'),
        words('馬上講道理', '马上讲道理', 'Explain why it was wrong'),
        words('自己也大聲一點', '自己也大声一点', 'Be louder'),
      ),
    ],
    votes: [66, 71, 20, 9, 58, 3],
  },
  {
    id: '1202',
    place: '12',
    day: -41,
    title: words('上學的第一個早上', '上学的第一个早上', 'The first morning at school'),
    line: words('說再見，短短的就好。', '说再见，短短的就好。', 'A short goodbye is a kind one.'),
    badge: 'backpack',
    scene: {
      place: 'street',
      cast: [
        ['school', 790, 545, 300],
        ['mum', 400, 560, 390],
        ['mei', 570, 560, 280],
      ],
    },
    pieces: [
      say(
        words(
          '<p>門口有一隻小手不肯放開。很多孩子頭幾個星期都是這樣，很多爸爸媽媽也是。</p><h2>說再見的三步</h2><ul><li>抱一抱。</li><li>說清楚甚麼時候回來：「吃完茶點，我就來接你。」</li><li>揮揮手，真的走。</li></ul><p>偷偷溜走好像容易一點，可是孩子會更擔心：下次你會不會又不見了？</p><h2>口袋裏的家</h2><p>一條小手帕、一張相片、畫在手心的小心心，都可以陪着孩子等你。</p>',
          '<p>门口有一只小手不肯放开。很多孩子头几个星期都是这样，很多爸爸妈妈也是。</p><h2>说再见的三步</h2><ul><li>抱一抱。</li><li>说清楚什么时候回来：“吃完点心，我就来接你。”</li><li>挥挥手，真的走。</li></ul><p>偷偷溜走好像容易一点，可是孩子会更担心：下次你会不会又不见了？</p><h2>口袋里的家</h2><p>一条小手帕、一张照片、画在手心的小心心，都可以陪着孩子等你。</p>',
          '<p>At the gate a small hand won’t let go. In the first weeks that happens to many children, and to many parents.</p><h2>Goodbye in three steps</h2><ul><li>A hug.</li><li>When you come back, in words a child can see: “After snack time I’ll be here.”</li><li>A wave. Then really go.</li></ul><p>Slipping away looks easier, but it leaves a worry behind: will you vanish again tomorrow?</p><h2>Home in a pocket</h2><p>A handkerchief, a photo, or a heart drawn on the palm can wait together with your child.</p>',
        ),
      ),
      { picture: served('photos/my-family.jpg') },
    ],
    votes: [24, 39, 10, 5, 21, 0],
  },
  {
    id: '1301',
    place: '13',
    day: -34,
    title: words('家裏的小幫手', '家里的小帮手', 'Little helpers'),
    line: words('三歲就可以擺碗筷。', '三岁就可以摆碗筷。', 'At three you can lay a table.'),
    badge: 'broom',
    scene: {
      place: 'kitchen',
      cast: [
        ['mei', 450, 560, 290],
        ['dad', 650, 560, 390],
        ['basket', 840, 555, 130],
        ['broom', 350, 500, 170],
      ],
    },
    pieces: [
      say(
        words(
          '<p>孩子幫忙，會慢一點，也會亂一點。可是他會覺得：這個家也有我的一份。</p><table><tr><th>三歲</th><td>把襪子一雙一雙找出來，把玩具放回籃子</td></tr><tr><th>四歲</th><td>擺碗筷，給花澆水</td></tr><tr><th>五歲</th><td>洗菜，摺小毛巾，自己收拾書包</td></tr></table><h2>怎樣說謝謝</h2><p>說出他做了甚麼：「你把五雙筷子都擺好了，大家可以吃飯啦！」比「真乖」更叫人高興。</p>',
          '<p>孩子帮忙，会慢一点，也会乱一点。可是他会觉得：这个家也有我的一份。</p><table><tr><th>三岁</th><td>把袜子一双一双找出来，把玩具放回篮子</td></tr><tr><th>四岁</th><td>摆碗筷，给花浇水</td></tr><tr><th>五岁</th><td>洗菜，叠小毛巾，自己收拾书包</td></tr></table><h2>怎样说谢谢</h2><p>说出他做了什么：“你把五双筷子都摆好了，大家可以吃饭啦！”比“真乖”更让人高兴。</p>',
          '<p>With a helper everything takes longer, and there is more to wipe up. But your child learns something large: this home needs me too.</p><table><tr><th>At 3</th><td>Find the pairs among the socks, put toys back into their basket</td></tr><tr><th>At 4</th><td>Lay the table, water the flowers</td></tr><tr><th>At 5</th><td>Wash vegetables, fold small towels, pack the school bag</td></tr></table><h2>How to say thank you</h2><p>Say what was done: “All five pairs of chopsticks are there. Now we can eat!” It means more than “good girl”.</p>',
        ),
      ),
    ],
    questions: [
      question(
        words('哪一句謝謝最叫人高興？', '哪一句谢谢最让人高兴？', 'Which thank-you says the most?'),
        words('「你把花都澆好了！」', '“你把花都浇好了！”', '“You have watered all the flowers!”'),
        words('「真乖。」', '“真乖。”', '“Good boy.”'),
      ),
    ],
    votes: [30, 14, 11, 26, 44, 2],
  },
  {
    id: '1302',
    place: '13',
    day: -27,
    title: words('每天到外面去', '每天到外面去', 'Out of the door, every day'),
    line: words('陽光對小眼睛很好。', '阳光对小眼睛很好。', 'Daylight is good for young eyes.'),
    badge: 'sun-with-face',
    scene: {
      place: 'meadow',
      cast: [
        ['kit', 430, 560, 290],
        ['yan', 610, 560, 280],
        ['butterfly', 790, 260, 110],
      ],
    },
    pieces: [
      say(
        words(
          '<p>多在戶外玩的孩子，比較少近視。原因還在研究，日光和望得遠大概都有幫助。很多眼科醫生建議：每天兩小時。</p><h2>兩小時，分開算</h2><ul><li>走路上學：二十分鐘</li><li>放學後到公園：一小時</li><li>晚飯前騎小車、看螞蟻：四十分鐘</li></ul><p>陰天也算。戴帽子，塗防曬，不要直接望太陽。</p><p>想知道更多？<a href="https://www.who.int/">世界衞生組織</a>也寫了小孩子每天該動多少。</p>',
          '<p>多在户外玩的孩子，比较少近视。原因还在研究，日光和望得远大概都有帮助。很多眼科医生建议：每天两小时。</p><h2>两小时，分开算</h2><ul><li>走路上学：二十分钟</li><li>放学后到公园：一小时</li><li>晚饭前骑小车、看蚂蚁：四十分钟</li></ul><p>阴天也算。戴帽子，涂防晒，不要直接望太阳。</p><p>想知道更多？<a href="https://www.who.int/">世界卫生组织</a>也写了小孩子每天该动多少。</p>',
          '<p>Children who play outside a lot become short-sighted less often. Why is still being studied; daylight and looking far away both seem to help. Many eye doctors advise two hours a day.</p><h2>Two hours, in pieces</h2><ul><li>Walking to school: twenty minutes</li><li>The park afterwards: an hour</li><li>Scooter and ants before dinner: forty minutes</li></ul><p>Grey days count too. Wear a hat, put on sunscreen, and never look straight into the sun.</p><p>Would you like to know more? The <a href="https://www.who.int/">World Health Organization</a> says how much small children should move.</p>',
        ),
      ),
    ],
    questions: [
      question(
        words('陰天到外面玩，算不算？', '阴天到外面玩，算不算？', 'Does a grey day count?'),
        words('算', '算', 'Yes'),
        words('不算', '不算', 'No'),
      ),
    ],
    votes: [22, 9, 7, 13, 51, 1],
  },
];
