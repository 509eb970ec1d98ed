import type { Parcel } from '../../../src/outbox/parcels';
import type { Roamer } from '../Roamer';
import type { Rule } from './rule';

/** Something handed in, and the names that the cloud was about to give it. */
interface Handed {
  parcel: Parcel;
  names: Set<string>;
  /** What the cloud had before. */
  older: readonly string[];
  hasArrived: boolean;
  isGone: boolean;
}
const nameOf = (address: string): string => address.replace(/.*\//, '');
const taskOf = ({ target }: Parcel): string => ('res_id' in target ? `${target.res_id}` : '');

const waitingOn = ({ phone }: Roamer): Parcel[] =>
  (JSON.parse(phone.shelf.get('plumgroveUnsent') ?? '[]') as Parcel[]).filter(
    ({ isHandedIn, target }) => isHandedIn && 'res_id' in target && !('ur_id' in target),
  );
const hasThrownAway = ({ trail }: Roamer): boolean =>
  /"Yes"/.test(`${trail.at(-1)}`) && trail.slice(-6).some((step) => step.includes('Throw away'));

/** What is handed in arrives, and once, unless somebody throws it away or makes another in its place. */
export const works: Rule = (roamer) => {
  const all = new Map<string, Handed>();
  const inCloud = () => roamer.phone.cloud.world.submissions.filter(({ file }) => file.startsWith('/store'));
  const isReplaced = (handed: Handed): boolean => {
    const { parcel, names, older } = handed;
    const others = [...all.values()];
    const waiting = others.slice(others.indexOf(handed) + 1).map((one) => taskOf(one.parcel));
    const arrived = inCloud().filter(({ file }) => !names.has(nameOf(file)) && !older.includes(file));
    return [...waiting, ...arrived.map(({ resource }) => resource)].includes(taskOf(parcel));
  };
  return {
    afterStep() {
      const waiting = waitingOn(roamer);
      for (const parcel of waiting) {
        const older = inCloud().map(({ file }) => file);
        const handed = all.get(parcel.path) ?? {
          parcel,
          names: new Set(),
          older,
          hasArrived: false,
          isGone: false,
        };
        if (parcel.storedAs) handed.names.add(parcel.storedAs);
        all.set(parcel.path, { ...handed, parcel });
      }
      for (const handed of all.values()) {
        const { parcel, names, isGone } = handed;
        const times = inCloud().filter(({ file }) => names.has(nameOf(file))).length;
        if (times > 1) return `The cloud has a work twice: ${JSON.stringify(parcel)}`;
        handed.hasArrived ||= times === 1;
        handed.isGone = !waiting.some(({ path }) => path === parcel.path);
        const isLost = handed.isGone && !isGone && !handed.hasArrived;
        if (isLost && !hasThrownAway(roamer) && !isReplaced(handed))
          return `A work is lost: ${JSON.stringify(parcel)}`;
      }
    },
    async atEnd() {
      const { phone, state, isSignedIn } = roamer;
      const left = waitingOn(roamer).find(
        ({ isStopped, isLate, whose }) => !isStopped && !isLate && whose === String(state.asyncStorage.id),
      );
      if (left && isSignedIn) return `A work doesn’t arrive: ${JSON.stringify(left)}`;
      const found = new Map<string, string>();
      for (const { id, file } of inCloud()) {
        const { body } = await phone.cloud.handle({ method: 'GET', url: file, headers: {} });
        for (const work of new Set(String(body).match(/\(work \d+/g))) {
          if (found.has(work)) return `The cloud has ${work}) twice: as ${found.get(work)} and ${id}`;
          found.set(work, id);
        }
      }
    },
  };
};
