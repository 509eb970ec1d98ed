import type { Region } from '../api/records';
import { pack, textOf } from '../app/pack';
import { type Lesson, lessonLanguage } from '../courses/voices';

/** What the mode is called in English. */
export const autoPlayName = (region: Region): string =>
  region === 'hk' || region === 'tw' ? 'AutoPlay Next' : 'AutoPlay';

const modeTexts = pack({
  autoPlayIsOn: ['連續播放已啟動', '连续播放已启动', '%name% is On'],
  autoPlayIsOff: ['連續播放未啟動', '连续播放未启动', '%name% is Off'],
});

/** Whether films follow each other travels with a lesson as the words on its button. */
export const modeTitle = ({ region, rsLanguage }: Lesson, isOn: boolean): string =>
  textOf(modeTexts, lessonLanguage(region, rsLanguage), isOn ? 'autoPlayIsOn' : 'autoPlayIsOff', {
    name: autoPlayName(region),
  });
export const isAutoPlay = (lesson: Lesson & { rightButtonTitle: string }): boolean =>
  lesson.rightButtonTitle === modeTitle(lesson, true);
