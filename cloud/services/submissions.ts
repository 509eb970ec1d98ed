/*
 * Looks up the one submission that somebody has for a resource and answers with it and the
 * teacher's marks. Both endpoints share `handedIn` and differ only in whether the submission must
 * name a section. The search goes by the author that `authorOf` finds, so a parent may get the
 * child's work.
 */
import { awardOf } from '../world/made';
import type { Submission } from '../world/types';
import { authorOf } from './schools';
import { type Answer, type Endpoints, forMembers, type MemberCall } from './service';

const nothingYet: Answer = { result: 2 };

/** What a child has handed in and what the teacher said to it. */
export const submissions: Endpoints = {
  '/user_record/get_by_res_id': forMembers((call) => handedIn(call, ({ section }) => !section)),
  '/trek/get_user_record': forMembers((call) => handedIn(call, ({ section }) => Boolean(section))),
};

function handedIn(call: MemberCall, isMeant: (one: Submission) => boolean): Answer {
  const { world, me, fields } = call;
  const author = authorOf(world, me, fields.res_id);
  // The first match counts. New submissions are put at the front of the list, so this is the
  // latest one.
  const mine = world.submissions.find(
    (one) => one.person === author.id && one.resource === fields.res_id && isMeant(one),
  );
  return mine ? { result: 1, data: submissionRecord(mine, call) } : nothingYet;
}

const submissionRecord = (one: Submission, call: MemberCall) => ({
  id: one.id,
  res_id: one.resource,
  course_id: one.course,
  section: one.section,
  section_id: one.sectionId,
  file: call.link(one.file),
  is_campaign: 'N',
  comment: commentsOn(one, call),
});

/** The picture by which the award is shown. */
export const awardFor = ({ icon, star }: Submission): string | undefined => icon ?? (star && awardOf(star));

function commentsOn(work: Submission, { link }: MemberCall) {
  const { comment, commentFile, commentVoice, star, reward, rank, isShown, markedAt } = work;
  const icon = awardFor(work);
  // A reward, a rank or being shown doesn't make a comment by itself: without text, star, icon or
  // file the list stays empty.
  if (!comment && !icon && !commentFile && !commentVoice && !star) return [];
  // What is missing stays an empty string and is never made into an address.
  const address = (file = '') => file && link(file);
  return [
    {
      comment: comment ?? '',
      star: star ?? '',
      reward: reward ?? '',
      rank: rank ?? null,
      highlight: isShown ? 'Y' : 'N',
      last_update_time: markedAt ?? '',
      icon: address(icon),
      comment_file: address(commentFile),
      comment_voice: address(commentVoice),
    },
  ];
}
