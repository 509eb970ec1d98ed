import { Button } from '../Button';
import { EmptyState } from '../EmptyState';
import { pictures } from '../pictures';

interface Props {
  text: string;
  retry: string;
  onRetry: () => void;
}
/** Stands in place of what didn't come, with another try. */
export const NotArrived = ({ text, retry, onRetry }: Props) => (
  <EmptyState text={text} picture={pictures.offline as number}>
    <Button icon="retry" title={retry} onPress={onRetry} />
  </EmptyState>
);
