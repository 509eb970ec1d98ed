import type { GateMode } from '../app/grownUp';

type Ages = readonly [youngest: number, oldest: number];
/** Who registers a family is of age; the first question on a device takes its youngest parents, too. */
const AGES: Partial<Record<GateMode, Ages>> = { BIRTH: [18, 90], FIRSTUSE: [16, 93] };

export type GateQuestion =
  | { kind: 'passcode'; digits: number; passcode: string }
  | { kind: 'birth'; digits: 4; ages: Ages }
  | { kind: 'sum'; digits: 2; factors: [number, number] };

/** From 4 up, so that the answer always has two digits and few children know it. */
const factor = (): number => 4 + Math.floor(Math.random() * 6);

/** A passcode takes the place of every other question. */
export function newQuestion(mode: GateMode, passcode?: string): GateQuestion {
  if (passcode) return { kind: 'passcode', digits: passcode.length, passcode };
  const ages = AGES[mode];
  return ages
    ? { kind: 'birth', digits: 4, ages }
    : { kind: 'sum', digits: 2, factors: [factor(), factor()] };
}
export function isRightAnswer(
  question: GateQuestion,
  typed: string,
  year = new Date().getFullYear(),
): boolean {
  if (question.kind === 'passcode') return typed === question.passcode;
  if (question.kind === 'birth') {
    const [youngest, oldest] = question.ages;
    return Number(typed) >= year - oldest && Number(typed) <= year - youngest;
  }
  return Number(typed) === question.factors[0] * question.factors[1];
}

/** 1234 reads *2*4, 123456 reads *2*45*. */
export const passcodeHint = (passcode: string): string =>
  [...passcode].map((digit, place) => ([1, 3, 4].includes(place) ? digit : '*')).join('');
