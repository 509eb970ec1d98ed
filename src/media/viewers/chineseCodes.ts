const tables = require.context(
  '../../../node_modules/pdfjs-dist/cmaps',
  false,
  /\/(Adobe-(CNS1|GB1)-UCS2|Uni(CNS|GB)-(UCS2|UTF16)-.|(B5|ET|HK|GB).*)\.bcmap$/,
);

/** Documents without letters of their own name the code in which their Chinese is written: its table, by that name. */
export const chineseCodes: Record<string, string> = Object.fromEntries(
  tables.keys().map((file) => [file.replace(/^.*\/|\.bcmap$/g, ''), tables(file).default]),
);
