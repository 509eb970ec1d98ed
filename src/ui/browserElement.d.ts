declare module 'react-native-web' {
  import type { ReactElement } from 'react';
  /** An element of the browser's own that takes the app's styles. */
  export function unstable_createElement(name: string, props: object): ReactElement;
}
