/*
 * Builds the listening game, in which a voice is played and the right one of up to four cards has
 * to be found. `next` sets `wanted`, deals the cards and speaks; a click goes to `pick`, which
 * answers with the voice of the touched card and, if it was right, adds a star and calls `next`
 * after 1.5 s. `wanted` ties the two together and is also what the repeat button plays.
 */
import { sticker } from '../page';
import { game, type Kind } from './game';

/** A voice names somebody; who is it? A wrong one kindly says its own name. */
export const listen: Kind = {
  title: { zh: '聽一聽，是誰？', cn: '听一听，是谁？', english: 'Listen! Who is it?' },
  // `turn` walks through the mixed players in order, so each is asked for once before the first
  // returns. After a right answer `wanted` is cleared until the next turn: without that, a second
  // tap on the same card would earn another star and start a second timer. The sixth star brings
  // the party and empties the row.
  make: ({ title, players }) =>
    game({
      title,
      players,
      style: `
        main { display: grid; gap: 16px; justify-items: center }
        #again { width: 92px; height: 92px; padding: 0; border-radius: 50%; font-size: 44px; background: #e59800 }
        #choice { display: grid; gap: 14px; grid-template-columns: repeat(2, min(42vw, 36vh)) }
        @media (orientation: landscape) { #choice { grid-template-columns: repeat(4, min(22vw, 56vh)) } }
        /* A phone held across has room for small ones. */
        @media (max-height: 400px) {
          h1 { margin: 0; font-size: 22px } main { gap: 8px }
          #again { width: 64px; height: 64px; font-size: 32px }
          #choice { grid-template-columns: repeat(4, min(22vw, 52vh)) } #stars { min-height: 32px }
        }
        .player { aspect-ratio: 4 / 3 }
        #stars { min-height: 40px; font-size: 26px }`,
      body: `<main><button id="again" aria-label="▶">${sticker('speaker-high-volume')}</button><div id="choice"></div><div id="stars"></div></main>`,
      script: `
        const choice = document.getElementById('choice');
        const stars = document.getElementById('stars');
        let turn = 0;
        let wanted;
        const next = () => {
          wanted = players[turn++ % players.length];
          const others = mixed(players.filter((one) => one !== wanted)).slice(0, 3);
          choice.replaceChildren(...mixed([wanted, ...others]).map((player) => {
            const card = cardOf(player);
            card.onclick = () => pick(card, player);
            return card;
          }));
          say(wanted.voice);
        };
        const pick = (card, player) => {
          say(player.voice);
          act(card, player === wanted ? 'glad' : 'no');
          if (player !== wanted) return;
          wanted = undefined;
          stars.insertAdjacentHTML('beforeend', '${sticker('star')}');
          if (stars.children.length === 6) { party(); stars.replaceChildren(); }
          setTimeout(next, 1500);
        };
        document.getElementById('again').onclick = () => wanted && say(wanted.voice);
        next();`,
    }),
};
