/*
 * Turns the type of an item into the icon and the label of its tab, both found by the same kind.
 */
import type { Language, Region, ResourceItemRecord } from '../../api/records';
import { type Pack, textOf } from '../../app/pack';
import type { IconName } from '../../ui/Icon';
import type { PageTab } from '../frame/PageTabs';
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

/** How the tab of an item looks. */
export function tabOf(
  { item_type, section }: ResourceItemRecord,
  region: Region,
  language: Language,
  texts: Pack<PieceText>,
): PageTab {
  // A multi item of the EBOOK section becomes a kind of its own, with the icon soundOn and the
  // label `tab.ebookmulti`. Kinds that icons doesn't list get a star.
  const kind = item_type === 'multi' && section === 'EBOOK' ? 'ebookmulti' : item_type;
  const guide = region === 'hk' || region === 'tw' ? 'Voice' : 'Guide';
  return {
    icon: icons[kind] ?? 'star',
    label: textOf(texts, language, `tab.${kind}`, { guide }),
  };
}
