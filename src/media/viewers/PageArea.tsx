/*
 * Shows the page at `uri`. A retry raises a count that is part of the key, so React drops the old
 * AwaitedPage with its state and mounts a fresh one.
 */
import { type Ref, useReducer } from 'react';
import type { WebPageHandle, WebPageProps } from '../../platform/WebPage.types';
import { AwaitedPage, type AwaitedPageProps } from './AwaitedPage';

export type { PageProgress } from './AwaitedPage';

interface Props
  extends Pick<AwaitedPageProps, 'app' | 'onProgress' | 'isSmall'>,
    Pick<WebPageProps, 'isClosed' | 'onMove' | 'onNavigate' | 'shownBy' | 'staysInside' | 'style'> {
  uri: string;
  page?: Ref<WebPageHandle>;
}
/** A page of the web. One that doesn't come can be tried again. */
export function PageArea({ uri, page, ...rest }: Props) {
  // Another uri changes the key as well, while the count goes on.
  const [attempt, retry] = useReducer((count: number) => count + 1, 0);
  return (
    <AwaitedPage key={`${attempt} ${uri}`} ref={page} source={{ uri }} mediaOnTap onRetry={retry} {...rest} />
  );
}
