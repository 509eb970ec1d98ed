import { pack, type Three } from '../pack';

const camera: Three = ['相機', '相机', 'Camera'];
const microphone: Three = ['咪高峰', '麦克风', 'Microphone'];

export const permissionTexts = pack({
  noPermission: [
    '使用「%funcType%」前，請在設定中允許：',
    '使用“%funcType%”前，请在设置中允许：',
    'For “%funcType%”, please allow this in the settings:',
  ],
  photoCamera: ['拍照', '拍照', 'Take a photo'],
  videoCamera: ['拍影片', '拍视频', 'Record a video'],
  voiceRecorder: ['錄音', '录音', 'Record a sound'],
  savedPhoto: ['儲存相片', '保存照片', 'Save a photo'],
  qrcodeCamera: ['掃描二維碼', '扫描二维码', 'Scan a QR code'],
  CAMERA: camera,
  PHOTO_LIBRARY: ['加入相片', '添加照片', 'Add photos'],
  MICROPHONE: microphone,
  RECORD_AUDIO: microphone,
  WRITE_EXTERNAL_STORAGE: ['儲存檔案', '保存文件', 'Save files'],
});
