import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { type GameViewParams, gamePage } from '../../app/gamePage';
import { tellChange } from '../../app/standing';
import { say } from '../../app/talk';
import { commonTexts } from '../../app/texts/common';
import { useGiveUp } from '../../app/useGiveUp';
import { WebPage } from '../../platform/WebPage';
import type { PageSource, WebPageProps } from '../../platform/WebPage.types';
import { NotArrived } from '../../ui/list/NotArrived';
import { Spinner } from '../../ui/Spinner';
import { colors } from '../../ui/theme';

interface Props {
  app: App;
  game: GameViewParams;
  /** The game says that it is over. */
  onClose: () => void;
  /** What else the page is allowed, or told. */
  page?: Pick<WebPageProps, 'injectedScript' | 'mediaOnTap' | 'onNavigate'>;
}
/** A web game on black; whoever opens it gives it another `key` for another game. */
export function GamePage({ app, game, onClose, page: more }: Props) {
  const [tries, count] = useState(0);
  const [page, setPage] = useState<PageSource>();
  const [stage, setStage] = useState<'coming' | 'there' | 'failed'>('coming');
  useEffect(() => {
    let isWanted = true;
    void gamePage(app, game).then((found) => {
      if (!isWanted) return;
      setPage(found);
      if (!found) setStage('failed');
    });
    return () => {
      isWanted = false;
    };
  }, [app, tries]);
  // The page itself tells the cloud what was won there.
  useEffect(() => () => tellChange('lessons'), []);
  useGiveUp(stage === 'coming', () => setStage('failed'));
  const retry = () => {
    setPage(undefined);
    setStage('coming');
    count(tries + 1);
  };
  return (
    <View style={styles.stage}>
      {page && stage !== 'failed' && (
        <WebPage
          source={page}
          mediaOnTap
          staysInside
          {...more}
          onLoad={() => setStage('there')}
          onError={() => setStage('failed')}
          // An empty page after the game is its way to say goodbye.
          onNavigate={(url) => {
            const isOver = stage === 'there' && url === 'about:blank';
            if (isOver) onClose();
            return !isOver && (more?.onNavigate?.(url) ?? true);
          }}
          style={styles.page}
        />
      )}
      {stage === 'coming' && (
        <View pointerEvents="none" style={styles.cover}>
          <Spinner />
        </View>
      )}
      {stage === 'failed' && (
        <View style={[styles.cover, styles.trouble]}>
          <NotArrived
            text={say(app, commonTexts, 'getDataFailure')}
            retry={say(app, commonTexts, 'retry')}
            onRetry={retry}
          />
        </View>
      )}
    </View>
  );
}
const styles = StyleSheet.create({
  stage: { flex: 1, alignSelf: 'stretch', backgroundColor: colors.black },
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  trouble: { backgroundColor: colors.ground },
});
