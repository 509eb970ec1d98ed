const messageOf = (title: string, data: object = {}) => ({
  request: { identifier: title, content: { title, body: '!', data }, trigger: null },
});

/** Where the system keeps the messages that came while the app was behind, and from where it tells the app of them. */
export class Tray {
  /** The one that was tapped last, until the app has asked for it. */
  private tapped: object | null = null;
  constructor(
    public titles: string[],
    private readonly tell: (event: string, payload: object) => void,
  ) {}

  /** A message comes: the app hears of it, wherever it is. */
  receive = (title: string, data?: object): void =>
    this.tell('onDidReceiveNotification', messageOf(title, data));
  /** Somebody taps one. */
  tap(title: string, data?: object): void {
    this.tapped = { actionIdentifier: 'tap', notification: messageOf(title, data) };
    this.tell('onDidReceiveNotificationResponse', this.tapped);
  }
  readonly emitter = {
    getLastNotificationResponse: () => this.tapped,
    clearLastNotificationResponse: () => {
      this.tapped = null;
    },
  };

  readonly module = {
    getPresentedNotificationsAsync: async () => this.titles.map((title) => messageOf(title)),
    dismissNotificationAsync: async (gone: string) => {
      this.titles = this.titles.filter((title) => title !== gone);
    },
    dismissAllNotificationsAsync: async () => {
      this.titles = [];
    },
  };
}
