import type { ZoomedView } from '../../media/viewers/zoom';
import type { Matrix, PrintLayer } from '../press/Press.types';

/** In degrees, and never wrapped: each turn goes on from where the last one ended. */
export interface Turns {
  rotateX: number;
  rotateY: number;
  rotateZ: number;
}
export const UNTURNED: Turns = { rotateX: 0, rotateY: 0, rotateZ: 0 };
export const TURNS = {
  mirror: { rotateY: 180 },
  quarterTurn: { rotateZ: 90 },
  upsideDown: { rotateX: 180 },
} as const satisfies Record<string, Partial<Turns>>;

/** In pixels. */
const FACE = 1000;
/** How much of the square around the photo stays free, in points. */
const EDGE = 30;

/** Looking at a flat picture from behind turns one of its sides round. */
const facing = (degrees: number): number => (degrees % 360 === 0 ? 1 : -1);

/** From the middle of the photo to the finished picture, whose frame is so many points wide on the screen. */
export function matrixOf(
  { rotateX, rotateY, rotateZ }: Turns,
  { scale, x, y }: ZoomedView,
  side: number,
): Matrix {
  const unit = FACE / side;
  const size = unit * scale;
  const angle = (rotateZ * Math.PI) / 180;
  const [across, down] = [size * facing(rotateY), size * facing(rotateX)];
  return [
    across * Math.cos(angle),
    down * Math.sin(angle),
    -across * Math.sin(angle),
    down * Math.cos(angle),
    FACE / 2 + x * unit,
    FACE / 2 + y * unit,
  ];
}

interface Photo {
  picture: string;
  width: number;
  height: number;
}
/** How large the whole photo is within the square. */
export function fittedPhoto({ width, height }: Photo, side: number): { width: number; height: number } {
  const scale = (side - EDGE) / Math.max(width, height);
  return { width: width * scale, height: height * scale };
}

/** What shows in the frame: the photo as it was moved and turned, in front of its own blurred colours. */
export function faceOf(photo: Photo, turns: Turns, view: ZoomedView, side: number) {
  const matrix = matrixOf(turns, view, side);
  const { width, height } = fittedPhoto(photo, side);
  const { picture } = photo;
  const layers: PrintLayer[] = [
    { matrix, picture, box: [-side / 2, -side / 2, side, side], isBlurred: true },
    { matrix, picture, box: [-width / 2, -height / 2, width, height] },
  ];
  return { width: FACE, height: FACE, type: 'image/png' as const, layers };
}
