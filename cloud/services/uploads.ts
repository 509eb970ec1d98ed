/*
 * Lets members send files in two steps. An endpoint first checks whether the file may come and
 * leaves a `Keep` function in `world.uploads` under a random id. When the store reports the file,
 * `uploaded` takes that function out and runs it, and only then does the world change. An
 * invitation that is never used therefore leaves submissions and profiles as they were.
 */
import { randomUUID } from 'node:crypto';
import { extensionOf } from '../files';
import type { Path } from '../http';
import type { World } from '../world/types';
import { authorOf } from './schools';
import {
  type Answer,
  done,
  type Endpoint,
  type Endpoints,
  forMembers,
  incomplete,
  type MemberCall,
  refused,
} from './service';

type Keep = (file: Path) => void;

/** Hands out an invitation for one file; `place` says where it will belong, or nothing when it may not come. */
const invitation = (place: (call: MemberCall) => Keep | undefined): Endpoint =>
  forMembers((call) => {
    const keep = place(call);
    // The right to upload is settled before the form is looked at, so a refusal (0) wins over
    // missing fields (2).
    if (!keep) return refused;
    const name = call.fields['meta[name]'];
    if (!name || !call.fields['meta[type]']) return incomplete;
    const upload = randomUUID();
    call.world.uploads.set(upload, keep);
    // Only small letters and digits remain, so the ending can't add a dot or a slash to the path;
    // if nothing remains it is `bin`.
    const extension = extensionOf(name).replace(/[^a-z0-9]/g, '') || 'bin';
    return { result: 1, data: call.invite(`/${upload}.${extension}`, upload, call.link) };
  });

/** The newest comes first. */
const newSubmission = ({ fields, me, world }: MemberCall): Keep | undefined =>
  world.resources.has(fields.res_id)
    ? (file) => {
        // The id comes from the length before the insertion: with 3 submissions there, the new one
        // is 1003. This stays unique as long as none is removed.
        world.submissions.unshift({
          id: `${1000 + world.submissions.length}`,
          person: authorOf(world, me, fields.res_id).id,
          resource: fields.res_id,
          course: fields.course_id ?? '',
          section: fields.section ?? '',
          sectionId: fields.section_id ?? '',
          file,
        });
      }
    : undefined;

/** A new file for what has been handed in before takes its marks away. */
function changedSubmission({ fields, me, world }: MemberCall): Keep | undefined {
  // The id alone isn't enough: the work must also belong to the member, or to the child for whom a
  // parent hands it in.
  const mine = world.submissions.find(
    ({ id, person, resource }) => id === fields.id && person === authorOf(world, me, resource).id,
  );
  return mine && ((file) => Object.assign(mine, { file, ...unmarked }));
}
/**
 * The keys have to be there although they are undefined, because `Object.assign` overwrites only
 * with keys that it finds.
 */
const unmarked = {
  comment: undefined,
  icon: undefined,
  commentFile: undefined,
  commentVoice: undefined,
  star: undefined,
  reward: undefined,
  rank: undefined,
  markedAt: undefined,
  isShown: undefined,
};

const commentWith =
  (part: 'commentFile' | 'commentVoice') =>
  ({ fields, me, world }: MemberCall): Keep | undefined => {
    const work = world.submissions.find(({ id }) => id === fields.ur_id);
    // Only somebody who teaches may add a comment file, and only to a work that exists.
    return me.teachesAt && work ? (file) => Object.assign(work, { [part]: file }) : undefined;
  };

export const profileUpload: Endpoints = {
  '/upload/token/user/profile': invitation(({ me }) => (file) => {
    me.picture = file;
  }),
};

export const workUploads: Endpoints = {
  '/upload/token/user_record/add': invitation(newSubmission),
  '/upload/token/user_record/update': invitation(changedSubmission),
  '/upload/token/trek_user_record/add': invitation(newSubmission),
  '/upload/token/trek_user_record/update': invitation(changedSubmission),
  '/upload/token/user_record_comment/file': invitation(commentWith('commentFile')),
  '/upload/token/user_record_comment/voice': invitation(commentWith('commentVoice')),
};

/** The store tells that a file has arrived. */
export function uploaded({ uploads }: World, upload: string, file: Path): Answer {
  const keep = uploads.get(upload);
  if (!keep) return refused;
  // Taken out before it runs, so a second report of the same upload is refused.
  uploads.delete(upload);
  keep(file);
  return done;
}
