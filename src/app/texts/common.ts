import { type Pack, pack, type Three } from '../pack';

/** Words that any screen may need. A screen's own take their place where it says the same in other words. */
export const commonTexts = pack({
  noConnection: ['沒有網絡，請檢查連線。', '没有网络，请检查连线。', 'Please check the network connection.'],
  timeout: [
    '雲端接口訪問逾時，操作不成功。',
    '云端接口访问逾时，操作不成功。',
    'Timeout. Fail to get response from ZOA Cloud.',
  ],
  wrongClock: [
    '這部裝置的日期或時間不正確，所以連接不上。請在裝置的設定中開啟「自動設定時間」。',
    '这部装置的日期或时间不正确，所以连接不上。请在装置的设置中打开「自动设置时间」。',
    'The date or time of this device is wrong, so nothing can load. Please let it set its clock by itself, in its settings.',
  ],
  notSecure: [
    '這個網頁的連線不安全，所以不能使用相機和咪高峰。請以 https:// 開頭的網址再打開。',
    '这个网页的连接不安全，所以不能使用相机和麦克风。请用以 https:// 开头的网址重新打开。',
    'This page isn’t secure, so it can’t use the camera or the microphone. Please open it again with https:// in front.',
  ],
  getDataFailure: ['獲取資料不成功。', '获取资料不成功。', 'Fail to get data from the ZOA Cloud.'],
  putDataFailure: ['更新資料不成功。', '更新资料不成功。', 'Fail to put data to the ZOA Cloud.'],
  /** It may have been done all the same. */
  unsure: [
    '沒有收到回應，未能確定是否已完成。請先看看，再決定要不要重試。',
    '没有收到响应，无法确定是否已完成。请先看一看，再决定要不要重试。',
    'No answer came, so this may have been done or not. Please have a look before you try again.',
  ],
  underWay: ['仍在處理中，請稍候。', '仍在处理中，请稍候。', 'One moment, this is still under way.'],
  signInEnded: [
    '安全編碼已更改，請重新登入。',
    '安全编码已更改，请重新登入。',
    'The access token is expired. Please login again.',
  ],
  operationFailure: ['操作不成功。', '操作不成功。', 'The operation failed.'],
  relogin: ['重新登入', '重新登入', 'Login Again'],
  /** Titles: over what is said, over what is asked, and over how something has ended. */
  message: ['訊息', '讯息', 'Message'],
  confirmation: ['詢問', '询问', 'Confirmation'],
  result: ['結果', '结果', 'Result'],
  retry: ['重試', '重试', 'Retry'],
  iGotIt: ['我知道了', '我知道了', 'I Got It'],
  confirm: ['確定', '确定', 'Confirm'],
  cancel: ['取消', '取消', 'Cancel'],
  yes: ['是', '是', 'Yes'],
  no: ['否', '否', 'No'],
  back: ['返回', '返回', 'Back'],
  close: ['關閉', '关闭', 'Close'],
  previous: ['上一個', '上一个', 'Previous'],
  next: ['下一個', '下一个', 'Next'],
  done: ['完成', '完成', 'Done'],
  home: ['主頁', '首页', 'Home'],
  wait: ['請稍候', '请稍候', 'Please wait'],
  menu: ['選單', '菜单', 'Menu'],
  pullToRefresh: ['下拉刷新數據', '下拉刷新数据', 'Pull-To-Refresh'],
  pleaseChoose: ['請選擇', '请选择', 'Please choose'],
  noRemind: ['不用再提醒', '不用再提醒', "Don't Remind Again"],
});
export type CommonText = keyof typeof commonTexts;
/** Of a question's buttons these leave everything as it is, in any language. */
export const WAYS_OUT: readonly string[] = [commonTexts.cancel, commonTexts.no, commonTexts.iGotIt].flat();

/** The words of a screen or a folder, with the common ones behind them. */
export const screenPack = <Key extends string>(own: Record<Key, Three>): Pack<Key | CommonText> => ({
  ...commonTexts,
  ...own,
});
