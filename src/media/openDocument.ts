import type { App } from '../app/App';
import { goOut, type WaysOut } from '../app/door';
import { samePlace } from '../app/errand';
import { askPerson } from '../app/talk';
import { documents } from '../platform/documents';
import { fileExtension, isWebAddress, mimeOf } from '../platform/fileTypes';
import { fetchUnderRing, isFetching } from './download/DownloadHost';
import { namedCopy } from './namedCopy';
import { viewerTexts } from './viewers/texts';

interface Manner {
  /** Its pages turn as those of a picture book. */
  isBook?: boolean;
  /** What it is called; by itself as in the address. */
  name?: string;
}
/**
 * Opens a document, from its address or a local path: in the app's own viewer where the app or the system can draw it,
 * else in another app or, in a browser, in a new tab. While one is on its way a further tap does nothing.
 */
export async function openDocument(app: App, address: string, manner: Manner = {}): Promise<void> {
  if (isFetching()) return;
  const isLocal = /^(\/|file:)/i.test(address);
  if (!isLocal && !isWebAddress(address)) return void offerAgain(app, address);
  const extension = fileExtension(address);
  if (extension === 'pdf' || documents.draws(extension))
    return app.state.navigator?.navigate('PDFViewer', { pdfUrl: address, fullscreen: false, ...manner });
  await goOut(app, (ways) => openElsewhere(app, ways, address, manner));
}

async function openElsewhere(
  app: App,
  { openFile, openLink }: WaysOut,
  address: string,
  { name }: Manner,
): Promise<void> {
  const isStillHere = samePlace(app);
  const extension = fileExtension(address);
  const isHere = documents.takesAddresses || !isWebAddress(address);
  const file = isHere ? address : await fetchUnderRing(address);
  // Whoever has gone on meanwhile no longer waits for it.
  if (!isStillHere()) return;
  if (!file) return void offerAgain(app, address);
  const isNamed = name && !documents.takesAddresses;
  const isOpen = await openFile(isNamed ? await namedCopy(file, name) : file, mimeOf(extension));
  // Where no app takes the type, the device's store may have one.
  if (!isOpen && !(await openLink(`market://search?q=${extension}&c=apps`))) void offerAgain(app, address);
}

async function offerAgain(app: App, address: string): Promise<void> {
  const answer = await askPerson(app, viewerTexts, 'noDocument', ['retry', 'iGotIt']);
  if (answer === 'retry') await openDocument(app, address);
}
