import { useEffect, useState } from 'react';
import type { App } from '../../app/App';
import type { GateMode } from '../../app/grownUp';
import { changeSettings } from '../../app/settingKeys';
import { waits } from '../../app/waits';
import { vibrate } from '../../platform/feel';
import { playEffect } from '../../ui/sounds';
import { type GateQuestion, isRightAnswer, newQuestion } from '../gate';
import type { AnswerTone } from './GateFrame';
import { noteAnswer } from './tries';

let lastAnswer = 0;
const productOf = (question?: GateQuestion): number | undefined =>
  question?.kind === 'sum' ? question.factors[0] * question.factors[1] : undefined;
/** No sum comes twice in a row, nor near the last answer: nobody gets there by counting up. */
function nextQuestion(mode: GateMode, passcode?: string, before?: GateQuestion): GateQuestion {
  const question = newQuestion(mode, passcode);
  const product = productOf(question);
  if (product === undefined) return question;
  const isFresh = product !== productOf(before) && Math.abs(product - lastAnswer) >= 10;
  return isFresh ? question : nextQuestion(mode, undefined, before);
}

/** A question for grown-ups, what has been typed, and what that was worth; a wrong answer brings another question. */
export function useQuestion(app: App, mode: GateMode, onPass: () => void) {
  const passcode = app.state.parentalPasscode1;
  const [question, setQuestion] = useState(() => nextQuestion(mode, passcode));
  const [typed, setTyped] = useState('');
  const [tone, setTone] = useState<AnswerTone>();
  /** The passcode goes once a sum has shown that a grown-up wants it gone. */
  const [isForgotten, setForgotten] = useState(false);
  const [mistakes, setMistakes] = useState(0);

  const handIn = (answer: string) => {
    const verdict = isRightAnswer(question, answer) ? 'right' : 'wrong';
    setTone(verdict);
    playEffect(verdict);
    if (verdict === 'right') return;
    lastAnswer = Number(answer);
    noteAnswer(false);
    vibrate();
    setMistakes(mistakes + 1);
  };
  const clear = () => {
    setTyped('');
    setTone(undefined);
  };
  const begin = (withPasscode = !isForgotten) => {
    setQuestion(nextQuestion(mode, withPasscode ? passcode : undefined, question));
    clear();
  };
  const forgetPasscode = () => {
    setForgotten(true);
    begin(false);
  };
  // The last digit is seen for a moment, and what was wrong a little longer.
  useEffect(() => {
    if (!tone) return;
    const pass = () => {
      noteAnswer(true);
      if (isForgotten) void changeSettings(app, { parentalPasscode1: undefined });
      onPass();
    };
    const mistake = question.kind === 'birth' ? waits.gateYearMistake : waits.gateMistake;
    const timer = tone === 'wrong' ? setTimeout(begin, mistake) : setTimeout(pass, waits.gateAnswer);
    return () => clearTimeout(timer);
  }, [tone]);
  return { question, typed, setTyped, tone, mistakes, handIn, clear, begin, forgetPasscode };
}
