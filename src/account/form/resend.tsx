import type { Reply } from '../../api/ask';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import type { Timers } from '../../app/timers';
import { Button } from '../../ui/Button';
import { formTexts } from './texts';

/** Seconds until another code may be asked for. */
const RESEND_AFTER = 60;

/** Tells at once and every second how many are left. Nothing ticks while the parent looks for the code elsewhere. */
export function countDown(timers: Timers, tell: (timeLeft: number) => void): void {
  const end = Date.now() + RESEND_AFTER * 1000;
  tell(RESEND_AFTER);
  const clock = timers.every(1000, () => {
    const timeLeft = Math.max(0, Math.round((end - Date.now()) / 1000));
    tell(timeLeft);
    if (timeLeft === 0) timers.stop(clock);
  });
}

const WRONG = 0;
/** Nobody can go on with this code, nor with another one for the same address. */
export const TOO_MANY_WRONG = 271;
const CODE_LASTS = 15 * 60 * 1000;
/** The code may be the right one: it came too late, or after too many wrong ones. */
export const hasCodeEnded = ({ result }: Reply, sentAt: number): boolean =>
  result === TOO_MANY_WRONG || (result === WRONG && Date.now() - sentAt > CODE_LASTS);

interface ResendButtonProps {
  app: App;
  timeLeft: number;
  onPress: () => void;
}
export function ResendButton({ app, timeLeft, onPress }: ResendButtonProps) {
  const title = say(app, formTexts, timeLeft ? 'waitToResend' : 'resendVcode', { seconds: timeLeft });
  return <Button small kind="plain" title={title} disabled={timeLeft > 0} onPress={onPress} />;
}
