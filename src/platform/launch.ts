const begun = Date.now();
/** For how many milliseconds the logo has been in view. */
export const sinceLaunch = (): number => Date.now() - begun;
