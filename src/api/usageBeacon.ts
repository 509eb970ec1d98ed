import type { Deployment } from '../../deployment/types';
import { send } from '../platform/http';
import type { Caller } from './ask';
import type { Id } from './records';

const STAY_EVERY = 10_000;
type BeaconType = 'page_view' | 'page_stay' | 'page_exit';

/** Tells the log service how long a resource stays open. Nothing of it shows, nothing is repeated. */
export class UsageBeacon {
  private timer?: ReturnType<typeof setInterval>;

  constructor(
    private app: Caller & { state: Pick<Deployment, 'logHost'> },
    private resourceId: Id,
  ) {}

  start(): void {
    this.clear();
    void this.tell('page_view');
    this.timer = setInterval(() => void this.tell('page_stay'), STAY_EVERY);
  }
  stop(): void {
    this.clear();
    void this.tell('page_exit');
  }

  private clear() {
    clearInterval(this.timer);
    this.timer = undefined;
  }
  private tell(type: BeaconType) {
    return send({ method: 'GET', url: this.address(type) });
  }
  private address(type: BeaconType): string {
    const { http, logHost, asyncStorage, deviceId, language } = this.app.state;
    const fields = [
      ['APIVersion', '0.6.0'],
      ['id', asyncStorage.id ?? ''],
      ['device_id', deviceId],
      ['page', `/resource/${this.resourceId}`],
      ['tag', 'Resource'],
      ...(type === 'page_view' ? [] : [['duration', '10']]),
      ['type', type],
      ['language', language],
      ['timestamp', Date.now() / 1000],
    ];
    return `${http}${logHost}/logstores/web-tracking/track?${fields.map((pair) => pair.join('=')).join('&')}`;
  }
}
