import { type Ref, useEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { useGiveUp } from '../../app/useGiveUp';
import { WebPage } from '../../platform/WebPage';
import type { WebPageHandle, WebPageProps } from '../../platform/WebPage.types';
import { NotArrived } from '../../ui/list/NotArrived';
import { RoundButton } from '../../ui/RoundButton';
import { Spinner } from '../../ui/Spinner';
import { childTouch, colors } from '../../ui/theme';
import { viewerTexts } from './texts';

interface Props extends Pick<WebPageProps, 'onMove' | 'onNavigate' | 'shownBy' | 'staysInside' | 'mayFill'> {
  app: App;
  uri: string;
  page?: Ref<WebPageHandle>;
  onProgress?: (progress: PageProgress) => void;
  /** It has little room: then only a button tells that it didn't come. */
  isSmall?: boolean;
}
export type PageProgress = 'busy' | 'done' | 'failed';

/** A page of the web. One that doesn't come can be tried again. */
export function PageArea(props: Props) {
  const [attempt, retry] = useReducer((count: number) => count + 1, 0);
  return <Attempt key={`${attempt} ${props.uri}`} {...props} onRetry={retry} />;
}

function Attempt({ app, uri, page, onProgress, onRetry, isSmall, ...rest }: Props & { onRetry: () => void }) {
  const [progress, setProgress] = useState<PageProgress>('busy');
  useEffect(() => onProgress?.(progress), [progress, onProgress]);
  useGiveUp(progress === 'busy', () => setProgress('failed'));

  if (progress === 'failed')
    return (
      <View style={styles.middle}>
        {isSmall ? (
          <RoundButton
            icon="retry"
            label={say(app, viewerTexts, 'retry')}
            size={childTouch}
            color={colors.white}
            fill={colors.greenDark}
            onPress={onRetry}
          />
        ) : (
          <NotArrived
            text={say(app, viewerTexts, 'pageNotArrived')}
            retry={say(app, viewerTexts, 'retry')}
            onRetry={onRetry}
          />
        )}
      </View>
    );
  return (
    <View style={styles.fill}>
      <WebPage
        ref={page}
        source={{ uri }}
        mediaOnTap
        onLoad={() => setProgress((before) => (before === 'busy' ? 'done' : before))}
        onError={() => setProgress('failed')}
        style={styles.fill}
        {...rest}
      />
      {progress === 'busy' && (
        <View pointerEvents="none" style={[styles.middle, styles.cover]}>
          <Spinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  cover: StyleSheet.absoluteFill,
});
