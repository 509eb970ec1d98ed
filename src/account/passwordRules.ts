const SHORTEST_PASSWORD = 6;
export const isLongEnough = (password: string): boolean => password.trim().length >= SHORTEST_PASSWORD;

/** In mainland China: letters and digits only, with a small one, a capital and a digit among them. */
export const isMixed = (password: string): boolean =>
  /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[a-zA-Z\d]{6,30}$/.test(password);

/** The service's word for a new password that is the old one; it is in force all the same. */
export const SAME_AS_BEFORE = 208;
