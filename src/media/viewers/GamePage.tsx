import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { type GameViewParams, gamePage } from '../../app/gamePage';
import { tellChange } from '../../app/standing';
import { leadsToFile } from '../../platform/fileTypes';
import type { PageSource, WebPageProps } from '../../platform/WebPage.types';
import { colors } from '../../ui/theme';
import { openAnyFile } from '../openAnyFile';
import { AwaitedPage, type PageProgress } from './AwaitedPage';

interface Props extends Pick<WebPageProps, 'injectedScript' | 'onNavigate'> {
  app: App;
  game: GameViewParams;
  /** The game says that it is over. */
  onClose: () => void;
}
/** A web game on black; whoever opens it gives it another `key` for another game. */
export function GamePage({ app, game, onClose, onNavigate, injectedScript }: Props) {
  const [tries, setTries] = useState(0);
  const [page, setPage] = useState<PageSource | 'missing'>();
  const [progress, setProgress] = useState<PageProgress>('busy');
  // The page itself tells the cloud what was won there.
  useEffect(() => () => tellChange('lessons'), []);
  useEffect(() => {
    let isWanted = true;
    void gamePage(app, game).then((found) => isWanted && setPage(found ?? 'missing'));
    return () => {
      isWanted = false;
    };
  }, [app, tries]);
  const retry = () => {
    setPage(undefined);
    setTries(tries + 1);
  };
  const mayGo = (url: string): boolean => {
    // An empty page after the game is its way to say goodbye.
    const isOver = progress === 'done' && url === 'about:blank';
    if (isOver) onClose();
    else if (leadsToFile(url)) openAnyFile(app, url);
    else return onNavigate?.(url) ?? true;
    return false;
  };
  return (
    <View style={styles.stage}>
      <AwaitedPage
        key={tries}
        app={app}
        source={page === 'missing' ? undefined : page}
        isMissing={page === 'missing'}
        isWhole
        isGame
        staysInside
        injectedScript={injectedScript}
        onProgress={setProgress}
        onRetry={retry}
        onNavigate={mayGo}
      />
    </View>
  );
}
const styles = StyleSheet.create({
  stage: { flex: 1, alignSelf: 'stretch', backgroundColor: colors.black },
});
