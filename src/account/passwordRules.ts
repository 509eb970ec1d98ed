const SHORTEST_PASSWORD = 6;
export const isLongEnough = (password: string): boolean => password.trim().length >= SHORTEST_PASSWORD;

/** The service's word for a new password that is the old one; it is in force all the same. */
export const SAME_AS_BEFORE = 208;
