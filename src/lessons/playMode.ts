import { pack, textOf } from '../app/pack';
import { type Lesson, lessonLanguage } from '../courses/voices';

const modeTexts = pack({
  autoPlayIsOn: ['連續播放已啟動', '连续播放已启动', 'Play all: on'],
  autoPlayIsOff: ['連續播放未啟動', '连续播放未启动', 'Play all: off'],
});

/** Whether films follow each other travels with a lesson as the words on its button. */
export const modeTitle = ({ region, rsLanguage }: Lesson, isOn: boolean): string =>
  textOf(modeTexts, lessonLanguage(region, rsLanguage), isOn ? 'autoPlayIsOn' : 'autoPlayIsOff');
export const isAutoPlay = (lesson: Lesson & { rightButtonTitle: string }): boolean =>
  lesson.rightButtonTitle === modeTitle(lesson, true);
