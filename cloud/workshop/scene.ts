import * as backdrops from '../making/backdrops';
import { figure, isInCast } from '../making/cast';
import { draw, stand } from '../making/drawings';
import { bounce, swing } from '../making/motion';
import type { Actor, Place, Scene } from '../world/series/unit';

/** Above this line nobody has ground under the feet. */
const horizon = 400;

const places: Record<Place, () => string> = {
  ...backdrops,
  sea: () => backdrops.sea() + backdrops.waves(),
};

export const isPlace = (name: string): name is Place => Object.hasOwn(places, name);

/** What only the backdrops draw. */
const props: Partial<Record<string, (x: number, y: number, size: number) => string>> = {
  'lily-pad': backdrops.lilyPad,
  reeds: backdrops.reeds,
  table: () => backdrops.table(),
  'plum-tree': backdrops.plumTree,
};

/** A picture as it is at a moment: those who stand hop a little, those in the air or in the water sway. */
export const sceneAt = ({ place, cast }: Scene, seconds = 0): string =>
  places[place]() + cast.map((actor, index) => put(actor, seconds + index * 0.37)).join('');

function put([who, x, y, size]: Actor, seconds: number): string {
  const height = Math.abs(size);
  const flip = size < 0;
  const prop = Object.hasOwn(props, who) && props[who];
  if (prop) return prop(x, y, height);
  if (isInCast(who))
    return figure(who, x, y, height, { up: bounce(seconds, 1, 8), arms: [20 + swing(seconds, 1, 14), 40] });
  return y > horizon
    ? stand(who, x, y, height, { flip, up: bounce(seconds, 1, 12) })
    : draw(who, x, y + swing(seconds, 1, 9), height, { flip, turn: swing(seconds, 1, 4) });
}
