import { screenPack } from '../app/texts/common';
import { device } from '../platform/device';

const isIos = device.os === 'ios';

export const pushTexts = screenPack({
  cannotGetToken: isIos
    ? [
        'PlumGrove App未能從Apple取得「Apple Push Notification Token」，程式將無法收到「推送通知」。',
        'PlumGrove App未能从Apple获取「Apple Push Notification Token」，程式将无法收到「推送通知」。',
        'PlumGrove App fails to obtain the "Apple Push Notification Token" from Apple. The app will be unable to receive "Push Notification".',
      ]
    : [
        'PlumGrove App未能從Google取得「Firebase Cloud Messaging Token」，程式將無法收到「推送通知」。',
        'PlumGrove App未能从Google获取「Firebase Cloud Messaging Token」，程式将无法收到「推送通知」。',
        'PlumGrove App fails to obtain the "Firebase Cloud Messaging Token" from Google. The app will be unable to receive "Push Notification".',
      ],
  oldIOSNoNotification: [
    'IOS 10以下的Apple裝置不支援最新的推送訊息格式，你的裝置將不會收到PLUMGROVE的推送訊息。',
    'IOS 10以下的Apple装置不支持最新的推送讯息格式，您的装置将不会收到PLUMGROVE的推送讯息。',
    "All Apple devices with IOS below 10 do not support Apple's latest push message format, your device will not receive push messages from PLUMGROVE.",
  ],
});
