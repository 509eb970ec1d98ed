import type { App } from '../app/App';
import { say } from '../app/talk';
import type { FuncName } from './items';
import { titles } from './texts';

export const menuTitle = (app: App, funcName: FuncName): string => say(app, titles, funcName);
