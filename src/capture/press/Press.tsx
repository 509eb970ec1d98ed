import { forwardRef, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { pdfScripts } from '../../media/viewers/pdfPage';
import { WebPage } from '../../platform/WebPage';
import type { WebPageHandle } from '../../platform/WebPage.types';
import { Orders } from './Orders';
import type { Press } from './Press.types';
import frame from './press.html';

/** Makes pictures out of pages, pictures and marks. It works unseen, in a page of its own, alike on every device. */
export const PressView = forwardRef<Press, { withPdf?: boolean }>(function PressView({ withPdf }, ref) {
  const view = useRef<WebPageHandle>(null);
  const [html, setHtml] = useState(withPdf ? '' : frame);
  const [work] = useState(() => new Orders((text) => view.current?.send(text)));
  useEffect(() => work.end, [work]);
  const source = useMemo(() => ({ html }), [html]);
  useEffect(() => {
    if (!withPdf) return;
    const fetch = async () => {
      const scripts = await pdfScripts();
      setHtml(frame.replace('<!-- LIBRARY -->', () => scripts));
    };
    fetch().catch(work.fail);
  }, [withPdf, work]);
  useImperativeHandle(ref, () => work, [work]);
  if (!html) return null;
  return (
    <WebPage
      ref={view}
      source={source}
      onLoad={work.begin}
      onMessage={work.take}
      // The system has ended it, and another page takes its place.
      onError={work.wait}
      style={styles.unseen}
    />
  );
});

const styles = StyleSheet.create({
  // Some systems stop a page that has no size at all.
  unseen: { position: 'absolute', width: 1, height: 1, flex: 0, opacity: 0, pointerEvents: 'none' },
});
