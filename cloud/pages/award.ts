/*
 * Sells a small prize for one coin and draws the machine that does so. The page's button posts to
 * the page's own address; takePrize takes the coin and replies with the new balance and a picture,
 * which the script then shows. Both functions find the child by its token in the same world.
 */
import { type CloudReply, json, type Visit } from '../http';
import type { Means } from '../services/service';
import { holderOf } from '../services/signIns';
import { momentOf } from '../world/calendar';
import { prizeTaken } from '../world/coins';
import type { World } from '../world/types';
import { page, sticker, stickerOf } from './page';

const prizes = ['teddy-bear', 'kite', 'artist-palette', 'locomotive', 'balloon', 'books', 'sailboat', 'drum'];

/** A small prize for a coin; none for whoever has no coin. */
export function takePrize({ fields }: Visit, { world, now }: Means): CloudReply {
  const child = holderOf(world, fields.accessToken);
  // Covers an unknown token as well as an empty purse. The reply has no prize, so the page shows 0
  // and turns nothing.
  if (!child?.coins) return json({ coins: 0 });
  // The balance and the record of the prize are changed together, so that the list of coins
  // explains the balance.
  child.coins -= 1;
  world.coins.push(prizeTaken(child.id, momentOf(now())));
  const prize = prizes[Math.floor(Math.random() * prizes.length)];
  // The balance is the one after paying: a child with 1 coin gets 0 and a prize, and the button
  // stays off.
  return json({ coins: child.coins, prize: stickerOf(prize) });
}

/** A capsule machine that gives a small prize a turn. */
export function awardPage(world: World, token = '', link: Visit['link']): string {
  const child = holderOf(world, token);
  // The button is off while a request runs, so a second click can't spend another coin. If the
  // request fails, it comes back on and the number stays. The picture changes after 350 ms,
  // halfway through the turn of 0.7 seconds, when the window is smallest.
  return page({
    title: 'PlumGrove',
    style: `
      body { background: #fff4df } .card { box-shadow: 0 6px 0 #f6d79d }
      #window { width: min(220px, 36vh); height: min(220px, 36vh); margin: 0 auto 16px; border-radius: 50%;
        display: grid; place-content: center; border: 12px solid #e59800; background: #d9f0ff }
      #prize { width: min(120px, 19vh); border-radius: 0 }
      .turning { animation: turn .7s } @keyframes turn { 50% { transform: rotate(180deg) scale(.6) } }
      button:disabled { opacity: .5 }
      #face { width: 64px; height: 64px }
      .row { align-items: center }
      @media (max-height: 420px) { body { padding: 8px; gap: 6px } .card { padding: 12px } #face { width: 44px; height: 44px } }`,
    body: `
      <div class="row">
        ${child?.picture ? `<img id="face" src="${link(child.picture)}" alt="">` : ''}
        <h1>${child?.firstName ?? ''} ${sticker('party-popper')}</h1>
      </div>
      <div class="card"><div id="window"><img id="prize" src="${stickerOf('wrapped-gift')}" alt=""></div>
        <button id="turn"${child?.coins ? '' : ' disabled'}>${sticker('coin')} 1</button></div>
      <h1>${sticker('coin')} <span id="coins">${child?.coins ?? 0}</span></h1>`,
    script: `
      const [shown, prize, coins, turn] = ['window', 'prize', 'coins', 'turn'].map((id) => document.getElementById(id));
      shown.onanimationend = () => shown.classList.remove('turning');
      turn.onclick = async () => {
        turn.disabled = true;
        const won = await fetch(location.href, { method: 'POST' }).then((reply) => reply.json(), () => undefined);
        turn.disabled = won?.coins === 0;
        if (won) coins.textContent = won.coins;
        if (!won?.prize) return;
        shown.classList.add('turning');
        setTimeout(() => { prize.src = won.prize; }, 350);
      };`,
  });
}
