/** For how many milliseconds the page has been there, which shows the logo before the app itself has come. */
export const sinceLaunch = (): number => performance.now();
