/*
 * Builds the whole world in memory for a given moment. One shelf is passed from maker to maker:
 * homework, school lessons, catalogue and family tasks put their courses and resources on it, and
 * learning, messages, news and lesson works then look things up there. The order of the calls
 * therefore matters, and a maker that reads must come after those that fill. Sign-ins, codes and
 * uploads start empty.
 */
import { version } from '../../package.json';
import { createCalendar } from './calendar';
import { createCatalogue } from './catalogue';
import { createCoins } from './coins';
import { createCompany, createViewings } from './diary';
import { createFamilyTasks } from './familyTasks';
import { createHomework, createLessonWorks } from './homework';
import { createLearning } from './learning';
import { createSchoolCategories } from './lessons';
import { createMagazine } from './magazine';
import { createMessages, createNews } from './news';
import { createPeople } from './people';
import { createLessons, createSchools } from './school';
import { createShelf } from './shelf';
import type { World } from './types';
import { createWall } from './wall';

/** A kindergarten, its families, and all there is to learn; as new at every start. */
export function createWorld(now: number): World {
  const date = createCalendar(now);
  const shelf = createShelf();
  const { people, families } = createPeople();
  // An unknown user name gives an empty id and no error, so a renamed person shows up later as
  // records that belong to nobody.
  const idOf = (userName: string) => people.find((one) => one.userName === userName)?.id ?? '';
  const mum = idOf('mum@plumgrove.test');
  const mei = idOf('mei');
  const homework = createHomework(shelf, date, '501', mei, people);
  const schoolCategories = createSchoolCategories(shelf, date, homework.rows);
  const catalogue = createCatalogue(shelf, date);
  const firstOf = (type: string) => [...shelf.resources.values()].find((one) => one.type === type);
  // An unknown course gives undefined, but a course that is there must have at least one row. In
  // 501 the first row is homework, since each task is put before its lessons.
  const firstTask = (course: string) =>
    shelf.resources.get(shelf.courses.get(course)?.rows[0].resource ?? '');
  const familyTasks = createFamilyTasks(shelf, date, mei);
  const categories = [...schoolCategories, familyTasks.category, ...catalogue];
  const [yan, lok] = [idOf('yan'), idOf('lok')];
  // Comes after the catalogue, because it picks its units and categories from the shelf. The
  // viewings below are in turn made from its progress.
  const learning = createLearning([mum, mei, yan], shelf, date);

  return {
    people,
    families,
    categories,
    resources: shelf.resources,
    courses: shelf.courses,
    schools: createSchools(date),
    lessons: createLessons(date, now),
    works: createWall(date, { teacher: idOf('teacher@plumgrove.test'), mum, mei }),
    news: createNews(date, firstOf('song_zh')),
    messages: createMessages(date, idOf('teacher@plumgrove.test'), [mum, mei], {
      homework: firstTask('501'),
      familyTask: firstTask('503'),
    }),
    magazine: createMagazine(date),
    ...learning,
    viewings: createViewings(learning.progress, now),
    company: createCompany(
      { [mei]: [true, true, false, false, false, false], [yan]: [true], [lok]: [false] },
      now,
    ),
    coins: createCoins(people, date),
    submissions: [
      ...learning.submissions,
      ...homework.works,
      ...createLessonWorks(shelf, date, mei, people),
      ...familyTasks.works,
    ],
    published: new Set(),
    signIns: new Map(),
    codes: new Map(),
    codeTrials: new Map(),
    uploads: new Map(),
    release: { newest: version, oldest: version, isForced: false },
  };
}
