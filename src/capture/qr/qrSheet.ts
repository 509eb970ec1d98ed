import { encodeQR } from 'qr';
import type { Matrix, Print, PrintLayer } from '../press/Press.types';

interface Code {
  link: string;
  title: string;
  color: string;
  /** As a data address. */
  logo: string;
}
/** In pixels: the code, the white around it, and what the caption needs below. */
const SIZE = 1000;
const QUIET = 90;
const CAPTION = 220;
export const QR_RATIO = (SIZE + 2 * QUIET) / (SIZE + 2 * QUIET + CAPTION);
const LOGO = SIZE / 4;
const MARGIN = 14;
const LARGEST_TITLE = 64;

const at = (x: number, y: number, scale = 1): Matrix => [scale, 0, 0, scale, x, y];

/** A code with the product's logo in its middle, its name below and, smaller, the link. */
export function qrSheet({ link, title, color, logo }: Code): Print {
  const rows = encodeQR(link, 'raw', { ecc: 'medium', border: 1 });
  const dark = rows.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')));
  const middle = QUIET + SIZE / 2;
  const corner = middle - LOGO / 2;
  const square = { stroke: 'transparent', line: 0 };
  const layers: PrintLayer[] = [
    { matrix: at(QUIET, QUIET, SIZE / rows.length), path: dark.join(''), fill: color, ...square },
    {
      matrix: at(corner - MARGIN, corner - MARGIN),
      path: `M0 0H${LOGO + 2 * MARGIN}V${LOGO + 2 * MARGIN}H0Z`,
      fill: 'white',
      ...square,
    },
    { matrix: at(corner, corner), picture: logo, box: [0, 0, LOGO, LOGO] },
    {
      matrix: at(middle, SIZE + 2 * QUIET + 50),
      words: title,
      size: Math.min(LARGEST_TITLE, (1.125 * SIZE) / title.length),
      fill: color,
    },
    {
      matrix: at(middle, SIZE + 2 * QUIET + 140),
      words: link,
      size: Math.min(LARGEST_TITLE, (1.6 * SIZE) / link.length),
      fill: color,
    },
  ];
  return { width: SIZE + 2 * QUIET, height: SIZE + 2 * QUIET + CAPTION, type: 'image/png', layers };
}
