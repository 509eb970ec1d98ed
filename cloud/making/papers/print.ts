/*
 * Turns the SVG pages of a paper into a finished PDF file. The pages are joined into one HTML
 * document with the size of the paper, Chromium prints that in a temporary folder, and the result
 * is read into memory before the folder is removed. pdf-lib then counts the pages, sets the title
 * and dates, and writes the file.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PDFDocument } from 'pdf-lib';
import { run } from '../tools';
import type { Paper } from './paper';

const rounded = require.resolve('@expo-google-fonts/fredoka/600SemiBold/Fredoka_600SemiBold.ttf');

const page = ({ width, height }: Paper, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/**
 * Each drawing starts a new page after itself except the last, which could otherwise be followed
 * by a blank one.
 */
const html = (paper: Paper) => `<!doctype html><meta charset="utf-8"><style>
@font-face { font-family: Fredoka; src: url("file://${rounded}") }
@page { size: ${paper.width}pt ${paper.height}pt; margin: 0 }
body { margin: 0 }
svg { display: block; width: ${paper.width}pt; height: ${paper.height}pt; break-after: page }
svg svg { break-after: auto; width: auto; height: auto }
svg:last-of-type { break-after: auto }
</style>${paper.pages.map((content) => page(paper, content)).join('')}`;

/** The browser keeps drawings as lines and takes only the characters in use from the fonts. */
function printed(paper: Paper): Buffer {
  const folder = mkdtempSync(join(tmpdir(), 'paper-'));
  const [source, target] = [join(folder, 'paper.html'), join(folder, 'paper.pdf')];
  writeFileSync(source, html(paper));
  run('chromium', [
    '--headless',
    '--no-sandbox',
    '--no-pdf-header-footer',
    `--print-to-pdf=${target}`,
    source,
  ]);
  const pdf = readFileSync(target);
  rmSync(folder, { recursive: true });
  return pdf;
}

/** Dated the same at every run, so that an unchanged paper gives an unchanged file. */
export async function print(paper: Paper, file: string): Promise<void> {
  const pdf = await PDFDocument.load(printed(paper));
  // Each drawing must give exactly one page: two drawings that come out as three pages stop here,
  // before the target file is written.
  if (pdf.getPageCount() !== paper.pages.length)
    throw new Error(`"${paper.slug}" has ${pdf.getPageCount()} pages`);
  const day = new Date('2024-09-01T00:00:00Z');
  pdf.setTitle(paper.name.english);
  pdf.setCreationDate(day);
  pdf.setModificationDate(day);
  writeFileSync(file, await pdf.save());
}
