import { screenPack } from '../app/texts/common';

/** What is said wherever something is picked, made or handed in. */
export const captureTexts = screenPack({
  uploadMethod: ['請選擇上傳方法', '请选择上传方法', 'Please choose Upload Method'],
  videoCamera: ['攝錄機', '摄录机', 'Video Camera'],
  videoLibrary: ['影片庫', '影片库', 'Video Library'],
  photoCamera: ['影相機', '影相机', 'Photo Camera'],
  photoLibrary: ['單選圖片庫', '单选图片库', 'Single Selection Photo Library'],
  photoLibrary2: ['多選圖片庫', '多选图片库', 'Multiple Selection Photo Library'],
  voiceRecorder: ['錄音機', '录音机', 'Voice Recorder'],
  sketchBoard: ['繪圖板', '绘图板', 'Sketch Board'],

  chooseBackground: [
    '請按照老師指示或活動說明文字，選取適當的圖像或PDF作為「工作紙繪圖板」的背景圖。',
    '请按照老师指示或活动说明文字，选取适当的图像或PDF作为「工作纸绘图板」的背景图。',
    'Please follow the teacher\'s instructions or the activity description text, and select the appropriate image or PDF as the background image of the "Worksheet Sketch Board".',
  ],
  blankSheet: ['白紙', '白纸', 'White paper'],

  shoot: ['拍攝', '拍摄', 'Take it'],
  stopFilming: ['停止', '停止', 'Stop'],
  otherCamera: ['另一個鏡頭', '另一个镜头', 'Other camera'],
  takeAnew: ['重新拍攝', '重新拍摄', 'Again'],
  useIt: ['使用', '使用', 'Use it'],
  lostTake: [
    '相機開啟時，程式被系統關閉了。你剛才拍攝的仍在這裏，要使用嗎？',
    '相机打开时，程序被系统关闭了。你刚才拍摄的仍在这里，要使用吗？',
    'The system closed the app behind the camera. What you took is still here. Do you want to use it?',
  ],
  noCamera: ['找不到相機。', '找不到相机。', 'There is no camera.'],

  hints: ['提示', '提示', 'Hints'],
  result: ['結果', '结果', 'Result'],
  iGotIt: ['我知道了', '我知道了', 'I Got It'],
  timeout: [
    '資料加載逾時。檔案會留在這裏，直至傳送成功。',
    '资料加载逾时。档案会留在这里，直至传送成功。',
    'Data loading timed out. The file stays here until it has arrived.',
  ],
  uploadingFile: ['正在上載檔案', '正在上载档案', 'Uploading File'],
  successMsg: ['已成功上傳檔案。', '已成功上传档案。', 'The file is uploaded successfully.'],
  failureMsg: [
    '上傳檔案失敗。(Type %type%)\n檔案會留在這裏，直至傳送成功。',
    '上传档案失败。(Type %type%)\n档案会留在这里，直至传送成功。',
    'Fail to upload the file.(Type %type%)\nIt stays here until it has arrived.',
  ],
  later: ['稍後再傳', '稍后再传', 'Later'],
  tooLate: [
    '老師已經批改了之前的作品，這份來不及交出。',
    '老师已经批改了之前的作品，这份来不及交出。',
    'Your teacher has marked the earlier one already: this one came too late.',
  ],
  keepIt: ['保存', '保存', 'Keep it'],
  onItsWay: ['正在交出', '正在交出', 'On its way'],
  notArrived: ['還未交出', '还未交出', 'Not handed in yet'],
  notKept: [
    '還未交出。請不要關閉程式，否則作品會消失。',
    '还未交出。请不要关闭程序，否则作品会消失。',
    'Not handed in yet. If you close the app, it is lost.',
  ],
  sendNow: ['現在交出', '现在交出', 'Hand it in now'],
  throwAway: ['捨棄', '舍弃', 'Throw away'],
  doYouThrowAway: ['是否確定捨棄？', '是否确定舍弃？', 'Do you want to throw it away?'],
  formatNotSupport: [
    '%extension%視訊格式不被支援。',
    '%extension%视讯格式不被支援。',
    '%extension% video format is not supported.',
  ],
  noMediaPermission: [
    '請檢查你是否已經允許PlumGrove對相機及相片庫/儲存空間的使用權限。',
    '请检查你是否已经允许PlumGrove对相机及相片库/储存空间的使用权限。',
    'Please check whether PlumGrove App is allowed to use the Camera and the Photos Library/Storage.',
  ],
  photosFailed: ['未能合併照片。', '未能合并照片。', 'The photos could not be put together.'],
  photosLeftOut: [
    '這些照片未能讀取，沒有加入：%names%',
    '这些照片未能读取，没有加入：%names%',
    'These could not be read and were left out: %names%',
  ],
  joiningPhotos: ['正在合併照片', '正在合并照片', 'Putting the photos together'],
});
export type CaptureText = keyof typeof captureTexts;
