import type { Language } from '../../deployment/types';
import type { Text } from '../world/types';
import { drawn, page } from './page';

const feed: Text = {
  zh: '點一點水面，餵餵小魚',
  cn: '点一点水面，喂喂小鱼',
  english: 'Tap the water to feed the fish',
};
const pairs: Text = {
  zh: '找出一對對的朋友',
  cn: '找出一对对的朋友',
  english: 'Find the friends that match',
};

/** A small game in a web page: the fish in their tank, else pairs of cards. */
export const playPage = (name: string, language: Language): string =>
  name.includes('fishgame') ? fishGame(feed[language]) : pairsGame(pairs[language]);

const fishGame = (title: string): string =>
  page({
    title,
    style: `
      html, body { height: 100%; overflow: hidden }
      body { display: block; align-content: start; background: linear-gradient(#c9f0ff, #4aa8dd 82%, #ecd59c 82%); color: #fff }
      h1 { text-shadow: 0 2px 4px #2a6d97; pointer-events: none }
      .fish, .crumb { ${drawn} position: absolute; font-size: 56px; transition: left 1.6s ease-in-out, top 1.6s ease-in-out }
      .crumb { font-size: 26px; transition: top 2.4s linear }
      .fish.happy { animation: hop .5s } @keyframes hop { 50% { scale: 1.5 } }
      #fed { position: absolute; right: 20px; bottom: 16px; font-size: 32px }`,
    body: `<h1>${title}</h1><div id="fed">💛 0</div>`,
    script: `
      const put = (face, kind, x, y) => {
        const one = Object.assign(document.createElement('div'), { textContent: face, className: kind });
        document.body.append(one);
        move(one, x, y);
        return one;
      };
      const move = (one, x, y) => {
        one.style.scale = x < parseFloat(one.style.left) ? '1 1' : '-1 1';
        Object.assign(one.style, { left: x + 'px', top: y + 'px' });
      };
      const somewhere = () => [Math.random() * (innerWidth - 70), 90 + Math.random() * (innerHeight * 0.7 - 90)];
      const school = ['🐠', '🐟', '🐡', '🐠', '🐙'].map((face) => put(face, 'fish', ...somewhere()));
      setInterval(() => move(school[Math.floor(Math.random() * school.length)], ...somewhere()), 900);
      let fed = 0;
      document.onpointerdown = ({ clientX, clientY }) => {
        const crumb = put('🍪', 'crumb', clientX - 13, clientY);
        const fish = school[fed % school.length];
        move(fish, clientX - 28, clientY + 20);
        setTimeout(() => {
          crumb.remove();
          fish.classList.add('happy');
          setTimeout(() => fish.classList.remove('happy'), 500);
          document.getElementById('fed').textContent = '💛 ' + ++fed;
        }, 1500);
      };`,
  });

const pairsGame = (title: string): string =>
  page({
    title,
    style: `
      #table { display: grid; grid-template-columns: repeat(4, min(20vw, 24vh, 110px)); gap: 12px }
      @media (orientation: landscape) { #table { grid-template-columns: repeat(6, min(14vw, 30vh, 110px)) } }
      #table button { ${drawn} aspect-ratio: 1; min-height: 0; padding: 0; border-radius: 20px; font-size: min(10vw, 52px);
        background: #8e4a8f; transition: transform .2s, background .2s }
      #table button:empty::before { content: '🌸'; opacity: .7 }
      #table button.open { background: #fff; box-shadow: 0 4px 0 #dcefd4 }`,
    body: `<h1>${title}</h1><div id="table"></div>`,
    script: `
      const friends = ['🐱', '🐻', '🐲', '🐶', '🐸', '🦆'];
      const table = document.getElementById('table');
      let open = [];
      const deal = () => table.replaceChildren(...[...friends, ...friends]
        .map((face) => [Math.random(), face]).sort(([a], [b]) => a - b).map(([, face]) => card(face)));
      const card = (face) => {
        const one = document.createElement('button');
        one.onclick = () => {
          if (one.className || open.length === 2) return;
          show(one, face);
          open.push(one);
          if (open.length === 2) setTimeout(compare, 700);
        };
        return one;
      };
      const show = (one, face) => Object.assign(one, { textContent: face, className: face && 'open' });
      const compare = () => {
        const [a, b] = open;
        if (a.textContent !== b.textContent) open.forEach((one) => show(one, ''));
        open = [];
        if (table.querySelectorAll('.open').length === 12) setTimeout(deal, 1500);
      };
      deal();`,
  });
