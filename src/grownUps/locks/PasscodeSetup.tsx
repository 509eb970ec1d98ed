/*
 * Takes a new passcode in two rounds on one keypad and keeps it when both are alike. An empty
 * `first` means the first round; a filled one holds the code to be repeated. A mismatch brings a
 * message, and once that is answered both rounds start over.
 */
import { useState } from 'react';
import type { App } from '../../app/App';
import { closeDialog } from '../../app/openDialogs';
import { changeSettings } from '../../app/settingKeys';
import { tell } from '../../app/talk';
import { wordsOf } from '../../app/texts/dialogWords';
import { vibrate } from '../../platform/feel';
import { Boxes, GateFrame, Keypad } from './GateFrame';

interface Props {
  onDone?: () => void;
}
declare module '../../app/dialogProps' {
  interface DialogProps {
    PasscodeSetup: Props;
  }
}
const DIGITS = 4;

/** A passcode of four digits, typed twice. */
export function PasscodeSetup({ app, onDone }: Props & { app: App }) {
  const say = wordsOf(app);
  const [first, setFirst] = useState('');
  const [typed, setTyped] = useState('');
  const [mistakes, setMistakes] = useState(0);
  const isRepeating = first !== '';

  const beginAnew = () => {
    setFirst('');
    setTyped('');
  };
  const refuse = () => {
    vibrate();
    setMistakes(mistakes + 1);
    tell(app, say('incorrectPasscode2'), beginAnew);
  };
  const onDigit = (digit: number) => {
    // Four digits stay in `typed` while the message stands or the code is being kept, so more
    // digits are ignored then.
    if (typed.length >= DIGITS) return;
    const code = `${typed}${digit}`;
    if (code.length < DIGITS) return setTyped(code);
    // After 1, 2, 3, 4 the code moves to `first` and the boxes empty for the second round; nothing
    // is kept yet.
    if (!isRepeating) {
      setFirst(code);
      return setTyped('');
    }
    setTyped(code);
    if (code !== first) return refuse();
    // The dialog closes after the change has gone through, so onDone finds the new passcode in
    // place.
    void changeSettings(app, { parentalPasscode1: code }).then(() =>
      closeDialog(app, 'PasscodeSetup', onDone),
    );
  };
  return (
    <GateFrame
      title={say('setupPasscode')}
      message={say(isRepeating ? 'setupPasscode2' : 'setupPasscode1')}
      mistakes={mistakes}
      onClose={() => closeDialog(app, 'PasscodeSetup')}
    >
      <Boxes count={DIGITS} typed={typed} secret dark={isRepeating} />
      <Keypad clearLabel={say('clear')} onDigit={onDigit} onClear={() => setTyped('')} />
    </GateFrame>
  );
}
