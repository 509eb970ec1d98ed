import { useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import type { App } from '../../app/App';
import { isChildAlone } from '../../app/grownUp';
import { isWebAddress, leadsToFile } from '../../platform/fileTypes';
import { NO_MENU } from '../../platform/pageStart';
import { WebPage } from '../../platform/WebPage';
import { useJump } from '../../ui/ScrollArea';
import { openAnyFile } from '../openAnyFile';
import { FilmFrame, type Framed } from './FilmFrame';
import { htmlPage } from './htmlPage';
import { textAddress } from './textAddress';
import { LEND_FILM, TEXT_SCRIPT } from './textScript';

const LOWEST = 50;
/** Higher than any text; some pages grow with the room that they get. */
const ENDLESS = 100_000;
/** For marked words phones offer a search and other apps: a child alone marks none. */
const UNMARKED = 'main { -webkit-user-select: none; user-select: none; }';

/** What the page says; each time some of it. */
interface Told {
  height?: number;
  frames?: (Omit<Framed, 'url'> & { url: string | null })[];
  /** How far down lies what a link within the text leads to. */
  place?: number;
  url?: string;
  video?: string;
}
interface Props {
  app: App;
  /** As a teacher writes it. Nothing in it runs, and it reaches nothing of the app. */
  html: string;
  /** A link to a page has been tapped; those to files open by themselves. Without this, none leads out of the text. */
  onOpen?: (url: string) => void;
  /** Its first film has been started. With this it doesn't play in the page. */
  onFilm?: (url: string) => void;
  /** How it looks, beyond what all texts have in common. Keep it the same from one drawing to the next. */
  look?: string;
  /** About how high it will be; so what lies below doesn't jump. */
  expected?: number;
}
/** A piece of a web page, as high as it is. */
export function HtmlText({ app, html, onOpen, onFilm, look = '', expected = LOWEST }: Props) {
  const [height, setHeight] = useState(expected);
  const [frames, setFrames] = useState<Framed[]>([]);
  const area = useRef<View>(null);
  const jump = useJump();
  const isAlone = isChildAlone(app);
  const source = useMemo(
    () => ({ html: htmlPage(html, isAlone ? `${look}${UNMARKED}` : look) }),
    [html, look, isAlone],
  );
  const open = (address: string): void => {
    if (leadsToFile(address) && onOpen) openAnyFile(app, address, { isDownload: true });
    else onOpen?.(address);
  };
  const take = (message: string) => {
    const { height: found, frames: framed = [], place, url, video }: Told = JSON.parse(message);
    if (found) {
      setHeight(Math.min(Math.max(found, LOWEST), ENDLESS));
      setFrames(
        framed.flatMap(({ url, ...box }) => {
          const page = textAddress(url);
          return isWebAddress(page) ? { ...box, url: page } : [];
        }),
      );
    }
    if (place !== undefined) jump(area.current, place);
    const address = textAddress(url);
    if (address) open(address);
    if (isWebAddress(video)) onFilm?.(video);
  };
  return (
    <View ref={area} style={{ height }}>
      <WebPage
        source={source}
        isText
        mediaOnTap
        staysInside
        // It would hide that a child's time is over.
        mayFill={!isAlone}
        injectedScript={`${TEXT_SCRIPT}${onFilm ? LEND_FILM : ''}${isAlone ? NO_MENU : ''}`}
        onMessage={take}
        onNavigate={(url) => !isWebAddress(url)}
        style={{ height }}
      />
      {frames.map((frame, place) => (
        <FilmFrame key={`${frame.url} ${place.toString()}`} app={app} frame={frame} />
      ))}
    </View>
  );
}
