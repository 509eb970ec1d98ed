import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { closeDialog } from '../../app/openDialogs';
import { textOf } from '../../app/pack';
import { wordsOf } from '../../app/texts/dialogWords';
import { waits } from '../../app/waits';
import { storage } from '../../platform/storage';
import { Button } from '../../ui/Button';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import {
  emptyPasscode,
  type GateMode,
  isRightAnswer,
  newQuestion,
  passcodeHint,
  vibrateDialog,
} from '../gate';
import { Boxes, GateFrame, Keypad, Sum } from './GateFrame';

interface Props {
  mode: GateMode;
  onPass: () => void;
}
declare module '../../app/dialogProps' {
  interface DialogProps {
    ParentalGate: Props;
  }
}
const MESSAGES = { passcode: 'enterPasscode', birth: 'yourBirthYear', sum: 'forParentsMessage' } as const;

/** Only a grown-up gets past. */
export function ParentalGate({ app, mode, onPass }: Props & { app: App }) {
  const say = wordsOf(app);
  const passcode = app.state.parentalPasscode1;
  const [question, ask] = useState(() => newQuestion(mode, passcode));
  const [typed, type] = useState('');
  const { kind, digits } = question;

  const askAnew = (code = passcode) => {
    ask(newQuestion(mode, code));
    type('');
  };
  const judge = () => {
    if (!isRightAnswer(question, typed)) {
      askAnew();
      return vibrateDialog();
    }
    if (kind === 'sum')
      void storage.setItem('zoaZariLastParentalIdentification', String(Date.now())).catch(() => undefined);
    closeDialog(app, 'ParentalGate', onPass);
  };
  // The last digit is seen for a moment.
  useEffect(() => {
    if (typed.length < digits) return;
    const timer = setTimeout(judge, waits.gateAnswer);
    return () => clearTimeout(timer);
  }, [typed, digits]);

  return (
    <GateFrame
      title={say('forParentsTitle')}
      message={say(MESSAGES[kind])}
      onClose={() => closeDialog(app, 'ParentalGate')}
    >
      {question.kind === 'sum' ? (
        <Sum factors={question.factors} typed={typed} />
      ) : (
        <Boxes count={digits} typed={typed} secret={kind === 'passcode'} />
      )}
      <Keypad
        clearLabel={say('clear')}
        onDigit={(digit) => type((before) => (before.length < digits ? `${before}${digit}` : before))}
        onClear={() => type('')}
      />
      {passcode && (
        <ForgottenPasscode
          app={app}
          passcode={passcode}
          onEmpty={() => void emptyPasscode(app).then(() => askAnew(undefined))}
        />
      )}
    </GateFrame>
  );
}

interface ForgottenProps {
  app: App;
  passcode: string;
  onEmpty: () => void;
}
function ForgottenPasscode({ app, passcode, onEmpty }: ForgottenProps) {
  const say = wordsOf(app);
  const showHint = () => {
    const { language } = app.state;
    app._alert(
      textOf(app._langPack, language, 'message'),
      say('yourPasscodeIs', { passcode: passcodeHint(passcode) }),
      [{ text: textOf(app._langPack, language, 'iGotIt') }],
    );
  };
  return (
    <View style={styles.forgotten}>
      <Txt kind="small" center color={colors.inkSoft} style={styles.whole}>
        {say('forgotPasscode')}
      </Txt>
      <Button small kind="plain" title={say('emptyPasscode')} onPress={onEmpty} />
      <Txt kind="small" center color={colors.inkSoft}>
        {say('yourPasscodeOr').trim()}
      </Txt>
      <Button small kind="plain" title={say('passcodeHints')} onPress={showHint} />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { width: '100%' },
  forgotten: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
  },
});
