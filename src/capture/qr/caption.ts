import type { Deployment } from '../../../deployment/types';
import { DONE, type Reply } from '../../api/ask';
import { fetchCourse } from '../../api/courses';
import type { Region } from '../../api/records';
import { fetchByOldId, fetchFullInfo } from '../../api/resources';
import type { App } from '../../app/App';
import { errand } from '../../app/errand';
import { nameForReader } from '../../app/launcher/offeredVoices';
import { say, tellTrouble } from '../../app/talk';
import { codeOf, readResourcePath } from '../../links/contentLink';
import type { Scanned } from './scanned';
import { type QrText, qrTexts } from './texts';

/** What stands under a code. */
export interface Caption {
  title: string;
  /** A resource's own type, or "course". */
  type: string;
}
type Content = Extract<Scanned, { isNew: boolean }>;

/** Asks the cloud for the name of what a link leads to; nothing when it doesn't tell. */
export async function fetchCaption(app: App, { kind, url, isNew }: Content): Promise<Caption | undefined> {
  const { region, language } = app.state;
  if (kind === 'course') {
    const course = await find(app, fetchCourse(app, codeOf(url)));
    return course && { title: course[`${language}_name`] || course.name || '', type: 'course' };
  }
  const { id } = readResourcePath(url);
  const resource = await find(app, (isNew ? fetchFullInfo : fetchByOldId)(app, id));
  return resource && { title: nameForReader(resource, region, language), type: resource.type ?? '' };
}
/** Whoever still waits for it hears why it doesn't come. */
async function find<T>(app: App, request: Promise<Reply<T>>): Promise<T | undefined> {
  const reply = await errand(app, request);
  if (reply?.result === DONE) return reply.data;
  if (reply) await tellTrouble(app, reply);
  return undefined;
}

const SERIES: Record<string, string> = { sunny_leaf: 'sunnyleaf', dr_quill: 'drquill' };
/** The name with what it is: a course, or the answers or ideas that belong to a series. */
export function titleUnder(app: App, { title, type }: Caption, url: string): string {
  const part = ['answer', 'recommend'].find((word) => url.includes(word));
  const key = url.includes('course') ? 'course' : `${SERIES[type]}_${part}`;
  return title + say(app, qrTexts, key as QrText);
}

/** Families read about a lesson on the site of their region. */
export function regionalLink(
  url: string,
  region: Region,
  { live, taiwan, mainland }: Deployment['webHosts'],
) {
  const own = { tw: taiwan, cn: mainland, hk: live, mo: live, my: live }[region];
  return url.replace(`https://${live}`, `https://${own}`);
}
