import { useEffect, useState } from 'react';
import { waits } from '../../app/waits';
import { playEffect } from '../../ui/sounds';
import type { AnswerTone } from './GateFrame';

export type Verdict = 'none' | 'thinking' | AnswerTone;
export const toneOf = (verdict: Verdict): AnswerTone | undefined =>
  verdict === 'right' || verdict === 'wrong' ? verdict : undefined;

interface Outcome {
  isRight: () => boolean;
  onPass: () => void;
  /** After a wrong answer, when the word that it was one has been read. */
  onAgain: () => void;
  /** How long that word stays. */
  wrongStays: number;
}
/** Thinks an answer over and says what it was worth. It all ends with the dialog. */
export function useVerdict({ isRight, onPass, onAgain, wrongStays }: Outcome) {
  const [verdict, judge] = useState<Verdict>('none');
  const reset = () => judge('none');
  const next: Record<Verdict, [wait: number, step: () => void]> = {
    none: [0, () => undefined],
    thinking: [
      waits.parentAnswer,
      () => {
        const answer = isRight() ? 'right' : 'wrong';
        judge(answer);
        playEffect(answer);
      },
    ],
    right: [waits.parentVerdict, onPass],
    wrong: [
      wrongStays,
      () => {
        reset();
        onAgain();
      },
    ],
  };
  useEffect(() => {
    const [wait, step] = next[verdict];
    const timer = setTimeout(step, wait);
    return () => clearTimeout(timer);
  }, [verdict]);
  return { verdict, submit: () => judge('thinking'), reset };
}
