import { createStore } from './store';

/** What every round cross is called, in the language of the app. */
export const closeWord = createStore('Close');
/** What every sign of waiting is called. */
export const waitWord = createStore('Please wait');
