import { ask, type Reply } from '../api/ask';
import type { Fields } from '../api/client';
import type { App } from '../app/App';

/** Asks the user service, on behalf of nobody yet, under the spinner that covers the app. */
export async function askUser<T = unknown>(app: App, path: string, fields: Fields): Promise<Reply<T>> {
  app.setState({ isRefreshing: true });
  const reply = await ask<T>(app, 'user', path, fields);
  app.setState({ isRefreshing: false });
  return reply;
}
