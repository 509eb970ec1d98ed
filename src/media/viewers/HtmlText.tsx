import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { isWebAddress } from '../../platform/fileTypes';
import { WebPage } from '../../platform/WebPage';
import { htmlPage } from './htmlPage';

/** The page says how high it is, also once its pictures have come, and which link is tapped; and it stays where it is. */
const TELL = `
  function tell(what) { (window.ReactNativeWebView || parent).postMessage(JSON.stringify(what), '*'); }
  document.addEventListener('click', function (event) {
    var link = event.target.closest('a, area');
    if (!link) return;
    event.preventDefault();
    tell({ url: link.href });
  });
  new ResizeObserver(function () {
    tell({ height: Math.ceil(document.body.getBoundingClientRect().height) });
  }).observe(document.body);
  true;`;
/** With it the page's height counts the margins of what stands in it. */
const STYLE = 'body { display: flow-root; } main { padding: 0; }';
/** On Android the first film of a page plays in the app's own player. */
const LEND_FILM = `
  var film = document.querySelector('video');
  if (film) film.addEventListener('play', function () {
    film.pause();
    tell({ video: film.currentSrc });
  });`;
const LOWEST = 50;
const HIGHEST = 6000;

interface Props {
  /** As a teacher writes it. Nothing in it runs, and it reaches nothing of the app. */
  html: string;
  /** A link to a page has been tapped. Without this, links lead nowhere. */
  onOpen?: (url: string) => void;
  /** Its first film has been started. With this it doesn't play in the page. */
  onFilm?: (url: string) => void;
  /** How it looks, beyond what all texts have in common. Keep it the same from one drawing to the next. */
  look?: string;
  /** About how high it will be; so what lies below doesn't jump. */
  expected?: number;
}
/** A piece of a web page, as high as it is. */
export function HtmlText({ html, onOpen, onFilm, look = '', expected = LOWEST }: Props) {
  const [height, setHeight] = useState(expected);
  const source = useMemo(() => ({ html: htmlPage(html, STYLE + look) }), [html, look]);
  const take = (message: string) => {
    const { height: found, url, video } = JSON.parse(message);
    if (found) setHeight(Math.min(Math.max(found, LOWEST), HIGHEST));
    if (isWebAddress(url)) onOpen?.(url);
    if (isWebAddress(video)) onFilm?.(video);
  };
  return (
    <View style={{ height }}>
      <WebPage
        source={source}
        isText
        mediaOnTap
        staysInside
        injectedScript={onFilm ? TELL + LEND_FILM : TELL}
        onMessage={take}
        onNavigate={(url) => !isWebAddress(url)}
        style={{ height }}
      />
    </View>
  );
}
