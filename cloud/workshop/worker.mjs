/*
 * Runs one craft for each message and answers with the same number, so replies can be matched to
 * orders even when several overlap; whatever is thrown goes back as a fault.
 */
import { parentPort } from 'node:worker_threads';
import { film } from './film.mjs';
import { paper } from './paper.mjs';
import { picture } from './picture.mjs';
import { recording } from './speech.mjs';

const crafts = { film, paper, picture, recording };

parentPort.on('message', async ({ number, craft, order }) => {
  try {
    parentPort.postMessage({ number, bytes: await crafts[craft](order) });
  } catch (fault) {
    parentPort.postMessage({ number, fault });
  }
});
