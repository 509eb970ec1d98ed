/*
 * Turns the pieces of an article into one HTML page and shows it with styles that suit the screen.
 * Links go to onOpen; films are handed to onFilm on Android alone.
 */
import { useMemo } from 'react';
import type { ArticleItemRecord } from '../../api/records';
import type { App } from '../../app/App';
import { HtmlText } from '../../media/viewers/HtmlText';
import { device } from '../../platform/device';
import { isTabvane } from '../../platform/tabvane';
import { useShape } from '../../ui/shape';
import { articlePage, articleStyles } from './articlePage';

/** Hardly any is shorter. */
const EXPECTED = 800;

interface Props {
  app: App;
  items: ArticleItemRecord[];
  onOpen: (url: string) => void;
  onFilm: (url: string) => void;
}
/** The article itself, as its editors have put it together. */
export function ArticleBody({ app, items, onOpen, onFilm }: Props) {
  // Built anew only when the items change. The look is kept apart, so turning the device changes
  // the styles without rebuilding the page.
  const html = useMemo(() => articlePage(items), [items]);
  const look = articleStyles({ isLow: useShape() === 'phoneAcross', isLarge: isTabvane() });
  return (
    <HtmlText
      app={app}
      html={html}
      look={look}
      expected={EXPECTED}
      onOpen={onOpen}
      onFilm={device.os === 'android' ? onFilm : undefined}
    />
  );
}
