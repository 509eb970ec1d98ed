/*
 * Draws the pictures of the magazine: scenes of articles, covers, strips of badges and single
 * badges. Each function looks up an id and returns SVG, or undefined when there is no such article
 * or cover, so that the caller can say it was not found. Nothing is kept between calls.
 */
import type { Language } from '../../deployment/types';
import { draw } from '../making/drawings';
import { box, circle, faded, moved } from '../making/shapes';
import { pictureView, svg } from '../making/stage';
import { articles } from '../world/magazine/articles';
import { covers } from '../world/magazine/covers';
import { caption } from './papers/text';
import { sceneAt } from './scene';

const withId = <One extends { id: string }>(all: One[], id: string) => all.find((one) => one.id === id);

export const articlePicture = (id: string): string | undefined => {
  const article = withId(articles, id);
  return article && svg(pictureView, sceneAt(article.scene));
};

/** Its name stands on the picture, as on every magazine. */
export function coverPicture(id: string, language: Language): string | undefined {
  const cover = withId(covers, id);
  if (!cover) return undefined;
  // The name is set 770 wide inside a white box of 800, which covers y 470 to 600. The scene is
  // moved up by 100 so that less of it is hidden behind the box.
  const name = caption(cover.name[language], 600, 532, 770, { language, size: 62, colour: '#2b2b33' });
  return svg(pictureView, moved(0, -100, sceneAt(cover.scene)) + box(200, 470, 800, 130, '#ffffff') + name);
}

const grounds = ['#cfe6f7', '#d5edc8', '#ffe6bf', '#cdebea'];

/** A long strip with what its articles are about. */
export function bannerPicture(id: string): string | undefined {
  const cover = withId(covers, id);
  if (!cover) return undefined;
  // An article belongs to a cover when its place begins with the same character as the cover's id.
  const badges = articles.filter(({ place }) => place[0] === id[0]).map(({ badge }) => badge);
  // Fills seven spots by starting again from the first badge: three badges give 0, 1, 2, 0, 1, 2,
  // 0. Spots 150 apart, from x 100 to 1000, fit the width of 1200.
  const spots = Array.from({ length: 7 }, (_, place) => badges[place % badges.length]);
  return svg(
    { box: '0 0 1200 150', width: 1200, height: 150 },
    box(0, 0, 1200, 150, grounds[covers.indexOf(cover) % grounds.length]) +
      faded(0.5, circle(260, 330, 260, '#ffffff') + circle(820, 380, 300, '#ffffff')) +
      spots
        .map((badge, place) => draw(badge, 100 + place * 150, 76, 88, { turn: place % 2 ? 8 : -8 }))
        .join(''),
  );
}

/** In colours once it is won. */
export function badgePicture(id: string, isWon: boolean): string | undefined {
  const article = withId(articles, id);
  if (!article) return undefined;
  const drawing = draw(article.badge, 100, 100, 124);
  // Without saturation and at 35 percent opacity, a badge that is not won keeps its shape but none
  // of its colours.
  const grey = '<filter id="grey"><feColorMatrix type="saturate" values="0"/></filter>';
  return svg(
    { box: '0 0 200 200', width: 300, height: 300 },
    box(0, 0, 200, 200, isWon ? '#fff3da' : '#f0f0f3') +
      (isWon ? drawing : `${grey}<g filter="url(#grey)" opacity="0.35">${drawing}</g>`),
  );
}
