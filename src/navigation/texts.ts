import { areaTexts } from '../app/texts/areas';
import { screenPack } from '../app/texts/common';

/** The menu of the tab bar calls one of the areas otherwise. */
export const circleTitles = { ...areaTexts, intranet: ['家校通訊', '家校通讯', 'Intranet'] } as const;

/** What the menus and the change of member say. */
export const navigationTexts = screenPack({
  /** Said of what is still being tried out. */
  trial: ['Beta', 'Beta', 'Beta'],
  /** What the middle of the tab bar brings. */
  more: ['更多功能', '更多功能', 'More functions'],
  admin: ['管理員', '管理员', 'ADMIN'],
  pleaseSwap1: ['切換至家長帳號', '切换至家长帐号', 'Swap to Guardian Account'],
  pleaseSwap2: ['切換至子女帳號', '切换至子女帐号', 'Swap to Child/Kid Account'],
  pleaseSwap3: ['誰在觀看？', '谁在观看？', 'Who is watching?'],
  yesButNoNeedFuture: ['是，不需要再提示', '是，不需要再提示', "Yes. Don't display again."],
  navigateToAccount0: [
    '前往「家長版」前，請先切換至家長帳號，你是否希望前往「帳號管理」作帳號切換？',
    '前往「家长版」前，请先切换至家长帐号，你是否希望前往「帐号管理」作帐号切换？',
    'Should you want to view the Contents for the guardians, please swap to use guardian account. Do you want to swap now?',
  ],
  navigateToAccount2: [
    '前往「兒童版」前，請先切換至子女帳號，你是否希望前往「帳號管理」作帳號切換？',
    '前往「儿童版」前，请先切换至子女帐号，你是否希望前往「帐号管理」作帐号切换？',
    'Should you want to view the Contents for the kids, please swap to use Child/Kid account. Do you want to swap now?',
  ],
  pleaseInstall: [
    '請先前往PLAY應用商店安裝ZOA FAMILY應用程式。',
    '请先前往PLAY应用商店安装ZOA FAMILY应用程式。',
    'Please go to PLAY STORE to install the ZOA FAMILY APP first.',
  ],
  pendingFunction: [
    '暫時未有利用PLUMGROVE編排的ZOOM課堂。',
    '暂时未有利用PLUMGROVE编排的ZOOM课堂。',
    'There is no ZOOM lesson scheduled in PLUMGROVE Learning Platform.',
  ],
});
