import { forwardRef, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebPage } from '../../platform/WebPage';
import type { WebPageHandle } from '../../platform/WebPage.types';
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
interface PagePicture {
  picture: string;
  width: number;
  height: number;
}
export interface Press {
  /** Takes a PDF file in Base64, and says how many pages it has. */
  open(data: string): Promise<number>;
  /** A page of it, the first being 1, so many pixels wide. */
  page(place: number, width: number): Promise<PagePicture>;
  /** The finished picture as a data address. */
  print(sheet: Print): Promise<string>;
}
interface Waiting {
  done: (answer: never) => void;
  fail: (error: Error) => void;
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
      const { pdfScripts } = await import('../../media/viewers/pdfPage');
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
      onError={work.fail}
      style={styles.unseen}
    />
  );
});

class Orders implements Press {
  private readonly waiting = new Map<number, Waiting>();
  /** What was ordered before the page was there. */
  private early: string[] | undefined = [];
  private count = 0;

  constructor(private readonly send: (text: string) => void) {}

  open = (data: string): Promise<number> => this.order('open', { data });
  page = (place: number, width: number): Promise<PagePicture> => this.order('page', { place, width });
  print = (sheet: Print): Promise<string> => this.order('print', sheet);

  begin = (): void => {
    const early = this.early ?? [];
    this.early = undefined;
    for (const text of early) this.send(text);
  };
  take = (text: string): void => {
    const { id, done, hasFailed } = JSON.parse(text);
    const waiting = this.waiting.get(id);
    this.waiting.delete(id);
    if (hasFailed) waiting?.fail(new Error('no picture'));
    else waiting?.done(done as never);
  };
  fail = (): void => {
    for (const { fail } of this.waiting.values()) fail(new Error('no press'));
    this.waiting.clear();
  };

  private order<Answer>(order: keyof Press, what: object): Promise<Answer> {
    const id = ++this.count;
    const text = JSON.stringify({ id, order, ...what });
    return new Promise<Answer>((done, fail) => {
      this.waiting.set(id, { done, fail });
      if (this.early) this.early.push(text);
      else this.send(text);
    });
  }
}

const styles = StyleSheet.create({
  // Some systems stop a page that has no size at all.
  unseen: { position: 'absolute', width: 1, height: 1, flex: 0, opacity: 0, pointerEvents: 'none' },
});
