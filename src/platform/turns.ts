export { inTurn } from './queue';
