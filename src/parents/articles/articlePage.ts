import type { ArticleItemRecord } from '../../api/records';
import { isWebAddress } from '../../platform/fileTypes';
import { colors } from '../../ui/theme';

/** As an attribute in a page. What is no address is left out. */
const source = (file?: string | null): string =>
  isWebAddress(file) ? `src="${file.replace(/&/g, '&amp;').replace(/"/g, '&quot;')}"` : '';

function piece({ type, text, file }: ArticleItemRecord): string {
  if (type === 'image') return `<img alt="" ${source(file)}>`;
  if (type === 'video') return `<video controls playsinline preload="auto" ${source(file)}></video>`;
  return text ?? '';
}
const placeOf = ({ sort }: ArticleItemRecord): number => Number.parseInt(`${sort}`, 10) || 0;

/** The pieces of an article as one page. */
export const articlePage = (items: ArticleItemRecord[]): string =>
  [...items]
    .sort((one, other) => placeOf(one) - placeOf(other))
    .map((item) => `<div>${piece(item)}</div>`)
    .join('');

const BODY = `
  main { --line: 1.65; --head-line: 1.35; --head-color: ${colors.orangeDark}; }
  h1, h2, h3, h4, h5 { margin: 1.4em 0 0.4em; font-weight: bolder; }
  p { margin: 0 0 0.9em; }
  ul, ol { padding-left: 1.3em; }
  li { margin: 0.35em 0; }
  img, video, iframe { display: block; width: 100%; margin: 1.2em auto; border-radius: 16px; }
  video { aspect-ratio: 16 / 10; }`;

interface Manner {
  /** Pictures show whole although the screen is low. */
  isLow: boolean;
  /** Larger letters. */
  isLarge: boolean;
}
/** Good to read in bed, whatever its editors have chosen. */
export const articleStyles = ({ isLow, isLarge }: Manner): string => `${BODY}
  main { --letters: ${isLarge ? 16 : 14}pt; --head-letters: ${isLarge ? 18 : 16}pt; }
  ${isLow ? 'img, video, iframe { max-width: 380px; }' : ''}`;
