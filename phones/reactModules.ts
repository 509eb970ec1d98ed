import { WINDOW } from './Views';

type Module = Record<string, unknown>;
type Tell = (error: null, found?: unknown) => void;

/** Answers nothing, whatever is asked. */
const silent = (known: Module = {}): Module =>
  new Proxy(known, { get: (module, name) => module[name as string] ?? (() => undefined) });

/** The native modules of React Native and its community, as far as the app can't start without them. */
export function reactModules(
  kept: { name: string; value: string }[],
  complain: (error: string) => void,
): Record<string, Module> {
  const shelf = new Map(kept.map(({ name, value }) => [name, value]));
  const constants = (all: object) => silent({ getConstants: () => all });
  return {
    AppState: constants({ initialAppState: 'active' }),
    DeviceInfo: constants({ Dimensions: { window: WINDOW, screen: WINDOW } }),
    PlatformConstants: constants({
      reactNativeVersion: {},
      osVersion: '26.0',
      interfaceIdiom: 'phone',
      Version: 36,
      Release: '16',
    }),
    SourceCode: constants({ scriptURL: 'file:///bundle.js' }),
    StatusBarManager: constants({ HEIGHT: 24 }),
    ExceptionsManager: silent({
      reportException: ({ message }: { message: string }) => complain(message),
    }),
    NativeDOMCxx: silent({
      measureInWindow: (_view: unknown, take: (...place: number[]) => void) =>
        take(0, 0, WINDOW.width, WINDOW.height),
    }),
    NativeMicrotasksCxx: { queueMicrotask },
    IntentAndroid: silent({ getInitialURL: async () => null, canOpenURL: async () => false }),
    LinkingManager: silent({ getInitialURL: async () => null, canOpenURL: async () => false }),
    RNCNetInfo: silent({ getCurrentState: async () => ({ type: 'wifi', isConnected: true }) }),
    RNCAsyncStorage: {
      multiGet: (names: string[], tell: Tell) =>
        tell(
          null,
          names.map((name) => [name, shelf.get(name) ?? null]),
        ),
      multiSet(entries: [string, string][], tell: Tell) {
        for (const [name, value] of entries) shelf.set(name, value);
        tell(null);
      },
      multiRemove(names: string[], tell: Tell) {
        for (const name of names) shelf.delete(name);
        tell(null);
      },
    },
    ...Object.fromEntries(
      [
        'AccessibilityInfo',
        'AccessibilityManager',
        'DeviceEventManager',
        'FileReaderModule',
        'ImageLoader',
        'KeyboardObserver',
        'NativeAnimatedModule',
        'NativeAnimatedTurboModule',
        'NativeReactNativeFeatureFlagsCxx',
        'Networking',
        'PermissionsAndroid',
        'RNCSafeAreaContext',
        'RNCWebViewModule',
        'RNSVGRenderableModule',
        'RNSVGSvgViewModule',
        'SoundManager',
        'UIManager',
        'Vibration',
      ].map((name) => [name, silent()]),
    ),
  };
}
