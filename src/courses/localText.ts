import type { Language } from '../api/records';
import { plainText } from './plainText';

type Field = 'name' | 'description';
type Named = { [Key in Field | `${Language}_${Field}`]?: string | null };
const LANGUAGE_FIELDS = {
  name: ['zh_name', 'cn_name', 'english_name'],
  description: ['zh_description', 'cn_description', 'english_description'],
};

/** The text in the reader's language where a record has been translated, else its own. */
function localText(record: Named, field: Field, language: Language): string {
  const isTranslated = LANGUAGE_FIELDS[field].every((key) => key in record);
  return (isTranslated && record[`${language}_${field}`]) || record[field] || '';
}

/** The name of a course or of what lies in it, for parents and teachers. */
export const localName = (record: Named, language: Language): string => localText(record, 'name', language);
export const localDescription = (record: Named, language: Language): string =>
  plainText(localText(record, 'description', language));

/** For children and in what has been learnt: a name in the reader's language wherever there is one. */
export const ownName = (record: Named, language: Language): string =>
  record[`${language}_name`] || record.name || '';
