import { randomFillSync } from 'node:crypto';
import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { type Cloud, createCloud } from '../cloud';
import { type EarlierVisit, keptFrom } from '../e2e/kept';
import { bundleFor } from './bundles';
import { expoModules } from './expoModules';
import { reactModules } from './reactModules';
import { Views } from './Views';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

interface Shell extends EarlierVisit {
  /** In the Expo Go app, or as an app of its own. */
  isExpoGo: boolean;
}
interface AppRegistry {
  runApplication(name: string, how: object): void;
}
interface Emitter {
  emit(event: string, payload: object): void;
}

/** The bundle for phones on stand-ins for their native side. The app's time passes as the test lets it. */
export class Phone {
  readonly cloud: Cloud = createCloud();
  /** What the app has logged as a warning or worse. */
  readonly complaints: string[] = [];
  readonly views = new Views();
  private readonly own: Record<string, () => unknown> = {};

  constructor({ isExpoGo, ...visit }: Shell) {
    const complain = (...words: unknown[]) => void this.complaints.push(words.map(String).join(' '));
    const modules = expoModules(visit.os);
    if (isExpoGo) modules.ExpoGo = {};
    const answers: Record<string, object> = {
      ExpoCrypto: { getRandomValues: (place: Uint8Array) => void randomFillSync(place) },
      ExpoDevice: { isDevice: true, osVersion: '26.0' },
      ExpoFetchModule: fetchFrom(this.cloud),
      ExpoSpeech: { getVoices: async () => [] },
      FileSystem: { cacheDirectory: 'file:///cache/', documentDirectory: 'file:///documents/' },
    };
    for (const [name, own] of Object.entries(answers)) Object.assign(modules[name] as object, own);
    const react = reactModules(keptFrom(visit, this.cloud), complain);
    const global = {
      ...{ setTimeout, clearTimeout, setInterval, clearInterval, Date, performance },
      ...{ TextEncoder, TextDecoder, ReadableStream, atob, btoa },
      requestAnimationFrame: (draw: () => void) => setTimeout(draw, 16),
      cancelAnimationFrame: clearTimeout,
      console: { ...console, log() {}, info() {}, debug() {}, warn: complain, error: complain },
      expo: {
        ...globalThis.expo,
        modules,
        getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      },
      nativeFabricUIManager: this.views.manager,
      nativeModuleProxy: {},
      __turboModuleProxy: (name: string) => react[name],
      RN$Bridgeless: true,
      HermesInternal: { hasPromise: () => true },
      RN$registerCallableModule: (name: string, make: () => unknown) => {
        this.own[name] = make as () => unknown;
      },
    };
    vm.runInNewContext(readFileSync(bundleFor(visit.os), 'utf8'), Object.assign(global, { global }));
    this.inside<AppRegistry>('AppRegistry').runApplication('main', { rootTag: 1, initialProps: {} });
  }

  /** What the bundle offers to the native side. */
  private inside = <Module>(name: string): Module => this.own[name]?.() as Module;
  /** Something happens on the device. */
  tell = (event: string, payload: object): void =>
    this.inside<Emitter>('RCTDeviceEventEmitter').emit(event, payload);

  private get words(): string[] {
    return [...this.views.all()].flatMap(({ props }) => (typeof props.text === 'string' ? [props.text] : []));
  }
  /** Lets the app's time pass until a text is in view. */
  async see(text: string): Promise<void> {
    for (let tries = 0; !this.words.includes(text); tries++) {
      if (tries > 600) throw new Error(`"${text}" never came. ${this.complaints}\n${this.words.join('\n')}`);
      await jest.advanceTimersByTimeAsync(100);
      // Some of what the cloud does takes real time.
      await new Promise(setImmediate);
    }
  }
}

/** Requests reach the cloud without a network. */
function fetchFrom(cloud: Cloud) {
  const { SharedObject } = globalThis.expo;
  class NativeResponse extends SharedObject {
    status = 0;
    body = '';
    text = async () => this.body;
  }
  class NativeRequest extends SharedObject {
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(url: string, init: { method: string; headers: [string, string][] }, body?: Uint8Array) {
      const headers = Object.fromEntries(init.headers.map(([name, value]) => [name.toLowerCase(), value]));
      const reply = await cloud.handle({
        url,
        method: init.method,
        headers,
        body: body ? new TextDecoder().decode(body) : '',
      });
      Object.assign(this.response, { status: reply.status, body: String(reply.body) });
    }
    cancel() {}
  }
  return { NativeResponse, NativeRequest };
}
