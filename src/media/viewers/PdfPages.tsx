import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { files } from '../../platform/files';
import { WebPage } from '../../platform/WebPage';
import type { WebPageHandle } from '../../platform/WebPage.types';
import { RoundButton } from '../../ui/RoundButton';
import { Spinner } from '../../ui/Spinner';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { pdfPage } from './pdfPage';

/** Where the reader is. */
export interface Reading {
  page: number;
  numberOfPages: number;
}
interface Props {
  /** A path or an address; nothing while it is still being fetched. */
  file?: string;
  reading: Reading;
  onRead: (reading: Reading) => void;
  onLink?: (url: string) => void;
}
/** The pages of a PDF file one below the other, and a label that counts them. */
export function PdfPages({ file, reading: { page, numberOfPages }, ...events }: Props) {
  const [tries, setTries] = useState(0);
  // It comes while the document is still on its way.
  useEffect(() => void pdfPage().catch(() => undefined), []);
  return (
    <View style={styles.ground}>
      {file && (
        <Pages
          key={`${tries} ${file}`}
          file={file}
          start={page}
          {...events}
          onRetry={() => setTries(tries + 1)}
        />
      )}
      <View style={styles.counter}>
        <Txt bold kind="small">{`${page}/${numberOfPages}`}</Txt>
      </View>
    </View>
  );
}

interface PagesProps extends Omit<Props, 'file' | 'reading'> {
  file: string;
  start: number;
  onRetry: () => void;
}
function Pages({ file, start, onRead, onLink, onRetry }: PagesProps) {
  const view = useRef<WebPageHandle>(null);
  const [html, setHtml] = useState('');
  const [phase, setPhase] = useState<'opening' | 'open' | 'broken'>('opening');
  const fail = () => setPhase('broken');
  useEffect(() => void pdfPage().then(setHtml, fail), []);
  const source = useMemo(() => ({ html }), [html]);

  const hand = () =>
    files.base64(file).then((data) => view.current?.send(JSON.stringify({ data, start })), fail);
  const take = (message: string) => {
    const { link, isBroken, ...reading } = JSON.parse(message);
    if (link) return onLink?.(link);
    if (isBroken) return fail();
    setPhase('open');
    onRead(reading);
  };
  return (
    <>
      {html && (
        <WebPage
          ref={view}
          source={source}
          onLoad={hand}
          onMessage={take}
          onError={fail}
          style={styles.pages}
        />
      )}
      {phase !== 'open' && (
        <View style={styles.middle}>
          {phase === 'opening' ? (
            <Spinner />
          ) : (
            <RoundButton
              icon="retry"
              label="↻"
              size={64}
              color={colors.white}
              fill={colors.green}
              onPress={onRetry}
            />
          )}
        </View>
      )}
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
