import type { App } from '../App';
import { waits } from '../waits';

/** Apps in which a home is about to open the link that waits. */
const taking = new WeakSet<App>();

/** A link that came before there was any home is opened by the first one that is laid out. */
export function takeWaitingLink(app: App): void {
  const { courseCode, resourceCode } = app.state;
  if (!(courseCode || resourceCode) || taking.has(app)) return;
  taking.add(app);
  app.setState({ isRefreshing: true });
  setTimeout(() => {
    taking.delete(app);
    app.setState({ isRefreshing: false }, app._takeUniveralLinkAction);
  }, waits.homeTakesLink);
}
