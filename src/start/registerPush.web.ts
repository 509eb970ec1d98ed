import type * as onPhones from './registerPush';

/** Messages of the cloud reach phones only. */
export const lastToken: typeof onPhones.lastToken = async () => ({});
export const takeMessages: typeof onPhones.takeMessages = () => () => undefined;
export const initNotification: typeof onPhones.initNotification = async () => undefined;
