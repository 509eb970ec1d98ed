// Native halves that Jest doesn't have: enough for the packages to load and the screens to draw.
const { SharedObject } = globalThis.expo;

class Player extends SharedObject {
  play() {}
  pause() {}
  seekTo() {}
  replace() {}
  replaceAsync = async () => {};
  setPlaybackRate() {}
  remove() {}
}
class Recorder extends SharedObject {
  prepareToRecordAsync = async () => {};
  record() {}
  stop = async () => {};
}

Object.assign(globalThis.expo.modules, {
  ExpoVideo: { VideoPlayer: Player },
  ExpoAudio: { AudioPlayer: Player, AudioRecorder: Recorder, setAudioModeAsync: async () => {} },
  ExpoMediaLibraryNext: { Query: SharedObject, Asset: SharedObject, Album: SharedObject },
});

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
// A test sees what has come as soon as it is there.
jest.mock('./src/ui/FirstMoment', () => ({ FirstMoment: () => null, useGoing: () => {} }));
// Windows lie in the root view, which few tests have around what they draw.
jest.mock('./src/ui/OverAll', () => ({
  OverAll: ({ isShown, children }) => (isShown ? children : null),
  OverAllHost: () => null,
  useBelow: () => ({}),
}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// Advice to the authors of packages, said once in every test file.
jest.mock('react-native/Libraries/Utilities/warnOnce', () => ({ __esModule: true, default: () => {} }));

// Without real chance every request would carry the same nonce.
jest.mock('expo-crypto', () => ({
  getRandomValues: (array) => require('node:crypto').randomFillSync(array),
}));
// Nor a voice.
jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: jest.fn(async () => []),
  speak: jest.fn(),
  stop: jest.fn(async () => {}),
}));
// There is no push service here; what it would bring, tests hand over themselves.
jest.mock('expo-notifications', () => ({}));

// The device's log is nobody's concern.
console.info = () => {};
