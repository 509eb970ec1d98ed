/*
 * Offers the choice of region and language in a picker and gives both their readable names. Each
 * chooser turns its list into name keys and hands them to one shared helper, which translates them
 * and opens the picker. The picker answers with a position, which is mapped back to the region or
 * language before the caller hears of it. Nothing is stored here, so the caller has to apply the
 * choice.
 */
import type { Language } from '../api/records';
import { showToast } from '../ui/toast';
import type { App } from './App';
import { openPicker } from './picker';
import {
  chosenRegion,
  LANGUAGE_NAMES,
  languagesOf,
  REGION_CHOICES,
  REGION_NAMES,
  type RegionChoice,
} from './regionChoice';
import { say } from './talk';
import { placeTexts } from './texts/places';

type Name = keyof typeof placeTexts;

/** What the region in force is called. */
export function regionName(app: App): string {
  // With `cbsEnabled` the extra text follows the region's name directly, without a space between
  // them.
  const { region, cbsEnabled } = app.state;
  return say(app, placeTexts, REGION_NAMES[region]) + (cbsEnabled ? say(app, placeTexts, 'cbs') : '');
}
export const languageName = (app: App): string => say(app, placeTexts, LANGUAGE_NAMES[app.state.language]);

export function chooseRegion(app: App, onChoose: (choice: RegionChoice) => void): void {
  // Here the toast is all that happens: no picker opens and `onChoose` is never called.
  if (app.state.isTaiwanVersion) return showToast(say(app, placeTexts, 'onlyForTaiwan'));
  const names = REGION_CHOICES.map(({ name }) => name);
  choose(app, names, chosenRegion(app.state), (place) => onChoose(REGION_CHOICES[place]));
}

/** Each region has its own. */
export function chooseLanguage(app: App, onChoose: (language: Language) => void): void {
  // Names and answer both go by position in this one list, so its order must not change in
  // between. A language the region doesn't have gives -1 as the selected place.
  const languages = languagesOf(app.state.region);
  const names = languages.map((language) => LANGUAGE_NAMES[language]);
  choose(app, names, languages.indexOf(app.state.language), (place) => onChoose(languages[place]));
}

function choose(app: App, names: Name[], selected: number, onChoose: (place: number) => void): void {
  openPicker(app, {
    title: say(app, placeTexts, 'pleaseChoose'),
    confirm: say(app, placeTexts, 'confirm'),
    cancel: say(app, placeTexts, 'cancel'),
    labels: names.map((name) => say(app, placeTexts, name)),
    selected,
    onChoose,
  });
}
