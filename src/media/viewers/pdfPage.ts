import frame from './pdfPage.html';
import reader from './pdfReader.html';

let scripts: Promise<string> | undefined;

async function fetchScripts(): Promise<string> {
  const [library, worker, { chineseCodes }] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.min.mjs'),
    import('pdfjs-dist/legacy/build/pdf.worker.min.mjs'),
    import('./chineseCodes'),
  ]);
  return [
    `<script type="module">${library.default}</script>`,
    `<script type="text/plain" id="worker">${worker.default}</script>`,
    `<script type="text/plain" id="codes">${JSON.stringify(chineseCodes)}</script>`,
    reader,
  ].join('');
}

/** What a page needs so that it can open PDF files. It is put together once. */
export function pdfScripts(): Promise<string> {
  scripts ??= fetchScripts().catch((error) => {
    scripts = undefined;
    throw error;
  });
  return scripts;
}
/** The page that draws PDF files. */
export const pdfPage = async (): Promise<string> => {
  const library = await pdfScripts();
  return frame.replace('<!-- LIBRARY -->', () => library);
};
