/** Whether an app decides how loud its films are, or only whether they are heard at all. */
export const canSetLoudness = (): boolean => true;
