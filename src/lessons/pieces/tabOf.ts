/*
 * Turns a lesson item into what its tab shows: an icon, a label and, for some items, a picture.
 * The item's type and section give a kind, which picks the icon; kind and region give the word
 * that picks the label.
 */
import type { Language, Region, ResourceItemRecord } from '../../api/records';
import { type Pack, textOf } from '../../app/pack';
import type { IconName } from '../../ui/Icon';
import type { PageTab } from '../frame/PageTabs';
import { isPicture } from '../words';
import type { PieceText } from './texts';

const icons: Record<string, IconName> = {
  video: 'film',
  adaptor: 'film',
  vocab: 'vocabulary',
  image: 'image',
  game: 'game',
  redirect: 'globe',
  redirect_rs: 'next',
  document: 'document',
  multi: 'extend',
  ebookmulti: 'soundOn',
};

/** A page that is nothing but a picture shows it on its tab. */
const pictureOf = ({ item_type, file }: ResourceItemRecord): string | undefined =>
  ['vocab', 'image'].includes(item_type) && file && isPicture(file) ? file : undefined;

/** How the tab of an item looks. */
export function tabOf(
  item: ResourceItemRecord,
  region: Region,
  language: Language,
  texts: Pack<PieceText>,
): PageTab {
  const { item_type, section } = item;
  const kind = item_type === 'multi' && section === 'EBOOK' ? 'ebookmulti' : item_type;
  // Only the label changes with the region: an EBOOK item of type multi keeps the soundOn icon in
  // hk, but reads tab.ebookvoice there.
  const word = kind === 'ebookmulti' && ['hk', 'tw'].includes(region) ? 'ebookvoice' : kind;
  return {
    icon: icons[kind] ?? 'star',
    picture: pictureOf(item),
    label: textOf(texts, language, `tab.${word}`),
  };
}
