export { inTurnHere as inTurn } from './queue';
