import { pack } from '../../app/pack';

/** What the contact bar says. */
export const texts = pack({
  contactUs: [
    '需要協助？輕按這裏，致電%phone%或電郵至%mail%。服務時間：%hours%。',
    '需要帮助？轻点这里，致电%phone%或发邮件至%mail%。服务时间：%hours%。',
    'Need help? Tap here, call %phone% or write to %mail%. Hours: %hours%.',
  ],
  callPhone: ['致電%phone%', '致电%phone%', 'Call %phone%'],
  sendMail: ['電郵至%mail%', '发邮件至%mail%', 'Write to %mail%'],
});
