import { randomFillSync } from 'node:crypto';
import vm from 'node:vm';
import { type Cloud, createCloud } from '../cloud';
import type { Os } from '../e2e/devices';
import { type EarlierVisit, keptFrom, showsScreen } from '../e2e/kept';
import type { AppForDevelopers } from '../src/start/developers';
import { type Bundle, bundleFor } from './bundles';
import { clock } from './clock';
import { Disk } from './Disk';
import { expoModules } from './expoModules';
import { type Device, dimensionsOf, type Held, type Hidden, held, type Way } from './held';
import { createKeychain, type Keychain } from './keychain';
import { LENS_EVENTS, lensOn } from './lens';
import { photoLab } from './photoLab';
import { isIn, middleOf, placeAt } from './places';
import { reactModules } from './reactModules';
import { allowed, Sounds } from './Sounds';
import { SystemWindows } from './SystemWindows';
import { Tray } from './Tray';
import { timersOn, wake } from './timers';
import { Views } from './Views';
import { isButton, nameOf, type View } from './view';

interface Shell extends EarlierVisit {
  /** The same device, on which the app is started anew. */
  after?: Phone;
  /** Another iPhone, from whose backup this one was set up: it gets the folder of documents, and nothing else. */
  inPlaceOf?: Phone;
  /** The system starts the app unseen, on a locked device. */
  isLocked?: boolean;
  /** The titles of messages that wait in its tray. */
  messages?: string[];
  /** In the Expo Go app, or as an app of its own. */
  isExpoGo?: boolean;
  device?: Device;
  way?: Way;
  /** How many times as large as usual it writes. */
  letters?: number;
  /** Somebody has it read aloud. */
  hasReader?: boolean;
  wantsLessMotion?: boolean;
  /** What it runs, where that isn’t what the tests are given. */
  bundle?: Bundle;
  /** Whom the home needn’t ask first. */
  hasGrownUp?: boolean;
  /** What the app takes for chance, where that is to fall the same way again. */
  chance?: () => number;
}
/** As `expo-screen-orientation` numbers them. */
const LOCKS: Record<number, Way> = { 3: 'upright', 5: 'across' };

interface AppRegistry {
  runApplication(name: string, how: object): void;
}
interface Messages {
  onMessage(event: object): void;
  onShouldStartLoadWithRequest(event: object): void;
}
interface Emitter {
  emit(event: string, payload: object): void;
}

/** The bundle for phones on stand-ins for their native side. The app's time passes as the test lets it. */
export class Phone {
  readonly cloud: Cloud;
  /** What the device keeps of the app: texts by name, and its secrets. */
  readonly shelf: Map<string, string>;
  readonly keychain: Keychain;
  readonly tray: Tray;
  /** The addresses that it has handed to the system. */
  readonly links: string[] = [];
  readonly hasReader: boolean;
  readonly wantsLessMotion: boolean;
  /** What the app has given its screen reader to say. */
  readonly said: string[] = [];
  /** What the app has logged as a warning or worse. */
  readonly complaints: string[] = [];
  readonly views: Views;
  readonly disk: Disk;
  readonly windows: SystemWindows;
  readonly sounds: Sounds;
  readonly bundle: Bundle;
  readonly isTablet: boolean;
  readonly os: Os;
  private readonly global: { plumgrove?: AppForDevelopers; RN$stopSurface(root: number): void };
  private readonly own: Record<string, () => unknown> = {};

  constructor(shell: Shell) {
    const {
      isExpoGo = true,
      device = 'phone',
      way = 'upright',
      letters = 1,
      hasGrownUp,
      hasReader = false,
      wantsLessMotion = false,
      bundle,
      after,
      inPlaceOf,
      isLocked,
      messages = [],
      chance,
      ...visit
    } = shell;
    this.bundle = bundle ?? bundleFor(visit.os);
    const before = after ?? inPlaceOf;
    before?.end();
    this.cloud = before?.cloud ?? createCloud();
    this.shelf = new Map(after?.shelf ?? keptFrom(visit, this.cloud).map(({ name, value }) => [name, value]));
    this.disk = new Disk(this.cloud, visit.os, before?.disk);
    clock.onRelease(() => this.end());
    if (inPlaceOf) this.disk.forgetAllBut('file:///documents/');
    this.keychain = after?.keychain ?? createKeychain();
    this.keychain.isLocked = Boolean(isLocked);
    this.os = visit.os;
    this.isTablet = !device.startsWith('phone');
    this.device = device;
    this.way = way;
    this.letters = letters;
    this.hasReader = hasReader;
    this.wantsLessMotion = wantsLessMotion;
    this.views = new Views(visit.os, this.window);
    this.windows = new SystemWindows(visit.os);
    this.sounds = new Sounds(visit.os, this.disk);
    const { opener } = this.windows;
    const complain = (...words: unknown[]) => void this.complaints.push(words.map(String).join(' '));
    const { modules, viewConfigs } = expoModules(visit.os);
    const emitter = modules.ExpoNotificationsEmitter as unknown as Emitter;
    this.tray = new Tray(messages, (event, payload) => emitter.emit(event, payload));
    if (isExpoGo) modules.ExpoGo = {};
    Object.assign(viewConfigs.ExpoCamera?.directEventTypes ?? {}, LENS_EVENTS);
    const answers: Record<string, object> = {
      ExpoCamera: {
        getCameraPermissionsAsync: allowed,
        requestCameraPermissionsAsync: allowed,
        ViewPrototypes: { ExpoCamera: lensOn(this.disk) },
      },
      ExpoCrypto: { getRandomValues: (place: Uint8Array) => void randomFillSync(place) },
      ExpoDevice: {
        isDevice: true,
        osVersion: '26.0',
        platformApiLevel: 36,
        deviceType: this.isTablet ? 2 : 1,
      },
      ExpoFetchModule: fetchFrom(this.cloud, () => this.isOver),
      ExpoKeepAwake: {
        activate: async (wish: string) => void this.awake.add(wish),
        deactivate: async (wish: string) => void this.awake.delete(wish),
      },
      ExpoScreenOrientation: {
        lockAsync: async (lock: number) => this.lock(LOCKS[lock]),
        getOrientationAsync: async () => {
          // The first question may come before the app has a window.
          if (!this.hasWindow) this.hasWindow = true;
          else return this.window.height > this.window.width ? 1 : 3;
          throw new Error('There is no window yet.');
        },
      },
      ...(visit.os === 'android' && {
        ExpoNavigationBar: { setHidden: async (buttons: boolean) => this.hide({ buttons }) },
      }),
      ExpoSpeech: { getVoices: async () => [] },
      ExpoNotificationPresenter: this.tray.module,
      ExpoNotificationsEmitter: this.tray.emitter,
      ExpoSecureStore: this.keychain.module,
      ExpoImageManipulator: photoLab(this.disk),
      ExpoWebBrowser: {
        openBrowserAsync: opener('page'),
        ...(visit.os === 'ios' && { dismissBrowser: async () => this.windows.dismiss('page') }),
      },
      ...(visit.os === 'android' && {
        ExpoIntentLauncher: {
          startActivity: (_action: string, wish: object) => opener('viewer')({ ...wish }),
        },
      }),
      ExponentImagePicker: {
        launchCameraAsync: async (wish: { mediaTypes?: string[] }) => {
          // Apple's is upright only, and ends an app that allows no such way.
          if (visit.os === 'ios' && this.locked === 'across') throw new Error('No common orientation');
          const taken = opener('camera')({ ...wish });
          return wish.mediaTypes?.includes('videos') ? this.sounds.filmWith(taken) : taken;
        },
        launchImageLibraryAsync: opener('library'),
      },
      FileSystem: this.disk.module,
      ...this.sounds.modulesOn(modules),
    };
    for (const [name, own] of Object.entries(answers)) Object.assign(modules[name] as object, own);
    const react = reactModules(this, isLocked ? 'background' : 'active', complain);
    const timers = timersOn(visit.os, () => this.isOver);
    const global = {
      ...{ ...timers, Date, performance },
      ...{ TextEncoder, TextDecoder, ReadableStream, atob, btoa },
      requestAnimationFrame: (draw: () => void) => timers.setTimeout(draw, 16),
      cancelAnimationFrame: timers.clearTimeout,
      // By which the test reaches the app, and opens any screen.
      document: {
        querySelector: (what: string) =>
          what.includes('test') ? { content: hasGrownUp ? 'with a grown-up' : '' } : null,
      },
      ...(chance && { Math: Object.create(Math, { random: { value: chance } }) }),
      console: { ...console, log() {}, info() {}, debug() {}, warn: complain, error: complain },
      expo: {
        ...globalThis.expo,
        modules,
        getViewConfig: (name: string) => viewConfigs[name],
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
    this.global = global as object as typeof this.global;
    vm.runInNewContext(this.bundle.code, Object.assign(global, { global }));
    this.openWindow();
  }

  /** What the bundle offers to the native side. */
  private inside = <Module>(name: string): Module => this.own[name]?.() as Module;
  /** Something happens on the device. */
  tell = (event: string, payload: object): void =>
    this.inside<Emitter>('RCTDeviceEventEmitter').emit(event, payload);

  /** A page in one of its web views says something. Android tells it past the views. */
  hear(view: View, data: string, url: string): void {
    const nativeEvent = { data, url };
    const { messagingModuleName } = view.props;
    if (this.os === 'ios') this.views.send(view, 'topMessage', nativeEvent);
    else this.inside<Messages>('RNCWebViewMessagingModule').onMessage({ nativeEvent, messagingModuleName });
  }

  /** Whether the app lets a page in one of its web views go there. */
  mayGo(view: View, url: string, isTopFrame = true): boolean {
    this.isLet = true;
    const nativeEvent = { url, isTopFrame, navigationType: 'other', lockIdentifier: 1 };
    const { messagingModuleName } = view.props;
    if (this.os === 'ios') this.views.send(view, 'topShouldStartLoadWithRequest', nativeEvent);
    else
      this.inside<Messages>('RNCWebViewMessagingModule').onShouldStartLoadWithRequest({
        nativeEvent,
        messagingModuleName,
      });
    return this.isLet;
  }
  private isLet = true;
  letGo = (isLet: boolean): void => {
    this.isLet = isLet;
  };

  /** React Native counts the windows of an app in steps of ten. */
  private root = 1;
  private openWindow = (): void =>
    this.inside<AppRegistry>('AppRegistry').runApplication('main', {
      rootTag: this.root,
      initialProps: {},
    });
  /** Android ends the app's window and keeps its process, until somebody opens it again. */
  closeWindow(): () => void {
    this.tell('appStateDidChange', { app_state: 'background' });
    this.global.RN$stopSurface(this.root);
    this.root += 10;
    return () => {
      this.tell('appStateDidChange', { app_state: 'active' });
      this.openWindow();
    };
  }

  private isOver = false;
  /** The system, or somebody, ends the app: nothing of it goes on but what an iPhone sends by itself. */
  private end(): void {
    this.isOver = true;
    this.disk.isLeft = true;
  }

  /** Nobody uses the device for so long, and the app stands still. */
  sleep(ms: number): void {
    this.tell('appStateDidChange', { app_state: 'background' });
    clock.set(Date.now() + ms);
    wake();
    this.tell('appStateDidChange', { app_state: 'active' });
  }
  /** Somebody unlocks the device, and opens the app. */
  unlock(): void {
    this.keychain.isLocked = false;
    this.tell('appStateDidChange', { app_state: 'active' });
  }

  /** For whom the display stays on. */
  readonly awake = new Set<string>();
  /** The app keeps it from being turned. */
  get isLocked(): boolean {
    return this.locked !== undefined;
  }
  private hasWindow = false;
  /** The way that somebody holds it, unless the app keeps to another. */
  private way: Way;
  private locked?: Way;
  private device: Device;
  private readonly letters: number;
  get window(): Held {
    return held(this.os, this.device, this.locked ?? this.way, this.letters, this.hidden);
  }
  /** Its window may take another size with that. */
  turn(way: Way, device = this.device): void {
    this.way = way;
    this.device = device;
    this.follow();
  }
  /** Its button back has led out of the app. */
  hasLeft = false;
  leave = (): void => {
    this.hasLeft = true;
  };
  private hidden: Hidden = {};
  /** The app puts the system's bars away, and brings them back. */
  hide = (what: Hidden): void => {
    if (this.os === 'ios') return;
    this.hidden = { ...this.hidden, ...what };
    this.views.turn(this.window);
  };
  private lock(way?: Way): void {
    this.locked = way;
    this.follow();
  }
  private follow(): void {
    this.tell('didUpdateDimensions', dimensionsOf(this.window));
    this.views.turn(this.window);
  }

  get app(): AppForDevelopers {
    return this.global.plumgrove as AppForDevelopers;
  }
  /** Lets the app's time pass. Some of what the cloud does takes real time. */
  async pass(ms: number): Promise<void> {
    for (let at = 0; at < ms; at += 100) {
      await clock.pass(100);
      await new Promise(setImmediate);
    }
  }
  get words(): string[] {
    return [...this.views.all()].flatMap(({ props }) =>
      typeof props.text === 'string' ? [props.text.replaceAll('\u200c', '')] : [],
    );
  }
  private async until<Found>(look: () => Found | undefined, what: string): Promise<Found> {
    for (let tries = 0; tries < 600; tries++) {
      const found = look();
      if (found) return found;
      await this.pass(100);
    }
    throw new Error(`${what} never came. ${this.complaints}\n${this.words.join('\n')}`);
  }
  /** Lets time pass until a text is in view. */
  see = (text: string): Promise<boolean> =>
    this.until(() => this.words.includes(text) || undefined, `"${text}"`);

  /** Lets time pass until the first screen of whoever is signed in is there. */
  started = (): Promise<boolean> =>
    this.until(() => showsScreen(this.app?.state.currentScreen) || undefined, 'The first screen');

  /** Lets time pass until the system shows a window. */
  opened = (name: string) => this.until(() => this.windows.find(name), `The system's ${name}`);

  /** A finger touches what bears that name, as soon as it can be reached. */
  async tap(name: string | RegExp): Promise<void> {
    const { view, x, y } = await this.until(() => this.targetOf(name), `A way to tap "${name}"`);
    const touch = { identifier: 0, target: 0, pageX: x, pageY: y, locationX: 0, locationY: 0 };
    for (const type of ['topTouchStart', 'topTouchEnd']) {
      const now = { ...touch, timestamp: Date.now() };
      const touches = type === 'topTouchStart' ? [now] : [];
      this.views.send(view, type, { ...now, touches, changedTouches: [now] });
      await this.pass(200);
    }
  }
  /** Where a button can be touched, and who gets the touch there. */
  private targetOf(name: string | RegExp) {
    const { inPlace } = this.views;
    const button = inPlace.findLast(
      ({ view }) =>
        isButton(view) && (name instanceof RegExp ? name.test(nameOf(view)) : nameOf(view) === name),
    );
    if (!button) return undefined;
    const [x, y] = middleOf(button.seen);
    const upper = placeAt(inPlace, x, y);
    return upper && isIn(upper, button) ? { view: upper.view, x, y } : undefined;
  }
}

/** Requests reach the cloud without a network. */
function fetchFrom(cloud: Cloud, isOver: () => boolean) {
  const { SharedObject } = globalThis.expo;
  class NativeResponse extends SharedObject {
    status = 0;
    body = '';
    text = async () => this.body;
  }
  class NativeRequest extends SharedObject {
    cancel: () => void = () => undefined;
    private readonly cancelled = new Promise<never>((_, end) => {
      this.cancel = () => end(new Error('The request was canceled.'));
    });
    constructor(private readonly response: NativeResponse) {
      super();
      this.cancelled.catch(() => undefined);
    }
    async start(url: string, init: { method: string; headers: [string, string][] }, body?: Uint8Array) {
      if (isOver()) return new Promise(() => {});
      const headers = Object.fromEntries(init.headers.map(([name, value]) => [name.toLowerCase(), value]));
      const answer = cloud.handle({
        url,
        method: init.method,
        headers,
        body: body ? new TextDecoder().decode(body) : '',
      });
      const reply = await Promise.race([answer, this.cancelled]);
      if (isOver()) return new Promise(() => {});
      Object.assign(this.response, { status: reply.status, body: String(reply.body) });
    }
  }
  return { NativeResponse, NativeRequest };
}
