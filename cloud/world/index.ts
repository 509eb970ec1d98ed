import { version } from '../../package.json';
import { createCalendar } from './calendar';
import { createCatalogue } from './catalogue';
import { createLearning } from './learning';
import { createSchoolCategories } from './lessons';
import { createMessages, createNews } from './news';
import { createPeople } from './people';
import { createLessons, createSchools, createWorks } from './school';
import { createShelf } from './shelf';
import type { World } from './types';

/** A kindergarten, its families, and all there is to learn; as new at every start. */
export function createWorld(now: number): World {
  const date = createCalendar(now);
  const shelf = createShelf();
  const { people, families } = createPeople();
  const categories = [...createSchoolCategories(shelf, date), ...createCatalogue(shelf, date)];
  const firstOf = (type: string) => [...shelf.resources.values()].find((one) => one.type === type);
  const idOf = (userName: string) => people.find((one) => one.userName === userName)?.id ?? '';
  const mum = idOf('mum@plumgrove.test');
  const mei = idOf('mei');

  return {
    people,
    families,
    categories,
    resources: shelf.resources,
    courses: shelf.courses,
    schools: createSchools(date),
    lessons: createLessons(date),
    works: createWorks(),
    news: createNews(date, firstOf('song_zh')),
    messages: createMessages(date, idOf('teacher@plumgrove.test'), [mum, mei], firstOf('project')),
    ...createLearning([mum, mei], shelf),
    signIns: new Map(),
    codes: new Map(),
    uploads: new Map(),
    release: { newest: version, oldest: version, isForced: false },
  };
}
