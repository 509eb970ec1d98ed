/*
 * Writes a small word-processor document by hand: three XML parts packed into a ZIP file without
 * compression. The first part names the content types, the second points to the letter, and the
 * third has one paragraph for each line, at 32 half-points, which is 16 points. All offsets are
 * counted in bytes while the entries are written, so the order of the pieces matters.
 */
import { crc32 } from 'node:zlib';

/** Several files in one, as they are. */
function bundle(files: Record<string, string>): Buffer {
  const parts: Buffer[] = [];
  const contents: Buffer[] = [];
  // Where the next entry starts, counted from the beginning of the file.
  let place = 0;
  for (const [file, text] of Object.entries(files)) {
    const [name, body] = [Buffer.from(file), Buffer.from(text)];
    // The 26 bytes that an entry's own header and its line in the closing list have in common.
    // Fields left at zero include the method, where 0 means stored as is.
    const about = Buffer.alloc(26);
    about.writeUInt16LE(20, 0);
    about.writeUInt32LE(crc32(body), 10);
    // Packed and unpacked size are equal because nothing is compressed.
    about.writeUInt32LE(body.length, 14);
    about.writeUInt32LE(body.length, 18);
    about.writeUInt16LE(name.length, 22);
    const entry = Buffer.alloc(14);
    // Must be written before `place` moves on, as the list points back to the start of this entry.
    entry.writeUInt32LE(place, 10);
    parts.push(Buffer.from('PK\x03\x04'), about, name, body);
    contents.push(Buffer.from('PK\x01\x02\x14\x00'), about, entry, name);
    // The header is 4 bytes of signature and the 26 above; name and body are measured as buffers,
    // so characters of several bytes count in full.
    place += 30 + name.length + body.length;
  }
  const list = Buffer.concat(contents);
  const end = Buffer.alloc(18);
  const count = Object.keys(files).length;
  end.writeUInt16LE(count, 4);
  end.writeUInt16LE(count, 6);
  end.writeUInt32LE(list.length, 8);
  // After the loop `place` is the length of all entries, which is exactly where the list begins.
  end.writeUInt32LE(place, 12);
  return Buffer.concat([...parts, list, Buffer.from('PK\x05\x06'), end]);
}

const xml = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
/**
 * The start of namespace names, which are compared letter by letter and not fetched.
 */
const formats = 'http://schemas.openxmlformats.org';
const documentType = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document.main+xml';

/** A letter from the teacher, as office programs write it. */
export const letter = (lines: string[]): Buffer =>
  bundle({
    '[Content_Types].xml': `${xml}<Types xmlns="${formats}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/letter.xml" ContentType="${documentType}"/></Types>`,
    '_rels/.rels': `${xml}<Relationships xmlns="${formats}/package/2006/relationships"><Relationship Id="letter" Type="${formats}/officeDocument/2006/relationships/officeDocument" Target="letter.xml"/></Relationships>`,
    'letter.xml': `${xml}<w:document xmlns:w="${formats}/wordprocessingml/2006/main"><w:body>${lines
      .map((line) => `<w:p><w:r><w:rPr><w:sz w:val="32"/></w:rPr><w:t>${line}</w:t></w:r></w:p>`)
      .join('')}</w:body></w:document>`,
  });
