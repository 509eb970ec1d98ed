/*
 * Sends a tapped item where its `item_type` leads: to another unit, to a page outside, or to a
 * document. Any other kind opens its file outside.
 */
import type { ResourceItemRecord } from '../../api/records';
import type { App } from '../../app/App';
import type { Lesson } from '../../courses/voices';
import { fileFor } from '../../courses/voices';
import { openOutside } from '../../grownUps/openOutside';
import { openDocument } from '../../media/openDocument';
import { followLink } from './followLink';

/** Opens what a menu offers beside its sections. */
export function openItem(app: App, item: ResourceItemRecord, lesson: Lesson): void {
  // A missing file or link becomes an empty string and is still passed on; `followLink` answers
  // that with its 'notSupported' message.
  const file = fileFor(item, lesson.region, lesson.rsLanguage, 'vo_lang') ?? '';
  const link = item.link ?? '';
  if (item.item_type === 'redirect_rs') void followLink(app, link, lesson);
  else if (item.item_type === 'redirect') openOutside(app, link);
  else if (item.item_type === 'document') void openDocument(app, file);
  else openOutside(app, file);
}
