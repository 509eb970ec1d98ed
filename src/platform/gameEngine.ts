import type { GameEngine } from './gameEngine.types';

/** Neither browsers nor the Expo Go app carry an engine; a build that does puts it here. */
export const findGameEngine = (): GameEngine | 'unavailable' => 'unavailable';
