import type { Deployment } from '../../deployment/types';
import { send } from '../platform/http';
import type { Caller } from './ask';
import { clock } from './clock';
import type { Id } from './records';

const STAY_EVERY = 10_000;
type Visit = 'page_view' | 'page_stay' | 'page_exit';
type Visitor = Caller & { state: Pick<Deployment, 'logHost'> };

/**
 * Tells the log service how long a resource stays open: from now on, until the returned function is called. Nothing of it
 * shows, nothing is repeated.
 */
export function countUsage(app: Visitor, resourceId: Id): () => void {
  const tell = (type: Visit) => void send({ method: 'GET', url: addressOf(app, resourceId, type) });
  tell('page_view');
  const staying = setInterval(tell, STAY_EVERY, 'page_stay');
  return () => {
    clearInterval(staying);
    tell('page_exit');
  };
}

function addressOf({ state }: Visitor, resourceId: Id, type: Visit): string {
  const fields = [
    ['APIVersion', '0.6.0'],
    ['id', state.asyncStorage.id ?? ''],
    ['device_id', state.deviceId],
    ['page', `/resource/${resourceId}`],
    ['tag', 'Resource'],
    ...(type === 'page_view' ? [] : [['duration', '10']]),
    ['type', type],
    ['language', state.language],
    ['timestamp', clock.now() / 1000],
  ];
  const query = fields.map((pair) => pair.join('=')).join('&');
  return `${state.http}${state.logHost}/logstores/web-tracking/track?${query}`;
}
