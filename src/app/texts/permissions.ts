import { pack, type Three } from '../pack';

const camera: Three = ['相機', '相机', 'Camera'];
const microphone: Three = ['咪高峰', '麦克风', 'Microphone'];

export const permissionTexts = pack({
  noPermission: [
    '"%funcType%"功能需要以下裝置權限。',
    '"%funcType%"功能需要以下装置权限。',
    'The "%funcType%" function requires the following device permissions.',
  ],
  photoCamera: ['相機', '相机', 'Photo Camera'],
  videoCamera: ['攝錄機', '摄录机', 'Video Camera'],
  voiceRecorder: ['錄音', '录音', 'Voice Recorder'],
  savedPhoto: ['儲存相片', '保存相片', 'Save Photos'],
  qrcodeCamera: ['二維碼掃描器', '二维码扫描器', 'QRCode Scanner'],
  CAMERA: camera,
  PHOTO_LIBRARY: ['加入相片', '加入相片', 'Add Photos'],
  MICROPHONE: microphone,
  RECORD_AUDIO: microphone,
  WRITE_EXTERNAL_STORAGE: ['寫入檔案及媒體', '写入档案及媒体', 'Write Files & Media'],
});
