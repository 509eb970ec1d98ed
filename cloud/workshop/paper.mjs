/*
 * Makes a PDF in which each page is one painted picture, so its words are pixels and not text.
 * Each SVG is painted, stored as a compressed image and stretched over its page.
 */
import { deflateSync } from 'node:zlib';
import { PDFDocument, PDFName, PDFRawStream } from 'pdf-lib';
import { paint } from './picture.mjs';

/** A document whose pages are pictures; sizes are in points. */
export async function paper({ title, width, height, pages }) {
  const document = await PDFDocument.create();
  document.setTitle(title);
  for (const svg of pages) {
    const page = document.addPage([width, height]);
    const name = page.node.newXObject('Page', document.context.register(asImage(document, paint(svg))));
    // An image in a PDF fills a square of 1 by 1; the matrix stretches it to the page's width and
    // height.
    const drawing = `q ${width} 0 0 ${height} 0 0 cm ${name} Do Q`;
    page.node.set(PDFName.of('Contents'), document.context.register(document.context.stream(drawing)));
  }
  return document.save();
}

function asImage({ context }, { pixels, width, height }) {
  const colours = Buffer.alloc(width * height * 3);
  // Four bytes a pixel become three, and transparency is left out: pixel 2 moves from bytes 8 to
  // 10 to bytes 6 to 8.
  for (let pixel = 0; pixel < width * height; pixel++)
    for (let part = 0; part < 3; part++) colours[pixel * 3 + part] = pixels[pixel * 4 + part];
  const about = {
    Type: 'XObject',
    Subtype: 'Image',
    Width: width,
    Height: height,
    ColorSpace: 'DeviceRGB',
    BitsPerComponent: 8,
    Filter: 'FlateDecode',
  };
  return PDFRawStream.of(context.obj(about), deflateSync(colours));
}
