/*
 * Answers a request for a page: the path picks an entry in `folders`, which returns HTML or
 * undefined, and undefined becomes the apology with status 404.
 */
import { type CloudReply, html, type Visit } from '../http';
import { languageOf, type Means } from '../services/service';
import { agreementPage } from './agreements';
import { awardPage, takePrize } from './award';
import { bookPage } from './book';
import { filmPage } from './film';
import { operaPage } from './opera';
import { apology } from './page';
import { playPage } from './play';
import { promotionPage } from './promotion';
import { readingPages, storePage } from './reading';
import { stationPage } from './station';

type Page = (name: string, visit: Visit, means: Means) => string | undefined;

const folders: Record<string, Page> = {
  promotion: (id, { link, fields }, { world }) => {
    const resource = world.resources.get(id);
    return resource && promotionPage(resource, languageOf(fields), link);
  },
  ...readingPages,
  agreement: agreementPage,
  // The app is what stands before the first hyphen, and the language comes from the field `hl`,
  // handed on as `lang`.
  store: (name, { fields }) => storePage(name.split('-')[0], languageOf({ lang: fields.hl ?? '' })),
  award: (_name, { fields, link }, { world }) => awardPage(world, fields.accessToken, link),
  station: (_name, visit, means) => stationPage(visit, means),
  book: bookPage,
  opera: operaPage,
  play: playPage,
  film: filmPage,
};

/** The pages that the app shows or opens outside. */
export function pages(visit: Visit, means: Means): CloudReply {
  const [, folder, ...rest] = visit.path.split('/');
  // Must come before the lookup, which doesn't regard the method and would show the award page
  // instead of taking the prize.
  if (folder === 'award' && visit.method === 'POST') return takePrize(visit, means);
  // `hasOwn` keeps a folder such as 'constructor' from finding what every object inherits.
  const shown = Object.hasOwn(folders, folder) && folders[folder](rest.join('/'), visit, means);
  return shown ? html(shown) : html(apology, 404);
}
