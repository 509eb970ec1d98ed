import type { Visit } from '../http';
import { filmed, served } from '../world/media';
import { page } from './page';

/** What a host of films offers for other pages: it plays there, and would like to lead to more. */
export function filmPage(name: string, { link }: Visit): string | undefined {
  const topic = filmed.find(({ slug }) => slug === name);
  if (!topic?.film) return undefined;
  return page({
    title: topic.name.english,
    style: `
      body { display: block; height: 100vh; padding: 0; background: #000 }
      video { width: 100%; height: 100% }
      a { position: absolute; left: 12px; top: 6px; color: #fff; text-shadow: 0 0 4px #000 }`,
    body: `
      <video controls playsinline preload="metadata" poster="${link(served(topic.picture))}" src="${link(served(topic.film.cantonese))}"></video>
      <a href="${link('/pages/health/english')}" target="_blank">${topic.name.english}</a>`,
  });
}
