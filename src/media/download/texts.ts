import { screenPack } from '../../app/texts/common';

export const downloadTexts = screenPack({
  onMobileData: [
    '你正在使用流動數據。先下載影片，之後再看便不用數據。',
    '您正在使用移动流量。先下载视频，之后再看就不用流量。',
    'You are on mobile data. Once downloaded, the video plays again without using more.',
  ],
  download: ['下載', '下载', 'Download'],
  stream: ['直接播放', '直接播放', 'Just play it'],
});
