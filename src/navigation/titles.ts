import type { App } from '../app/App';
import { textOf } from '../app/pack';
import type { FuncName } from './items';
import { texts } from './texts';

const TITLES: Partial<Record<FuncName, keyof typeof texts>> = {
  parentshome: 'article',
  kidhome: 'course',
  godot: 'challengeStation',
};
export const titleOf = ({ state }: App, funcName: FuncName): string =>
  textOf(texts, state.language, TITLES[funcName] ?? funcName);
