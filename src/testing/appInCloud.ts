import { type Cloud, createCloud, type Person } from '../../cloud';
import { personNamed, tokenFor } from '../../cloud/testClient';
import { fetchAccount } from '../api/account';
import { App } from '../app/App';
import { storeSession } from '../app/session';
import type { AlertButton } from '../ui/systemAlert';

export interface Asked {
  title: string;
  message?: string;
  buttons: AlertButton[];
}
/** An app and its cloud without a port between them. Alerts are kept in place of being shown. */
interface AppInCloud {
  app: App;
  cloud: Cloud;
  alerts: Asked[];
  /** Presses a button of the last alert, which then is gone. */
  press(text: string): void;
  signIn(name: string): Promise<void>;
  personNamed(name: string): Person;
}

const headersOf = (headers: RequestInit['headers']) => Object.fromEntries(new Headers(headers).entries());

/** Whatever the app sends reaches this cloud, for as long as the test runs. */
export function connect(cloud: Cloud): void {
  globalThis.fetch = (async (url: string, { method = 'GET', headers, body }: RequestInit = {}) => {
    const reply = await cloud.handle({ method, url, headers: headersOf(headers), body: String(body ?? '') });
    const told = { status: reply.status, ok: reply.status < 300, headers: new Headers(reply.headers) };
    return { ...told, text: async () => String(reply.body) };
  }) as typeof fetch;
}

export function appInCloud(): AppInCloud {
  const cloud = createCloud();
  connect(cloud);
  const app = new App();
  app.put({ isLogoUp: false, isParentSeen: true });
  const alerts: Asked[] = [];
  app._alert = (title, message, buttons = []) => void alerts.push({ title, message, buttons });
  return {
    app,
    cloud,
    alerts,
    press(text) {
      const button = alerts.pop()?.buttons.find((one) => one.text === text);
      if (!button) throw new Error(`No button "${text}".`);
      button.onPress?.();
    },
    async signIn(name) {
      const token = tokenFor(cloud, name, app.state.deviceId);
      await storeSession(app, await fetchAccount(app, token), token);
      cloud.seen.length = 0;
    },
    personNamed: (name) => personNamed(cloud, name),
  };
}

/** The same with somebody signed in. */
export async function familyInCloud(name = 'mum@plumgrove.test'): Promise<AppInCloud> {
  const world = appInCloud();
  await world.signIn(name);
  return world;
}
