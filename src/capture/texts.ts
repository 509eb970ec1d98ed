/*
 * Holds the wording for making, picking and handing in work, each entry in traditional Chinese,
 * simplified Chinese and English, in that order. Code asks for a text by its key through phrasing,
 * as pick.ts and camera.ts do, and the words between percent signs are filled from values passed
 * under the same name: names 'a.jpg, b.jpg' goes where %names% stands. The names of the sources
 * are kept apart and spread into the larger pack, so their keys must match the entries of SOURCES.
 * An entry further down with the same key would replace the source's name.
 */
import { commonTexts, screenPack } from '../app/texts/common';

/** With what something can be made or picked. */
export const sourceTexts = {
  videoCamera: ['攝錄機', '摄录机', 'Video Camera'],
  videoLibrary: ['影片庫', '影片库', 'Video Library'],
  photoCamera: ['影相機', '影相机', 'Photo Camera'],
  photoLibrary: ['圖片庫', '图片库', 'Photo Library'],
  voiceRecorder: ['錄音機', '录音机', 'Voice Recorder'],
  sketchBoard: ['繪圖板', '绘图板', 'Sketch Board'],
} as const;

/** What is said wherever something is picked, made or handed in. */
export const captureTexts = screenPack({
  ...sourceTexts,
  hints: commonTexts.message,
  uploadMethod: ['請選擇上傳方法', '请选择上传方法', 'Please choose Upload Method'],

  chooseBackground: [
    '請按照老師指示或活動說明文字，選取適當的圖像或PDF作為「工作紙繪圖板」的背景圖。',
    '请按照老师指示或活动说明文字，选取适当的图像或PDF作为「工作纸绘图板」的背景图。',
    'Please follow the teacher\'s instructions or the activity description text, and select the appropriate image or PDF as the background image of the "Worksheet Sketch Board".',
  ],
  blankSheet: ['白紙', '白纸', 'White paper'],

  frontCamera: ['前置鏡頭', '前置镜头', 'Front'],
  backCamera: ['後置鏡頭', '后置镜头', 'Back'],
  flashOn: ['開啟閃光', '开启闪光', 'Flash On'],
  flashOff: ['關閉閃光', '关闭闪光', 'Flash Off'],
  start: ['開始', '开始', 'START'],
  end: ['完成', '完成', 'END'],
  take: ['拍照', '拍照', 'TAKE'],
  retake: ['重拍', '重拍', 'Retake'],
  upload: ['上傳', '上传', 'Upload'],
  useIt: ['使用', '使用', 'Use it'],
  lostTake: [
    '剛才拍攝時，程式關閉了。你拍的還在這裏，要使用嗎？',
    '刚才拍摄时，应用关闭了。刚才拍的还在这里，要使用吗？',
    'The app closed while you were using the camera. What you took is still here. Use it?',
  ],
  nothingTaken: ['沒有拍到，請再試一次。', '没有拍到，请重试。', 'Nothing was recorded. Please try again.'],
  noCamera: ['找不到相機。', '找不到相机。', 'There is no camera.'],

  uploadingFile: ['正在上載檔案', '正在上载档案', 'Uploading File'],
  successMsg: ['已成功上傳檔案。', '已成功上传档案。', 'The file is uploaded successfully.'],
  noNetwork: ['沒有網絡。', '没有网络。', 'There is no network.'],
  timeout: ['資料加載逾時。', '资料加载逾时。', 'Data loading timed out.'],
  /** Where it has "%type%", that says which step it was. */
  failureMsg: ['上傳檔案失敗。', '上传档案失败。', 'Fail to upload the file.'],
  mayArrive: ['檔案可能仍在傳送中。', '档案可能仍在传送中。', 'The file may still be on its way.'],
  /** After what has gone wrong. */
  stays: [
    '檔案會留在這裏，直至傳送成功。',
    '档案会留在这里，直至传送成功。',
    'The file stays here until it has arrived.',
  ],
  emptyFile: [
    '這個檔案是空的，請重新製作或選取。',
    '这个档案是空的，请重新制作或选取。',
    'There is nothing in this file. Please make or choose it again.',
  ],
  later: ['稍後再交', '稍后再交', 'Later'],
  tooLate: [
    '老師已批改了之前的作品，這份來不及提交。',
    '老师已批改了之前的作品，这份来不及提交。',
    'The teacher has marked the earlier one already: this one came too late.',
  ],
  replaceWaiting: [
    '上一份作品還未提交。要換成新的作品嗎？',
    '上一份作品还没有提交。要换成新的作品吗？',
    'Your last work hasn’t been handed in yet. Make a new one in its place?',
  ],
  replaceOther: [
    '已經提交了另一份作品。要換成這一份嗎？',
    '已经提交了另一份作品。要换成这一份吗？',
    'Something else has been handed in meanwhile. Put this one in its place?',
  ],
  keepIt: ['保存', '保存', 'Keep it'],
  onItsWay: ['正在提交', '正在提交', 'On its way'],
  notArrived: ['還未提交', '还没有提交', 'Not handed in yet'],
  notKept: [
    '還未提交。請不要關閉程式，否則作品會消失。',
    '还没有提交。请不要关闭应用，否则作品会消失。',
    'Not handed in yet. If you close the app, it is lost.',
  ],
  sendNow: ['現在提交', '现在提交', 'Hand it in now'],
  throwAway: ['丟掉', '丢掉', 'Throw away'],
  doYouThrowAway: ['是否確定捨棄？', '是否确定舍弃？', 'Throw it away?'],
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
  photosFailed: [
    '未能合併相片，請再試一次。',
    '照片没有合并，请重试。',
    'The photos could not be put together. Please try again.',
  ],
  photosLeftOut: [
    '這些相片不能使用，沒有加入：%names%',
    '这些照片不能使用，没有加入：%names%',
    'These could not be used and were left out: %names%',
  ],
  joiningPhotos: ['正在合併相片', '正在合并照片', 'Putting the photos together'],
});
/**
 * The keys are taken from the pack itself, so there is no second list to keep in step: a text
 * added above can be named at once, and a renamed one shows up as a type error wherever this type
 * is asked for. The type covers keys but not wording, and some tests lean on the English:
 * camera.test.ts presses 'Use it', and pick.test.ts looks for 'mp3 video format' and expects the
 * names to end the message about photos left out.
 */
export type CaptureText = keyof typeof captureTexts;
