import { pack } from '../../app/pack';

/** What a screen reader says of the bar above the home, and the few words of its own below. */
export const texts = pack({
  members: ['切換家庭成員', '切换家庭成员', 'Change family member'],
  news: ['告示', '告示', 'News'],
  scan: ['掃描二維碼', '扫描二维码', 'Scan a code'],
});
