/*
 * Holds the songs as data: what is sung, to which tune, at what speed and before which stage.
 * `scoreOf` turns the lines into notes and captions with times, `play` turns those into sound, and
 * `songScene` into pictures. Syllables and tunes are checked only when a score is made, so a slip
 * in them shows up there and not when this module loads.
 */
import type { Voice } from '../sound/voice';
import { type Text, words } from '../words';
import { type Stage, stages } from './stages';

/**
 * Syllables and notes are each split at single spaces and paired by position, so their numbers
 * must match or `scoreOf` throws. The line 'Clap your hands and turn around,' has seven of both,
 * which is why "around" is written as two syllables.
 */
export interface Line {
  /** As the film shows it. */
  text: string;
  /** As it is sung, one syllable for each note: near-words in English, else with the number of its tone. */
  syllables: string;
  /** Steps of the scale, 1 to 8; "-" after a step adds a beat, "_" halves it, "," is an octave lower. */
  tune: string;
}

export interface Song {
  slug: string;
  /**
   * The film shows the name in the language of the voice whenever no line is being sung.
   */
  name: Text;
  /**
   * The whole text in each language, for reading. The lines below hold just the language that is
   * sung, so a change to the words may be needed in both places.
   */
  lyrics: Text;
  stage: Stage;
  /**
   * Decides who sings and also in which language and font the film shows its words, so the
   * syllables and texts of the lines have to suit it.
   */
  voice: Voice;
  /** The first note of its scale, in hertz. */
  key: number;
  /**
   * One round of the song. Each line here fills whole bars, 8 beats in the two songs with 4 to a
   * bar and 12 in the one with 3; the accompaniment picks its chords bar by bar and counts on
   * that.
   */
  lines: Line[];
  /**
   * How many times all the lines are sung, one round straight after the other without a pause.
   */
  rounds: number;
  beatsPerMinute: number;
  /**
   * The bass plays on the first beat and the chord on the others, so 3 gives a waltz. It also sets
   * the two bars before and after the singing.
   */
  beatsPerBar: 3 | 4;
}

/**
 * The length follows from the tune: 'good-morning' has 32 beats a round, so two rounds with 8
 * beats before and 8 after make 80 beats, or 38.7 seconds at 124 a minute. Its dance is timed to
 * those 8 and 32 beats, so a longer or shorter tune would put the dancers out of step with the
 * words.
 */
export const songs: Song[] = [
  {
    slug: 'good-morning',
    name: words('梅子樹早晨', '梅子树早上好', 'Good Morning, Plum Tree'),
    lyrics: words(
      '梅子樹早晨，太陽早晨！\n小朋友早晨，大家一起來！\n拍拍手呀轉個圈，\n跳高高呀摸摸地！',
      '梅子树早上好，太阳早上好！\n小朋友早上好，大家一起来！\n拍拍手呀转个圈，\n跳高高呀摸摸地！',
      'Good morning, plum tree, good morning, sun!\nGood morning, friends, come everyone!\nClap your hands and turn around,\njump up high and touch the ground!',
    ),
    stage: stages['good-morning'],
    voice: 'english',
    key: 233,
    lines: [
      {
        text: 'Good morning, plum tree, good morning, sun!',
        syllables: 'good more ning plum tree good more ning sun',
        tune: '1 1_ 2_ 3 3 3 3_ 4_ 5-',
      },
      {
        text: 'Good morning, friends, come everyone!',
        syllables: 'good more ning friends come ev ree one',
        tune: '6 5_ 4_ 3- 4 4_ 3_ 2-',
      },
      {
        text: 'Clap your hands and turn around,',
        syllables: 'clap your hands and turn er round',
        tune: '5 5 3 3 4 4 2-',
      },
      {
        text: 'jump up high and touch the ground!',
        syllables: 'jump up high and touch the ground',
        tune: '1 3 5 5 4 2 1-',
      },
    ],
    rounds: 2,
    beatsPerMinute: 124,
    beatsPerBar: 4,
  },
  {
    slug: 'rain',
    name: words('滴答落雨啦', '滴答下雨啦', 'Pitter-Patter Rain'),
    lyrics: words(
      '滴答滴答落雨啦，\n撐起一把小花傘。\n青蛙鴨仔齊齊跳，\n踩吓水窪哈哈哈！',
      '滴答滴答下雨啦，\n撑起一把小花伞。\n青蛙鸭子一起跳，\n踩踩水洼哈哈哈！',
      'Pitter-patter, here comes rain,\nup goes my umbrella again!\nFrog and duckling jump with me,\nsplash the puddles, one, two, three!',
    ),
    stage: stages.rain,
    voice: 'cantonese',
    key: 196,
    lines: [
      { text: '滴答滴答落雨啦，', syllables: 'dik1 daap3 dik1 daap3 lok6 jyu5 laa1', tune: '5 3 5 3 2 3 5-' },
      {
        text: '撐起一把小花傘。',
        syllables: 'caang1 hei2 jat1 baa2 siu2 faa1 saan3',
        tune: '6 5 6 5 5 6 3-',
      },
      { text: '青蛙鴨仔齊齊跳，', syllables: 'cing1 waa1 aap3 zai2 cai4 cai4 tiu3', tune: '5 5 3 5 1 1 3-' },
      { text: '踩吓水窪哈哈哈！', syllables: 'caai2 haa5 seoi2 waa1 haa1 haa1 haa1', tune: '5 3 5 6 5 6 8-' },
    ],
    rounds: 2,
    beatsPerMinute: 132,
    beatsPerBar: 4,
  },
  {
    slug: 'moon-bed',
    name: words('月亮小床', '月亮小床', "The Moon's Little Bed"),
    lyrics: words(
      '月亮彎彎像小床，\n星星蓋上雲衣裳。\n小熊小貓閉上眼，\n夢裏聞到梅子香。',
      '月亮弯弯像小床，\n星星盖上云衣裳。\n小熊小猫闭上眼，\n梦里闻到梅子香。',
      'The moon is curved like a little bed,\nthe stars pull clouds up round their head.\nClose your eyes now, Cat and Bear,\nand dream: the scent of plums is there.',
    ),
    stage: stages['moon-bed'],
    voice: 'putonghua',
    key: 220,
    lines: [
      {
        text: '月亮弯弯像小床，',
        syllables: 'yue4 liang4 wan1 wan1 xiang4 xiao3 chuang2',
        tune: '3- 5 3- 2 1- 2 3--',
      },
      {
        text: '星星盖上云衣裳。',
        syllables: 'xing1 xing1 gai4 shang4 yun2 yi1 shang1',
        tune: '5- 6 5- 3 2- 3 5--',
      },
      {
        text: '小熊小猫闭上眼，',
        syllables: 'xiao3 xiong2 xiao3 mao1 bi4 shang4 yan3',
        tune: '6- 5 6- 5 3- 5 3--',
      },
      {
        text: '梦里闻到梅子香。',
        syllables: 'meng4 li3 wen2 dao4 mei2 zi5 xiang1',
        tune: '2- 3 5- 3 2- 6, 1--',
      },
    ],
    rounds: 1,
    beatsPerMinute: 104,
    beatsPerBar: 3,
  },
];
