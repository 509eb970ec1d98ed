import { forwardRef, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { isChildAlone, mustFetchGrownUp } from '../../app/grownUp';
import { say } from '../../app/talk';
import { useIsLong } from '../../app/useIsLong';
import { canAskFirst, WebPage } from '../../platform/WebPage';
import type { PageSource, WebPageHandle, WebPageProps } from '../../platform/WebPage.types';
import { NotArrived } from '../../ui/list/NotArrived';
import { RoundButton } from '../../ui/RoundButton';
import { Spinner } from '../../ui/Spinner';
import { useSecondTry } from '../../ui/secondTry';
import { childTouch, colors } from '../../ui/theme';
import { LongWait } from './LongWait';
import { viewerTexts } from './texts';

export type PageProgress = 'busy' | 'done' | 'failed';
export interface AwaitedPageProps
  extends Omit<WebPageProps, 'source' | 'mayFill' | 'onShow' | 'onLoad' | 'onError'> {
  app: App;
  /** Nothing while it is being looked for. */
  source?: PageSource;
  /** There is none. */
  isMissing?: boolean;
  /** Only all of it is of use, as of a game; of others whatever can be seen. */
  isWhole?: boolean;
  /** It has little room: then only a button tells that it didn't come. */
  isSmall?: boolean;
  onProgress?: (progress: PageProgress) => void;
  /** Asks for another try, which takes this one's place. */
  onRetry: () => void;
}
/** A page of the web while it comes. As long as anything of it moves it stays; who waits long may try again beside it. */
export const AwaitedPage = forwardRef<WebPageHandle, AwaitedPageProps>(function AwaitedPage(
  { app, source, isMissing = false, isWhole, isSmall, onProgress, onRetry, style = styles.fill, ...rest },
  ref,
) {
  const [progress, setProgress] = useState<PageProgress>('busy');
  const [isLoading, setLoading] = useState(true);
  const hasFailed = isMissing || progress === 'failed';
  const isLong = useIsLong(isLoading && !hasFailed && !isSmall);
  useEffect(() => onProgress?.(progress), [progress, onProgress]);
  /** Word that it didn't come may be followed by more of it. */
  const come = () => setProgress((before) => (before === 'busy' ? 'done' : before));

  useSecondTry(hasFailed && isSmall ? onRetry : undefined);

  const retry = say(app, viewerTexts, 'retry');
  if (hasFailed)
    return (
      <View style={[styles.middle, isWhole && styles.ground]}>
        {isSmall ? (
          <RoundButton
            icon="retry"
            label={retry}
            size={childTouch}
            color={colors.white}
            fill={colors.greenDark}
            onPress={onRetry}
          />
        ) : (
          <NotArrived
            text={say(app, viewerTexts, isWhole ? 'getDataFailure' : 'pageNotArrived')}
            retry={retry}
            onRetry={onRetry}
          />
        )}
      </View>
    );
  return (
    <View style={styles.fill}>
      {source && (
        <WebPage
          ref={ref}
          source={source}
          mayFill={!isChildAlone(app)}
          // Where nobody can be asked, only a child alone does without links that open a tab.
          staysInside={canAskFirst ? mustFetchGrownUp(app) : isChildAlone(app)}
          mediaQuestion={say(app, viewerTexts, 'mayPageRecord')}
          onShow={isWhole ? undefined : come}
          onLoad={() => {
            setLoading(false);
            come();
          }}
          onError={() => setProgress('failed')}
          style={style}
          {...rest}
        />
      )}
      {progress === 'busy' && !isLong && (
        <View pointerEvents="none" style={[styles.middle, styles.cover]}>
          <Spinner />
        </View>
      )}
      {isLong && <LongWait app={app} onRetry={onRetry} />}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  cover: StyleSheet.absoluteFill,
  ground: { backgroundColor: colors.ground },
});
