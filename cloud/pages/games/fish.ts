/*
 * Builds a page on which five animals swim about and come to wherever the water is tapped. `put`
 * creates a drawing and places it through `move`, which also mirrors it when it heads right; a
 * timer sends a random one `somewhere` every 0.9 s. A tap drops a crumb, calls the next of the
 * `school`, and 1.5 s later removes the crumb and counts. `fed` is both the number shown and the
 * turn, and it rises only at that later moment, so quick taps in between call the same animal.
 */
import type { Language } from '../../../deployment/types';
import type { Text } from '../../making/words';
import { page, stickerOf } from '../page';

/**
 * Serves as the page's title and as its heading. `somewhere` starts at 90 px to stay below that
 * heading and ends at 70% of the height, above the sand that begins at 82%.
 */
const title: Text = {
  zh: '點一點水面，餵餵小魚',
  cn: '点一点水面，喂喂小鱼',
  english: 'Tap the water to feed the fish',
};

/** Whoever taps the water feeds the fish. */
export const fishGame = (language: Language): string =>
  page({
    title: title[language],
    style: `
      html, body { height: 100%; overflow: hidden }
      body { display: block; align-content: start; background: linear-gradient(#c9f0ff, #4aa8dd 82%, #ecd59c 82%); color: #fff }
      h1 { text-shadow: 0 2px 4px #2a6d97; pointer-events: none }
      .fish, .crumb { position: absolute; width: 68px; pointer-events: none; transition: left 1.6s ease-in-out, top 1.6s ease-in-out }
      .crumb { width: 30px; transition: top 2.4s linear }
      .fish.happy { animation: hop .5s } @keyframes hop { 50% { scale: 1.5 } }
      #fed { position: absolute; right: 20px; bottom: 16px; padding-right: 46px; font-size: 32px;
        background: url('${stickerOf('yellow-heart')}') right / 36px no-repeat }`,
    body: `<h1>${title[language]}</h1><div id="fed">0</div>`,
    script: `
      const put = (drawing, kind, x, y) => {
        const src = '${stickerOf('')}'.replace('.png', drawing + '.png');
        const one = Object.assign(new Image(), { src, className: kind, alt: '' });
        document.body.append(one);
        move(one, x, y);
        return one;
      };
      const move = (one, x, y) => {
        one.style.scale = x < parseFloat(one.style.left) ? '1 1' : '-1 1';
        Object.assign(one.style, { left: x + 'px', top: y + 'px' });
      };
      const somewhere = () => [Math.random() * (innerWidth - 70), 90 + Math.random() * (innerHeight * 0.7 - 90)];
      const school = ['tropical-fish', 'fish', 'blowfish', 'octopus', 'turtle'].map((drawing) => put(drawing, 'fish', ...somewhere()));
      setInterval(() => move(school[Math.floor(Math.random() * school.length)], ...somewhere()), 900);
      let fed = 0;
      document.onpointerdown = ({ clientX, clientY }) => {
        const crumb = put('cookie', 'crumb', clientX - 13, clientY);
        const fish = school[fed % school.length];
        move(fish, clientX - 28, clientY + 20);
        setTimeout(() => {
          crumb.remove();
          fish.classList.add('happy');
          setTimeout(() => fish.classList.remove('happy'), 500);
          document.getElementById('fed').textContent = ++fed;
        }, 1500);
      };`,
  });
