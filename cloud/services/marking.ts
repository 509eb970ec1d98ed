/*
 * Lets teachers list the homework of a class, mark it, take comment files away, switch the showing
 * of comments and remind pupils who are late. Each handler runs behind forTeachers, which demands
 * that merchant_id is the school where the caller teaches; the helpers below rely on teachesAt
 * being filled for that reason. Marks are written on the submission itself, and hang then brings
 * world.works into line with them.
 */
import { words } from '../making/words';
import { momentOf } from '../world/calendar';
import type { Person, Submission, Work } from '../world/types';
import { done, type Endpoint, type Endpoints, forMembers, type MemberCall, refused } from './service';
import { awardFor } from './submissions';

/** Only for the teachers of the school that they name. */
const forTeachers = (answer: Parameters<typeof forMembers>[0]): Endpoint =>
  forMembers((call) =>
    call.me.teachesAt && call.me.teachesAt === call.fields.merchant_id ? answer(call) : refused,
  );

/** What a teacher sees of a piece of homework, and says to it. */
export const marking: Endpoints = {
  '/resource_log/get_user_report': forTeachers((call) => ({
    result: 1,
    data: pupilsOf(call).map((pupil) => reportRecord(pupil, call)),
  })),
  '/user_record_comment/add': forTeachers((call) => {
    const work = workNamed(call);
    if (!work) return refused;
    const { comment, reward, star, rank, highlight, is_comment, publish_time, end_time } = call.fields;
    // All of these are written on each call, so a field left out of the form clears the earlier
    // mark. A star of "3" becomes 3; a missing, empty, zero or unreadable one becomes undefined.
    Object.assign(work, {
      comment,
      reward,
      star: Number(star) || undefined,
      rank: Number(rank) || undefined,
      isShown: highlight === 'Y',
      isComment: is_comment === 'Y',
      shownFrom: publish_time,
      shownUntil: end_time,
      markedAt: momentOf(call.now()),
    });
    // Has to follow the assignment, since hang reads isShown, rank, reward and isComment from the
    // work.
    hang(work, call);
    return done;
  }),
  '/user_record_comment/delete_file': forTeachers((call) => {
    const work = workNamed(call);
    if (!work) return refused;
    // Only "voice" clears commentVoice; any other action, even a missing one, clears commentFile.
    if (call.fields.action === 'voice') work.commentVoice = undefined;
    else work.commentFile = undefined;
    return done;
  }),
  '/user_record_setting/get': forTeachers((call) => ({
    result: 1,
    data: { is_show_comment: call.world.published.has(homeworkOf(call)) ? 'Y' : 'N' },
  })),
  '/user_record_setting/add': forTeachers((call) => {
    // The setting is just whether the key is in the set, so switching it on or off twice changes
    // nothing more.
    const { published } = call.world;
    if (call.fields.is_show_comment === 'Y') published.add(homeworkOf(call));
    else published.delete(homeworkOf(call));
    return done;
  }),
  '/resource_log/send_notification': forTeachers((call) => {
    const { world, me, now, fields } = call;
    // Pupils with a submission for this res_id are left out. If nobody is late, nothing is added
    // and the answer is still done.
    const late = pupilsOf(call).filter((pupil) => !workOf(pupil, call));
    // New messages go to the front of the shared list. The pupil's id in the message id keeps one
    // batch apart: at time 5000, pupils 1003 and 1004 get "50001003" and "50001004".
    world.messages.unshift(
      ...late.map(({ id }) => ({
        id: `${now()}${id}`,
        person: id,
        from: me.id,
        isRead: false,
        title: words('別忘了交功課', '别忘了交作业', 'Your homework is waiting'),
        text: words('老師很想看看你的作品！', '老师很想看看你的作品！', 'I would love to see what you make!'),
        time: momentOf(now()),
        about: { type: 'PROJECT' as const, resource: fields.res_id, course: fields.course_id },
      })),
    );
    return done;
  }),
};

/**
 * A key such as "m1/c2/r3". The class isn't part of it, so the setting holds for all classes of
 * the school.
 */
const homeworkOf = ({ fields }: MemberCall): string =>
  [fields.merchant_id, fields.course_id, fields.res_id].join('/');

/**
 * The class is sought only among pupils of the teacher's own school. People without a school can't
 * match, because teachesAt is filled by then.
 */
const pupilsOf = ({ world, me, fields }: MemberCall): Person[] =>
  world.people.filter(({ school }) => school?.id === me.teachesAt && school?.classId === fields.class_id);

const workOf = (pupil: Person, { world, fields }: MemberCall): Submission | undefined =>
  world.submissions.find(({ person, resource }) => person === pupil.id && resource === fields.res_id);

/** Only of a pupil of the teacher's own school. */
function workNamed({ world, fields, me }: MemberCall): Submission | undefined {
  // An unknown ur_id finds no work, hence no pupil, and the comparison of schools then fails, so
  // the caller sees the same refusal as for another school's work.
  const work = world.submissions.find(({ id }) => id === fields.ur_id);
  const pupil = world.people.find(({ id }) => id === work?.person);
  return pupil?.school?.id === me.teachesAt ? work : undefined;
}

const isPicture = (file: string): boolean => /\.(png|jpe?g)$/.test(file);
/**
 * The default steps in only when cover is undefined: "a.jpg" serves as its own cover, while
 * "a.mp4" has none.
 */
const coverOf = ({ file, cover = isPicture(file) ? file : undefined }: Submission) => cover;

/**
 * A pupil who has handed in nothing still gets a row, with null in each field that comes from the
 * work.
 */
function reportRecord(pupil: Person, call: MemberCall) {
  const { fields, link } = call;
  const work = workOf(pupil, call);
  const address = (file?: string) => (file ? link(file) : null);
  // Keeps three states apart: null for a flag not set yet, then Y or N.
  const letter = (flag?: boolean) => (flag === undefined ? null : flag ? 'Y' : 'N');
  return {
    ur_id: work?.id ?? null,
    res_id: fields.res_id,
    course_id: fields.course_id,
    class_id: fields.class_id,
    name: pupil.fullName,
    project_file: address(work?.file),
    cover: address(work && coverOf(work)),
    icon: address(work && awardFor(work)),
    star: work?.star ?? null,
    comment: work?.comment ?? null,
    comment_file: address(work?.commentFile),
    comment_voice: address(work?.commentVoice),
    highlight: letter(work?.isShown),
    is_comment: letter(work?.isComment),
    rank: work?.rank ?? null,
    reward: work?.reward ?? null,
    publish_time: work?.shownFrom ?? null,
    end_time: work?.shownUntil ?? null,
    comment_last_update_time: work?.markedAt ?? null,
  };
}

/** What the teacher chooses hangs on the wall of the class at once, or comes down again. */
function hang(work: Submission, { world, me }: MemberCall): void {
  const before = world.works.find(({ id }) => id === work.id);
  // The old entry comes down in every case, so the early return below is what leaves the work off
  // the wall.
  world.works = world.works.filter((one) => one !== before);
  const pupil = world.people.find(({ id }) => id === work.person);
  const course = world.courses.get(work.course);
  if (!work.isShown || !pupil?.school || !course || !me.teachesAt) return;
  // The order of the spread matters. Empty reactions and zero counts are only a start for new
  // work; before brings back what was gathered earlier, and the fields after it take the latest
  // marks. Turning isComment off drops the comments, so turning it on again starts with an empty
  // list.
  const shown: Work = {
    reactions: new Map(),
    others: { HEART: 0, LIKE: 0, FUN: 0 },
    ...before,
    id: work.id,
    school: me.teachesAt,
    classId: pupil.school.classId,
    pupil: pupil.firstName,
    course: course.name,
    cover: coverOf(work) ?? course.picture ?? '',
    file: work.file,
    rank: work.rank ?? null,
    reward: work.reward,
    comments: work.isComment ? (before?.comments ?? []) : undefined,
  };
  // Marking again moves the work to the front, as it was taken out above.
  world.works.unshift(shown);
}
