/*
 * Shows families and teachers the works of their own schools and takes their reactions and
 * comments. Whatever an endpoint reads or changes is found through `seenWorks`, so a work of
 * another school is treated as if it didn't exist. Reactions are kept in a map by person, comments
 * in a list on the work, and both are changed in place. The records are built anew for each
 * request, since they depend on who asks.
 */
import { momentOf } from '../world/calendar';
import { type Reaction, reactions, type Work, type WorkComment, type World } from '../world/types';
import { schoolsOf } from './schools';
import {
  type Answer,
  appLanguage,
  done,
  type Endpoints,
  forMembers,
  listed,
  type MemberCall,
  refused,
} from './service';

/** The works that teachers have put up, and what families say to them. */
export const wall: Endpoints = {
  '/user_record/get_highlight_list': forMembers((call) => {
    const { grade_id, class_id, search = '' } = call.fields;
    const classes = call.world.schools.flatMap((school) => school.classes);
    // A filter that is not given lets everything pass, and so does an empty search, as every name
    // includes the empty string. The search looks at the pupil and at the course's name in each
    // language, whatever the case of the letters.
    const isMeant = ({ classId, pupil, course }: Work) =>
      (!class_id || class_id === classId) &&
      (!grade_id || classes.find(({ id }) => id === classId)?.grade === grade_id) &&
      [pupil, ...Object.values(course)].some((name) => name.toLowerCase().includes(search.toLowerCase()));
    // Filtered before the page is cut, so `total` counts the matches and not all works.
    return listed(seenWorks(call).filter(isMeant), call.fields, (work) => workRecord(work, call));
  }),
  '/user_record/add_like': forMembers((call) => {
    const work = workNamed(call);
    const { type } = call.fields;
    if (!work) return refused;
    // A person has at most one reaction to a work: another kind replaces it, and a missing or
    // unknown kind takes it back.
    if (reactions.includes(type as Reaction)) work.reactions.set(call.me.id, type as Reaction);
    else work.reactions.delete(call.me.id);
    return done;
  }),
  '/user_record_highlight_comment/get_list': forMembers((call) =>
    listed(workNamed(call)?.comments ?? [], call.fields, (comment) => commentRecord(comment, call)),
  ),
  '/user_record_highlight_comment/add': forMembers((call) => {
    const comments = workNamed(call)?.comments;
    const { comment: text } = call.fields;
    // A work without a list of comments takes none; an empty list is enough to allow them.
    if (!comments || !text) return refused;
    const time = momentOf(call.now());
    comments.push({ id: `${call.now()}${comments.length}`, person: call.me.id, text, time });
    return done;
  }),
  '/user_record_highlight_comment/update': forMembers((call) =>
    changeOwn(call, (comment) => {
      comment.text = call.fields.comment;
      comment.time = momentOf(call.now());
    }),
  ),
  '/user_record_highlight_comment/delete': forMembers((call) =>
    changeOwn(call, (comment, comments) => comments.splice(comments.indexOf(comment), 1)),
  ),
};

const seenWorks = ({ world, me }: Pick<MemberCall, 'world' | 'me'>): Work[] =>
  world.works.filter(({ school }) => schoolsOf(world, me).includes(school));
const workNamed = (call: MemberCall): Work | undefined =>
  seenWorks(call).find(({ id }) => id === call.fields.ur_id);

/** Nobody changes what others have said. */
function changeOwn(call: MemberCall, change: (comment: WorkComment, all: WorkComment[]) => void): Answer {
  // Ids are searched through all the works that the member sees, since the request needn't name
  // the work. Removing a comment here is harmless to the loop, which ends right after the change.
  for (const { comments = [] } of seenWorks(call)) {
    const comment = comments.find(({ id, person }) => id === call.fields.id && person === call.me.id);
    if (!comment) continue;
    change(comment, comments);
    return done;
  }
  return refused;
}

function workRecord(work: Work, call: MemberCall) {
  const { me, link } = call;
  // `others` holds plain numbers, the map the people by name of their id: with 4 hearts in
  // `others` and 2 in the map, the app shows 6.
  const count = (kind: Reaction): number =>
    work.others[kind] + [...work.reactions.values()].filter((one) => one === kind).length;
  const own = work.reactions.get(me.id);
  return {
    ur_id: work.id,
    name: work.pupil,
    course_name: work.course[appLanguage(call)],
    cover: link(work.cover),
    file: link(work.file),
    rank: work.rank,
    reward: work.reward ?? null,
    is_comment: work.comments ? 'Y' : 'N',
    num_of_heart: count('HEART'),
    num_of_like: count('LIKE'),
    num_of_fun: count('FUN'),
    num_of_comment: work.comments?.length ?? 0,
    user_like: own ? { type: own } : null,
  };
}

function commentRecord(
  { id, person, text, time }: WorkComment,
  { world, link }: { world: World; link: MemberCall['link'] },
) {
  // Looked up at each request, so a new picture also appears beside old comments. If the writer is
  // no longer found, name and picture are undefined.
  const writer = world.people.find((one) => one.id === person);
  return {
    id,
    user_id: person,
    name: writer?.firstName,
    user_img: writer?.picture && link(writer.picture),
    comment: text,
    last_update_time: time,
  };
}
