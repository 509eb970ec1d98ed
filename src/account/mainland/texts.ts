import { pack } from '../../app/pack';

export const mainlandTexts = pack({
  childOf: ['%parent%的子女', '%parent%的子女', 'Kid of %parent%'],
});
