import { pack } from '../../app/pack';

export const operaTexts = pack({
  programme: ['節目表', '节目表', 'Programme'],
  begin: ['開始', '开始', 'Begin'],
  iSpring: ['讀一讀', '读一读', 'Read'],
  main: ['看表演', '看表演', 'Watch'],
  extend: ['再看一個', '再看一个', 'One more'],
});
