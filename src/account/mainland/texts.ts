import { pack } from '../../app/pack';

export const mainlandTexts = pack({
  childOf: ['%parent%的孩子', '%parent%的孩子', '%parent%’s child'],
});
