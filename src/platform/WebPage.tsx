import { forwardRef, useEffect, useImperativeHandle, useMemo, useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { onBack } from './back';
import { device } from './device';
import { useArrival } from './pageArrival';
import { SHOWN, startOf } from './pageStart';
import { textPage } from './textPage';
import { isFrom, mayOpen, originOf, type WebPageHandle, type WebPageProps } from './WebPage.types';

/** A page may refuse to be shown inside another, and then has to be opened by itself. */
export const mayRefuse = false;

/** What the page says when a film in it takes the whole screen, and when it gives it back. */
const [FILLS, FITS] = ['a film fills the screen', 'a film fits the page'];
const TELL_FILM = `document.addEventListener('fullscreenchange', () =>
  ReactNativeWebView.postMessage(document.fullscreenElement ? '${FILLS}' : '${FITS}'));`;

/** Where pages of the web listen for the app: there the library's own messages arrive. */
const LISTENER = device.os === 'android' ? 'document' : 'window';

export const WebPage = forwardRef<WebPageHandle, WebPageProps>(function WebPage(props, ref) {
  const { source, shownBy, mayFill } = props;
  const injectedScript = `${mayFill ? TELL_FILM : ''}${props.injectedScript ?? ''}`;
  const text = props.isText && 'html' in source ? source.html : undefined;
  // Android runs what is injected only once all pictures are there.
  const own = useMemo(
    () => (text === undefined ? undefined : { html: textPage(text, injectedScript) }),
    [text, injectedScript],
  );
  const arrival = useArrival(props);
  const view = useRef<WebView>(null);
  const [life, begin] = useReducer((count: number) => count + 1, 0);
  /** To save memory the system ends a page for good: only a new one can take its place. */
  const end = () => {
    begin();
    props.onError?.();
  };
  const [isFilled, setFilled] = useState(false);
  useEffect(() => {
    if (!isFilled) return;
    // Android leaves it to the app what its button does then.
    return onBack(() => {
      setFilled(false);
      view.current?.injectJavaScript('document.exitFullscreen(); true;');
      return true;
    });
  }, [isFilled]);
  useImperativeHandle(ref, () => ({
    send: (text) =>
      view.current?.injectJavaScript(
        // Another page may have taken its place.
        `if (location.origin === ${JSON.stringify(originOf(props.source))})
          ${'uri' in source ? LISTENER : 'window'}.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} })); true;`,
      ),
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
  }));
  return (
    <WebView
      key={life}
      ref={view}
      source={own ?? (shownBy ? { ...source, headers: { Referer: shownBy } } : source)}
      // The library puts the page into a view, which it then fills.
      containerStyle={props.style}
      // Whatever isn't on this list the library hands to the system, which opens other apps.
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      mixedContentMode="compatibility"
      allowsInlineMediaPlayback
      allowsFullscreenVideo={mayFill}
      mediaPlaybackRequiresUserAction={props.mediaOnTap ?? false}
      injectedJavaScript={own ? undefined : injectedScript || undefined}
      injectedJavaScriptBeforeContentLoaded={'uri' in source ? startOf(props) : undefined}
      scrollEnabled={!own}
      allowsLinkPreview={!props.staysInside}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (mayFill && (data === FILLS || data === FITS)) setFilled(data === FILLS);
        else if (data === SHOWN) {
          arrival.end();
          props.onShow?.();
        } else if (isFrom(source, url)) props.onMessage?.(data);
      }}
      // An iPhone asks about the frames within the page, too, which lead nowhere else.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isTopFrame === false || ((props.onNavigate?.(url) ?? true) && mayOpen(source, url))
      }
      onNavigationStateChange={({ loading, ...history }) => loading || props.onMove?.(history)}
      onLoadProgress={({ nativeEvent }) => arrival.follow(nativeEvent.progress)}
      onLoad={() => {
        arrival.end();
        props.onLoad?.();
      }}
      onError={props.onError}
      // The library would say in English what is wrong, and the system below it in its own words.
      renderError={() => <View style={styles.blank} />}
      onHttpError={props.onError}
      onRenderProcessGone={end}
      onContentProcessDidTerminate={end}
    />
  );
});

const styles = StyleSheet.create({ blank: { ...StyleSheet.absoluteFill, backgroundColor: '#fff' } });
