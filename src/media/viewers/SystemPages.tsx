/*
 * Shows a fetched document by loading it straight into a web view, with a download ring until
 * `file` is set. Links in the document go to onLink instead of loading there. After an error a
 * notice with a retry button takes the place of the view.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import { textOf } from '../../app/pack';
import { isWebAddress } from '../../platform/fileTypes';
import { WebPage } from '../../platform/WebPage';
import type { WebPageProps } from '../../platform/WebPage.types';
import { NotArrived } from '../../ui/list/NotArrived';
import { colors } from '../../ui/theme';
import { DownloadRing } from '../download/DownloadRing';
import { viewerTexts } from './texts';
import { useSource } from './useSource';

interface Props extends Pick<WebPageProps, 'staysInside'> {
  language: Language;
  /** Nothing while it is still being fetched. */
  file?: string;
  /** How much of it has come, from 0 to 100. */
  percent: number;
  onLink: (url: string) => void;
  onRetry: () => void;
}
/** A document that the system itself draws, as `documents.draws` tells. */
export const SystemPages = ({ file, percent, ...props }: Props) => (
  <View style={styles.fill}>
    {file ? <Pages key={file} file={file} {...props} /> : <DownloadRing percent={percent} />}
  </View>
);

function Pages({ language, file, staysInside, onLink, onRetry }: Omit<Props, 'percent'> & { file: string }) {
  // Nothing here sets it back. The notice goes when `file` changes or is empty for a while, since
  // Pages is then mounted anew.
  const [isBroken, setBroken] = useState(false);
  const uri = useSource(file);
  // Stays the same object while uri does, so a new drawing doesn't hand the view a new source;
  // without a uri nothing is drawn.
  const source = useMemo(() => uri && { uri }, [uri]);
  // Tells whether the view may go there itself. The document's own address may, even if it is on
  // the web; another web address goes to onLink and gives false.
  const stay = (url: string): boolean => {
    const isLink = isWebAddress(url) && url !== file;
    if (isLink) onLink(url);
    return !isLink;
  };
  if (isBroken)
    return (
      <NotArrived
        text={textOf(viewerTexts, language, 'noDocument')}
        retry={textOf(viewerTexts, language, 'retry')}
        onRetry={onRetry}
      />
    );
  return (
    source && (
      <WebPage
        source={source}
        staysInside={staysInside}
        onNavigate={stay}
        onError={() => setBroken(true)}
        style={styles.fill}
      />
    )
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: colors.white } });
