import type { Language } from '../../deployment/types';
import type { Visit } from '../http';
import type { Text } from '../making/words';
import type { Resource } from '../world/types';
import { page } from './page';

const invitation: Text = {
  zh: '登入後就可以和我們一起看！',
  cn: '登录后就可以和我们一起看！',
  english: 'Sign in and watch it with us!',
};
const signIn: Text = { zh: '登入', cn: '登录', english: 'Login' };
const notNow: Text = { zh: '下次再看', cn: '下次再看', english: 'Not now' };

/** What a link to a resource shows to whoever isn't signed in yet. */
export const promotionPage = (
  { name, description, picture }: Resource,
  language: Language,
  link: Visit['link'],
): string =>
  page({
    title: name[language],
    // All of it is in sight on the square that a phone has for it.
    style: `
      body { padding: 16px; gap: 10px; font-size: 16px; line-height: 1.5 }
      img { max-height: 28vh }
      .about { display: -webkit-box; -webkit-box-orient: vertical; -webkit-line-clamp: 2; overflow: hidden }`,
    body: `
      <img src="${link(picture)}" alt="">
      <h1>${name[language]}</h1>
      <p class="about">${description[language]}</p>
      <p>${invitation[language]}</p>
      <div class="row">
        <button onclick="tell({ action: 'go_login' })">${signIn[language]}</button>
        <button class="quiet" onclick="tell({ action: 'close' })">${notNow[language]}</button>
      </div>`,
  });
