import type { UploadOutcome } from '../api/upload';
import { waits } from '../app/waits';
import type { Parcel } from './parcels';

interface Meaning {
  /** The words in which a person who waits for it hears of it. */
  says?:
    | 'successMsg'
    | 'noNetwork'
    | 'timeout'
    | 'wrongClock'
    | 'failureMsg'
    | 'mayArrive'
    | 'emptyFile'
    | 'tooLate';
  /** The number that goes with them, which people tell whoever helps them. */
  type?: number;
  /** It goes again by itself, after so many milliseconds for the first time. */
  rests?: number;
  /** It doesn't: that is noted with it until a person does something about it. */
  holds?: Pick<Parcel, 'isLate' | 'isStopped'>;
}
const rests = waits.outboxRests;

export type Outcome = UploadOutcome | 'elsewhere' | 'mayArrive' | 'empty' | 'late' | 'taken' | 'stopped';
/** What can become of something on its way to the cloud. */
export const outcomes: Readonly<Record<Outcome, Meaning>> = {
  /** The cloud has it. */
  done: { says: 'successMsg' },

  /** There is no network. */
  offline: { says: 'noNetwork', rests },
  /** The service hasn't answered. */
  noAnswer: { says: 'timeout', rests },
  /** The service hears nobody whose clock is so wrong. */
  wrongClock: { says: 'wrongClock', rests },
  /** The service doesn't know this sign-in any more. */
  signedOut: { rests },
  /** Somebody else has signed in meanwhile: it waits for its own person. */
  elsewhere: { rests },

  /** The store has the file, and the service doesn't want it. */
  notRecorded: { says: 'failureMsg', type: 1, rests },
  /** The store doesn't take the file. */
  storeRefuses: { says: 'failureMsg', type: 2, rests },
  /** The store has the file or not: nobody has said. */
  storeIsSilent: { says: 'failureMsg', type: 3, rests },
  /** The service doesn't let it come. */
  notGranted: { says: 'failureMsg', type: 4, rests },
  /** The service lets it come, and doesn't say where to. */
  noAddress: { says: 'failureMsg', type: 6, rests },

  /** It isn't there, and may still arrive by itself: it has left just now, or the system sends it on without the app. */
  mayArrive: { says: 'mayArrive', rests: waits.workIsLookedFor },
  /** There is nothing in the file. */
  empty: { says: 'emptyFile', holds: { isStopped: true } },
  /** The teacher has marked an earlier one. */
  late: { says: 'tooLate', holds: { isLate: true } },
  /** Another one lies there, of which the person doesn't know: that is asked. */
  taken: { holds: { isStopped: true } },
  /** Somebody has stopped it on its way, or thrown it away. */
  stopped: {},
};
