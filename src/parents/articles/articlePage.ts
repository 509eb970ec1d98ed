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
  main, main * { line-height: 1.65; }
  main h1, main h2, main h3, main h4, main h5 { margin: 1.4em 0 0.4em; line-height: 1.35; font-weight: bolder; }
  main p { margin: 0 0 0.9em; }
  main ul, main ol { padding-left: 1.3em; }
  main li { margin: 0.35em 0; }
  main td, main th { padding: 8px 8px 8px 0; text-align: left; vertical-align: top; border-top: 1px solid ${colors.line}; }
  main th { min-width: 3.5em; font-weight: bolder; }
  img, video, iframe { display: block; width: 100%; margin: 1.2em auto; border-radius: 16px; }
  video, iframe { aspect-ratio: 16 / 10; background: #000; }`;

interface Manner {
  /** Pictures show whole although the screen is low. */
  isLow: boolean;
  /** Larger letters. */
  isLarge: boolean;
}
/** Good to read in bed, whatever its editors have chosen. */
export const lookOf = ({ isLow, isLarge }: Manner): string => `${BODY}
  main, main * { font-size: ${isLarge ? 16 : 14}pt; }
  :is(h1, h2, h3, h4, h5), :is(h1, h2, h3, h4, h5) * { font-size: ${isLarge ? 18 : 16}pt; color: ${colors.orangeDark}; }
  ${isLow ? 'img, video, iframe { max-width: 380px; }' : ''}`;
