/*
 * Shows the text of a notice, its web page, or both one below the other, and passes tapped links
 * to the caller. The text scrolls by itself; the page runs in a PageArea whose navigation is
 * checked first.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { App } from '../../../app/App';
import { HtmlText } from '../../../media/viewers/HtmlText';
import { PageArea, type PageProgress } from '../../../media/viewers/PageArea';
import { isWebAddress } from '../../../platform/fileTypes';
import { ScrollArea } from '../../../ui/ScrollArea';
import { space } from '../../../ui/theme';

const WIDE_PICTURES = 'img { display: block; width: 100%; }';

interface Props {
  app: App;
  text?: string;
  /** The address of a page. */
  page?: string;
  onLink: (url: string) => void;
}
/** What a notice says. Links lead out of it. */
export const NewsContent = ({ app, text, page, onLink }: Props) => (
  <>
    {text ? (
      <ScrollArea style={styles.fill} contentContainerStyle={styles.text}>
        <HtmlText app={app} html={text} look={WIDE_PICTURES} onOpen={onLink} />
      </ScrollArea>
    ) : null}
    {page ? <NewsPage app={app} page={page} onLink={onLink} /> : null}
  </>
);

function NewsPage({ app, page, onLink }: Required<Omit<Props, 'text'>>) {
  const [progress, setProgress] = useState<PageProgress>('busy');
  // Until the page is 'done', every address is let through, as loading may itself lead through
  // several. After that a web address goes to onLink and the frame stays where it is; other
  // addresses are still left to the frame.
  const staysHere = (url: string): boolean => {
    if (progress !== 'done' || !isWebAddress(url)) return true;
    onLink(url);
    return false;
  };
  return <PageArea app={app} uri={page} onProgress={setProgress} onNavigate={staysHere} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, text: { padding: space.m } });
