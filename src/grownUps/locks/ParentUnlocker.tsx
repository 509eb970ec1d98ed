import { useState } from 'react';
import type { App } from '../../app/App';
import { closeDialog, openDialog } from '../../app/openDialogs';
import { say } from '../../app/talk';
import { waits } from '../../app/waits';
import { type ParentalText, parentalTexts } from '../texts';
import { renewTurn } from '../time/recess';
import { Keypad, Sum, WordKey } from './GateFrame';
import { ParentCheck } from './ParentCheck';
import { toneOf, useVerdict } from './useVerdict';

interface Props {
  /** The way to the parents' side: nobody turns round, and a right answer only lets through. */
  blockReturn?: boolean;
}
declare module '../../app/dialogProps' {
  interface DialogProps {
    ParentUnlocker: Props;
  }
}
const DIGITS = 2;
const factor = (): number => 1 + Math.floor(Math.random() * 9);
const newFactors = (): [number, number] => [factor(), factor()];

/** A product of two digits: before the parents' side, or before the settings of the child's timer. */
export function ParentUnlocker({ app, blockReturn = false }: Props & { app: App }) {
  const text = (key: ParentalText) => say(app, parentalTexts, key);
  const [factors, draw] = useState(newFactors);
  const [typed, type] = useState('');
  const close = () => closeDialog(app, 'ParentUnlocker');

  const askAnew = () => {
    draw(newFactors());
    type('');
  };
  const { verdict, submit, reset } = useVerdict({
    isRight: () => Number(typed) === factors[0] * factors[1],
    onPass: () => {
      close();
      if (blockReturn) renewTurn(app);
      else openDialog(app, 'ParentTimerSetting');
    },
    onAgain: askAnew,
    wrongStays: waits.parentVerdict,
  });
  return (
    <ParentCheck
      app={app}
      title={text('title')}
      message={text('unlockStr')}
      verdict={verdict}
      incorrect={text('incorrect')}
      canSubmit={typed !== ''}
      onSubmit={submit}
      onReturn={blockReturn ? undefined : close}
    >
      <Sum factors={factors} typed={typed} tone={toneOf(verdict)} />
      <Keypad
        clearLabel={text('delete')}
        onDigit={(digit) => type((before) => (before.length < DIGITS ? `${before}${digit}` : before))}
        onClear={() => type((before) => before.slice(0, -1))}
        more={
          <WordKey
            icon="retry"
            label={text('newQuestion')}
            onPress={() => {
              reset();
              askAnew();
            }}
          />
        }
      />
    </ParentCheck>
  );
}
