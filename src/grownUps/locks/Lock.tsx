import { useEffect, useRef } from 'react';
import type { App } from '../../app/App';
import type { GateMode } from '../../app/grownUp';
import { wordsOf } from '../../app/texts/dialogWords';
import { announce } from '../../platform/heard';
import { Button } from '../../ui/Button';
import { Spinner } from '../../ui/Spinner';
import { AnswerPad } from './AnswerPad';
import { ForgottenPasscode } from './ForgottenPasscode';
import { Boxes, GateFrame, Keypad, Sum, sumText } from './GateFrame';
import { Pause } from './Pause';
import { useWait } from './tries';
import { useQuestion } from './useQuestion';

interface Props {
  app: App;
  mode?: GateMode;
  /** The answer is handed in with a button; else its last digit does that. A passcode needs none. */
  hasSubmit?: boolean;
  onPass: () => void;
  /** Without it a right answer is the only way out. */
  onClose?: () => void;
}
/** What stands over a question, what it asks for, and what is said of a wrong answer. */
const WORDS = {
  passcode: ['forParentsTitle', 'enterPasscode', 'incorrectAnswer'],
  birth: ['forParentsTitle', 'yourBirthYear', 'incorrectAnswer'],
  sum: ['forParentsTitle', 'forParentsMessage', 'incorrectAnswer'],
} as const;
const SUBMITTED_WORDS = {
  passcode: WORDS.passcode,
  birth: ['firstTitle', 'birthYear', 'unlikelyAge'],
  sum: ['unlockTitle', 'unlockStr', 'incorrectAnswer'],
} as const;

/** Whoever listens hears at first what the window says, and then what changes. */
function useHeardChanges(words: string): void {
  const heard = useRef(words);
  useEffect(() => {
    if (words !== heard.current) announce(words);
    heard.current = words;
  }, [words]);
}

/** What only a grown-up can answer: a sum, the family's passcode, or a year of birth. */
export function Lock({ app, mode = 'PARENTMODE', hasSubmit, onPass, onClose }: Props) {
  const say = wordsOf(app);
  const { question, typed, tone, mistakes, ...its } = useQuestion(app, mode, onPass);
  const wait = useWait(app);
  const { kind, digits } = question;
  const isWrong = tone === 'wrong';
  const isPaused = wait !== 0 && !isWrong;
  const [title, request, mistake] = (hasSubmit ? SUBMITTED_WORDS : WORDS)[kind];
  const message = say(isPaused ? 'tooManyAnswers' : isWrong ? mistake : request);
  const isAsking = kind === 'sum' && !isPaused && !isWrong;
  useHeardChanges(isAsking ? `${message} ${sumText(question.factors)}` : message);

  const frame = { title: say(title), message, mistakes, isWarning: isWrong, onClose };
  if (isPaused)
    return <GateFrame {...frame}>{wait === undefined ? <Spinner /> : <Pause left={wait} />}</GateFrame>;
  const answer =
    kind === 'sum' ? (
      <Sum factors={question.factors} typed={typed} tone={tone} />
    ) : (
      <Boxes count={digits} typed={typed} secret={kind === 'passcode'} tone={tone} />
    );
  if (hasSubmit && kind !== 'passcode') {
    const isWhole = typed.length >= (kind === 'birth' ? digits : 1);
    return (
      <GateFrame
        {...frame}
        note={kind === 'birth' ? say('notKept') : undefined}
        pad={
          <AnswerPad
            {...{ say, typed, digits }}
            onType={(text) => !tone && its.setTyped(text)}
            onOther={kind === 'sum' ? () => tone !== 'right' && its.begin() : undefined}
          />
        }
        submit={
          <Button title={say('submit')} disabled={!isWhole} onPress={() => !tone && its.handIn(typed)} />
        }
      >
        {answer}
      </GateFrame>
    );
  }

  const press = (digit: number) => {
    if (isWrong) return;
    // Whoever types on after a right answer has only hammered on the keys.
    const longer = `${typed}${digit}`;
    its.setTyped(longer);
    if (longer.length >= digits) its.handIn(longer);
  };
  return (
    <GateFrame {...frame}>
      {answer}
      <Keypad clearLabel={say('clear')} onDigit={press} onClear={() => !isWrong && its.clear()} />
      {kind === 'passcode' && (
        <ForgottenPasscode app={app} passcode={question.passcode} onEmpty={its.forgetPasscode} />
      )}
    </GateFrame>
  );
}
