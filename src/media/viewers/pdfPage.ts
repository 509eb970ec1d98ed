import { renewal } from '../../platform/renewal';
import frame from './pdfPage.html';
import reader from './pdfReader.html';

/** What a page needs so that it can open PDF files. The text is long: nobody keeps it. */
export async function pdfScripts(): Promise<string> {
  const [library, worker, { pdfParts }] = await renewal.fetchPart(() =>
    Promise.all([
      import('pdfjs-dist/legacy/build/pdf.min.mjs'),
      import('pdfjs-dist/legacy/build/pdf.worker.min.mjs'),
      import('./pdfParts'),
    ]),
  );
  return [
    `<script type="module">${library.default}</script>`,
    `<script type="text/plain" id="worker">${worker.default}</script>`,
    `<script type="text/plain" id="parts">${JSON.stringify(pdfParts)}</script>`,
    reader,
  ].join('');
}

/** The page that draws PDF files. */
export const pdfPage = async (): Promise<string> => {
  const library = await pdfScripts();
  return frame.replace('<!-- LIBRARY -->', () => library);
};
