/*
 * Gives the games their common frame: the look of the cards, a set of browser helpers and the page
 * around them. A `Kind` receives its `Means`, writes its own style, body and script, and passes
 * them to `game`, which returns the finished HTML. The players travel as JSON inside the script
 * and are mixed once, when the page loads.
 */
import type { Text } from '../../making/words';
import type { ThingName } from '../../world/series/things';
import { page, stickerOf } from '../page';

/** Who plays along: a picture and a voice. */
export interface Player {
  /**
   * Read out by screen readers as the card's label, since the picture has an empty `alt`.
   */
  name: string;
  picture: string;
  /** Its drawing without a ground. */
  alone: string;
  /**
   * Address of a sound, which `say` sets as the source of the one shared `Audio`; a new voice
   * therefore cuts off the one still playing.
   */
  voice: string;
}

interface Game {
  title: string;
  players: Player[];
  style: string;
  body: string;
  /**
   * Shares one scope with the helpers and with `tell` from the page, so it must not declare
   * `voice`, `say`, `mixed`, `players`, `cardOf`, `act`, `party` or `tell` again: a second `const`
   * would stop the whole script.
   */
  script: string;
}

const look = `
  body { grid-template-rows: auto 1fr; place-content: stretch center; place-items: center; min-height: 100dvh;
    padding: 16px; background: linear-gradient(#d3f0fb, #eaf7e4); user-select: none; touch-action: manipulation }
  .player { padding: 0; min-height: 0; border-radius: 24px; background: #fff; box-shadow: 0 5px 0 #cfe6c4;
    overflow: hidden; transition: transform .2s, box-shadow .2s }
  .player img { width: 100%; height: 100%; object-fit: cover; border-radius: 0; pointer-events: none }
  .glad { animation: glad .7s } @keyframes glad { 40% { transform: scale(1.14) rotate(3deg) } }
  .no { animation: no .4s } @keyframes no { 25% { transform: translateX(-9px) } 75% { transform: translateX(9px) } }
  .star { position: fixed; top: -60px; width: 48px; pointer-events: none; animation: fall 2.4s ease-in forwards }
  @keyframes fall { to { transform: translateY(112vh) rotate(300deg) } }
`;

/** `say` speaks, `party` lets stars fall; `players` come in another order each time. */
const helpers = (players: Player[]) => `
  const voice = new Audio();
  const say = (address) => { voice.src = address; voice.play().catch(() => {}); };
  const mixed = (all) => all.map((one) => [Math.random(), one]).sort(([a], [b]) => a - b).map(([, one]) => one);
  const players = mixed(${JSON.stringify(players)});
  const cardOf = ({ picture, name }) => {
    const card = Object.assign(document.createElement('button'), { className: 'player', ariaLabel: name });
    card.append(Object.assign(new Image(), { src: picture, alt: '' }));
    return card;
  };
  const act = (one, how) => {
    one.classList.add(how);
    one.addEventListener('animationend', () => one.classList.remove(how), { once: true });
  };
  const party = () => Array.from({ length: 14 }, (_, i) => {
    const star = Object.assign(new Image(), { className: 'star', src: i % 2 ? '${stickerOf('star')}' : '${stickerOf('cherry-blossom')}' });
    star.style.cssText = 'left:' + Math.random() * 95 + 'vw; animation-delay:' + Math.random() + 's';
    star.onanimationend = () => star.remove();
    document.body.append(star);
  });
`;

/**
 * Order matters twice: the game's style follows the common one to win where both are equally
 * specific, and the helpers precede the script because the games start at once and call them.
 */
export const game = ({ title, players, style, body, script }: Game): string =>
  page({ title, style: look + style, body: `<h1>${title}</h1>${body}`, script: helpers(players) + script });

/** What a game is made of; `speak` gives the address of a text in the voice that is played in. */
export interface Means {
  title: string;
  topic: string;
  players: Player[];
  meet: (thing: ThingName) => Player;
  speak: (text: Text) => string;
}
export interface Kind {
  title: Text;
  make: (means: Means) => string;
}
