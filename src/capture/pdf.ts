import type { Jpeg } from '../platform/photo.types';

type Part = string | Uint8Array;

/**
 * A PDF file, in parts, with a page for each picture that fills it. Pages are `width` points wide. A remark is a line that
 * begins with "%": no reader shows it.
 */
export function pdfOf(pictures: readonly Jpeg[], width: number, remark = ''): Part[] {
  const parts: Part[] = [];
  const offsets: number[] = [];
  let size = 0;
  const add = (...more: Part[]) => {
    parts.push(...more);
    for (const part of more) size += part.length;
  };
  const object = (...content: Part[]) => {
    offsets.push(size);
    add(`${offsets.length} 0 obj\n`, ...content, '\nendobj\n');
  };
  const stream = (entries: string, content: Part) =>
    object(`<< ${entries} /Length ${content.length} >>\nstream\n`, content, '\nendstream');

  const FIRST = 3;
  const places = pictures.map((_, place) => FIRST + 3 * place);
  add('%PDF-1.4\n', remark);
  object('<< /Type /Catalog /Pages 2 0 R >>');
  object(
    `<< /Type /Pages /Count ${places.length} /Kids [${places.map((page) => `${page} 0 R`).join(' ')}] >>`,
  );
  for (const [place, picture] of pictures.entries()) {
    const page = places[place];
    const height = pageHeight(picture, width);
    const resources = `<< /XObject << /Photo ${page + 2} 0 R >> >>`;
    object(
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Resources ${resources} /Contents ${page + 1} 0 R >>`,
    );
    stream('', `${width} 0 0 ${height} 0 0 cm /Photo Do`);
    stream(
      `/Type /XObject /Subtype /Image /Width ${picture.width} /Height ${picture.height} /ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode`,
      picture.bytes,
    );
  }

  const start = size;
  const rows = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`);
  add(`xref\n0 ${offsets.length + 1}\n0000000000 65535 f \n`, ...rows);
  add(`trailer\n<< /Size ${offsets.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`);
  return parts;
}

/** No page is square: some printers turn those as they like. */
const pageHeight = ({ width, height }: Jpeg, pageWidth: number): number =>
  (pageWidth * (width === height ? height + 1 : height)) / width;
