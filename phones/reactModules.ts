/*
 * Builds the table of native modules, by name, that React Native finds on a simulated phone. Most
 * entries are proxies: a member that isn't listed turns into a function that returns undefined, so
 * calls to it do no harm. What the app does through the others ends up in the objects handed in,
 * such as `shelf`, `links` and `said`, or in callbacks such as `hide` and `leave`. Modules of both
 * systems are present whatever `os` says.
 */
import type { Os } from '../e2e/devices';
import type { Bundle } from './bundles';
import { dimensionsOf, type Held, type Hidden, metricsOf } from './held';
import type { Views } from './Views';

type Module = Record<string, unknown>;
/**
 * The error comes first and is null when all went well.
 */
type Answer = (error: object[] | null, found?: unknown) => void;
type Needs = (isOn: boolean) => void;
interface Parts {
  os: Os;
  bundle: Bundle;
  views: Pick<Views, 'dom' | 'motion'>;
  window: Held;
  isTablet: boolean;
  shelf: Map<string, string>;
  /**
   * Handed in as an object because `isFull` is read anew at each write, so a test can fill the
   * disk while the app runs.
   */
  disk: { isFull: boolean };
  hasReader: boolean;
  wantsLessMotion: boolean;
  /** What its screen reader was given to say. */
  said: string[];
  links: string[];
  hide: (what: Hidden) => void;
  leave: () => void;
  /** What it answers to a page that wants to go elsewhere. */
  letGo: (isLet: boolean) => void;
}

/** Answers nothing, whatever is asked. */
const silent = (known: Module = {}): Module =>
  new Proxy(known, { get: (module, name) => module[name as string] ?? (() => undefined) });

/** The native modules of React Native and its community, as far as the app can't start without them. */
export function reactModules(
  { os, bundle, views, window, isTablet, shelf, disk, links, hide, leave, letGo, ...person }: Parts,
  initialAppState: 'active' | 'background',
  complain: (error: string) => void,
): Record<string, Module> {
  // The constants are worked out once, when the table is built; `getConstants` gives the same
  // object each time.
  const constants = (all: object) => silent({ getConstants: () => all });
  const linking = silent({
    getInitialURL: async () => null,
    canOpenURL: async () => false,
    // Nothing is opened, the address is only noted. `void` drops the new length that `push`
    // returns.
    openURL: async (url: string) => void links.push(url),
  });
  const motion = silent(views.motion.module);
  // `person` is a shallow copy, but its `said` is still the caller's own list, so what is pushed
  // here can be read there.
  const announce = (text: string) => void person.said.push(text);
  // Android has to look first of what kind its network is.
  const network =
    os === 'ios' ? { type: 'wifi', isConnected: true } : { type: 'unknown', isConnected: false };
  return {
    AccessibilityInfo: silent({
      // Answered before the call returns. Unlike `said`, this flag was copied when the table was
      // built, so a later change of it in the parts handed in doesn't get here.
      isTouchExplorationEnabled: (tell: Needs) => tell(person.hasReader),
      isReduceMotionEnabled: (tell: Needs) => tell(person.wantsLessMotion),
      announceForAccessibility: announce,
    }),
    AccessibilityManager: silent({
      getCurrentVoiceOverState: (tell: Needs) => tell(person.hasReader),
      getCurrentReduceMotionState: (tell: Needs) => tell(person.wantsLessMotion),
      announceForAccessibilityWithOptions: announce,
    }),
    AppState: constants({ initialAppState }),
    DeviceInfo: constants({ Dimensions: dimensionsOf(window) }),
    PlatformConstants: constants({
      reactNativeVersion: {},
      osVersion: '26.0',
      interfaceIdiom: isTablet ? 'pad' : 'phone',
      Version: 36,
      Release: '16',
    }),
    SourceCode: constants({ scriptURL: bundle.address }),
    StatusBarManager: silent({
      getConstants: () => ({ HEIGHT: 24 }),
      setHidden: (statusBar: boolean) => hide({ statusBar }),
    }),
    DeviceEventManager: silent({ invokeDefaultBackPressHandler: leave }),
    ExceptionsManager: silent({
      // Only the message is passed on; the rest of the report is dropped.
      reportException: ({ message }: { message: string }) => complain(message),
    }),
    NativeAnimatedModule: motion,
    NativeAnimatedTurboModule: motion,
    NativeDOMCxx: silent(views.dom),
    NativeMicrotasksCxx: { queueMicrotask },
    IntentAndroid: linking,
    LinkingManager: linking,
    // Whoever has the device allows everything.
    PermissionsAndroid: silent({ checkPermission: async () => true }),
    RNCNetInfo: silent({ getCurrentState: async () => network }),
    RNCWebViewModule: silent({ shouldStartLoadWithLockIdentifier: letGo }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: metricsOf(window) }),
    RNCAsyncStorage: {
      // Pairs come back in the order asked for, with null for a name that isn't on the shelf:
      // asking for a and b when only b is "1" gives [a, null] and [b, "1"].
      multiGet: (names: string[], tell: Answer) =>
        tell(
          null,
          names.map((name) => [name, shelf.get(name) ?? null]),
        ),
      multiSet(entries: [string, string][], tell: Answer) {
        // Checked before the first entry is written, so a full disk leaves the shelf as it was
        // rather than half changed. Reading and removing still work then.
        if (disk.isFull) return tell([{ message: 'No space left on device' }]);
        for (const [name, value] of entries) shelf.set(name, value);
        tell(null);
      },
      multiRemove(names: string[], tell: Answer) {
        for (const name of names) shelf.delete(name);
        tell(null);
      },
    },
    ...Object.fromEntries(
      [
        'FileReaderModule',
        'ImageLoader',
        'KeyboardObserver',
        'NativeReactNativeFeatureFlagsCxx',
        'Networking',
        'RNSVGRenderableModule',
        'RNSVGSvgViewModule',
        'SoundManager',
        'UIManager',
        'Vibration',
      ].map((name) => [name, silent()]),
    ),
  };
}
