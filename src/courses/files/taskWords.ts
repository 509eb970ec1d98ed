import type { Language, ResourceFullInfo } from '../../api/records';

/** What a task is called and what there is to do, in the reader's language where the teacher has written it in that. */
export function taskWords({ name, teaching_point, lang }: ResourceFullInfo, language: Language) {
  const own = lang?.find((version) => version.lang === language);
  return {
    name: own?.name || name || '',
    /** A piece of a web page. */
    guidelines: own?.teaching_point || teaching_point || '',
  };
}
