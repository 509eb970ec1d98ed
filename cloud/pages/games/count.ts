import { words } from '../../making/words';
import { game, type Kind } from './game';

const numbers = [
  words('一', '一', 'one'),
  words('二', '二', 'two'),
  words('三', '三', 'three'),
  words('四', '四', 'four'),
  words('五', '五', 'five'),
  words('六', '六', 'six'),
  words('七', '七', 'seven'),
  words('八', '八', 'eight'),
];

/** Each touch counts one more, aloud, until all have hopped. */
export const count: Kind = {
  title: { zh: '摸一摸，數一數', cn: '摸一摸，数一数', english: 'Touch and count' },
  make: ({ title, players, speak }) =>
    game({
      title,
      players,
      style: `
        main { display: grid; gap: 20px; justify-items: center }
        #crowd { display: flex; flex-wrap: wrap; justify-content: center; gap: 16px; max-width: 900px }
        .player { width: min(27vw, 22vh, 210px); aspect-ratio: 1 }
        .player.counted { transform: translateY(-10px); box-shadow: 0 15px 0 #ffd34d }
        #number { min-height: 1.2em; font-size: 88px; line-height: 1.2; font-weight: 600; color: #3f7d34 }`,
      body: '<main><div id="crowd"></div><div id="number"></div></main>',
      script: `
        const numbers = ${JSON.stringify(numbers.map(speak))};
        const crowd = document.getElementById('crowd');
        const number = document.getElementById('number');
        let round = 0;
        const gather = () => {
          const player = players[round % players.length];
          const many = 2 + (round++ * 3) % 7;
          let counted = 0;
          number.textContent = '';
          say(player.voice);
          crowd.replaceChildren(...Array.from({ length: many }, () => {
            const card = cardOf(player);
            card.onclick = () => {
              if (card.classList.contains('counted')) return;
              card.classList.add('counted');
              say(numbers[counted]);
              number.textContent = ++counted;
              if (counted === many) { party(); setTimeout(gather, 3000); }
            };
            return card;
          }));
        };
        gather();`,
    }),
};
