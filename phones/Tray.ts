/** Where an iPhone keeps the messages that came while the app was behind. */
export class Tray {
  constructor(public titles: string[]) {}

  readonly module = {
    getPresentedNotificationsAsync: async () =>
      this.titles.map((title) => ({ request: { identifier: title, content: { title, body: '!' } } })),
    dismissNotificationAsync: async (gone: string) => {
      this.titles = this.titles.filter((title) => title !== gone);
    },
    dismissAllNotificationsAsync: async () => {
      this.titles = [];
    },
  };
}
