import {
  createElement,
  forwardRef,
  type RefObject,
  useEffect,
  useId,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { FrameHistory } from './FrameHistory';
import { isWebAddress } from './fileTypes';
import { inlinePage, isStrict, WRITTEN_PAGE } from './inlinePage.web';
import { isFrom, originOf, type PageSource, type WebPageHandle, type WebPageProps } from './WebPage.types';

const isForeign = (source: PageSource): boolean =>
  'uri' in source && isWebAddress(source.uri) && new URL(source.uri).origin !== location.origin;

/** Where a page comes from decides what it may reach: one of our own address must never read the app's storage. */
function sandboxFor({ source, onNavigate, onMove, staysInside }: WebPageProps): string {
  // Only where links lead out of the page on phones as well may they open a window here.
  const mayLeave = (onNavigate || onMove) && !staysInside;
  const allowed = [isForeign(source) && 'allow-same-origin', mayLeave && 'allow-popups'].filter(Boolean);
  return ['allow-scripts', 'allow-forms', ...allowed].join(' ');
}

/** A frame takes no request of its own making, but a form can be sent into it. */
function postInto(frame: HTMLIFrameElement, uri: string, body: string): void {
  const form = document.createElement('form');
  Object.assign(form, { method: 'post', action: uri, target: frame.name, hidden: true });
  for (const [name, value] of new URLSearchParams(body.replace(/\+/g, '%2B'))) {
    const field = document.createElement('input');
    Object.assign(field, { type: 'hidden', name, value });
    form.append(field);
  }
  document.body.append(form);
  form.submit();
  form.remove();
}

/** Frames don't tell that nothing has come, or only an excuse: so the page is asked for by itself as well. */
async function isThere(uri: string): Promise<boolean> {
  const ask = (mode: RequestMode) => fetch(uri, { method: 'HEAD', mode });
  try {
    const { ok, status } = await ask('cors');
    return ok || status === NOT_FOR_HEAD;
  } catch {
    // Most hosts keep what they answer from other pages, but not that they do.
    return ask('no-cors').then(
      () => true,
      () => false,
    );
  }
}
const NOT_FOR_HEAD = 405;

/** In seconds: a page of which nothing has come by then may not be there at all. */
const COMES = 20;
/** Frames don't tell either that a page has begun to come. But one of another host can't be looked into from then on. */
function useArrival({ source, onShow, onError }: WebPageProps, frame: RefObject<HTMLIFrameElement | null>) {
  const latest = useRef({ onShow, onError });
  latest.current = { onShow, onError };
  const watch = useRef(0);
  const end = () => {
    clearInterval(watch.current);
    watch.current = 0;
  };
  // What a form is sent to may not answer anything else.
  const uri = 'uri' in source && !('method' in source) ? source.uri : undefined;
  useEffect(() => {
    if (!uri) return;
    let seconds = 0;
    const look = async () => {
      seconds++;
      if (isForeign(source) && frame.current?.contentDocument === null) {
        end();
        latest.current.onShow?.();
      } else if (seconds === COMES && !(await isThere(uri)) && watch.current) latest.current.onError?.();
    };
    watch.current = window.setInterval(() => void look(), 1000);
    return end;
  }, [uri]);
  return end;
}

/** A page may refuse to be shown inside another, and then has to be opened by itself. */
export const mayRefuse = true;
/** Whether the app can ask before a page leads out of it. */
export const canAskFirst = false;

export const WebPage = forwardRef<WebPageHandle, WebPageProps>(function WebPage(props, ref) {
  const { source, style, onLoad, onError, onMove, injectedScript, isText, mediaOnTap } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [history] = useState(() => new FrameHistory());
  const text = 'html' in source ? source.html : undefined;
  const inline = useMemo(
    () => (text === undefined ? undefined : inlinePage(text, injectedScript, isText)),
    [text, injectedScript, isText],
  );
  const gone = useRef<string>(undefined);
  const written = useRef<string>(undefined);
  const isStranger = () => Boolean(inline && gone.current === inline.farewell);
  const hear = ({ source: from, origin, data }: MessageEvent) => {
    if (data === inline?.farewell) gone.current = data;
    const isOurs = from === frame.current?.contentWindow && isFrom(source, origin) && !isStranger();
    if (isOurs && typeof data === 'string') props.onMessage?.(data);
  };
  const latest = useRef(hear);
  latest.current = hear;

  useImperativeHandle(ref, () => ({
    send: (text) => {
      const target = 'uri' in source ? originOf(source) : '*';
      if (!isStranger()) frame.current?.contentWindow?.postMessage(text, target);
    },
    reload: () => {
      const shown = frame.current;
      if (!shown?.src) return;
      history.restarted();
      shown.src = `${shown.src}`;
    },
    goBack: () => history.go(-1),
    goForward: () => history.go(1),
  }));
  useEffect(() => {
    const take = (event: MessageEvent) => latest.current(event);
    window.addEventListener('message', take);
    return () => window.removeEventListener('message', take);
  }, []);

  const form = 'method' in source ? source : undefined;
  useEffect(() => {
    if (frame.current && form) postInto(frame.current, form.uri, form.body);
  }, [form?.uri, form?.body]);

  const isWritten = inline !== undefined && isStrict();
  const endWait = useArrival(props, frame);
  const loaded = async () => {
    // Before the form is sent, the frame has loaded nothing.
    if (form && frame.current?.contentDocument) return;
    endWait();
    if (isWritten && written.current !== inline.farewell) {
      written.current = inline.farewell;
      return frame.current?.contentWindow?.postMessage(inline.html, '*');
    }
    if (isStranger()) return;
    const moved = history.loaded();
    onMove?.(moved);
    const isFirst = 'uri' in source && !form && !moved.canGoBack;
    if (onError && isFirst && !(await isThere(source.uri))) onError();
    else onLoad?.();
  };

  return (
    <View style={[styles.frame, style]}>
      {createElement('iframe', {
        key: isWritten ? inline.farewell : undefined,
        ref: frame,
        title: 'page',
        name: `page-${useId()}`,
        src: isWritten ? WRITTEN_PAGE : 'uri' in source && !form ? source.uri : undefined,
        srcDoc: isWritten ? undefined : inline?.html,
        sandbox: sandboxFor(props),
        allow: `${mediaOnTap ? '' : 'autoplay; '}fullscreen; encrypted-media`,
        referrerPolicy: props.shownBy ? 'strict-origin' : 'no-referrer',
        style: { border: 0, width: '100%', height: '100%' },
        onLoad: loaded,
      })}
    </View>
  );
});

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
