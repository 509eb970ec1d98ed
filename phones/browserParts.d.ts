declare module 'react-native-web' {
  import type { ComponentType } from 'react';
  /** The same parts as phones have, drawn as elements of a page. */
  export const View: ComponentType<Record<string, unknown>>;
  export const Text: ComponentType<Record<string, unknown>>;
  export const TextInput: ComponentType<Record<string, unknown>>;
  export const StyleSheet: { getSheet(): { textContent: string } };
}
declare module 'react-dom/server' {
  import type { ReactElement } from 'react';
  export function renderToStaticMarkup(element: ReactElement): string;
}
