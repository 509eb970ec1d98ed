import { useEffect, useRef, useState } from 'react';
import type { App } from '../../app/App';
import type { GateMode } from '../../app/grownUp';
import { changeSettings } from '../../app/settingKeys';
import { wordsOf } from '../../app/texts/dialogWords';
import { waits } from '../../app/waits';
import { vibrate } from '../../platform/feel';
import { announce } from '../../platform/heard';
import { Spinner } from '../../ui/Spinner';
import { playEffect } from '../../ui/sounds';
import { type GateQuestion, isRightAnswer, newQuestion } from '../gate';
import { ForgottenPasscode } from './ForgottenPasscode';
import { type AnswerTone, Boxes, GateFrame, Keypad, Sum, sumText } from './GateFrame';
import { Pause } from './Pause';
import { noteAnswer, useWait } from './tries';

interface Props {
  app: App;
  mode?: GateMode;
  onPass: () => void;
  /** Without it a right answer is the only way out. */
  onClose?: () => void;
}
const MESSAGES = { passcode: 'enterPasscode', birth: 'yourBirthYear', sum: 'forParentsMessage' } as const;

let lastAnswer = 0;
/** No sum comes near the last answer: nobody gets there by counting up. */
function nextQuestion(mode: GateMode, passcode?: string): GateQuestion {
  const question = newQuestion(mode, passcode);
  const isNear =
    question.kind === 'sum' && Math.abs(question.factors[0] * question.factors[1] - lastAnswer) < 10;
  return isNear ? nextQuestion(mode) : question;
}

/** Whoever listens hears at first what the window says, and then what changes. */
function useHeardChanges(words: string): void {
  const heard = useRef(words);
  useEffect(() => {
    if (words !== heard.current) announce(words);
    heard.current = words;
  }, [words]);
}

/** What only a grown-up can answer: a sum, the family's passcode, or a year of birth. */
export function Lock({ app, mode = 'PARENTMODE', onPass, onClose }: Props) {
  const say = wordsOf(app);
  const passcode = app.state.parentalPasscode1;
  const [question, ask] = useState(() => nextQuestion(mode, passcode));
  const [typed, type] = useState('');
  const [tone, judge] = useState<AnswerTone>();
  /** The passcode goes once a sum has shown that a grown-up wants it gone. */
  const [isForgotten, forget] = useState(false);
  const [mistakes, setMistakes] = useState(0);
  const wait = useWait(app);
  const { kind, digits } = question;
  const isWrong = tone === 'wrong';

  const press = (digit: number) => {
    if (isWrong) return;
    // Whoever types on after a right answer has only hammered on the keys.
    const answer = `${typed}${digit}`;
    type(answer);
    if (answer.length < digits) return;
    const verdict = isRightAnswer(question, answer) ? 'right' : 'wrong';
    judge(verdict);
    playEffect(verdict);
    if (verdict === 'right') return;
    lastAnswer = Number(answer);
    noteAnswer(false);
    vibrate();
    setMistakes(mistakes + 1);
  };
  const clear = () => {
    type('');
    judge(undefined);
  };
  const begin = (withPasscode: boolean) => {
    ask(nextQuestion(mode, withPasscode ? passcode : undefined));
    clear();
  };
  // The last digit is seen for a moment, and what was wrong a little longer.
  useEffect(() => {
    if (!tone) return;
    const pass = () => {
      noteAnswer(true);
      if (isForgotten) void changeSettings(app, { parentalPasscode1: undefined });
      onPass();
    };
    const timer = isWrong
      ? setTimeout(() => begin(!isForgotten), waits.gateMistake)
      : setTimeout(pass, waits.gateAnswer);
    return () => clearTimeout(timer);
  }, [tone]);

  const isPaused = wait !== 0 && !isWrong;
  const message = say(isPaused ? 'tooManyAnswers' : isWrong ? 'incorrectAnswer' : MESSAGES[kind]);
  const isAsking = kind === 'sum' && !isPaused && !isWrong;
  useHeardChanges(isAsking ? `${message} ${sumText(question.factors)}` : message);

  const frame = { title: say('forParentsTitle'), message, mistakes, onClose };
  if (isPaused)
    return <GateFrame {...frame}>{wait === undefined ? <Spinner /> : <Pause left={wait} />}</GateFrame>;
  return (
    <GateFrame {...frame} isWarning={isWrong}>
      {question.kind === 'sum' ? (
        <Sum factors={question.factors} typed={typed} tone={tone} />
      ) : (
        <Boxes count={digits} typed={typed} secret={kind === 'passcode'} tone={tone} />
      )}
      <Keypad clearLabel={say('clear')} onDigit={press} onClear={() => !isWrong && clear()} />
      {kind === 'passcode' && (
        <ForgottenPasscode
          app={app}
          passcode={question.passcode}
          onEmpty={() => {
            forget(true);
            begin(false);
          }}
        />
      )}
    </GateFrame>
  );
}
