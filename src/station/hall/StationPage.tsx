import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { waits } from '../../app/waits';
import { LongWait } from '../../media/viewers/LongWait';
import { WebPage } from '../../platform/WebPage';
import type { WebPageHandle } from '../../platform/WebPage.types';
import { Button } from '../../ui/Button';
import { EmptyState } from '../../ui/EmptyState';
import { pictures } from '../../ui/pictures';
import { Spinner } from '../../ui/Spinner';
import { useSecondTry } from '../../ui/secondTry';
import { colors, space } from '../../ui/theme';
import { stationAddress } from './messages';
import { stationTexts } from './texts';

interface Props {
  app: App;
  isConnected: boolean;
  /** `answer` reaches the station's own page, and no other. */
  onMessage: (text: string, answer: (text: string) => void) => void;
  /** It is no longer there. */
  onLost: () => void;
  onLeave: () => void;
}
/** The page of the station. One that doesn't say that it is there leaves the family a way out. */
export function StationPage({ app, isConnected, onMessage, onLost, onLeave }: Props) {
  const page = useRef<WebPageHandle>(null);
  const [tries, setTries] = useState(0);
  const [isSilent, setSilent] = useState(false);
  const [isSeen, setSeen] = useState(false);
  const [source] = useState(() => ({ uri: stationAddress(app) }));
  useEffect(() => {
    const timer = setTimeout(() => setSilent(true), waits.stationConnects);
    return () => clearTimeout(timer);
  }, [tries]);
  const retry = () => {
    setSilent(false);
    setSeen(false);
    setTries(tries + 1);
  };
  const lose = () => {
    onLost();
    // To save memory the system ends pages: one that was there comes back.
    if (isConnected) return retry();
    setSilent(true);
    setSeen(false);
  };
  useSecondTry(!isConnected && isSilent && !isSeen ? retry : undefined);
  const leave = <Button kind="plain" icon="exit" title={say(app, stationTexts, 'leave')} onPress={onLeave} />;
  const waiting = () => {
    if (!isSilent)
      return (
        <View style={styles.cover}>
          <Spinner />
        </View>
      );
    if (isSeen)
      return (
        <LongWait app={app} onRetry={retry}>
          {leave}
        </LongWait>
      );
    return (
      <View style={[styles.cover, styles.trouble]}>
        <EmptyState text={say(app, stationTexts, 'noStation')} picture={pictures.offline as number}>
          <View style={styles.buttons}>
            <Button icon="retry" title={say(app, stationTexts, 'retry')} onPress={retry} />
            {leave}
          </View>
        </EmptyState>
      </View>
    );
  };
  return (
    <View style={styles.fill}>
      <WebPage
        key={tries}
        ref={page}
        source={source}
        mediaOnTap
        staysInside
        // Once it is there the station never leads anywhere else.
        onNavigate={() => !isConnected}
        onMessage={(text) => onMessage(text, (answer) => page.current?.send(answer))}
        onShow={() => setSeen(true)}
        onError={lose}
        style={styles.fill}
      />
      {!isConnected && waiting()}
    </View>
  );
}
const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  trouble: { backgroundColor: colors.ground },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.m },
});
