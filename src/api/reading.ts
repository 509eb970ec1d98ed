import { DONE, NO_ANSWER, NOTHING_YET, type Reply } from './ask';
import type { Rows } from './records';

/** A field by its name, or what the records of a list inside need: `{ family: ['permit_user'] }`. */
type Need<Data> =
  | Extract<keyof Data, string>
  | { [Name in keyof Data]?: NonNullable<Data[Name]> extends (infer One)[] ? Need<One>[] : never };

/*
 * What screens can't do without is named where it is asked for: `ask(…).then(rowsWith('id', 'name'))`. A row that lacks
 * it is left out. "Done" without what was promised counts as no answer, which can be asked for again.
 */

/** A single record. Without needs, whatever there is. */
export const recordWith =
  <Data>(...needs: Need<NoInfer<Data>>[]) =>
  (reply: Reply): Reply<Data> =>
    reply.result === DONE
      ? promised(reply, whole<Data>(reply.data, needs as Fields))
      : (reply as Reply<Data>);

/** A list that comes at once; empty when it doesn't. */
export const listWith =
  <One>(...needs: Need<NoInfer<One>>[]) =>
  (reply: Reply): Reply<One[]> => {
    const list = goodOnes<One>(reply.data, needs as Fields);
    return { ...promised(reply, list), data: list ?? [] };
  };

/** A page of a list; empty when it doesn't come. */
export const rowsWith =
  <Page extends Rows<unknown>>(...needs: Need<NoInfer<Page>['rows'][number]>[]) =>
  (reply: Reply): Reply<Page> => {
    const page = (reply.data ?? undefined) as Page | undefined;
    const rows = goodOnes(page?.rows, needs as Fields) ?? [];
    const read = { ...page, total: Number(page?.total), rows, came: page?.rows?.length ?? 0 };
    return { ...promised(reply, page), data: read as unknown as Page };
  };

/** For a page of a list that may not have begun: that is an empty one. */
export const emptyAtFirst = (reply: Reply): Reply =>
  reply.result === NOTHING_YET ? { result: DONE, data: { total: 0, rows: [] } } : reply;

const promised = <Data>(reply: Reply, data?: Data): Reply<Data> => ({
  ...reply,
  result: reply.result === DONE && data === undefined ? NO_ANSWER : reply.result,
  data: data as Data,
});

type Fields = (string | { [list: string]: Fields })[];
const isThere = (value: unknown): boolean => value !== undefined && value !== null && value !== '';

/** Nothing when it lacks something. */
function whole<Data>(data: unknown, needs: Fields): Data | undefined {
  if (!isThere(data)) return undefined;
  const record = data as Record<string, unknown>;
  for (const need of needs) {
    if (typeof need === 'string' && !isThere(record[need])) return undefined;
    if (typeof need === 'object')
      for (const [name, inner] of Object.entries(need)) record[name] = goodOnes(record[name], inner);
  }
  return data as Data;
}
/** Nothing when it is no list. */
const goodOnes = <One>(list: unknown, needs: Fields): One[] | undefined =>
  Array.isArray(list) ? list.flatMap((one) => whole<One>(one, needs) ?? []) : undefined;
