/*
 * Builds a page about the stage of an opera, with a card for each of its parts. The server writes
 * the address of the recorded voice into each card's `data-voice`, and the script in the browser
 * plays it at a tap. All cards share one `Audio`, so a new tap replaces the voice before it.
 */
import { words } from '../making/words';
import { spoken } from '../world/made';
import { page, sticker } from './page';

const parts = [
  { drawing: 'crown', text: words('頭飾：亮晶晶，還有兩條長長的翎子。', '', '') },
  { drawing: 'performing-arts', text: words('臉譜：紅臉勇敢，白臉狡猾。', '', '') },
  { drawing: 'folding-hand-fan', text: words('扇子：打開是風，合起來是筆。', '', '') },
  { drawing: 'drum', text: words('鑼鼓：咚咚鏘！好戲開場！', '', '') },
];
const tips = [
  '和孩子一起學第一個動作，再看慢動作。',
  '用一條圍巾當水袖，客廳就是戲台。',
  '問問長輩：小時候看過哪一齣戲？',
];

/** What there is on the stage of an opera: a tap reads it aloud. Grown-ups find how to join in. */
export function operaPage(reader: string): string {
  const cards = parts.map(({ drawing, text }) => {
    // `spoken` yields a list, of which the first voice is taken.
    const [voice] = spoken(text);
    return `<button class="card" data-voice="${voice.file}">${sticker(drawing)}<span>${text.zh}</span></button>`;
  });
  // Left out only if the page's name is exactly 'children'; under any other name the tips and the
  // link follow the cards.
  const forParents = `<ul class="card tips">${tips.map((tip) => `<li>${tip}</li>`).join('')}</ul>
    <a class="button" href="/pages/health/zh">一起愛護眼睛</a>`;
  return page({
    title: '小戲台',
    style: `
      body { background: #dff1ea; place-content: start center; grid-template-columns: minmax(0, 1fr); padding: 16px }
      .stage { display: grid; gap: 14px; width: 100%; max-width: 900px; grid-template-columns: repeat(auto-fit, minmax(230px, 1fr)) }
      .stage .card { display: flex; align-items: center; gap: 14px; color: inherit; text-align: left; background: #fff; padding: 14px 18px }
      .stage .sticker { height: 72px; flex: none } .tips { text-align: left; padding-left: 46px } .tips li { margin: 8px 0 }`,
    body: `<h1>${sticker('performing-arts')} 小戲台</h1><div class="stage">${cards.join('')}</div>${reader === 'children' ? '' : forParents}`,
    script: `
      const voice = new Audio();
      for (const card of document.querySelectorAll('[data-voice]'))
        card.onclick = () => { voice.src = card.dataset.voice; voice.play().catch(() => {}); };`,
  });
}
