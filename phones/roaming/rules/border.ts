import type { Rule } from './rule';

const OUTSIDE = ['page', 'viewer'];

/** A child alone comes neither to the parents' side nor out of the app, unless somebody answers a question. */
export const border: Rule = (roamer) => {
  let known = 0;
  return {
    afterStep() {
      const { phone, isAlone, isSignedIn, state, rules, lock } = roamer;
      const [link] = phone.links.slice(known);
      known = phone.links.length;
      if (!isAlone || !isSignedIn) return;
      const { currentScreen, isLogoUp } = state;
      const isCovered = Boolean(lock) || isLogoUp || rules.isStart;
      if (!rules.side && !isCovered) return `A child alone is on the parents’ side: ${currentScreen}`;
      if (phone.hasLeft) return `Back has led a child alone out of the app, from ${currentScreen}`;
      const { name = '' } = phone.windows.upper ?? {};
      if (link || OUTSIDE.includes(name)) return `A child alone has left the app for ${link ?? `a ${name}`}`;
    },
  };
};
