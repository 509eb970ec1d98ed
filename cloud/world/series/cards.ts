/*
 * Decides which cards the menu of a course shows, in which order and with which picture. cardsOf
 * looks up the menu by the type of the resource and takes the pictures from its unit; sectionOf
 * tells which section a card opens.
 */
import type { Path } from '../../http';
import { cardOf, poseOf, sceneOf, stickerOf } from '../made';
import type { Resource, Section } from '../types';

/** A card on the menu of a course, which opens one of its sections. */
export type Card = 'MAIN' | 'VOCAB' | 'MC' | 'EXTEND' | 'STORYBOOK';

/**
 * As a full Record, this won't compile if a new card has no section.
 */
export const sectionOf: Record<Card, Section> = {
  MAIN: 'movie',
  VOCAB: 'vocab',
  MC: 'mc',
  EXTEND: 'extend',
  STORYBOOK: 'story',
};

/**
 * The order here is the order on the menu. A type without an entry gets the main card alone.
 */
const menus: Partial<Record<string, Card[]>> = {
  trekway: ['MAIN', 'VOCAB', 'MC', 'EXTEND', 'STORYBOOK'],
  learn: ['MAIN', 'VOCAB', 'MC', 'EXTEND'],
  storybook_video: ['MAIN', 'VOCAB', 'STORYBOOK'],
  news: ['MAIN', 'MC'],
  science: ['MAIN', 'VOCAB'],
};

/**
 * The opera is handled first because it has a menu of its own, whether or not it has a unit.
 */
export function cardsOf({ type, unit, picture }: Resource): { card: Card; picture: Path }[] {
  if (type === 'cantonese_opera')
    return [
      { card: 'VOCAB', picture: stickerOf('performing-arts') },
      { card: 'MAIN', picture: poseOf('clouds') },
      { card: 'EXTEND', picture: poseOf('sleeves') },
    ];
  // Without a unit there are no words or scenes to draw on, so just the main card remains.
  if (!unit) return [{ card: 'MAIN', picture }];
  const { topic, words } = unit;
  // All five are worked out before the menu is chosen, so a unit needs at least three words, a
  // thought and a story page even if its type shows fewer cards.
  const pictures: Record<Card, Path> = {
    MAIN: picture,
    VOCAB: cardOf(words[1]),
    MC: cardOf(words[2]),
    EXTEND: sceneOf(topic, 'thoughts', 0),
    STORYBOOK: sceneOf(topic, 'story', 0),
  };
  // A resource of type news gives MAIN and MC, in that order.
  return (menus[type] ?? ['MAIN']).map((card) => ({ card, picture: pictures[card] }));
}
