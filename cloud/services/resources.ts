/*
 * Turns resources into the records that the app shows, and logs the sections that a child
 * finishes. mainRecord is the common base: progressRecord adds what is done, fullRecord adds items
 * and books, and itemRecord builds each single item. Requests reach a resource through about or
 * ifOpen, except /main/get_promo, which looks it up directly and needs no member.
 */
import { deployment } from '../../deployment/local';
import type { Language } from '../../deployment/types';
import { type Text, words } from '../making/words';
import { cardsOf, sectionOf } from '../world/series/cards';
import type { Item, Resource } from '../world/types';
import { about, ifOpen } from './about';
import { isSection, learningOf, progressOf } from './learning';
import { booksOf } from './papers';
import { answerRecord, soundRecords } from './series';
import {
  appLanguage,
  type Call,
  described,
  done,
  type Endpoints,
  forMembers,
  languageOf,
  languages,
  linked,
  type MemberCall,
  named,
  refused,
} from './service';

const coming = { result: 2 };

export const resources: Endpoints = {
  '/main/get': about((resource, call) => ({ result: 1, data: progressRecord(resource, call) })),
  '/main/get_full_info': about((resource, call) => ({ result: 1, data: fullRecord(resource, call) })),
  '/main/get_by_old_id': forMembers((call) => {
    // The map is keyed by the present id, so an old one has to be searched for among the values.
    // ifOpen still decides whether this member gets the record.
    const resource = [...call.world.resources.values()].find(({ oldId }) => oldId === call.fields.id);
    if (!resource) return refused;
    return ifOpen(resource, call, () => ({ result: 1, data: fullRecord(resource, call) }));
  }),
  '/main/get_full_display_info': about((resource, call) =>
    resource.isComing ? coming : { result: 1, data: fullRecord(resource, call) },
  ),
  '/main/get_item': about((resource, call) => ({ result: 1, data: itemRecords(resource, call) })),
  '/main/get_display_item': about((resource, call) => ({ result: 1, data: itemRecords(resource, call) })),
  '/main/get_promo': ({ world, fields, link }) => {
    const resource = world.resources.get(fields.id);
    if (!resource) return refused;
    // Encoding keeps a lang that contains & or = from adding parameters of its own to the address.
    const iframe_url = link(`/pages/promotion/${resource.id}?lang=${encodeURIComponent(fields.lang ?? '')}`);
    return {
      result: 1,
      data: { iframe_url, name: named(resource.name, fields).name, res_type: resource.type },
    };
  },
  '/main/set_log': about(({ id }, { world, me, fields, now }) => {
    // Anything but a known section is refused before it reaches the set or the log.
    if (!isSection(fields.type)) return refused;
    // The set is the stored one, so add is all the saving there is. Finishing a section again
    // leaves the set as it was, but each call adds another viewing.
    progressOf(world, me, id).add(fields.type);
    // For how long, the log service hears.
    world.viewings.push({ person: me.id, resource: id, time: now(), minutes: 0 });
    return done;
  }),
};

/** A picture, a paper or a film says all by itself. */
const isFile = ({ type }: Resource): boolean =>
  /^(img_.*|document|worksheet|download|video|audio|dr_quill_rel)$/.test(type);
/**
 * Files such as "img_real" or "video" have an empty aim; the rest take the unit's aim, or their
 * own description without one. Guidelines on the resource go before all of this in teachingPoint.
 */
const aimOf = (resource: Resource): Text =>
  isFile(resource) ? words('', '', '') : (resource.unit?.aim ?? resource.description);

/** Teachers write a piece of a web page, with pictures. */
const teachingPoint = (resource: Resource, language: Language, link: Call['link']): string =>
  linked((resource.guidelines ?? aimOf(resource))[language], link);

/**
 * Name, description and teaching point at the top follow the language of the request, while lang
 * repeats name and teaching point for every language on offer.
 */
const mainRecord = (resource: Resource, { fields, link }: Call) => ({
  id: resource.id,
  type: resource.type,
  ...named(resource.name, fields),
  ...described(resource.description, fields),
  teaching_point: teachingPoint(resource, languageOf(fields), link),
  file: link(resource.picture),
  lang: languages.map((lang) => ({
    lang,
    name: resource.name[lang],
    teaching_point: teachingPoint(resource, lang, link),
  })),
  // A teacher who sets a task speaks in one voice.
  support_vo: resource.school && resource.type === 'project' ? ['cantonese'] : [],
  images: cardsOf(resource).map(({ card, picture }) => ({ type: card, file: link(picture) })),
});

/**
 * Only a video is kept from download. A resource without a unit has no resource field at all,
 * since spreading undefined adds nothing.
 */
const fullRecord = (resource: Resource, call: MemberCall) => ({
  ...mainRecord(resource, call),
  course_id: courseOf(resource, call),
  is_download: resource.type === 'video' ? 'N' : 'Y',
  item: itemRecords(resource, call),
  ...(resource.unit && { resource: { package: booksOf(resource.unit, call) } }),
});

/**
 * Courses are searched in the order of the map and the first with a row for this resource wins; a
 * resource in none gives an empty string.
 */
const courseOf = ({ id }: Resource, { world }: Call): string =>
  [...world.courses.values()].find(({ rows }) => rows.some((row) => row.resource === id))?.id ?? '';

function progressRecord(resource: Resource, call: MemberCall) {
  const finished = progressOf(call.world, call.me, resource.id);
  // This is null until an exploration is handed in, so the one value serves as both the status and
  // the file of EXPLORE below.
  const exploration = learningOf(call.world, call.me, resource.id, call.link).trek_user_record_file;
  // Each card asks about the section that sectionOf assigns to it. The pairs become an object
  // below, where EXPLORE comes last and so can't be overwritten by a card.
  const sections = cardsOf(resource).map(({ card }) => [
    card,
    { status: finished.has(sectionOf[card]) ? 1 : 0, file: null },
  ]);
  return {
    ...mainRecord(resource, call),
    section: { ...Object.fromEntries(sections), EXPLORE: { status: exploration ? 1 : 0, file: exploration } },
    num_of_guide: resource.unit ? 1 : 0,
    num_of_resources: resource.unit ? 1 : 0,
  };
}

const itemRecords = (resource: Resource, call: MemberCall) =>
  resource.items.map((item, index) => itemRecord(item, index, resource, call));

function itemRecord(item: Item, index: number, resource: Resource, call: MemberCall) {
  const { link } = call;
  const reader = appLanguage(call);
  // Only a variant in the reader's language, without a voice and with a file, takes the place of
  // the item's general file. Voiced variants still appear under lang.
  const own = item.variants.find(({ language, voice, file }) => language === reader && !voice && file);
  const file = own?.file ?? item.file;
  // Used for the reader at the top and again for each variant. The first star in a link gives way
  // to the language, so one stored address serves them all; a link without a star stays as it is.
  const texts = (language: Language) => ({
    name: item.name[language],
    text: item.text?.[language],
    phonics: item.pinyin?.[language],
    link: linkOf(item, call)?.replace('*', language),
    caption: item.name[language],
  });
  // Places count from 0, ids and sort from 1. The third item of resource "42" gets "423", filled
  // up with zeros to "00000423"; an id of eight characters or more stays as it is.
  return {
    id: `${resource.id}${index + 1}`.padStart(8, '0'),
    sort: index + 1,
    item_type: item.type,
    section: item.section ?? '',
    ...texts(reader),
    file_name: item.name[reader],
    file: file && link(file),
    streaming_url: item.stream ? link(item.stream) : '',
    cover: item.cover && link(item.cover),
    is_explore: item.isExplore ? 'Y' : 'N',
    play_type: item.manner,
    click_to_go: item.opensOutside ? 'Y' : 'N',
    resource_id: item.elsewhere,
    lang: item.variants.map(({ language, voice, file, strokes }) => ({
      lang: language,
      ...(voice && { vo_lang: voice }),
      file: file && link(file),
      video_file: strokes && link(strokes),
      ...texts(language),
    })),
    sound: soundRecords(item.sounds, link),
    ...(item.answers && {
      answer: item.answers.map(({ thing, isRight }) => answerRecord(thing, isRight, call)),
    }),
  };
}

/** A web page, or the address of another resource on the product's own site. */
function linkOf({ link: page, leadsTo }: Item, { world, link }: Call): string | undefined {
  if (page) return link(page);
  // The first resource of the wanted type and topic is taken. Without leadsTo the comparison of
  // types already fails, so leadsTo.topic isn't read and the link stays undefined.
  const target = [...world.resources.values()].find(
    ({ type, unit }) => type === leadsTo?.type && unit?.topic === leadsTo.topic,
  );
  return target && `${deployment.productSites.hk}resource/${target.type}/${target.id}`;
}
