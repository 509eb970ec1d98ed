import type { App } from '../../app/App';
import { isChildAlone } from '../../app/grownUp';
import { askInWords, say } from '../../app/talk';
import type { PlayedFrom } from './prepareMedia';
import { downloadAnswers, downloadQuestions } from './texts';

const SOURCES: Record<keyof typeof downloadAnswers, PlayedFrom> = {
  yes: 'anew',
  no: 'address',
  useDownload: 'here',
  downloadAgain: 'anew',
  useHLS: 'stream',
};

/** Grown-ups choose where a film is to come from, until its screen has `closed`. To a child alone it simply plays. */
export const askDownload =
  (app: App, closed: Promise<void>) =>
  async (isHere: boolean): Promise<PlayedFrom> => {
    if (isChildAlone(app)) return isHere ? 'here' : 'stream';
    const answer = await askInWords(
      app,
      downloadAnswers,
      say(app, downloadQuestions, 'confirmation'),
      say(app, downloadQuestions, isHere ? 'doYouRedownload' : 'doYouDownload'),
      isHere ? ['useDownload', 'downloadAgain', 'useHLS'] : ['yes', 'no'],
      app.state.language,
      closed.then(() => 'no'),
    );
    return SOURCES[answer];
  };
