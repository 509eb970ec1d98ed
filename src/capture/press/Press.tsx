import { forwardRef, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { pdfScripts } from '../../media/viewers/pdfPage';
import type { Content } from '../../platform/files.types';
import { WebPage } from '../../platform/WebPage';
import type { WebPageHandle } from '../../platform/WebPage.types';
import { Orders } from './Orders';
import frame from './press.html';

/** How it is turned, mirrored, made larger and moved, as canvases know it. */
export type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number];
interface PictureLayer {
  matrix: Matrix;
  /** In the letters of a data address. */
  picture: string;
  box: [x: number, y: number, width: number, height: number];
  isBlurred?: boolean;
}
interface MarkLayer {
  matrix: Matrix;
  path: string;
  fill: string;
  stroke: string;
  line: number;
}
/** Centred on the point that the matrix leads to. */
interface WordLayer {
  matrix: Matrix;
  words: string;
  size: number;
  fill: string;
}
export type Layer = PictureLayer | MarkLayer | WordLayer;
export interface Print {
  width: number;
  height: number;
  type: 'image/png' | 'image/jpeg';
  layers: Layer[];
}
export interface PagePicture {
  picture: string;
  width: number;
  height: number;
}
export interface Press {
  /** Takes a PDF file, and says how many pages it has. */
  open(file: Content): Promise<number>;
  /** A page of it, the first being 1, so many pixels wide. */
  page(place: number, width: number): Promise<PagePicture>;
  /** The finished picture as a data address. */
  print(sheet: Print): Promise<string>;
}
/** Makes pictures out of pages, pictures and marks. It works unseen, in a page of its own, alike on every device. */
export const PressView = forwardRef<Press, { withPdf?: boolean }>(function PressView({ withPdf }, ref) {
  const view = useRef<WebPageHandle>(null);
  const [html, setHtml] = useState(withPdf ? '' : frame);
  const [work] = useState(() => new Orders((text) => view.current?.send(text)));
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
