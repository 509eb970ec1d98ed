import type { Region } from '../api/records';
import { pack, textOf } from '../app/pack';
import { type Lesson, lessonLanguage } from '../courses/voices';

const modeTexts = pack({
  autoPlayIsOn: ['連續播放已啟動', '连续播放已启动', 'AutoPlay Next is On'],
  autoPlayIsOff: ['連續播放未啟動', '连续播放未启动', 'AutoPlay Next is Off'],
});

/** Hong Kong and Taiwan call the mode "AutoPlay Next" in English, all others "AutoPlay". */
export const asInRegion = (region: Region, text: string): string =>
  region === 'hk' || region === 'tw' ? text : text.replace('AutoPlay Next', 'AutoPlay');

/** Whether films follow each other travels with a lesson as the words on its button. */
export const modeTitle = ({ region, rsLanguage }: Lesson, isOn: boolean): string => {
  const key = isOn ? 'autoPlayIsOn' : 'autoPlayIsOff';
  return asInRegion(region, textOf(modeTexts, lessonLanguage(region, rsLanguage), key));
};
export const isAutoPlay = (lesson: Lesson & { rightButtonTitle: string }): boolean =>
  lesson.rightButtonTitle === modeTitle(lesson, true);
