import type { GateMode } from '../app/grownUp';

export type GateQuestion =
  | { kind: 'passcode'; digits: number; passcode: string }
  | { kind: 'birth'; digits: 4 }
  | { kind: 'sum'; digits: 2; factors: [number, number] };

/** From 4 up, so that the answer always has two digits and few children know it. */
const factor = (): number => 4 + Math.floor(Math.random() * 6);

/** A passcode takes the place of every other question. */
export function newQuestion(mode: GateMode, passcode?: string): GateQuestion {
  if (passcode) return { kind: 'passcode', digits: passcode.length, passcode };
  return mode === 'BIRTH'
    ? { kind: 'birth', digits: 4 }
    : { kind: 'sum', digits: 2, factors: [factor(), factor()] };
}
const YOUNGEST = 16;
const OLDEST = 93;
export function isRightAnswer(
  question: GateQuestion,
  typed: string,
  year = new Date().getFullYear(),
): boolean {
  if (question.kind === 'passcode') return typed === question.passcode;
  if (question.kind === 'birth') return Number(typed) >= year - OLDEST && Number(typed) <= year - YOUNGEST;
  return Number(typed) === question.factors[0] * question.factors[1];
}

/** 1234 reads *2*4, 123456 reads *2*45*. */
export const passcodeHint = (passcode: string): string =>
  [...passcode].map((digit, place) => ([1, 3, 4].includes(place) ? digit : '*')).join('');
