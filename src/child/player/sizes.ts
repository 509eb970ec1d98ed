import type { Reveal } from '../../ui/Reveal';

/** Height of the bar above. */
export const BAR = 64;
const FILM = 16 / 9;

export interface Stage {
  width: number;
  height: number;
  isAcross: boolean;
  /** A card below the film, or a game beside it. */
  tile: { width: number; height: number };
  /** What is left to the film while everything around it shows. */
  room: { width: number; height: number };
}
/** Games stand beside the film, or below it where the device is held upright. */
export function stageOf(width: number, height: number, hasGames: boolean): Stage {
  const isAcross = width > height;
  const high = Math.floor(Math.min(height / 3, width * 0.34));
  const tile = { width: Math.floor((high * 3.8) / 3), height: high };
  const room = {
    width: width - (hasGames && isAcross ? tile.width : 0),
    height: height - tile.height * (hasGames && !isAcross ? 2 : 1),
  };
  return { width, height, isAcross, tile, room };
}

/** The film gives way when everything around it comes into view. */
export function filmMove({ from }: Reveal, { width, height, room }: Stage) {
  const wide = Math.min(width, height * FILM);
  const scale = Math.min(1, room.width / wide, (room.height * FILM) / wide);
  return {
    transform: [
      { translateX: from(0, (room.width - width) / 2) },
      { translateY: from(0, (room.height - height) / 2) },
      { scale: from(1, scale) },
    ],
  };
}

/** So does a game, which leaves the bar above it free. */
export function gameMove({ from }: Reveal, { width, height, room }: Stage) {
  const scale = Math.min(room.width / width, (room.height - BAR) / (height - BAR));
  return {
    transform: [
      { translateX: from(0, (room.width - width) / 2) },
      { translateY: from(0, (room.height - height) / 2) },
      { scale: from(1, scale) },
    ],
  };
}
