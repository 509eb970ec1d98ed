/** True: the press is used up. */
export type BackHandler = () => boolean;
