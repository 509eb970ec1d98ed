import frame from './pdfPage.html';

let page: Promise<string> | undefined;

async function makePage(): Promise<string> {
  const [library, worker, { chineseCodes }] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.min.mjs'),
    import('pdfjs-dist/legacy/build/pdf.worker.min.mjs'),
    import('./chineseCodes'),
  ]);
  const scripts = [
    `<script type="module">${library.default}</script>`,
    `<script type="text/plain" id="worker">${worker.default}</script>`,
    `<script type="text/plain" id="codes">${JSON.stringify(chineseCodes)}</script>`,
  ];
  return frame.replace('<!-- LIBRARY -->', () => scripts.join(''));
}

/** The page that draws PDF files, with all that it needs. It is put together once. */
export function pdfPage(): Promise<string> {
  page ??= makePage().catch((error) => {
    page = undefined;
    throw error;
  });
  return page;
}
