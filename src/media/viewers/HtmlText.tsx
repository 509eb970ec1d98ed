import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { WebPage } from '../../platform/WebPage';
import { htmlPage } from './htmlPage';

/** The page says how high it is, also once its pictures have come; and it stays where it is. */
const TELL_HEIGHT = `
  document.addEventListener('click', function (event) {
    if (event.target.closest('a[href]')) event.preventDefault();
  });
  new ResizeObserver(function () {
    var height = Math.ceil(document.querySelector('main').getBoundingClientRect().height);
    (window.ReactNativeWebView || parent).postMessage(JSON.stringify({ height: height }), '*');
  }).observe(document.querySelector('main'));
  true;`;
const LOWEST = 50;
const HIGHEST = 6000;

function told(message: string): { height?: unknown; url?: unknown } {
  try {
    return JSON.parse(message) ?? {};
  } catch {
    return {};
  }
}

interface Props {
  /** As a teacher writes it. It stands in a frame that can't reach anything of the app. */
  html: string;
  /** The text itself wants to open a page. */
  onOpen?: (url: string) => void;
}
/** A piece of a web page, as high as it is. Its links lead nowhere. */
export function HtmlText({ html, onOpen }: Props) {
  const [height, setHeight] = useState(LOWEST);
  const source = useMemo(() => ({ html: htmlPage(html) }), [html]);
  const take = (message: string) => {
    const { height: found, url } = told(message);
    if (Number(found) > 0) setHeight(Math.min(Math.max(Number(found), LOWEST), HIGHEST));
    if (typeof url === 'string') onOpen?.(url);
  };
  return (
    <View style={{ height }}>
      <WebPage
        source={source}
        mediaOnTap
        staysInside
        injectedScript={TELL_HEIGHT}
        onMessage={take}
        onNavigate={(url) => !/^https?:/i.test(url)}
        style={{ height }}
      />
    </View>
  );
}
