import type { ReactNode } from 'react';
import { Button } from '../Button';
import { EmptyState } from '../EmptyState';
import { pictures } from '../pictures';

interface Props {
  text: string;
  retry: string;
  onRetry: () => void;
  /** Another way on. */
  children?: ReactNode;
}
/** Stands in place of what didn't come, with another try. */
export const NotArrived = ({ text, retry, onRetry, children }: Props) => (
  <EmptyState text={text} picture={pictures.offline as number}>
    <Button icon="retry" title={retry} onPress={onRetry} />
    {children}
  </EmptyState>
);
