import { screenPack } from './common';

const canceled = ['已取消驗証。', '已取消验证。', 'Authentication was canceled.'] as const;
const tooOften = [
  '錯誤次數過多，請稍後再試。',
  '错误次数过多，请稍后重试。',
  'Authentication failed because of too many failed attempts. Please retry later.',
] as const;
const unknownReason = [
  '未能驗証，原因不明。',
  '无法验证，原因不明。',
  'Could not authenticate for an unknown reason.',
] as const;

export const ownerTexts = screenPack({
  ownerQuestion: ['請驗証你是機主。', '请验证您是机主。', 'Please show that this device is yours.'],
  'touchIdError.ios.LAErrorUserCancel': canceled,
  'touchIdError.android.NOT_SUPPORTED': [
    '這部裝置不支援生物認證。',
    '这部装置不支持生物识别。',
    'Biometry Authentication is not supported on this device.',
  ],
  'touchIdError.android.NOT_AVAILABLE': [
    '生物認證目前無法使用。',
    '生物识别目前不可用。',
    'Biometry Authentication is not currently available.',
  ],
  'touchIdError.android.NOT_PRESENT': [
    '這部裝置沒有生物認證硬件。',
    '这部装置没有生物识别硬件。',
    'Biometry Hardware does not present on this device.',
  ],
  'touchIdError.android.NOT_ENROLLED': [
    '尚未登記生物認證，未能開始驗証。',
    '尚未登记生物识别，无法开始验证。',
    'Authentication could not start because Biometry Authentication has no enrolled.',
  ],
  'touchIdError.android.AUTHENTICATION_FAILED': [
    '驗証不成功，未能確認你的身份。',
    '验证失败，无法确认您的身份。',
    'Authentication was not successful because you failed to provide valid credentials.',
  ],
  'touchIdError.android.AUTHENTICATION_CANCELED': canceled,
  'touchIdError.android.FINGERPRINT_ERROR_LOCKOUT': tooOften,
  'touchIdError.android.FINGERPRINT_ERROR_LOCKOUT_PERMANENT': tooOften,
  'touchIdError.android.FINGERPRINT_ERROR_TIMEOUT': [
    '驗証逾時。',
    '验证超时。',
    'Authentication failed because of timeout.',
  ],
  'touchIdError.android.FINGERPRINT_ERROR_UNABLE_TO_PROCESS': unknownReason,
  'touchIdError.android.FINGERPRINT_ERROR_CANCELED': unknownReason,
  'touchIdError.android.FINGERPRINT_ERROR_VENDOR': unknownReason,
});
