import type { Visit } from '../http';
import { holderOf } from '../services/signIns';
import type { World } from '../world/types';
import { page, sticker, stickerOf } from './page';

const prizes = ['teddy-bear', 'kite', 'artist-palette', 'locomotive', 'balloon', 'books', 'sailboat', 'drum'];

/** A capsule machine that gives a small prize a turn. */
export function awardPage(world: World, token = '', link: Visit['link']): string {
  const child = holderOf(world, token);
  return page({
    title: 'PlumGrove',
    style: `
      body { background: #fff4df } .card { box-shadow: 0 6px 0 #f6d79d }
      #window { width: min(220px, 36vh); height: min(220px, 36vh); margin: 0 auto 16px; border-radius: 50%;
        display: grid; place-content: center; border: 12px solid #e59800; background: #d9f0ff }
      #prize { width: min(120px, 19vh); border-radius: 0 }
      .turning { animation: turn .7s } @keyframes turn { 50% { transform: rotate(180deg) scale(.6) } }
      #face { width: 64px; height: 64px }
      .row { align-items: center }
      @media (max-height: 420px) { body { padding: 8px; gap: 6px } .card { padding: 12px } #face { width: 44px; height: 44px } }`,
    body: `
      <div class="row">
        ${child?.picture ? `<img id="face" src="${link(child.picture)}" alt="">` : ''}
        <h1>${child?.firstName ?? ''} ${sticker('party-popper')}</h1>
      </div>
      <div class="card"><div id="window"><img id="prize" src="${stickerOf('wrapped-gift')}" alt=""></div>
        <button id="turn">${sticker('coin')} 1</button></div>`,
    script: `
      const prizes = ${JSON.stringify(prizes.map(stickerOf))};
      const prize = document.getElementById('prize');
      const shown = document.getElementById('window');
      shown.onanimationend = () => shown.classList.remove('turning');
      document.getElementById('turn').onclick = () => {
        shown.classList.add('turning');
        setTimeout(() => { prize.src = prizes[Math.floor(Math.random() * prizes.length)]; }, 350);
      };`,
  });
}
