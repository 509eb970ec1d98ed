import type { Reveal } from '../../ui/Reveal';

/** Height of the bar above. */
export const BAR = 64;
const FILM = 16 / 9;

export interface StageSizes {
  width: number;
  height: number;
  isAcross: boolean;
  /** A card below the film, or a game beside it. */
  tile: { width: number; height: number };
  /** What is left to the film while everything around it shows. */
  room: { width: number; height: number };
}
/** Games stand beside the film, or below it where the device is held upright. */
export function stageOf(width: number, height: number, hasGames: boolean): StageSizes {
  const isAcross = width > height;
  const high = Math.floor(Math.min(height / 3, width * 0.34));
  const tile = { width: Math.floor((high * 3.8) / 3), height: high };
  const room = {
    width: width - (hasGames && isAcross ? tile.width : 0),
    height: height - tile.height * (hasGames && !isAcross ? 2 : 1),
  };
  return { width, height, isAcross, tile, room };
}

/** What plays gives way when everything around it comes into view. */
const giveWay = ({ from }: Reveal, { width, height, room }: StageSizes, scale: number) => ({
  transform: [
    { translateX: from(0, (room.width - width) / 2) },
    { translateY: from(0, (room.height - height) / 2) },
    { scale: from(1, scale) },
  ],
});
export function filmMove(reveal: Reveal, stage: StageSizes) {
  const { width, height, room } = stage;
  const wide = Math.min(width, height * FILM);
  return giveWay(reveal, stage, Math.min(1, room.width / wide, (room.height * FILM) / wide));
}
/** A game leaves the bar above it free. */
export function gameMove(reveal: Reveal, stage: StageSizes) {
  const { width, height, room } = stage;
  return giveWay(reveal, stage, Math.min(room.width / width, (room.height - BAR) / (height - BAR)));
}
