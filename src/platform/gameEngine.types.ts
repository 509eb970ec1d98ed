import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A game engine that runs beside the app and draws into a view of its own. */
export interface GameEngine {
  View: ComponentType<{ style?: StyleProp<ViewStyle> }>;
  /** Resolves once the game has got the text. */
  send(text: string): Promise<void>;
  /** Hears what the game says; the returned function stops listening. */
  onMessage(hear: (message: unknown) => void): () => void;
}
