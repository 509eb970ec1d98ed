import type { Item, Resource } from '../world/types';
import { isSection, learningOf, progressOf } from './learning';
import { schoolsOf } from './schools';
import {
  type Answer,
  type Call,
  described,
  done,
  type Endpoint,
  type Endpoints,
  forMembers,
  type MemberCall,
  named,
  refused,
} from './service';

const coming = { result: 2 };
const sectionNames = { MAIN: 'movie', VOCAB: 'vocab', MC: 'mc', EXTEND: 'extend' } as const;

/** Answers about the resource with the id asked for, to those who may see it. */
const about = (answer: (resource: Resource, call: MemberCall) => Answer): Endpoint =>
  forMembers((call) => {
    const resource = call.world.resources.get(call.fields.id);
    return resource ? ifOpen(resource, call, answer) : refused;
  });

function ifOpen(resource: Resource, call: MemberCall, answer: Parameters<typeof about>[0]): Answer {
  const isOpen = !resource.school || schoolsOf(call.world, call.me).includes(resource.school);
  return isOpen
    ? answer(resource, call)
    : { result: 1403, data: { name: named(resource.name, call.fields).name } };
}

export const resources: Endpoints = {
  '/main/get': about((resource, call) => ({ result: 1, data: progressRecord(resource, call) })),
  '/main/get_full_info': about((resource, call) => ({ result: 1, data: fullRecord(resource, call) })),
  '/main/get_by_old_id': forMembers((call) => {
    const resource = [...call.world.resources.values()].find(({ oldId }) => oldId === call.fields.id);
    if (!resource) return refused;
    return ifOpen(resource, call, () => ({ result: 1, data: fullRecord(resource, call) }));
  }),
  '/main/get_full_display_info': about((resource, call) =>
    resource.isComing ? coming : { result: 1, data: fullRecord(resource, call) },
  ),
  '/main/get_item': about((resource, call) => ({ result: 1, data: itemRecords(resource, call) })),
  '/main/get_promo': ({ world, fields, link }) => {
    const resource = world.resources.get(fields.id);
    if (!resource) return refused;
    const iframe_url = link(`/pages/promotion/${resource.id}?lang=${encodeURIComponent(fields.lang ?? '')}`);
    return {
      result: 1,
      data: { iframe_url, name: named(resource.name, fields).name, res_type: resource.type },
    };
  },
  '/main/set_log': about(({ id }, { world, me, fields }) => {
    if (!isSection(fields.type)) return refused;
    progressOf(world, me, id).add(fields.type);
    return done;
  }),
};

const titles = ({ name, description }: Resource) =>
  (['zh', 'cn', 'english'] as const).map((lang) => ({
    lang,
    name: name[lang],
    teaching_point: description[lang],
  }));

const mainRecord = (resource: Resource, { fields, link }: Call) => ({
  id: resource.id,
  type: resource.type,
  ...named(resource.name, fields),
  ...described(resource.description, fields),
  teaching_point: described(resource.description, fields).description,
  file: link(resource.picture),
  lang: titles(resource),
  images: Object.keys(sectionNames).map((type) => ({
    type,
    file: link(resource.picture),
  })),
});

const fullRecord = (resource: Resource, call: MemberCall) => ({
  ...mainRecord(resource, call),
  course_id: courseOf(resource, call),
  is_download: 'Y',
  item: itemRecords(resource, call),
});

const courseOf = ({ id }: Resource, { world }: Call): string =>
  [...world.courses.values()].find(({ rows }) => rows.some((row) => row.resource === id))?.id ?? '';

function progressRecord(resource: Resource, call: MemberCall) {
  const finished = progressOf(call.world, call.me, resource.id);
  const exploration = learningOf(call.world, call.me, resource.id, call.link).trek_user_record_file;
  const sections = Object.entries(sectionNames).map(([code, section]) => [
    code,
    { status: finished.has(section) ? 1 : 0, file: code },
  ]);
  return {
    ...mainRecord(resource, call),
    section: { ...Object.fromEntries(sections), EXPLORE: { status: exploration ? 1 : 0, file: exploration } },
    num_of_guide: 0,
    num_of_resources: 0,
  };
}

const itemRecords = (resource: Resource, call: Call) =>
  resource.items.map((item, index) => itemRecord(item, index, resource, call));

function itemRecord(item: Item, index: number, { id }: Resource, { fields, link }: Call) {
  return {
    id: `${id}${index + 1}`.padStart(8, '0'),
    sort: index + 1,
    item_type: item.type,
    section: item.section ?? '',
    name: named(item.name, fields).name,
    file_name: named(item.name, fields).name,
    file: link(item.file),
    streaming_url: item.stream ? link(item.stream) : '',
    lang: item.variants.map(({ language, voice, file }) => ({
      lang: language,
      ...(voice && { vo_lang: voice }),
      file: link(file),
      name: item.name[language],
    })),
    sound: item.sounds.map(({ voice, file }) => ({ vo_lang: voice, file: link(file) })),
  };
}
