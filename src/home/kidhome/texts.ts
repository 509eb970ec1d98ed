import { pack } from '../../app/pack';

/** What a screen reader says of the bar above the home, and the few words of its own below. */
export const homeBarTexts = pack({
  news: ['告示', '告示', 'News'],
  scan: ['掃描二維碼', '扫描二维码', 'Scan a QR code'],
});
