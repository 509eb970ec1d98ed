/*
 * Checks the geometry of the cropper: where matrixOf takes a point of the photo, and how the
 * fitted photo lies over its blurred copy. The frame is 500 points wide, so one point is 2 pixels
 * of the finished picture.
 */
import { faceOf, fittedPhoto, matrixOf, TURNS, type Turns, UNTURNED } from './turns';

const side = 500;
const FITTED = { scale: 1, x: 0, y: 0 };
/**
 * Adds up the degrees, so four quarter turns give 360 and not 0.
 */
const after = (...turns: Partial<Turns>[]): Turns =>
  turns.reduce<Turns>(
    (sum, turn) => ({
      rotateX: sum.rotateX + (turn.rotateX ?? 0),
      rotateY: sum.rotateY + (turn.rotateY ?? 0),
      rotateZ: sum.rotateZ + (turn.rotateZ ?? 0),
    }),
    UNTURNED,
  );
const { mirror, quarterTurn, upsideDown } = TURNS;

/** Where a point 100 to the right and 50 below the middle of the photo ends up in the picture of 1000 by 1000. */
test.each<[string, Turns, typeof FITTED, [number, number]]>([
  ['as it is', UNTURNED, FITTED, [700, 600]],
  ['mirrored', after(mirror), FITTED, [300, 600]],
  ['upside down', after(upsideDown), FITTED, [700, 400]],
  ['turned', after(quarterTurn), FITTED, [400, 700]],
  ['mirrored and turned', after(mirror, quarterTurn), FITTED, [600, 700]],
  ['turned all the way round', after(quarterTurn, quarterTurn, quarterTurn, quarterTurn), FITTED, [700, 600]],
  ['closer and moved', UNTURNED, { scale: 2, x: 20, y: -10 }, [940, 680]],
])('a photo %s', (_how, turns, view, place) => {
  // For the case 'closer and moved', a and d are 4, e is 540 and f is 480: 100 * 4 + 540 = 940 and
  // 50 * 4 + 480 = 680.
  const [a, b, c, d, e, f] = matrixOf(turns, view, side);
  expect([a * 100 + c * 50 + e, b * 100 + d * 50 + f].map(Math.round)).toEqual(place);
});

test('a wide photo shows whole, in front of its own blurred colours', () => {
  const photo = { picture: 'data:', width: 940, height: 470 };
  expect(fittedPhoto(photo, side)).toEqual({ width: 470, height: 235 });
  expect(faceOf(photo, UNTURNED, FITTED, side).layers).toMatchObject([
    { box: [-250, -250, 500, 500], isBlurred: true },
    { box: [-235, -117.5, 470, 235] },
  ]);
});
