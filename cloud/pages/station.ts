/*
 * Builds a playground of fifteen round buttons, each of which asks the app around the page to open
 * something. `placesOf` prepares them on the server from the world, the media and the day; the
 * page then uses the list twice, as buttons in the body and as JSON in the script. Messages go out
 * through `tell` and come back to `hear`, which fills in the greeting.
 */
import type { Visit } from '../http';
import { type Text, words } from '../making/words';
import { languageOf, type Means } from '../services/service';
import { holderOf } from '../services/signIns';
import { dayOf } from '../world/calendar';
import { filmed, media, served } from '../world/media';
import type { World } from '../world/types';
import { page, stickerOf } from './page';

interface Place {
  /**
   * Sent to the app, and also the `id` by which the script finds the button, so no two places may
   * share one.
   */
  action: string;
  drawing: string;
  name: Text;
  /**
   * Its form depends on the action: an address, an object or a text that is JSON itself. If
   * undefined, `JSON.stringify` drops it and the app receives the action alone.
   */
  payload?: unknown;
}
/**
 * Endings of the action's name: on a Wednesday `getUTCDay` gives 3, index 2 holds '3', and the
 * place opens `openBopBopGame3`.
 */
const weekdays = ['1', '2', '3', '4', '5'];
/** At the weekend Friday's game stays open. */
const gameOfToday = (now: number): string =>
  weekdays[Math.min(Math.max(new Date(dayOf(now)).getUTCDay(), 1), 5) - 1];

/** One for each thing that the app does for the station. */
function placesOf({ resources, courses }: World, now: number, link: Visit['link']): Place[] {
  // The first such resource in the order of the map. If there is none, the button stays and sends
  // no payload.
  const lesson = [...resources.values()].find(({ type }) => type === 'trekway');
  // A missing course gives undefined, and `referenceId` then disappears from the JSON below; a
  // course that exists must have at least one row.
  const task = courses.get('503')?.rows[0].resource;
  // Needs at least one document, because `paper.file` is read without a check.
  const [paper] = media.documents;
  return [
    {
      action: 'openResource',
      drawing: 'open-book',
      name: words('上課', '上课', 'Lesson'),
      payload: lesson?.id,
    },
    {
      action: 'openVideo',
      drawing: 'clapper-board',
      name: words('看動畫', '看动画', 'Film'),
      payload: link(served(filmed[0].film?.cantonese ?? '')),
    },
    { action: 'openCoralCaper', drawing: 'tropical-fish', name: words('餵小魚', '喂小鱼', 'Fish') },
    { action: 'openCapsuleMachine', drawing: 'wrapped-gift', name: words('扭蛋機', '扭蛋机', 'Capsules') },
    {
      action: `openBopBopGame${gameOfToday(now)}`,
      drawing: 'puzzle-piece',
      name: words('今天的遊戲', '今天的游戏', 'Game of the day'),
    },
    { action: 'openEvalTaskList', drawing: 'clipboard', name: words('親子任務', '亲子任务', 'Family tasks') },
    {
      action: 'openEvalTask',
      drawing: 'artist-palette',
      name: words('新任務', '新任务', 'New task'),
      payload: JSON.stringify({ courseId: '503', referenceId: task, resourceName: '' }),
    },
    {
      action: 'openFile',
      drawing: 'page-facing-up',
      name: words('填色紙', '填色纸', 'Colouring page'),
      payload: { fileName: 'plumgrove', filePath: link(served(paper.file)) },
    },
    { action: 'openQRCodeCamera', drawing: 'camera', name: words('掃一掃', '扫一扫', 'Scan') },
    { action: 'openNews', drawing: 'megaphone', name: words('新消息', '新消息', 'News') },
    { action: 'switchUser', drawing: 'busts-in-silhouette', name: words('換人玩', '换人玩', 'My family') },
    { action: 'openTimerSetting', drawing: 'alarm-clock', name: words('休息時間', '休息时间', 'Break time') },
    { action: 'askAuthenToken', drawing: 'waving-hand', name: words('認得我嗎', '认得我吗', 'Who am I?') },
    { action: 'bridge-connected', drawing: 'rainbow', name: words('連線', '连线', 'Connect') },
    { action: 'openPlumGrove', drawing: 'house-with-garden', name: words('回家', '回家', 'Go home') },
  ];
}

/** The challenge station: a playground whose every place is opened by the app around it. */
export function stationPage({ fields, link }: Visit, { world, now }: Means): string {
  const language = languageOf(fields);
  // May find nobody; the heading then shows the name of the app, and the greeting starts with an
  // empty text.
  const child = holderOf(world, fields.access_token);
  const places = placesOf(world, now(), link);
  // The script sends 'bridge-connected' last, after both listeners are in place, so that an answer
  // can't arrive unheard. `hear` expects JSON text and passes over every action but
  // 'postAuthenToken', whose region, language and app version it joins to the child's name.
  // Fifteen places fill three rows of five, or five rows of three when held upright.
  return page({
    title: 'PlumGrove',
    style: `
      body { place-content: center stretch; padding: 2vmin; gap: 2vmin;
        background: radial-gradient(circle at 50% 140%, #b9e7a4 62%, transparent 62.5%), linear-gradient(#8fd4f7, #e4f7ff) }
      h1 { font-size: clamp(18px, 5vmin, 40px); color: #17506f }
      #places { width: 100%; display: grid; gap: 2vmin; justify-items: center;
        grid-template-columns: repeat(5, 1fr) }
      @media (orientation: portrait) { #places { grid-template-columns: repeat(3, 1fr) } }
      .place { min-height: 0; padding: 0; background: none; color: #17506f; border-radius: 20px;
        font-size: clamp(12px, 3vmin, 22px); line-height: 1.2 }
      .place img { width: min(17vmin, 20vw); margin: 0 auto 4px; padding: 1.6vmin; border-radius: 50%; background: #fff;
        box-shadow: 0 1vmin 0 #5fb4df; animation: float 4s ease-in-out infinite alternate }
      .place:nth-child(3n) img { box-shadow: 0 1vmin 0 #f2b84b; animation-delay: -1.3s }
      .place:nth-child(3n+1) img { box-shadow: 0 1vmin 0 #ef8fb4; animation-delay: -2.6s }
      @keyframes float { to { translate: 0 -.8vmin } }
      @media (prefers-reduced-motion) { .place img { animation: none } }`,
    body: `
      <h1 id="hello">${child ? `${child.firstName}!` : 'PlumGrove'}</h1>
      <div id="places">${places
        .map(
          ({ action, drawing, name }) =>
            `<button class="place" id="${action}"><img src="${stickerOf(drawing)}" alt="">${name[language]}</button>`,
        )
        .join('')}</div>`,
    script: `
      for (const { action, payload } of ${JSON.stringify(places)})
        document.getElementById(action).onclick = () => tell({ action, payload });
      const hear = ({ data }) => {
        const { action, payload } = JSON.parse(data);
        if (action !== 'postAuthenToken') return;
        document.getElementById('hello').textContent =
          [${JSON.stringify(child?.firstName ?? '')}, payload.region.toUpperCase(), payload.lang, payload.app_version].join(' · ');
      };
      // Android's web view posts to the document, all others to the window.
      addEventListener('message', hear);
      document.addEventListener('message', hear);
      tell({ action: 'bridge-connected' });`,
  });
}
