import { draw, shadow } from './drawings';
import { box, circle, ellipse, moved, path, stroke } from './shapes';

interface Looks {
  head: string;
  hair?: string;
  top: string;
  legs: string;
  shoes: string;
  hands: string;
  belly?: string;
  skirt?: boolean;
}

const skin = '#ffd7c2';
const animal = (head: string, fur: string, belly: string, paws = fur): Looks => ({
  head,
  top: fur,
  legs: fur,
  shoes: paws,
  hands: paws,
  belly,
});

/** Those who appear again and again: the children, their family, and the animals that walk upright. */
const cast = {
  mei: { head: 'girl-light', top: '#f0699b', legs: skin, shoes: '#c8386d', hands: skin, skirt: true },
  lok: { head: 'boy-light', top: '#428bd4', legs: '#35517d', shoes: '#f2a93b', hands: skin },
  kit: { head: 'boy-light', hair: '#6b4128', top: '#e59800', legs: '#5a7d4a', shoes: '#7a4a2b', hands: skin },
  yan: { head: 'child-light', top: '#8e4a8f', legs: skin, shoes: '#5d2b60', hands: skin, skirt: true },
  mum: { head: 'woman-light', top: '#3fa796', legs: '#2f5d73', shoes: '#8b3a4a', hands: skin },
  dad: { head: 'man-light', top: '#5b7fb5', legs: '#4a4f63', shoes: '#6b4128', hands: skin },
  cat: animal('cat-face', '#ffb02e', '#ffe0a6'),
  bear: animal('bear', '#a56953', '#e0b79c'),
  dog: animal('dog-face', '#e0ae74', '#fff0d8', '#8c5543'),
  panda: animal('panda', '#ffffff', '#f3f0f6', '#433b6b'),
  rabbit: animal('rabbit-face', '#cdc4d6', '#f5eef9'),
  fox: animal('fox', '#ff822d', '#fff0dc', '#5c3b36'),
  mouse: animal('mouse-face', '#cdc4d6', '#f5eef9'),
} satisfies Record<string, Looks>;

export type Name = keyof typeof cast;
export const isInCast = (who: string): who is Name => Object.hasOwn(cast, who);

export interface Stance {
  /** Where the arms point, in degrees: 0 hangs down, 90 is level, 160 is up. */
  arms?: [left: number, right: number];
  turn?: number;
  /** How high above its shadow. */
  up?: number;
  /** How far the legs are apart in a step, -1 to 1. */
  step?: number;
  /** Another face or other clothes than usual. */
  looks?: Partial<Looks>;
  /** What the figure wears or holds, drawn over it in its own units: 100 wide, 200 high, feet at 0 0. */
  extra?: string;
}

/** Someone from head to foot, standing at the point; drawn 200 units high and scaled to the height asked for. */
export function figure(who: Name, x: number, y: number, height: number, stance: Stance = {}): string {
  const looks: Looks = { ...cast[who], ...stance.looks };
  const { arms = [18, 18], turn = 0, step = 0, up = 0, extra = '' } = stance;
  const content = [
    leg(looks, -14, -step),
    leg(looks, 14, step),
    arm(looks, -1, arms[0]),
    arm(looks, 1, arms[1]),
    torso(looks),
    faceOf(looks, 0, -136, 128),
    extra,
  ];
  return shadow(x, y, height * 0.45) + moved(x, y - up, content.join(''), turn, height / 200);
}

/** The head alone, with its middle at the point. */
export const headOf = (who: Name, x: number, y: number, size: number) => faceOf(cast[who], x, y, size);

const faceOf = ({ head, hair }: Looks, x: number, y: number, size: number) =>
  draw(head, x, y, size, { dye: hair ? { '#212121': hair } : undefined });

function torso({ top, belly, skirt }: Looks): string {
  const body = skirt
    ? path('M-22 -84Q0 -92 22 -84L38 -32Q0 -20 -38 -32Z', top)
    : box(-28, -88, 56, 64, top, 20);
  return body + (belly ? ellipse(0, -52, 18, 22, belly) : '');
}

function leg({ legs, shoes }: Looks, x: number, step: number): string {
  const foot = x + step * 12;
  return stroke(`M${x} -34L${foot} -9`, legs, 17) + ellipse(foot, -6, 13, 7, shoes);
}

function arm({ top, hands }: Looks, side: -1 | 1, degrees: number): string {
  const angle = (degrees * Math.PI) / 180;
  const shoulder = { x: side * 22, y: -74 };
  const hand = { x: shoulder.x + side * Math.sin(angle) * 40, y: shoulder.y + Math.cos(angle) * 40 };
  return (
    stroke(`M${shoulder.x} ${shoulder.y}L${hand.x} ${hand.y}`, top, 16) + circle(hand.x, hand.y, 9.5, hands)
  );
}
