/*
 * Gives people their messages and lets them mark one as read or remove it. Everybody's messages
 * share the one list in world.messages, so each lookup compares the person as well as the id, and
 * someone else's id is refused like an unknown one. Titles and texts are picked in the language of
 * the request.
 */
import type { Message, World } from '../world/types';
import { done, type Endpoints, forMembers, languageOf, listed, type MemberCall, refused } from './service';

export const messages: Endpoints = {
  '/device/reset_badge': () => done,
  '/device/get_list': forMembers((call) => {
    const mine = call.world.messages.filter(({ person }) => person === call.me.id);
    // Counted over all of the person's messages, before listed makes its answer.
    const unread = mine.filter(({ isRead }) => !isRead).length;
    return listed(mine, call.fields, (message) => messageRecord(message, call), { unread });
  }),
  '/device/update_read': forMembers(({ world, me, fields }) => {
    const message = world.messages.find(({ id, person }) => id === fields.id && person === me.id);
    if (!message) return refused;
    message.isRead = true;
    return done;
  }),
  '/device/archive': forMembers(({ world, me, fields }) => {
    const place = world.messages.findIndex(({ id, person }) => id === fields.id && person === me.id);
    // findIndex gives -1 when nothing matches, and splice with -1 would remove the last message of
    // the list, whoever it belongs to.
    if (place < 0) return refused;
    world.messages.splice(place, 1);
    return done;
  }),
};

function messageRecord(message: Message, { world, fields, link }: MemberCall) {
  // A sender who isn't among the people leaves name and picture undefined; the message itself
  // still goes out.
  const sender = world.people.find(({ id }) => id === message.from);
  return {
    id: message.id,
    title: message.title[languageOf(fields)],
    msg: message.text[languageOf(fields)],
    send_time: message.time,
    create_user_name: sender?.fullName,
    create_user_img: sender?.picture && link(sender.picture),
    data: { is_read: message.isRead ? 'Y' : 'N', ...subjectOf(message, world, languageOf(fields)) },
  };
}

/**
 * The res_ fields are read from the world's resource, so they are empty strings if it isn't found.
 * The type and course_id are passed on as the message holds them.
 */
function subjectOf({ about }: Message, world: World, language: ReturnType<typeof languageOf>) {
  const resource = world.resources.get(about?.resource ?? '');
  return {
    type: about?.type ?? '',
    course_id: about?.course ?? '',
    res_id: resource?.id ?? '',
    res_type: resource?.type ?? '',
    res_name: resource?.name[language] ?? '',
  };
}
