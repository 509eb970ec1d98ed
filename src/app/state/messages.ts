/** Push messages, and the marks they leave on the menus. */
export const messageState = () => ({
  /** What to do for the message that opened the app, once a home screen is up. */
  awaitInitedNotif: undefined as (() => void) | undefined,
  remoteMessage: undefined as unknown,
  apnAlertIsShown: false,
  displayedIOSMessages: [] as string[],
  displayedAndroidMessages: [] as string[],
  notificationStatus: false,
  hasRealTimeLesson: false,
  realTimeLessonBadge: 0,
});
