import type { ReactElement } from 'react';

export interface PullToRefreshProps {
  title: string;
  color: string;
  onPull: () => void;
  /** In a browser the list hands itself over to be drawn inside. */
  children?: ReactElement;
}
