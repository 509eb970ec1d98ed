import { EmptyState } from '../EmptyState';

/** Stands where a list has nothing to show. */
export const EmptyList = ({ text }: { text: string }) => <EmptyState text={text} />;
