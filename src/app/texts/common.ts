import { type Pack, pack, type Three } from '../pack';

/** Words that any screen may need. A screen's own take their place where it says the same in other words. */
export const commonTexts = pack({
  message: ['訊息', '提示', 'Message'],
  noConnection: ['沒有網絡，請檢查連線。', '没有网络，请检查连线。', 'Please check the network connection.'],
  timeout: [
    '雲端接口訪問逾時，操作不成功。',
    '云端接口访问逾时，操作不成功。',
    'Timeout. Fail to get response from ZOA Cloud.',
  ],
  wrongClock: [
    '這部裝置的日期或時間不正確，因此未能連接雲端。請在裝置的設定中開啟自動設定時間。',
    '这部设备的日期或时间不正确，因此无法连接云端。请在设备的设置中打开自动设置时间。',
    'The date or time of this device is wrong, so it can’t reach the cloud. Let it set its clock by itself, in its settings.',
  ],
  notSecure: [
    '這個網頁沒有加密(https)，瀏覽器不讓它使用相機和咪高峰。',
    '这个网页没有加密(https)，浏览器不让它使用相机和麦克风。',
    'This page came without encryption (https), so the browser keeps camera and microphone from it.',
  ],
  getDataFailure: ['獲取資料不成功。', '获取资料不成功。', 'Fail to get data from the ZOA Cloud.'],
  putDataFailure: ['更新資料不成功。', '更新资料不成功。', 'Fail to put data to the ZOA Cloud.'],
  signInEnded: [
    '登入已失效，請重新登入。',
    '登录已失效，请重新登录。',
    'Your sign-in has ended. Please sign in again.',
  ],
  operationFailure: ['操作不成功。', '操作不成功。', 'The operation is fail.'],
  relogin: ['重新登入', '重新登入', 'Login Again'],
  retry: ['重試', '重试', 'Retry'],
  iGotIt: ['我明白了', '我明白了', 'I Got It'],
  confirm: ['確定', '确定', 'Confirm'],
  cancel: ['取消', '取消', 'Cancel'],
  yes: ['是', '是', 'Yes'],
  no: ['否', '否', 'No'],
  back: ['返回', '返回', 'Back'],
  close: ['關閉', '关闭', 'Close'],
  more: ['更多', '更多', 'More'],
  previous: ['上一個', '上一个', 'Previous'],
  next: ['下一個', '下一个', 'Next'],
  home: ['主頁', '主页', 'Home'],
  wait: ['請稍候', '请稍候', 'Please wait'],
  menu: ['選單', '菜单', 'Menu'],
  pullToRefresh: ['下拉刷新數據', '下拉刷新数据', 'Pull-To-Refresh'],
  pleaseChoose: ['請選擇', '请选择', 'Please choose'],
});
export type CommonText = keyof typeof commonTexts;
/** Of a question's buttons these leave everything as it is, in any language. */
export const WAYS_OUT: readonly string[] = [commonTexts.cancel, commonTexts.no, commonTexts.iGotIt].flat();

/** The words of a screen or a folder, with the common ones behind them. */
export const screenPack = <Key extends string>(own: Record<Key, Three>): Pack<Key | CommonText> => ({
  ...commonTexts,
  ...own,
});
