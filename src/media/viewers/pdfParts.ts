const tables = require.context(
  '../../../node_modules/pdfjs-dist/cmaps',
  false,
  /\/(Adobe-(CNS1|GB1)-UCS2|Uni(CNS|GB)-(UCS2|UTF16)-.|(B5|ET|HK|GB).*)\.bcmap$/,
);
const unpackers = require.context(
  '../../../node_modules/pdfjs-dist/wasm',
  false,
  /\/(jbig2|openjpeg)\.wasm$/,
);

/**
 * What the library asks for once a document needs it, by its name. Documents without letters of their own name the code
 * in which their Chinese is written: its table. Scanners pack pages in ways that browsers can't unpack.
 */
export const pdfParts: Record<string, string> = Object.fromEntries(
  [tables, unpackers].flatMap((files) =>
    files.keys().map((file) => [file.replace(/^.*\//, ''), files(file).default]),
  ),
);
