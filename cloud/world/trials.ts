import { words } from '../making/words';
import { frog } from './series/frog';
import { type ThingName, thingNames } from './series/things';
import { ask, type Unit } from './series/unit';
import type { Resource } from './types';

const manyWords = 60;
const secret: ThingName = 'zipper-mouth-face';

/** One section has very many pages. */
const dictionary: Unit = { ...frog, words: thingNames.slice(0, manyWords) };

/** One section is empty, and of one thing there is no recording though the right answer is just that. */
const secretive: Unit = {
  ...frog,
  words: ['frog', secret, 'duck'],
  questions: [
    ask(words('誰不說話？', '谁不说话？', 'Who says nothing?'), secret, 'frog', 'duck', 'snail'),
    ask(words('誰會呱呱叫？', '谁会呱呱叫？', 'Who says ribbit?'), 'frog', secret, 'duck', 'snail'),
  ],
  thoughts: [],
};

/** Courses as they should not be, to see what the screens make of them. */
export const trials: Partial<Resource>[] = [
  { name: words('六十個詞語', '六十个词语', 'Sixty words'), unit: dictionary },
  { name: words('噓！秘密', '嘘！秘密', 'Shh! A secret'), unit: secretive },
];
