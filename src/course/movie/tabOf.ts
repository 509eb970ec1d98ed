/*
 * Turns one menu item into the look of its tab, with a single key picking both the icon and the
 * label.
 */
import type { Language, Region, ResourceItemRecord } from '../../api/records';
import { textOf } from '../../app/pack';
import type { PageTab } from '../../courses/frame/PageTabs';
import type { IconName } from '../../ui/Icon';
import { movieTexts } from './texts';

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
): PageTab {
  // An item 'multi' in section 'EBOOK' gets the soundOn icon and the text tab.ebookmulti; in
  // another section it keeps 'multi' and the extend icon.
  const kind = item_type === 'multi' && section === 'EBOOK' ? 'ebookmulti' : item_type;
  const guide = region === 'hk' || region === 'tw' ? 'Voice' : 'Guide';
  // A kind without an entry in icons gets the star.
  return {
    icon: icons[kind] ?? 'star',
    label: textOf(movieTexts, language, `tab.${kind}`, { guide }),
  };
}
