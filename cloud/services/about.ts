/*
 * Wraps endpoints about a single resource, so that an unknown id is refused and a school's
 * resource is answered only to those schoolsOf places there.
 */
import type { Resource } from '../world/types';
import { schoolsOf } from './schools';
import { type Answer, type Endpoint, forMembers, type MemberCall, named, refused } from './service';

type AboutResource = (resource: Resource, call: MemberCall) => Answer;

/** Answers about the resource with the id asked for, to those who may see it. */
export const about = (answer: AboutResource): Endpoint =>
  forMembers((call) => {
    const resource = call.world.resources.get(call.fields.id);
    return resource ? ifOpen(resource, call, answer) : refused;
  });

/**
 * For callers that already hold the resource. A closed one gets 1403 along with its name.
 */
export function ifOpen(resource: Resource, call: MemberCall, answer: AboutResource): Answer {
  const isOpen = !resource.school || schoolsOf(call.world, call.me).includes(resource.school);
  return isOpen
    ? answer(resource, call)
    : { result: 1403, data: { name: named(resource.name, call.fields).name } };
}
