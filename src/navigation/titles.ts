/*
 * Finds a menu entry's title among the areas' texts by its function's name, through `say`.
 */
import type { App } from '../app/App';
import { say } from '../app/talk';
import { areaTexts } from '../app/texts/areas';
import type { FuncName } from './items';

export const menuTitle = (app: App, funcName: FuncName): string => say(app, areaTexts, funcName);
