/*
 * Builds the memory game: cards lie face down, two are turned, and equal ones stay open. `deal`
 * lays the table, `turn` opens a card and collects it in `open`, and `compare` settles the two
 * after 0.9 s. When no closed card is left, the party starts and `deal` runs again 3 s later.
 */
import { stickerOf } from '../page';
import { game, type Kind } from './game';

/** Two of each lie face down; whoever is turned over says who it is. */
export const pairs: Kind = {
  title: { zh: '誰和誰是一對？', cn: '谁和谁是一对？', english: 'Who belongs together?' },
  // At most six players are dealt, each twice: six make 12 cards, in 6 columns held across or 3
  // upright. Both cards of a pair carry the same object, which is why `===` recognises them. While
  // `open` holds two, further taps are ignored.
  make: ({ title, players }) =>
    game({
      title,
      players,
      style: `
        #table { display: grid; gap: 12px; grid-template-columns: repeat(var(--upright), min(84vw / var(--upright), 17vh)) }
        @media (orientation: landscape) {
          #table { grid-template-columns: repeat(var(--across), min((100vw - 92px) / var(--across), 32vh)) }
        }
        .player { aspect-ratio: 1 }
        .player:not(.open) { background: #8e4a8f url('${stickerOf('cherry-blossom')}') center / 55% no-repeat }
        .player:not(.open) img { opacity: 0 }`,
      body: '<div id="table"></div>',
      script: `
        const table = document.getElementById('table');
        let open = [];
        const deal = () => {
          const chosen = players.slice(0, 6);
          table.style.setProperty('--across', chosen.length);
          table.style.setProperty('--upright', Math.ceil(chosen.length / 2));
          table.replaceChildren(...mixed([...chosen, ...chosen]).map((player) => {
            const card = cardOf(player);
            card.onclick = () => turn(card, player);
            return card;
          }));
        };
        const turn = (card, player) => {
          if (card.classList.contains('open') || open.length === 2) return;
          card.classList.add('open');
          say(player.voice);
          open.push([card, player]);
          if (open.length === 2) setTimeout(compare, 900);
        };
        const compare = () => {
          const [[a, one], [b, other]] = open;
          open = [];
          for (const card of [a, b]) one === other ? act(card, 'glad') : card.classList.remove('open');
          if (!table.querySelector('.player:not(.open)')) { party(); setTimeout(deal, 3000); }
        };
        deal();`,
    }),
};
