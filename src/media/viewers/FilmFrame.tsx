import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { App } from '../../app/App';
import { isWebAddress } from '../../platform/fileTypes';
import { colors } from '../../ui/theme';
import { PageArea, type PageProgress } from './PageArea';

/** The place of a frame in a text, and the page that belongs there. */
export interface Framed extends Pick<ViewStyle, 'left' | 'top' | 'width' | 'height' | 'borderRadius'> {
  url: string;
}
interface Props {
  app: App;
  frame: Framed;
}
/** What another host shows in a text, mostly a film. It lies over the text, reaches nothing of it and leads nowhere. */
export function FilmFrame({ app, frame: { url, ...place } }: Props) {
  const [progress, setProgress] = useState<PageProgress>('busy');
  const { region, productSites } = app.state;
  return (
    <View style={[styles.frame, place]}>
      <PageArea
        app={app}
        uri={url}
        isSmall
        staysInside
        isClosed
        shownBy={productSites[region]}
        onProgress={setProgress}
        onNavigate={(to) => progress !== 'done' || !isWebAddress(to)}
      />
    </View>
  );
}
const styles = StyleSheet.create({
  frame: { position: 'absolute', overflow: 'hidden', backgroundColor: colors.black },
});
