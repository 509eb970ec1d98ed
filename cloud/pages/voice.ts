import type { Language } from '../../deployment/types';
import type { Visit } from '../http';
import type { Text } from '../making/words';
import { languageOf } from '../services/service';
import { spoken } from '../world/made';

const usual: Record<Language, string> = { zh: 'cantonese', cn: 'putonghua', english: 'english' };

/** The language and the voice of a page: at the end of its address, as "zh/putonghua", or behind a question mark. */
export function spokenBy([lang, voice]: string[], { fields, link }: Visit) {
  const language = languageOf({ lang: lang ?? fields.lang });
  const wanted = (voice ?? fields.vo_lang ?? usual[language]).toUpperCase();
  /** Where a text is heard. */
  const speak = (text: Text): string => {
    const sounds = spoken(text);
    return link((sounds.find((sound) => sound.voice === wanted) ?? sounds[0]).file);
  };
  return { language, speak };
}
