import type { App } from '../../app/App';
import { isChildAlone } from '../../app/grownUp';
import { askPerson } from '../../app/talk';
import { isOnMobileData } from '../../platform/network';
import { downloadTexts } from './texts';

/** A parent on mobile data may rather have a film once and for all. Elsewhere it simply plays, and no child is asked. */
export const askDownload = (app: App) => async (): Promise<boolean> =>
  !isChildAlone(app) &&
  (await isOnMobileData()) &&
  (await askPerson(app, downloadTexts, 'onMobileData', ['download', 'stream'])) === 'download';
