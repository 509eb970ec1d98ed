import type { App } from '../app/App';

const SHORTEST = 6;
/** Letters and digits only, with a small one, a capital and a digit among them. */
const MIXED = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[a-zA-Z\d]{6,30}$/;

/** What a new password must be, wherever one is chosen; mainland China asks for more. */
export const passwordRule = ({ state }: App) => (state.region === 'cn' ? 'mixedPassword' : 'longPassword');
export function isGoodPassword(app: App, password: string): boolean {
  const chosen = password.trim();
  return passwordRule(app) === 'mixedPassword' ? MIXED.test(chosen) : chosen.length >= SHORTEST;
}

/** The service's word for a new password that is the old one; it is in force all the same. */
export const SAME_AS_BEFORE = 208;
