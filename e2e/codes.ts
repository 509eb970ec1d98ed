import { encodeQR } from 'qr';
import type { AppPage } from './AppPage';

/** A code as somebody would photograph it. */
export const codeOf = ({ page }: AppPage, text: string) => {
  const rows = encodeQR(text, 'raw', { ecc: 'medium', border: 4 });
  return page.evaluate((rows) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 900, height: 700 });
    const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
    pen.fillStyle = '#c9b';
    pen.fillRect(0, 0, 900, 700);
    pen.translate(250, 100);
    pen.rotate(0.1);
    pen.scale(450 / rows.length, 450 / rows.length);
    for (const [y, row] of rows.entries())
      for (const [x, isDark] of row.entries()) {
        pen.fillStyle = isDark ? '#222' : '#fff';
        pen.fillRect(x, y, 1.05, 1.05);
      }
    return canvas.toDataURL();
  }, rows);
};
/** The same as a file of the device. */
export const photoOf = (code: string) => ({
  name: 'code.png',
  mimeType: 'image/png',
  buffer: Buffer.from(code.replace(/.*,/, ''), 'base64'),
});
