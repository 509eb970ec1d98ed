import { pack } from '../../app/pack';

/** What the contact bar says. */
export const contactTexts = pack({
  contactUs: [
    '客戶服務時間：%hours%。歡迎致電ZOA客戶服務熱線%phone%或電郵至%mail%。輕按此處即可聯絡我們；你亦可於「程式設置」隱藏此欄。',
    '客户服务时间：%hours%。欢迎致电ZOA客户服务热线%phone%或电邮至%mail%。轻按此处即可联系我们；您也可在「设置」中隐藏此栏。',
    'Customer service hours: %hours%. Call the ZOA Customer Service Hotline %phone% or write to %mail%. Tap here to contact us; you can hide this bar in the settings.',
  ],
  callPhone: ['撥打熱線 %phone%', '拨打热线 %phone%', 'Dialing %phone%'],
  sendMail: ['電郵至 (%mail%)', '电邮至 (%mail%)', 'Mail To (%mail%)'],
});
