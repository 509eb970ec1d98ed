import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import { textOf } from '../../app/pack';
import { files } from '../../platform/files';
import type { Content } from '../../platform/files.types';
import { isWebAddress } from '../../platform/fileTypes';
import { WebPage } from '../../platform/WebPage';
import type { WebPageHandle } from '../../platform/WebPage.types';
import { RoundButton } from '../../ui/RoundButton';
import { Spinner } from '../../ui/Spinner';
import { useSecondTry } from '../../ui/secondTry';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { DownloadRing } from '../download/DownloadRing';
import { pdfPage } from './pdfPage';
import { type ViewerText, viewerTexts } from './texts';

/** Where the reader is; there are no pages before the document is open. */
export interface Reading {
  page: number;
  numberOfPages: number;
}
interface Props {
  language: Language;
  /** A path or an address; nothing while it is still being fetched. */
  file?: string;
  /** How much of it has come, from 0 to 100. */
  percent: number;
  reading: Reading;
  /** Its pages turn like those of a picture book; others lie one below the other. */
  isBook?: boolean;
  onRead: (reading: Reading) => void;
  onLink?: (url: string) => void;
  /** Only a glance at it: nobody turns its pages. */
  isGlance?: boolean;
  /** The document can't be read; it should be fetched anew. */
  onRetry: () => void;
}
/** The pages of a PDF file, and a label that counts them. */
export function PdfPages({ file, percent, reading: { page, numberOfPages }, isGlance, ...props }: Props) {
  // It comes while the document is still on its way.
  useEffect(() => void pdfPage().catch(() => undefined), []);
  return (
    <View style={styles.ground}>
      {file ? <Pages key={file} file={file} start={page} {...props} /> : <DownloadRing percent={percent} />}
      {!isGlance && numberOfPages > 0 && (
        <View style={styles.counter}>
          <Txt bold kind="small">{`${page}/${numberOfPages}`}</Txt>
        </View>
      )}
    </View>
  );
}

interface PagesProps extends Omit<Props, 'file' | 'percent' | 'reading' | 'isGlance'> {
  file: string;
  start: number;
}
function Pages({ language, file, start, isBook, onRead, onLink, onRetry }: PagesProps) {
  const view = useRef<WebPageHandle>(null);
  const content = useRef<Content>(undefined);
  const [html, setHtml] = useState('');
  const [isOpen, setOpen] = useState(false);
  const [trouble, setTrouble] = useState<ViewerText>();
  const miss = () => setTrouble('noDocument');
  useEffect(() => void pdfPage().then(setHtml, miss), []);
  const source = useMemo(() => ({ html }), [html]);

  const tell = (word: object) => view.current?.send(JSON.stringify(word));
  const begin = async () => {
    content.current = await files.open(file);
    tell({ size: content.current.size, start, isBook });
  };
  const take = (message: string) => {
    const { begin, end, link, isBroken, ...reading } = JSON.parse(message);
    if (end) return void content.current?.piece(begin, end).then((piece) => tell({ begin, piece }), miss);
    if (link) return onLink?.(link);
    // What couldn't be fetched may be anything.
    if (isBroken) return isWebAddress(file) ? miss() : setTrouble('unreadable');
    setOpen(true);
    onRead(reading);
  };
  useSecondTry(trouble === 'noDocument' ? onRetry : undefined);
  const retry = () => {
    if (trouble !== 'putAway') return onRetry();
    setOpen(false);
    setTrouble(undefined);
  };
  return (
    <>
      {html && !trouble && (
        <WebPage
          ref={view}
          source={source}
          onLoad={() => void begin().catch(miss)}
          onMessage={take}
          // The system has ended it, and might do so again and again if it came back by itself.
          onError={() => setTrouble('putAway')}
          style={styles.pages}
        />
      )}
      {!(isOpen && !trouble) && (
        <View style={styles.middle}>
          {trouble ? (
            <Trouble
              what={textOf(viewerTexts, language, trouble)}
              retry={textOf(viewerTexts, language, 'retry')}
              onRetry={retry}
            />
          ) : (
            <Spinner />
          )}
        </View>
      )}
    </>
  );
}

function Trouble({ what, retry, onRetry }: { what: string; retry: string; onRetry: () => void }) {
  return (
    <>
      <Txt center>{what}</Txt>
      <RoundButton
        icon="retry"
        label={retry}
        size={64}
        color={colors.white}
        fill={colors.greenDark}
        onPress={onRetry}
      />
    </>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.white },
  pages: { flex: 1 },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    padding: space.xl,
    backgroundColor: colors.white,
  },
  counter: {
    position: 'absolute',
    top: 15,
    left: 15,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    borderRadius: radius.m,
    backgroundColor: 'rgba(255,255,255,0.8)',
    pointerEvents: 'none',
  },
});
