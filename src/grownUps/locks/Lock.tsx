import { useEffect, useState } from 'react';
import type { App } from '../../app/App';
import { changeSettings } from '../../app/settingKeys';
import { wordsOf } from '../../app/texts/dialogWords';
import { waits } from '../../app/waits';
import { vibrate } from '../../platform/feel';
import { playEffect } from '../../ui/sounds';
import { type GateMode, isRightAnswer, newQuestion } from '../gate';
import { ForgottenPasscode } from './ForgottenPasscode';
import { type AnswerTone, Boxes, GateFrame, Keypad, Sum } from './GateFrame';
import { shake } from './shake';

interface Props {
  app: App;
  mode?: GateMode;
  onPass: () => void;
  /** Without it a right answer is the only way out. */
  onClose?: () => void;
}
const MESSAGES = { passcode: 'enterPasscode', birth: 'yourBirthYear', sum: 'forParentsMessage' } as const;

/** What only a grown-up can answer: a sum, the family's passcode, or a year of birth. */
export function Lock({ app, mode = 'PARENTMODE', onPass, onClose }: Props) {
  const say = wordsOf(app);
  const passcode = app.state.parentalPasscode1;
  const [question, ask] = useState(() => newQuestion(mode, passcode));
  const [typed, type] = useState('');
  const [tone, judge] = useState<AnswerTone>();
  /** The passcode goes once a sum has shown that a grown-up wants it gone. */
  const [isForgotten, forget] = useState(false);
  const { kind, digits } = question;

  const press = (digit: number) => {
    if (tone === 'right') return;
    // After a mistake the next digit begins anew.
    const answer = `${tone === 'wrong' ? '' : typed}${digit}`;
    type(answer);
    judge(undefined);
    if (answer.length < digits) return;
    const verdict = isRightAnswer(question, answer) ? 'right' : 'wrong';
    judge(verdict);
    playEffect(verdict);
    if (verdict === 'right') return;
    vibrate();
    shake();
  };
  const clear = () => {
    type('');
    judge(undefined);
  };
  // The last digit is seen for a moment.
  useEffect(() => {
    if (tone !== 'right') return;
    const pass = () => {
      if (isForgotten) void changeSettings(app, { parentalPasscode1: undefined });
      onPass();
    };
    const timer = setTimeout(pass, waits.gateAnswer);
    return () => clearTimeout(timer);
  }, [tone]);

  return (
    <GateFrame
      title={say('forParentsTitle')}
      message={say(tone === 'wrong' ? 'incorrectAnswer' : MESSAGES[kind])}
      isWarning={tone === 'wrong'}
      onClose={onClose}
    >
      {question.kind === 'sum' ? (
        <Sum factors={question.factors} typed={typed} tone={tone} />
      ) : (
        <Boxes count={digits} typed={typed} secret={kind === 'passcode'} tone={tone} />
      )}
      <Keypad clearLabel={say('clear')} onDigit={press} onClear={clear} />
      {kind === 'passcode' && (
        <ForgottenPasscode
          app={app}
          passcode={question.passcode}
          onEmpty={() => {
            forget(true);
            ask(newQuestion(mode));
            clear();
          }}
        />
      )}
    </GateFrame>
  );
}
