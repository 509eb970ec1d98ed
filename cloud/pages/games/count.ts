/*
 * Builds the counting game: a picture of a place on top and below it a crowd of one and the same
 * player, counted aloud as its cards are touched. The topic chooses the place and, for some
 * topics, who comes; `make` turns both into style, body and script and hands them to `game`. In
 * the browser `gather` starts a round, each card's click raises `counted`, and the last one sets
 * the timers that lead back to `gather`.
 */
import { words } from '../../making/words';
import { placeOf } from '../../world/made';
import type { ThingName } from '../../world/series/things';
import { game, type Kind } from './game';

/**
 * In counting order, since the script says `numbers[counted]` before it raises `counted`: the
 * first touch takes index 0, "one". A crowd has ten at the most, so a bigger one would need more
 * words here.
 */
const numbers = [
  words('一', '一', 'one'),
  words('二', '二', 'two'),
  words('三', '三', 'three'),
  words('四', '四', 'four'),
  words('五', '五', 'five'),
  words('六', '六', 'six'),
  words('七', '七', 'seven'),
  words('八', '八', 'eight'),
  words('九', '九', 'nine'),
  words('十', '十', 'ten'),
];

/** Where a crowd gathers: the part of the place above its ground, and the ground's colour. */
const GROUNDS = {
  meadow: { above: 0.74, colour: '#a5dc85' },
  sea: { above: 0.56, colour: '#7fd0ee' },
  street: { above: 0.775, colour: '#8d97a8' },
};
/**
 * Topics played on the sea picture. 'boat' has a crowd of its own in `CROWDS` as well, while
 * 'whale' and 'crab' change the ground and keep the players they came with.
 */
const AT_SEA = ['whale', 'crab', 'boat'];
/** Of all that belongs to a ride only these drive. */
const TRAFFIC: ThingName[] = ['taxi', 'bus', 'fire-engine', 'tram', 'ambulance', 'bicycle'];
/** What a boat meets on the water. */
const AFLOAT: ThingName[] = ['sailboat', 'duck', 'spouting-whale', 'swan', 'dolphin', 'turtle'];
const CROWDS: Partial<Record<string, ThingName[]>> = { bus: TRAFFIC, boat: AFLOAT };

/** Lines between the lanes of a road. */
const lanes = `url("data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="140" height="8"><rect width="84" height="8" rx="4" fill="#fff"/></svg>',
)}")`;

/** Each touch counts one more, aloud, until all have hopped; then they move on, and others come. */
export const count: Kind = {
  title: { zh: '摸一摸，數一數', cn: '摸一摸，数一数', english: 'Touch and count' },
  make: ({ title, topic, players, meet, speak }) => {
    // The result must be a key of `GROUNDS`. It also becomes a class of the body, and the lanes
    // are drawn under `.street` alone.
    const place = topic === 'bus' ? 'street' : AT_SEA.includes(topic) ? 'sea' : 'meadow';
    // `above` decides how far the picture is pushed down, so that its ground is cut off at the
    // lower edge and the page's `colour` carries on from there. For the meadow 100 * (1 - 0.74)
    // moves it by 26% of its height.
    const { above, colour } = GROUNDS[place];
    // The size of a crowd is 3 + (1 + round * 3) % 8: rounds 0 to 7 give 4, 7, 10, 5, 8, 3, 6, 9,
    // so every size from 3 to 10 comes once before the row repeats. A counted card ignores further
    // touches. The timers belong together: `going` starts at 2.4 s and its slide takes 0.9 s, so
    // the cards are out of sight before `gather` replaces them at 3.4 s. `gather` must take
    // `going` off again, or the newcomers would stand off screen too.
    return game({
      title,
      players: CROWDS[topic]?.map(meet) ?? players,
      style: `
        body { display: flex; flex-direction: column; gap: 0; padding: 0; background: ${colour}; overflow: hidden }
        #place { position: relative; flex: none; width: 100%; height: min(34dvh, 60vw); overflow: hidden; background: #d3f0fb }
        #place > img { position: absolute; bottom: 0; width: 100%; border-radius: 0; transform: translateY(${100 * (1 - above)}%) }
        h1 { position: absolute; z-index: 1; top: 8px; left: 0; right: 0 }
        #number { position: absolute; inset: auto 0 0; font-size: min(18dvh, 110px); line-height: 1.1; font-weight: 700;
          color: #fff; -webkit-text-stroke: 10px #8e4a8f; paint-order: stroke fill }
        #crowd { --side: min(24vw, 17dvh, 170px); flex: 1; width: 100%; max-width: 1100px; display: flex; flex-wrap: wrap;
          align-content: space-evenly; justify-content: space-evenly; gap: 4px 3vw; padding: 8px 12px }
        .street #crowd { background: ${[34, 67].map((height) => `${lanes} 0 ${height}% repeat-x`)} }
        .player { width: var(--side); height: var(--side); background: none; box-shadow: none; overflow: visible;
          animation: come .7s backwards ease-out }
        .player img { object-fit: contain }
        .player.counted { transform: translateY(-14%) scale(1.12) }
        /* All drawings look to the left. */
        .going .player { transition-duration: .9s; transform: translateX(-120vw) }
        @keyframes come { from { transform: translateX(110vw) } }
        @media (orientation: landscape) { #crowd { --side: min(13vw, 24dvh, 170px) } }`,
      body: `<div id="place"><img src="${placeOf(place)}" alt=""><div id="number"></div></div><div id="crowd"></div>`,
      script: `
        document.body.classList.add('${place}');
        const numbers = ${JSON.stringify(numbers.map(speak))};
        const crowd = document.getElementById('crowd');
        const number = document.getElementById('number');
        let round = 0;
        const gather = () => {
          const player = players[round % players.length];
          const many = 3 + (1 + round++ * 3) % 8;
          let counted = 0;
          number.textContent = '';
          document.body.classList.remove('going');
          say(player.voice);
          crowd.replaceChildren(...Array.from({ length: many }, (_, place) => {
            const card = cardOf({ ...player, picture: player.alone });
            card.style.animationDelay = place * 0.12 + 's';
            card.onclick = () => {
              if (card.classList.contains('counted')) return;
              card.classList.add('counted');
              say(numbers[counted]);
              number.textContent = ++counted;
              if (counted < many) return;
              party();
              setTimeout(() => document.body.classList.add('going'), 2400);
              setTimeout(gather, 3400);
            };
            return card;
          }));
        };
        gather();`,
    });
  },
};
