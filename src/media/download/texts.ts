/*
 * Holds the words with which a grown-up is asked where a film is to come from, each in traditional
 * Chinese, simplified Chinese and English, in that order. `askDownload` picks the question and the
 * answers by whether a copy is already stored.
 */
import { pack } from '../../app/pack';

export const downloadQuestions = pack({
  confirmation: ['詢問', '询问', 'Confirmation'],
  doYouDownload: [
    '是否先下載媒體檔案，以讓播放時更流暢？',
    '是否先下载媒体档案，以让播放时更流畅？',
    'Do you download the media file first to make the playback smoother?',
  ],
  doYouRedownload: [
    '本機上已有先前的下載檔，是否使用該下載檔？',
    '本机上已有先前的下载档，是否使用该下载档？',
    'There is a previous downloaded file in the device storage. Do you want to use it?',
  ],
});
/**
 * The keys matter beyond the words: `SOURCES` in askDownload is typed by them, so a new or renamed
 * key needs its source there.
 */
export const downloadAnswers = pack({
  yes: ['是，先下載媒體檔', '是，先下载媒体档', 'Yes, download it first.'],
  no: ['否，直接串流播放', '否，直接串流播放', 'No, play by streaming.'],
  useDownload: ['是，使用下載檔', '是，使用下载档', 'Yes, use the downloaded file.'],
  downloadAgain: ['否，重新再下載', '否，重新再下载', 'No, download the file again.'],
  useHLS: ['否，以串流播放', '否，以串流播放', 'No, play by streaming.'],
});
