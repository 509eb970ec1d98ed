import { ask, audience, type Caller, identity, merchantIdOf, type Reply } from './ask';
import { listWith, recordWith } from './reading';
import type {
  Id,
  ResourceDisplayInfo,
  ResourceFullInfo,
  ResourceItemRecord,
  ResourceRecord,
} from './records';

/** Its names, its sections and what the child has done of them. */
export const fetchResource = (app: Caller, id: Id): Promise<Reply<ResourceRecord>> =>
  ask(app, 'resource', '/main/get', { ...identity(app), id }).then(recordWith('id', 'type'));

/** What a resource is: its type, and all that it holds. `More` is what those of a type have besides. */
export const fetchFullInfo = <More = object>(
  app: Caller,
  id: Id,
  /** The course in which it is a task. */
  course_id?: Id,
): Promise<Reply<ResourceFullInfo & More>> =>
  ask(app, 'resource', '/main/get_full_info', {
    ...identity(app),
    ...(course_id === undefined ? { id, checksum: '' } : { course_id, id }),
  }).then(recordWith<ResourceFullInfo>('id')) as Promise<Reply<ResourceFullInfo & More>>;

/** A riddle with its film, as readers of the app's language know it. */
export const fetchRiddle = <Riddle>(app: Caller, id: Id): Promise<Reply<Riddle>> =>
  ask(app, 'resource', '/main/get_full_info', { ...identity(app), id, lang: app.state.language }).then(
    recordWith(),
  );

/** A resource of one of the series that have a player of their own. */
export interface SeriesRecord {
  /** Its cover. */
  file?: string | null;
  images?: ResourceRecord['images'];
  item?: ResourceItemRecord[] | null;
}
export const fetchSeries = (
  app: Caller,
  id: Id,
  /** The staff of a school may get what others don't. */
  isForStaff: boolean,
): Promise<Reply<SeriesRecord>> => {
  const school = isForStaff ? { merchant_id: merchantIdOf(app.state.asyncStorage) } : {};
  return ask(app, 'resource', '/main/get_full_info', { ...identity(app), id, ...school }).then(
    recordWith({ item: ['item_type'] }),
  );
};

/** The same by the number that the older platform gave it. */
export const fetchByOldId = (app: Caller, id: Id): Promise<Reply<ResourceFullInfo>> =>
  ask(app, 'resource', '/main/get_by_old_id', { ...identity(app), id, checksum: '' }).then(recordWith('id'));

/** Its names and language versions; result `COMING` when it isn't out yet. */
export const fetchDisplayInfo = (app: Caller, id: Id): Promise<Reply<ResourceDisplayInfo>> =>
  ask(app, 'resource', '/main/get_full_display_info', { ...identity(app), id }).then(
    recordWith({ item: ['item_type'] }),
  );
export const COMING = 2;

/** The same with all voices of its films and games. One desk signs it for every region. */
export const fetchVoicedItems = (
  app: Caller,
  id: Id,
  /** A child alone has no school to teach at. */
  merchant_id = merchantIdOf(app.state.asyncStorage),
): Promise<Reply<ResourceDisplayInfo>> =>
  ask(
    app,
    'resource',
    '/main/get_full_display_info',
    { ...identity(app), ...audience(app), merchant_id, id },
    { keysOf: 'hk' },
  ).then(recordWith({ item: ['item_type'] }));

/** The pieces it is made of: films, words, games … */
export const fetchResourceItems = <Item = ResourceItemRecord>(app: Caller, id: Id): Promise<Reply<Item[]>> =>
  ask(app, 'resource', '/main/get_item', { ...identity(app), id }).then(listWith());

/** The pieces of a lesson that a school has put together. */
export const fetchDisplayItems = (app: Caller, id: Id): Promise<Reply<ResourceItemRecord[]>> =>
  ask(app, 'resource', '/main/get_display_item', { ...identity(app), id }).then(listWith('item_type'));

export interface Promotion {
  iframe_url?: string;
  name?: string;
  res_type?: string;
}
/** What a resource has to show to somebody who isn't signed in. */
export const fetchPromotion = (app: Caller, id: Id): Promise<Reply<Promotion>> => {
  const { deviceId, language } = app.state;
  const fields = { access_token: '', device_id: deviceId, id, lang: language, language };
  return ask(app, 'resource', '/main/get_promo', fields, { evenOffline: true }).then(recordWith());
};
