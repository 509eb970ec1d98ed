import { useState } from 'react';
import type { App } from '../../app/App';
import { closeDialog, openDialog } from '../../app/openDialogs';
import { say } from '../../app/talk';
import { waits } from '../../app/waits';
import { storage } from '../../platform/storage';
import { PARENT_AGE } from '../firstQuestions';
import { type ParentalText, parentalTexts } from '../texts';
import { Boxes, Keypad, WordKey } from './GateFrame';
import { ParentCheck } from './ParentCheck';
import { toneOf, useVerdict } from './useVerdict';

declare module '../../app/dialogProps' {
  interface DialogProps {
    ParentAge: object;
  }
}
const DIGITS = 4;
const YOUNGEST = 16;
const OLDEST = 93;
export function isParentsYear(typed: string, year = new Date().getFullYear()): boolean {
  const age = year - Number(typed);
  return age >= YOUNGEST && age <= OLDEST;
}

/** Once on each device: a year of birth that only a grown-up would give. It isn't kept. */
export function ParentAge({ app }: { app: App }) {
  const text = (key: ParentalText) => say(app, parentalTexts, key);
  const [typed, type] = useState('');
  const { verdict, submit } = useVerdict({
    isRight: () => isParentsYear(typed),
    onPass: async () => {
      // Where nothing can be kept the question comes again the next time.
      await storage.setItem(PARENT_AGE, 'true').catch(() => undefined);
      closeDialog(app, 'ParentAge');
      openDialog(app, 'ParentUnlocker', { blockReturn: true });
    },
    onAgain: () => type(''),
    wrongStays: waits.yearVerdict,
  });
  return (
    <ParentCheck
      app={app}
      title={text('firstTitle')}
      message={`${text('birthYear')}\n${text('remark')}`}
      verdict={verdict}
      incorrect={text('incorrectYear')}
      canSubmit={typed.length === DIGITS}
      onSubmit={submit}
    >
      <Boxes count={DIGITS} typed={typed} tone={toneOf(verdict)} />
      <Keypad
        clearLabel={text('delete')}
        onDigit={(digit) => type((before) => (before.length < DIGITS ? `${before}${digit}` : `${digit}`))}
        onClear={() => type((before) => before.slice(0, -1))}
        more={<WordKey icon="close" label={text('clear')} onPress={() => type('')} />}
      />
    </ParentCheck>
  );
}
