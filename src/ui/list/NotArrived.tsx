import type { ReactNode } from 'react';
import { Button } from '../Button';
import { EmptyState } from '../EmptyState';
import { pictures } from '../pictures';
import { useSecondTry } from '../secondTry';

interface Props {
  text: string;
  retry: string;
  /** False where nobody has asked, but the network is back. */
  onRetry: (isAsked: boolean) => void;
  /** Another way on. */
  children?: ReactNode;
}
/** Stands in place of what didn't come, with another try. */
export function NotArrived({ text, retry, onRetry, children }: Props) {
  useSecondTry(() => onRetry(false));
  return (
    <EmptyState text={text} picture={pictures.offline as number}>
      <Button icon="retry" title={retry} onPress={() => onRetry(true)} />
      {children}
    </EmptyState>
  );
}
