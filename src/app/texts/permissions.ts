import { pack } from '../pack';

export const permissionTexts = pack({
  noPermission: [
    '"%funcType%"功能需要以下裝置權限。',
    '"%funcType%"功能需要以下装置权限。',
    'The "%funcType%" function requires the following device permissions.',
  ],
  photoCamera: ['相機', '相机', 'Photo Camera'],
  photoLibrary: ['相片庫', '相片库', 'Photo Library'],
  photoCameraLibrary: ['相機及相片庫', '相机及相片库', 'Photo Camera & Library'],
  videoCamera: ['攝錄機', '摄录机', 'Video Camera'],
  videoLibrary: ['影片庫', '影片库', 'Video Library'],
  videoCameraLibrary: ['攝錄機及影片庫', '摄录机及影片库', 'Video Camera & Library'],
  voiceRecorder: ['錄音', '录音', 'Voice Recorder'],
  qrcodeCamera: ['二維碼掃描器', '二维码扫描器', 'QRCode Scanner'],
  CAMERA: ['相機', '相机', 'Camera'],
  PHOTO_LIBRARY: ['讀取相片', '读取相片', 'Read Photos'],
  MICROPHONE: ['咪高峰', '咪高峰', 'Microphone'],
  READ_MEDIA_IMAGES: ['讀取相片', '读取相片', 'Read Photos'],
  READ_MEDIA_VIDEO: ['讀取影片', '读取影片', 'Read Videos'],
  RECORD_AUDIO: ['咪高峰', '咪高峰', 'Microphone'],
  READ_EXTERNAL_STORAGE: ['讀取檔案及媒體', '读取档案及媒体', 'Read Files & Media'],
  WRITE_EXTERNAL_STORAGE: ['寫入檔案及媒體', '写入档案及媒体', 'Write Files & Media'],
});
