import { roam } from './roam';
import { settingOf, written } from './setting';

/** `npm run roam` goes on for as long as one likes. */
test.each([0, 1, 2, 3, 4, 5].map((seed) => [written(settingOf(seed)), seed]))(
  '%s does anything at random, and all goes on',
  async (_, seed) => {
    expect(await roam({ setting: settingOf(Number(seed)), steps: 60 })).toBeUndefined();
  },
);
