/*
 * Lists classes, lessons and news, and notes who joins. What comes out depends on the caller's
 * schools: the first class list demands the one where they teach, the second takes those that
 * schoolsOf gives, and lessons are an empty list for someone with none. News goes to members
 * without a look at their school. Only /user_join_log/add changes the world.
 */
import type { Fields } from '../http';
import type { News, SchoolClass } from '../world/types';
import { schoolsOf } from './schools';
import {
  done,
  type Endpoints,
  forMembers,
  languageOf,
  listed,
  type MemberCall,
  named,
  refused,
} from './service';

export const school: Endpoints = {
  '/school/get_class_list': forMembers(({ world, me, fields }) => {
    // The school has to be both the one where the caller teaches and the one named in merchant_id.
    // Another school is refused just like one that doesn't exist.
    const taught = world.schools.find(({ id }) => id === me.teachesAt && id === fields.merchant_id);
    if (!taught) return refused;
    return listed(taught.classes, {}, (one) => classRecord(one, fields));
  }),
  '/school/get_all_class_list': forMembers(({ world, me, fields }) => {
    const schools = world.schools.filter(({ id }) => schoolsOf(world, me).includes(id));
    // Classes of several schools run together in one list, in the order of world.schools. With no
    // school the list is empty and not a refusal.
    const data = schools.flatMap(({ classes }) => classes.map((one) => classRecord(one, fields)));
    return { result: 1, data };
  }),
  '/event/get_list': forMembers(({ world, me, fields }) =>
    listed(schoolsOf(world, me).length ? world.lessons : [], {}, (lesson) => ({
      start: lesson.start,
      end: lesson.end,
      title: lesson.title[languageOf(fields)],
      description: lesson.description[languageOf(fields)],
      status: lesson.status,
      third_party: [{ meeting_id: lesson.meeting.id, pwd: lesson.meeting.password }],
    })),
  ),
  '/user_join_log/add': forMembers(({ world, me, fields, now }) => {
    // Every call adds an entry, even for the same person. Anything but "Y" is noted as not
    // together.
    world.company.push({ person: me.id, time: now(), isTogether: fields.is_join === 'Y' });
    return done;
  }),
  '/news/get_list': forMembers((call) =>
    listed(call.world.news, call.fields, (news) => newsRecord(news, call)),
  ),
};

/**
 * Year and grade are plain values that serve as both id and name; only the class has a name in
 * each language.
 */
const classRecord = ({ id, name, grade, year, isCurrent }: SchoolClass, fields: Fields) => ({
  year_id: year,
  year_name: year,
  year_status: isCurrent ? 'CURRENT' : 'PAST',
  grade_id: grade,
  grade_type: grade,
  grade_name: grade,
  class_id: id,
  class_name: name[languageOf(fields)],
});

function newsRecord(news: News, { world, fields, link }: MemberCall) {
  // News needn't point to a course or a resource, and what it points to may not be found. The ids
  // and the type are then null, while the names stay undefined.
  const course = world.courses.get(news.course ?? '');
  const resource = world.resources.get(news.resource ?? '');
  const language = languageOf(fields);
  return {
    id: news.id,
    region: news.region.toUpperCase(),
    page: news.pages,
    is_show: news.isShown ? 'Y' : 'N',
    title: news.title[language],
    content: news.content[language],
    iframe_url: news.reading ? link(`${news.reading}/${language}`) : '',
    course_id: course?.id ?? null,
    course_name: course && named(course.name, fields).name,
    res_id: resource?.id ?? null,
    res_type: resource?.type ?? null,
    res_name: resource && named(resource.name, fields).name,
    create_time: news.time,
  };
}
