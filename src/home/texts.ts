import { pack } from '../app/pack';

const beingArranged = [
  '學校正在編排新課程，請耐心等候。',
  '学校正在编排新课程，请耐心等候。',
  'Please wait while the courses are being arranged. Thank you.',
] as const;

/** The words of the home, the course pages and all that opens from them. */
export const homeTexts = pack({
  message: ['訊息', '提示', 'Message'],
  noConnection: ['沒有網絡，請檢查連線。', '没有网络，请检查连线。', 'Please check the network connection.'],
  timeout: [
    '雲端接口訪問逾時，操作不成功。',
    '云端接口访问逾时，操作不成功。',
    'Timeout. Fail to get response from ZOA Cloud.',
  ],
  getDataFailure: ['獲取資料不成功。', '获取资料不成功。', 'Fail to get data from the ZOA Cloud.'],
  putDataFailure: ['更新資料不成功。', '更新资料不成功。', 'Fail to put data to the ZOA Cloud.'],
  localDataError: [
    '程式需要重建本機資料，請重新登入。',
    '程序需要重建本机数据，请重新登录。',
    'The app need to rebuild the local data. Please login again.',
  ],
  retry: ['重試', '重试', 'Retry'],
  iGotIt: ['我明白了', '我明白了', 'I Got It'],
  confirm: ['確定', '确定', 'Confirm'],
  cancel: ['取消', '取消', 'Cancel'],
  yes: ['是', '是', 'Yes'],
  no: ['否', '否', 'No'],
  pleaseChoose: ['請選擇', '请选择', 'Please choose'],

  // leaving the app, and the time to play
  msgTitle: ['提示', '提示', 'Message'],
  exitMsg: ['確定離開應用程式？', '确定离开应用程式？', 'Are you sure you want to exit？'],
  canSetTimer: [
    '家長現可為孩子設定觀看時限。',
    '家长现在可以为孩子设定观看时限。',
    'Parents can now set a watching time limit for the kid.',
  ],
  setNow: ['立即設定', '立即设定', 'Set Now'],
  setLater: ['稍後', '稍后', 'Later'],
  noRemind: ['不再提示', '不再提示', "Don't Remind Again"],

  // courses
  displayAllClasses: ['所有班別', '所有班级', 'All Classes'],
  displayAllGrades: ['所有級別', '所有年级', 'All Grades'],
  displayAllYears: ['所有年度', '所有年度', 'All Years'],
  noClassList: [
    '-- 暫時未有任何任教班別 --',
    '-- 暂时没有任何任教班级 --',
    '-- No Teaching Class Assigned --',
  ],
  showcase: ['作品展示', '作品展示', 'Showcase'],
  messageCenter: ['訊息中心', '消息中心', 'Message'],
  category: ['選擇類別', '选择类别', 'SELECT CATEGORY'],
  expand: ['更多', '更多', 'MORE'],
  retract: ['收起', '收起', 'HIDE'],
  toTop: ['返回頂部', '返回顶部', 'To the top'],
  toEnd: ['前往底部', '前往底部', 'To the end'],
  info: ['課程介紹', '课程介绍', 'About this course'],
  bookmark: ['加入書籤', '加入书签', 'Bookmark'],
  pullToRefresh: ['下拉刷新數據', '下拉刷新数据', 'Pull-To-Refresh'],
  'noContentJson.inProgress': beingArranged,
  'noContentJson.coming': beingArranged,
  'noContentJson.finished': [
    '對不起，暫時未有相關資料。',
    '对不起，暂时未有相关资料。',
    'Sorry. There is no relevant information.',
  ],
  beyondPeriod: [
    '不在指定發佈時期內。',
    '不在指定发布时期内。',
    'Today is not within the specified release period.',
  ],
  goWeb: ['請前往PLUMGROVE網站', '请前往PLUMGROVE网站', 'Please go to the PLUMGROVE website'],
  dontShow: ['不再顯示', '不再显示', "Don't show again"],

  // sections of a resource
  MAIN: ['看動畫', '看动画', 'Animation'],
  STORYBOOK: ['讀故事', '读故事', 'Storybook'],
  VOCAB: ['識字詞', '识字词', 'Vocabulary'],
  MC: ['做練習', '做练习', 'Exercise'],
  EXTEND: ['動動腦', '动动脑', 'Think'],
  EXPLORE: ['親子探索', '亲子探索', 'Family Exploration'],

  // news
  noNews: ['沒有任何告示。', '没有任何告示。', 'There is no news.'],
  unread: ['未閱', '未阅', 'Unread'],
  read: ['已閱', '已阅', 'Read'],
  swipe: ['在此左右滑動以切換訊息', '在此左右滑动以切换消息', 'Swipe here to switch messages'],
  noShowThisNews: [
    '我已閱看這則告示，不需再顯示。',
    '我已阅看这则告示，不需再显示。',
    "I have read this notice.\nPlease don't show again.",
  ],
  openCourse1: ['進入「', '进入「', 'Enter "'],
  openCourse2: ['」課程', '」课程', '"'],
  openResource1: ['打開「', '打开「', 'Open "'],
  openResource2: ['」課件', '」课件', '"'],
  doYouOpenLink: [
    '是否利用外置瀏覽器開啟連結?',
    '是否利用外置浏览器开启连结?',
    'Do you open the link by the external browser?',
  ],

  // opening a resource
  comingSoon: [
    '故事尚未發佈，請密切留意最新通知。',
    '故事尚未发布，请密切留意最新通知。',
    "The story hasn't been released yet. Please stay tuned to latest news.",
  ],
  notYetSupported: [
    '本程式暫時未支援該類內容。',
    '本程式暂时未支援该类内容。',
    'This content type is not yet supported by the app.',
  ],
});
