import 'tsx/cjs'; // The rest is written in TypeScript, too.
import path from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';
import { deploymentFile, readDeployment } from './scripts/deployment';
import { release } from './src/app/release';
import { contentPages } from './src/links/contentLink';

const deployment = readDeployment();
const pages = contentPages(deployment);
const hosts = [...new Set(pages.map(({ host }) => host))];

/** Why an iPhone or iPad is asked for something, as it tells its owner. */
const REASONS = {
  NSCameraUsageDescription: [
    '讓孩子拍攝功課，亦可拍攝頭像和掃描二維碼。',
    '让孩子拍摄功课，也可以拍摄头像和扫描二维码。',
    'Your child can photograph and film homework, and you can take profile pictures and scan codes.',
  ],
  NSMicrophoneUsageDescription: [
    '讓孩子為功課錄音和拍片。',
    '让孩子为功课录音和拍视频。',
    'Your child can record a voice or a film with sound for homework.',
  ],
  NSPhotoLibraryUsageDescription: [
    '讓你選擇相片和影片，作為功課提交或用作頭像。',
    '让您选择照片和视频，作为功课提交或用作头像。',
    'You can choose photos and films to hand in as homework, or for profile pictures.',
  ],
  NSPhotoLibraryAddUsageDescription: [
    '把你製作的圖片儲存到相簿。',
    '把你制作的图片保存到相册。',
    'Pictures that you make here can be kept among your photos.',
  ],
  NSFaceIDUsageDescription: [
    '確認是家長本人，孩子便不能更改家長設定。',
    '确认是家长本人，孩子就不能更改家长设置。',
    'It shows that you are the parent, so that your child can’t change your settings.',
  ],
};
const reasonsIn = (language: 0 | 1 | 2): Record<string, string> =>
  Object.fromEntries(Object.entries(REASONS).map(([key, words]) => [key, words[language] as string]));

/** What the cloud learns of a family, as Apple calls it. It all belongs to an account, and follows nobody elsewhere. */
const COLLECTED = [
  ...['Name', 'EmailAddress', 'PhoneNumber', 'UserID', 'DeviceID'],
  ...['PhotosorVideos', 'AudioData', 'OtherUserContent', 'ProductInteraction'],
  // A child's birthday, sex and class.
  'OtherDataTypes',
];
const collected = (name: string) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${name}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: false,
  NSPrivacyCollectedDataTypePurposes: [
    'AppFunctionality',
    ...(name === 'ProductInteraction' ? ['Analytics'] : []),
  ].map((purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`),
});

/** Android tells an app about another one only if it has said that it would ask. */
const withCompanionApp: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    project.modResults.manifest.queries[0]?.intent?.push({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'zoafamily' } }],
    });
    return project;
  });

/** Some schools keep their pages, pictures and films where nothing is encrypted. The services themselves are asked by https. */
const withPlainPages: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application['android:usesCleartextTraffic'] = 'true';
    return project;
  });

/** What else Android would begin the app's window anew for. Camera and library answer only the first one. */
const OUTLIVES = [
  'colorMode',
  'density',
  'fontScale',
  'fontWeightAdjustment',
  'layoutDirection',
  'locale',
  'navigation',
  'touchscreen',
];
const withOneWindow: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const known = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...known, ...OUTLIVES])].join('|');
    return project;
  });

/** Puts a few lines before a place in what the system's template has written; once, however often it runs. */
function sayBefore(file: { contents: string }, place: string, lines: string): void {
  if (!file.contents.includes(place)) throw new Error(`Where does the Android project say "${place}"?`);
  if (!file.contents.includes(lines)) file.contents = file.contents.replace(place, `${lines}\n    ${place}`);
}

/** Back from the recent apps, or from a camera that took all the memory, it would get its first link once more. */
const FORGETS = `if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent = android.content.Intent(this, MainActivity::class.java)
    }`;
const withFreshStart: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    sayBefore(project.modResults, 'super.onCreate(null)', FORGETS);
    return project;
  });

/** Back would end a window that a message or a link has opened, and some of what the app has begun ends for good with it. */
const STAYS = 'if (moveTaskToBack(true)) return';
const withLastingWindow: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    sayBefore(project.modResults, 'if (Build.VERSION.SDK_INT <= Build.VERSION_CODES.R)', STAYS);
    return project;
  });

/** Who asks for the camera needs one at the back that focuses, unless it says otherwise. Some tablets have none. */
const withAnyCamera: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    project.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus'].map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    return project;
  });

/**
 * Routers forget a connection without a word, and every later request would wait on it. And no copies are kept by
 * addresses: a file may have been replaced.
 */
const LISTENS = `com.facebook.react.modules.network.OkHttpClientProvider.run {
      val factory = com.facebook.react.modules.network.OkHttpClientFactory {
        createClientBuilder().pingInterval(10, java.util.concurrent.TimeUnit.SECONDS).build()
      }
      setOkHttpClientFactory(factory)
    }`;
const withLiveConnections: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    sayBefore(project.modResults, 'loadReactNative(this)', LISTENS);
    return project;
  });

/** Without headphones a film would play on aloud: the app hears that they are gone. */
const TELLS = `registerReceiver(
      object : android.content.BroadcastReceiver() {
        override fun onReceive(context: android.content.Context, intent: android.content.Intent) {
          reactHost.currentReactContext?.emitDeviceEvent("headphonesGone")
        }
      },
      android.content.IntentFilter(android.media.AudioManager.ACTION_AUDIO_BECOMING_NOISY)
    )`;
const withHeadphones: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    sayBefore(project.modResults, 'loadReactNative(this)', TELLS);
    return project;
  });

const withOwnWays: ConfigPlugin = (config) =>
  [
    withCompanionApp,
    withPlainPages,
    withOneWindow,
    withFreshStart,
    withLastingWindow,
    withAnyCamera,
    withLiveConnections,
    withHeadphones,
  ].reduce((changed, plugin) => plugin(changed), config);

export default withOwnWays({
  name: 'PlumGrove',
  slug: 'plumgrove',
  version: release.version,
  orientation: 'default',
  platforms: ['ios', 'android', 'web'],
  scheme: ['zoakids', 'plumgrove'],
  icon: './assets/images/icon.png',
  locales: {
    'zh-Hant': { ios: reasonsIn(0) },
    'zh-Hans': { ios: reasonsIn(1) },
    en: { ios: reasonsIn(2) },
  },
  ios: {
    bundleIdentifier: deployment.appId,
    buildNumber: release.build.ios,
    supportsTablet: true,
    userInterfaceStyle: 'light',
    associatedDomains: hosts.map((host) => `applinks:${host}`),
    infoPlist: {
      ...reasonsIn(2),
      CFBundleAllowMixedLocalizations: true,
      LSApplicationQueriesSchemes: ['zoafamily'],
      // The same for an iPhone, which heeds it only where nothing stands beside it.
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: true },
    },
    privacyManifests: { NSPrivacyTracking: false, NSPrivacyCollectedDataTypes: COLLECTED.map(collected) },
  },
  android: {
    package: deployment.appId,
    versionCode: Number(release.build.android),
    // The family's sign-in stays on the device. What moves to a new one by cable is ruled by the secure store below.
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './assets/images/android_icon_tree.png',
      backgroundImage: './assets/images/android_icon_ground.png',
      monochromeImage: './assets/images/android_icon_white.png',
    },
    googleServicesFile:
      deployment.googleServicesFile &&
      path.resolve(path.dirname(deploymentFile), deployment.googleServicesFile),
    // Within one filter each path would count for every host.
    intentFilters: hosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: pages
        .filter((page) => page.host === host)
        .map(({ path: pathPrefix }) => ({ scheme: 'https', host, pathPrefix })),
    })),
    // Packages ask for more than the app needs: photos and films are chosen in the system's own window.
    blockedPermissions: [
      'ACCESS_WIFI_STATE',
      'READ_EXTERNAL_STORAGE',
      'READ_MEDIA_AUDIO',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VIDEO',
      'READ_MEDIA_VISUAL_USER_SELECTED',
      'RECEIVE_BOOT_COMPLETED',
      'SYSTEM_ALERT_WINDOW',
    ].map((name) => `android.permission.${name}`),
  },
  experiments: { baseUrl: deployment.basePath },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/favicon.png' },
  plugins: [
    // Built with Xcode 27, an app has to say that it lives in scenes. From Expo 58 on all do.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    'expo-camera',
    'expo-media-library',
    'expo-secure-store',
    ['expo-notifications', { icon: './assets/images/android_notification.png', color: '#2f7d22' }],
    [
      'expo-splash-screen',
      { image: './assets/images/splash.png', imageWidth: 200, backgroundColor: '#ffffff' },
    ],
  ],
});
