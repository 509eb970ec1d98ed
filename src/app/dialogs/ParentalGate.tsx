/*
 * Shows the question a parent has to answer: a passcode, a year of birth or a multiplication.
 * `questionOf` picks the kind from the app's state, and the kind decides the message, the way
 * typed digits appear and whether help with a forgotten passcode is offered. Key presses go to the
 * functions in `gate`, which change the state this dialog is drawn from. Nothing is judged here.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../ui/Button';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import type { App } from '../App';
import { clearGateDigits, closeGate, emptyPasscode, passcodeHint, questionOf, typeGateDigit } from '../gate';
import { textOf } from '../pack';
import { Boxes, GateFrame, Keypad } from './GateFrame';
import { closeWord, wordsOf } from './words';

/**
 * Text keys by kind of question. `as const` keeps them as exact keys instead of plain strings,
 * which lets the compiler check them where they are looked up.
 */
const MESSAGES = { passcode: 'enterPasscode', birth: 'yourBirthYear', sum: 'forParentsMessage' } as const;

export default function ParentalGate({ app }: { app: App }) {
  const say = wordsOf(app);
  // `digits` sets the number of boxes for a passcode or a year. The sum ignores it and shows one
  // field that grows with the answer, with a pale '?' while nothing is typed.
  const { kind, digits } = questionOf(app.state);
  const { parentalGateReply: typed, integerB, integerC } = app.state;
  return (
    <GateFrame
      title={say('forParentsTitle')}
      message={say(MESSAGES[kind])}
      closeLabel={closeWord(app)}
      onClose={() => closeGate(app)}
    >
      {kind === 'sum' ? (
        <View style={styles.sum}>
          <Txt bold kind="huge">{`${integerB} x ${integerC} = `}</Txt>
          <View style={styles.answer}>
            <Txt bold kind="huge" color={typed ? colors.ink : colors.off}>
              {typed || '?'}
            </Txt>
          </View>
        </View>
      ) : (
        <Boxes count={digits} typed={typed} secret={kind === 'passcode'} />
      )}
      <Keypad
        clearLabel={say('clear')}
        onDigit={(digit) => typeGateDigit(app, digit)}
        onClear={() => clearGateDigits(app)}
      />
      {kind === 'passcode' && <ForgottenPasscode app={app} />}
    </GateFrame>
  );
}

/**
 * Offers two ways on for a parent who no longer knows the passcode: emptying it, or an alert with
 * a hint. The sentence is split around the buttons, so its second half is trimmed before it stands
 * on its own.
 */
function ForgottenPasscode({ app }: { app: App }) {
  const say = wordsOf(app);
  const showHint = () => {
    // `passcodeHint` decides how much of the passcode is told. Without one it gets an empty text,
    // not undefined.
    const hint = say('yourPasscodeIs', { passcode: passcodeHint(app.state.parentalPasscode1 ?? '') });
    const { language } = app.state;
    app._alert(textOf(app._langPack, language, 'message'), hint, [
      { text: textOf(app._langPack, language, 'iGotIt') },
    ]);
  };
  return (
    <View style={styles.forgotten}>
      <Txt kind="small" center color={colors.inkSoft} style={styles.whole}>
        {say('forgotPasscode')}
      </Txt>
      <Button small kind="plain" title={say('emptyPasscode')} onPress={() => void emptyPasscode(app)} />
      <Txt kind="small" center color={colors.inkSoft}>
        {say('yourPasscodeOr').trim()}
      </Txt>
      <Button small kind="plain" title={say('passcodeHints')} onPress={showHint} />
    </View>
  );
}

/**
 * `whole` takes the full width of a wrapping row, which puts the question on a line of its own
 * above the buttons.
 */
const styles = StyleSheet.create({
  sum: { flexDirection: 'row', alignItems: 'center' },
  answer: {
    minWidth: 76,
    height: 60,
    paddingHorizontal: space.s,
    borderRadius: radius.m,
    borderWidth: 3,
    borderColor: colors.green,
    alignItems: 'center',
    justifyContent: 'center',
  },
  whole: { width: '100%' },
  forgotten: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
  },
});
