/*
 * Chooses a game for a topic and gathers what it needs: title, players, and the functions `meet`
 * and `speak`, both bound to the chosen language and voice.
 */
import type { Visit } from '../http';
import { cardOf } from '../world/made';
import { media } from '../world/media';
import { riddles } from '../world/riddles';
import { unitAbout } from '../world/series';
import { type ThingName, things } from '../world/series/things';
import { count } from './games/count';
import type { Kind } from './games/game';
import { listen } from './games/listen';
import { pairs } from './games/pairs';
import { stickerOf } from './page';
import { spokenBy } from './voice';

const games: Kind[] = [pairs, listen, count];

/** The game of a topic; its address may go on with the language and the voice. */
export function playPage(name = '', visit: Visit): string {
  const [topic, ...chosen] = name.split('/');
  const { language, speak } = spokenBy(chosen, visit);
  const place = media.topics.findIndex(({ slug }) => slug === topic);
  // The position in `media.topics` decides, so a topic keeps its game as long as that order stays:
  // position 4 gives 4 % 3 = 1, `listen`. An unknown topic has -1, which is raised to 0, `pairs`.
  const { title, make } = games[Math.max(0, place) % games.length];
  const meet = (thing: ThingName) => ({
    name: things[thing].name[language],
    picture: visit.link(cardOf(thing)),
    alone: stickerOf(thing),
    voice: speak(things[thing].name),
  });
  return make({ title: title[language], topic, players: playersOf(topic).map(meet), meet, speak });
}

/**
 * Prefers the words of the topic's unit; without a unit the riddle's answers play, and without a
 * riddle those of the frog.
 */
function playersOf(topic: string): ThingName[] {
  const { right, wrong } = riddles[topic] ?? riddles.frog;
  return unitAbout(topic)?.words ?? [right, ...wrong];
}
