import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { htmlPage, tellLinks, WIDE_PICTURES } from '../../../media/viewers/htmlPage';
import { isWebAddress } from '../../../platform/fileTypes';
import { WebPage } from '../../../platform/WebPage';
import { Spinner } from '../../../ui/Spinner';

interface Props {
  /** The text of a notice, or the address of a page. */
  html?: string;
  uri?: string;
  onLink: (url: string) => void;
}
/** The text or the page of a notice; its links lead out of it. */
export function NewsWeb({ html, uri = '', onLink }: Props) {
  const [isLoaded, setLoaded] = useState(false);
  const source = useMemo(() => (html ? { html: htmlPage(html, WIDE_PICTURES) } : { uri }), [html, uri]);
  const staysHere = (url: string): boolean => {
    if (!isLoaded || !isWebAddress(url)) return true;
    onLink(url);
    return false;
  };
  return (
    <View style={styles.fill}>
      <WebPage
        source={source}
        isText
        staysInside={Boolean(html)}
        mediaOnTap
        injectedScript={html && tellLinks}
        onMessage={(text) => html && isWebAddress(text) && onLink(text)}
        onNavigate={staysHere}
        onLoad={() => setLoaded(true)}
        onError={() => setLoaded(true)}
        style={styles.fill}
      />
      {!isLoaded && (
        <View style={styles.loading}>
          <Spinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
