import type { App } from '../../app/App';
import { askPerson } from '../../app/talk';
import type { Choice } from './prepareMedia';
import { downloadTexts } from './texts';

const CHOICES = {
  yes: 'download',
  no: 'stream',
  useDownload: 'stored',
  downloadAgain: 'download',
  useHLS: 'stream',
} as const;
type Answer = keyof typeof CHOICES;

/** Asks whether a film is to be downloaded before it plays, or what to do with an earlier download. */
export const askDownload =
  (app: App) =>
  async (isHere: boolean): Promise<Choice> => {
    const answers: Answer[] = isHere ? ['useDownload', 'downloadAgain', 'useHLS'] : ['yes', 'no'];
    const question = isHere ? 'doYouRedownload' : 'doYouDownload';
    return CHOICES[(await askPerson(app, downloadTexts, question, answers)) as Answer];
  };
