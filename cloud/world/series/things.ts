/*
 * Builds a table of nameable things, in which `thing` turns each line of plain strings into a name
 * and its pinyin. The keys serve twice: as the type `ThingName`, which lets the compiler check the
 * words and questions of every `Unit`, and as the array `thingNames`, for code that walks through
 * them at run time. A new line therefore reaches both without further work. Their order matters
 * too, because the trial dictionary takes its words from the front of the array. `unit.ts` imports
 * only the type from here, so that import leaves no dependency at run time.
 */
import { type Text, words } from '../../making/words';

/**
 * The shape that `satisfies` demands of each entry in `things`. A line that lacks one of the two
 * fields, or has one of another type, fails to compile there, while the table keeps its exact
 * keys.
 */
interface Thing {
  /**
   * What is shown need not follow the key: `steaming-bowl` is called "noodles" and `honeybee` is
   * "bee". The Chinese forms may be different words and not just different characters, as with 八爪魚
   * and 章鱼 for `octopus`.
   */
  name: Text;
  /**
   * The reading of the simplified word falls back to that of the traditional one when the fifth
   * argument of `thing` is left out. `frog` thus has "qīng wā" for both, while `bus` passes "bā
   * shì" and "gōng jiāo chē". Wherever the two words are read differently the fifth argument is
   * needed, or the simplified word gets the wrong reading, and nothing reports it.
   */
  pinyin: Text;
}

/** Where the two scripts use another word, the second spelling is that of the simplified one. */
const thing = (zh: string, cn: string, english: string, pinyin: string, pinyinCn = pinyin): Thing => ({
  name: words(zh, cn, english),
  pinyin: words(pinyin, pinyinCn, ''),
});

/**
 * What children learn to name, by its drawing in `@iconify-json/fluent-emoji-flat`. Everything here has a picture,
 * a voice in each language and a place in the games, as soon as it has a line.
 */
export const things = {
  frog: thing('青蛙', '青蛙', 'frog', 'qīng wā'),
  duck: thing('鴨子', '鸭子', 'duck', 'yā zi'),
  turtle: thing('烏龜', '乌龟', 'turtle', 'wū guī'),
  snail: thing('蝸牛', '蜗牛', 'snail', 'wō niú'),
  swan: thing('天鵝', '天鹅', 'swan', 'tiān é'),
  lotus: thing('荷花', '荷花', 'lotus', 'hé huā'),
  fly: thing('蒼蠅', '苍蝇', 'fly', 'cāng ying'),
  droplet: thing('水滴', '水滴', 'drop of water', 'shuǐ dī'),

  'spouting-whale': thing('鯨魚', '鲸鱼', 'whale', 'jīng yú'),
  dolphin: thing('海豚', '海豚', 'dolphin', 'hǎi tún'),
  octopus: thing('八爪魚', '章鱼', 'octopus', 'bā zhǎo yú', 'zhāng yú'),
  jellyfish: thing('水母', '水母', 'jellyfish', 'shuǐ mǔ'),
  crab: thing('螃蟹', '螃蟹', 'crab', 'páng xiè'),
  'tropical-fish': thing('小魚', '小鱼', 'fish', 'xiǎo yú'),
  'spiral-shell': thing('貝殼', '贝壳', 'shell', 'bèi ké'),
  'water-wave': thing('海浪', '海浪', 'wave', 'hǎi làng'),
  sailboat: thing('帆船', '帆船', 'sailing boat', 'fān chuán'),

  dumpling: thing('餃子', '饺子', 'dumpling', 'jiǎo zi'),
  shrimp: thing('蝦', '虾', 'prawn', 'xiā'),
  teapot: thing('茶壺', '茶壶', 'teapot', 'chá hú'),
  'teacup-without-handle': thing('茶杯', '茶杯', 'teacup', 'chá bēi'),
  chopsticks: thing('筷子', '筷子', 'chopsticks', 'kuài zi'),
  'bowl-with-spoon': thing('碗', '碗', 'bowl', 'wǎn'),
  'cooked-rice': thing('米飯', '米饭', 'rice', 'mǐ fàn'),
  'leafy-green': thing('青菜', '青菜', 'greens', 'qīng cài'),
  'steaming-bowl': thing('湯麵', '汤面', 'noodles', 'tāng miàn'),

  bus: thing('巴士', '公交车', 'bus', 'bā shì', 'gōng jiāo chē'),
  taxi: thing('的士', '出租车', 'taxi', 'dí shì', 'chū zū chē'),
  tram: thing('電車', '电车', 'tram', 'diàn chē'),
  train: thing('火車', '火车', 'train', 'huǒ chē'),
  bicycle: thing('單車', '自行车', 'bicycle', 'dān chē', 'zì xíng chē'),
  'fire-engine': thing('消防車', '消防车', 'fire engine', 'xiāo fáng chē'),
  ambulance: thing('救護車', '救护车', 'ambulance', 'jiù hù chē'),
  'bus-stop': thing('車站', '车站', 'bus stop', 'chē zhàn'),
  'vertical-traffic-light': thing('紅綠燈', '红绿灯', 'traffic light', 'hóng lǜ dēng'),
  ticket: thing('車票', '车票', 'ticket', 'chē piào'),
  airplane: thing('飛機', '飞机', 'plane', 'fēi jī'),

  cloud: thing('雲', '云', 'cloud', 'yún'),
  'cloud-with-rain': thing('下雨', '下雨', 'rain', 'xià yǔ'),
  umbrella: thing('雨傘', '雨伞', 'umbrella', 'yǔ sǎn'),
  'high-voltage': thing('閃電', '闪电', 'lightning', 'shǎn diàn'),
  'wind-face': thing('風', '风', 'wind', 'fēng'),
  rainbow: thing('彩虹', '彩虹', 'rainbow', 'cǎi hóng'),
  sun: thing('太陽', '太阳', 'sun', 'tài yáng'),
  snowflake: thing('雪花', '雪花', 'snowflake', 'xuě huā'),
  snowman: thing('雪人', '雪人', 'snowman', 'xuě rén'),

  'full-moon': thing('月亮', '月亮', 'moon', 'yuè liang'),
  'moon-cake': thing('月餅', '月饼', 'mooncake', 'yuè bǐng'),
  'red-paper-lantern': thing('燈籠', '灯笼', 'lantern', 'dēng long'),
  star: thing('星星', '星星', 'star', 'xīng xing'),
  candle: thing('蠟燭', '蜡烛', 'candle', 'là zhú'),
  pear: thing('梨', '梨', 'pear', 'lí'),
  'red-envelope': thing('利是', '红包', 'red packet', 'lì shì', 'hóng bāo'),
  'birthday-cake': thing('生日蛋糕', '生日蛋糕', 'birthday cake', 'shēng rì dàn gāo'),
  drum: thing('鼓', '鼓', 'drum', 'gǔ'),
  'wrapped-gift': thing('禮物', '礼物', 'present', 'lǐ wù'),

  rocket: thing('火箭', '火箭', 'rocket', 'huǒ jiàn'),
  astronaut: thing('太空人', '宇航员', 'astronaut', 'tài kōng rén', 'yǔ háng yuán'),
  'globe-showing-asia-australia': thing('地球', '地球', 'Earth', 'dì qiú'),
  'ringed-planet': thing('土星', '土星', 'Saturn', 'tǔ xīng'),
  satellite: thing('衛星', '卫星', 'satellite', 'wèi xīng'),
  comet: thing('彗星', '彗星', 'comet', 'huì xīng'),
  telescope: thing('望遠鏡', '望远镜', 'telescope', 'wàng yuǎn jìng'),

  sunflower: thing('向日葵', '向日葵', 'sunflower', 'xiàng rì kuí'),
  seedling: thing('小苗', '小苗', 'seedling', 'xiǎo miáo'),
  honeybee: thing('蜜蜂', '蜜蜂', 'bee', 'mì fēng'),
  butterfly: thing('蝴蝶', '蝴蝶', 'butterfly', 'hú dié'),
  'lady-beetle': thing('瓢蟲', '瓢虫', 'ladybird', 'piáo chóng'),
  worm: thing('蚯蚓', '蚯蚓', 'worm', 'qiū yǐn'),
  bird: thing('小鳥', '小鸟', 'bird', 'xiǎo niǎo'),
  bucket: thing('水桶', '水桶', 'bucket', 'shuǐ tǒng'),
  'deciduous-tree': thing('大樹', '大树', 'tree', 'dà shù'),

  rabbit: thing('兔子', '兔子', 'rabbit', 'tù zi'),
  elephant: thing('大象', '大象', 'elephant', 'dà xiàng'),
  panda: thing('熊貓', '熊猫', 'panda', 'xióng māo'),
  'baby-chick': thing('小雞', '小鸡', 'chick', 'xiǎo jī'),
  cat: thing('貓', '猫', 'cat', 'māo'),
  dog: thing('狗', '狗', 'dog', 'gǒu'),
  lion: thing('獅子', '狮子', 'lion', 'shī zi'),
  monkey: thing('猴子', '猴子', 'monkey', 'hóu zi'),

  'red-apple': thing('蘋果', '苹果', 'apple', 'píng guǒ'),
  watermelon: thing('西瓜', '西瓜', 'watermelon', 'xī guā'),
  banana: thing('香蕉', '香蕉', 'banana', 'xiāng jiāo'),
  carrot: thing('紅蘿蔔', '胡萝卜', 'carrot', 'hóng luó bo', 'hú luó bo'),

  'smiling-face-with-smiling-eyes': thing('開心', '开心', 'happy', 'kāi xīn'),
  'crying-face': thing('傷心', '伤心', 'sad', 'shāng xīn'),
  'angry-face': thing('生氣', '生气', 'angry', 'shēng qì'),
  'sleeping-face': thing('睡覺', '睡觉', 'asleep', 'shuì jiào'),

  ear: thing('耳朵', '耳朵', 'ear', 'ěr duo'),
  nose: thing('鼻子', '鼻子', 'nose', 'bí zi'),
  eye: thing('眼睛', '眼睛', 'eye', 'yǎn jing'),
  mouth: thing('嘴巴', '嘴巴', 'mouth', 'zuǐ ba'),
  soap: thing('肥皂', '肥皂', 'soap', 'féi zào'),
  toothbrush: thing('牙刷', '牙刷', 'toothbrush', 'yá shuā'),

  /** Keeps a secret: what has no letters can't be read aloud. */
  'zipper-mouth-face': thing('……', '……', '…', ''),
} satisfies Record<string, Thing>;

/**
 * Works because `things` is closed with `satisfies` and not annotated as `Record<string, Thing>`,
 * which would widen this type to any string and end the checking of names. As it is, a question
 * may use `honeybee` but not `bee`. Renaming a key brings up errors in the word lists and
 * questions that use it, but not in the casts of pictures, whose names are plain strings.
 */
export type ThingName = keyof typeof things;
/**
 * `Object.keys` is typed as returning plain strings, hence the cast. The keys come in the order in
 * which they are written, since none of them looks like a whole number. `trials.ts` cuts off the
 * first 60, which now run from `frog` to `ringed-planet`; a line added before that point pushes
 * the last of them out. `zipper-mouth-face` stands at the end and so stays out of that selection.
 */
export const thingNames = Object.keys(things) as ThingName[];
