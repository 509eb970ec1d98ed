/*
 * Reads the native Android and iOS projects as plain text and checks with patterns that their
 * settings are what the app relies on. Everything lies in the `native` folder under the path in
 * `PHONES`. The main manifest, the property list and the entitlements are read while the module
 * loads, so if one is missing, no test here runs. Manifests of packages, translations and backup
 * rules are read by the tests that need them.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { dependencies } from '../package.json';

const native = path.join(process.env.PHONES as string, 'native');
const read = (place: string) => readFileSync(path.join(native, place), 'utf8');
/**
 * Gives the first group of every match, not the whole match. The pattern needs the `g` flag, or
 * `matchAll` throws.
 */
const all = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].map(([, found]) => found as string);

const manifest = read('android/app/src/main/AndroidManifest.xml');
const infoPlist = read('ios/PlumGrove/Info.plist');
const entitlements = read('ios/PlumGrove/PlumGrove.entitlements');
/**
 * Can be shared despite its `g` flag, since `matchAll` works on a copy and leaves `lastIndex`
 * alone.
 */
const REASON = /(NS\w+UsageDescription)/g;

test('ask for what the app needs, and for nothing else', () => {
  // Packages bring permissions of their own, so their manifests count too. Only direct
  // dependencies are looked at, and those without an Android manifest are passed over.
  const manifests = Object.keys(dependencies)
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((place) => existsSync(path.join(native, place)))
    .map(read);
  const asked = [manifest, ...manifests].flatMap((text) => text.match(/<uses-permission[^>]+>/g) ?? []);
  const nameOf = (permission: string) => /permission\.(\w+)/.exec(permission)?.[1] as string;
  // The mark `tools:node="remove"` takes a permission out when manifests are merged. A name marked
  // so in one manifest is therefore left out even if another asks for it.
  const refused = asked.filter((permission) => permission.includes('tools:node="remove"')).map(nameOf);
  expect(new Set(asked.map(nameOf).filter((name) => !refused.includes(name)))).toEqual(
    new Set([
      ...['CAMERA', 'RECORD_AUDIO', 'MODIFY_AUDIO_SETTINGS', 'POST_NOTIFICATIONS', 'VIBRATE'],
      ...['INTERNET', 'ACCESS_NETWORK_STATE', 'USE_BIOMETRIC', 'USE_FINGERPRINT'],
      // Up to Android 9 a picture can't be saved without it.
      'WRITE_EXTERNAL_STORAGE',
    ]),
  );
  expect(all(infoPlist, REASON).sort()).toEqual([
    'NSCameraUsageDescription',
    'NSFaceIDUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
  ]);
  expect(infoPlist).not.toContain('UIBackgroundModes');
  // Stores keep the app from tablets that lack what it needs, and who asks for the camera needs all of this.
  for (const feature of ['camera', 'camera.autofocus'])
    expect(manifest).toContain(
      `<uses-feature android:name="android.hardware.${feature}" android:required="false"/>`,
    );
});

test('keep their window when Android’s button back leaves it, and live in scenes, as Apple’s systems want it', () => {
  const [activity] = readdirSync(path.join(native, 'android/app/src/main/java'), {
    recursive: true,
    encoding: 'utf8',
  }).filter((name) => name.endsWith('MainActivity.kt'));
  // `moveTaskToBack` says whether it worked. Returning at once then keeps the activity from being
  // finished by what follows.
  expect(read(`android/app/src/main/java/${activity}`)).toMatch(
    /fun invokeDefaultOnBackPressed\(\) \{\s+if \(moveTaskToBack\(true\)\) return/,
  );
  expect(infoPlist).toContain('UIApplicationSceneManifest');
});

test('show the pages of schools that don’t encrypt them', () => {
  expect(manifest).toContain('android:usesCleartextTraffic="true"');
  // The `s` flag lets the dot run across lines, and the group ends at the first closing `dict`.
  // With white space gone, the comparison allows this one key and no exceptions beside it.
  const [rules] = all(infoPlist, /NSAppTransportSecurity<\/key>\s*<dict>(.+?)<\/dict>/gs);
  expect(rules?.replace(/\s/g, '')).toBe('<key>NSAllowsArbitraryLoads</key><true/>');
});

test('keep the family’s sign-in out of every backup', () => {
  expect(manifest).toContain('android:allowBackup="false"');
  // Some devices hand all over to a new one all the same: then only what these rules name.
  const [place] = all(manifest, /android:dataExtractionRules="@xml\/(\w+)"/g);
  // The file named in the manifest is looked up among the resources of `expo-secure-store`, so
  // rules under a name which that package lacks fail here.
  const rules = read(`node_modules/expo-secure-store/android/src/main/res/xml/${place}.xml`);
  expect(new Set(all(rules, /<include domain="(\w+)"/g))).toEqual(new Set(['sharedpref']));
});

test('say in three languages why they ask', () => {
  const folder = 'ios/PlumGrove/Supporting';
  const languages = readdirSync(path.join(native, folder)).filter((name) => name.endsWith('.lproj'));
  const reasons = languages.map((language) => read(`${folder}/${language}/InfoPlist.strings`));
  expect(languages.sort()).toEqual(['en.lproj', 'zh-Hans.lproj', 'zh-Hant.lproj']);
  // Each language must explain exactly the keys of the property list, so a new reason has to be
  // added in all of them.
  for (const text of reasons) expect(all(text, REASON).sort()).toEqual(all(infoPlist, REASON).sort());
  // Three languages times five reasons make 15. A text left the same in two languages would fall
  // together in the set and give 14.
  expect(new Set(reasons.flatMap((text) => all(text, /"(.+)"/g))).size).toBe(15);
});

test('know the companion app, and the links that lead into this one', () => {
  const queries = all(manifest, /<queries>(.+?)<\/queries>/gs).join();
  expect(all(queries, /scheme="(\w+)"/g)).toContain('zoafamily');
  expect(infoPlist).toMatch(/LSApplicationQueriesSchemes<\/key>\s*<array>\s*<string>zoafamily/);
  for (const scheme of ['zoakids', 'plumgrove']) {
    expect(manifest).toContain(`<data android:scheme="${scheme}"/>`);
    expect(infoPlist).toContain(`<string>${scheme}</string>`);
  }

  const filters = all(manifest, /<intent-filter android:autoVerify="true"(.+?)<\/intent-filter>/gs);
  // Host and path have to fit within the same filter. The quotes around the host keep
  // `plumgrove.test` from matching `tw.plumgrove.test`.
  const opens = (host: string, place: string) =>
    filters.some(
      (filter) =>
        filter.includes(`android:host="${host}"`) &&
        all(filter, /pathPrefix="(.+?)"/g).some((prefix) => place.startsWith(prefix)),
    );
  expect(opens('plumgrove.test', '/hk/course/plum7')).toBe(true);
  expect(opens('tw.plumgrove.test', '/en/resource/audio/12')).toBe(true);
  // A bare region must stay in the browser, and a region's path must not open under the host of
  // another.
  expect(opens('plumgrove.test', '/hk/')).toBe(false);
  expect(opens('tw.plumgrove.test', '/hk/course/plum7')).toBe(false);
  expect(entitlements).toContain('<string>applinks:plumgrove.test</string>');
});
