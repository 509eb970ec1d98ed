import type { Language } from '../../api/records';
import { pack, textOf } from '../pack';

const lengths = pack({
  hours: ['%count%小時', '%count%小时', '%count% hours'],
  hour: ['1小時', '1小时', '1 hour'],
  minutes: ['%count%分鐘', '%count%分钟', '%count% minutes'],
  minute: ['1分鐘', '1分钟', '1 minute'],
  seconds: ['%count%秒', '%count%秒', '%count% seconds'],
  second: ['1秒', '1秒', '1 second'],
});

/** For whoever listens: 1 minute 5 seconds. */
export function heardLength(language: Language, seconds: number): string {
  const whole = Math.floor(seconds);
  const parts = [
    ['hour', Math.floor(whole / 3600)],
    ['minute', Math.floor(whole / 60) % 60],
    ['second', whole % 60],
  ] as const;
  const said = parts.filter(([unit, count]) => count > 0 || (unit === 'second' && whole === 0));
  return said
    .map(([unit, count]) => textOf(lengths, language, count === 1 ? unit : `${unit}s`, { count }))
    .join(' ');
}
