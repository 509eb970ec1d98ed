import { pack } from '../pack';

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
  CAMERA: ['相機', '相机', 'Camera'],
  PHOTO_LIBRARY: ['加入相片', '加入相片', 'Add Photos'],
  MICROPHONE: ['咪高峰', '咪高峰', 'Microphone'],
  RECORD_AUDIO: ['咪高峰', '咪高峰', 'Microphone'],
  WRITE_EXTERNAL_STORAGE: ['寫入檔案及媒體', '写入档案及媒体', 'Write Files & Media'],
});
