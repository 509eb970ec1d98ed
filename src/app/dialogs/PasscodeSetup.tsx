/*
 * Takes a new passcode in two rounds on one keypad. `isRepeating` says which round it is, and the
 * message, the four boxes and their shade follow it. Both entries live in the app's state, so
 * typing, clearing and closing all go through `../passcode`.
 */
import type { App } from '../App';
import { clearPasscodeDigits, closePasscodeSetup, isRepeating, typePasscodeDigit } from '../passcode';
import { Boxes, GateFrame, Keypad } from './GateFrame';
import { closeWord, wordsOf } from './words';

export default function PasscodeSetup({ app }: { app: App }) {
  const say = wordsOf(app);
  const again = isRepeating(app);
  const { setupPasscode1, setupPasscode2 } = app.state;
  return (
    <GateFrame
      title={say('setupPasscode')}
      message={say(again ? 'setupPasscode2' : 'setupPasscode1')}
      closeLabel={closeWord(app)}
      onClose={() => closePasscodeSetup(app)}
    >
      <Boxes count={4} typed={again ? setupPasscode2 : setupPasscode1} secret dark={again} />
      <Keypad
        clearLabel={say('clear')}
        onDigit={(digit) => typePasscodeDigit(app, digit)}
        onClear={() => clearPasscodeDigits(app)}
      />
    </GateFrame>
  );
}
