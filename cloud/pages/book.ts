/*
 * Makes a web page out of the story that belongs to a topic. The server side picks the language,
 * the pictures and the voice for all pages at once and writes them into the script as a list; from
 * then on the browser turns the pages by itself, without asking for the book again.
 */
import type { Visit } from '../http';
import { sceneOf } from '../world/made';
import { unitAbout } from '../world/series';
import { page, sticker } from './page';
import { spokenBy } from './voice';

/** A picture book that reads itself aloud, one page after the other. */
export function bookPage(name: string, visit: Visit): string | undefined {
  // The part before the first slash is the topic; the parts after it go to spokenBy, which settles
  // language and voice.
  const [topic, ...chosen] = name.split('/');
  const story = unitAbout(topic)?.story;
  if (!story) return undefined;
  const { language, speak } = spokenBy(chosen, visit);
  // The place counts from 0 and names the picture, so the order of the story's pages must match
  // that of the pictures made for them.
  const pages = story.pages.map(({ text }, place) => ({
    text: text[language],
    picture: visit.link(sceneOf(topic, 'story', place)),
    voice: speak(text),
  }));
  // In the script, turn(0) shows the first page, and switching off the buttons at both ends keeps
  // the place within the list. Reading offsetWidth between removing and adding the class makes the
  // browser start the animation anew. Browsers may refuse sound before the first touch; that
  // refusal is swallowed, and the middle button reads the page again.
  return page({
    title: story.name[language],
    style: `
      body { height: 100dvh; padding: 12px; gap: 10px; place-content: stretch; grid-template: 1fr auto / minmax(0, 1fr);
        background: #dcf3cf; overflow: hidden }
      #sheet { display: grid; gap: 10px; min-height: 0; grid-template-rows: minmax(0, auto) auto; align-content: center; width: 100%;
        max-width: 1000px; background: #fff; border-radius: 28px; padding: 14px }
      #sheet.turned { animation: turned .35s } @keyframes turned { from { transform: translateX(40px); opacity: 0 } }
      #sheet img { width: 100%; max-height: 100%; object-fit: contain }
      #text { font-size: clamp(20px, 3.4vw, 34px); line-height: 1.4; min-height: 2.8em; max-width: none; align-self: center }
      .row { width: 100%; max-width: 1000px; justify-content: space-between }
      .row button { width: min(84px, 26vw); height: 64px; padding: 0; font-size: 30px } .row button:disabled { opacity: .3 }`,
    body: `
      <div id="sheet"><img id="picture" alt=""><p id="text"></p></div>
      <div class="row"><button id="back" aria-label="◀">◀</button><button id="again" aria-label="🔊">${sticker('speaker-high-volume')}</button>
        <button id="next" aria-label="▶">▶</button></div>`,
    script: `
      const pages = ${JSON.stringify(pages)};
      const [sheet, picture, text, back, again, next] = ['sheet', 'picture', 'text', 'back', 'again', 'next']
        .map((id) => document.getElementById(id));
      const voice = new Audio();
      const read = () => { voice.currentTime = 0; voice.play().catch(() => {}); };
      let place = 0;
      const turn = (step) => {
        place += step;
        const shown = pages[place];
        picture.src = shown.picture;
        text.textContent = shown.text;
        voice.src = shown.voice;
        back.disabled = place === 0;
        next.disabled = place === pages.length - 1;
        sheet.classList.remove('turned');
        void sheet.offsetWidth;
        sheet.classList.add('turned');
        read();
      };
      back.onclick = () => turn(-1);
      next.onclick = () => turn(1);
      again.onclick = read;
      turn(0);`,
  });
}
