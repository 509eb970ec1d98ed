/*
 * Checks both directions between a region choice and the settings: what a choice sets, and which
 * choice fits the settings in force. The tables name choices by their name instead of their place,
 * so reordering the list breaks no row.
 */
import type { Language, Region } from '../api/records';
import { chosenRegion, languagesOf, REGION_CHOICES, settingsFor } from './regionChoice';

/**
 * An unknown name gives -1, so names in the tables must match the list exactly.
 */
const choice = (name: string) => REGION_CHOICES.findIndex((one) => one.name === name);

test.each<[name: string, startedIn: Region, before: Language, Region, Language, cbs: boolean]>([
  ['hongkong', 'hk', 'zh', 'hk', 'zh', false],
  ['hongkong', 'cn', 'cn', 'hk', 'zh', true],
  ['hongkongcbs', 'hk', 'zh', 'hk', 'zh', true],
  ['macau', 'hk', 'cn', 'mo', 'zh', false],
  ['macau', 'cn', 'english', 'mo', 'english', true],
  ['china', 'cn', 'zh', 'cn', 'cn', false],
  ['malay', 'hk', 'zh', 'my', 'cn', false],
  ['malay', 'cn', 'english', 'my', 'english', true],
])('%s, started in %s with %s: %s, %s, across the border %s', (name, currentLocation, language, ...after) => {
  // The last three columns arrive as one array, so their order must be region, language,
  // cbsEnabled. For macau, started in cn with english, that is mo, english, true.
  const place = settingsFor(REGION_CHOICES[choice(name)], { language, currentLocation });
  expect([place.region, place.language, place.cbsEnabled]).toEqual(after);
});

test.each<[Region, cbs: boolean, name: string]>([
  ['hk', false, 'hongkong'],
  ['hk', true, 'hongkongcbs'],
  // Media from across the border don't make a family one from Hong Kong.
  ['mo', true, 'macau'],
  ['my', true, 'malay'],
  ['cn', false, 'china'],
])('%s (across the border: %s) is offered as %s', (region, cbsEnabled, name) => {
  expect(chosenRegion({ region, cbsEnabled })).toBe(choice(name));
});

test('each region has its own Chinese script', () => {
  expect(languagesOf('mo')).toEqual(['zh', 'english']);
  expect(languagesOf('my')).toEqual(['cn', 'english']);
});
