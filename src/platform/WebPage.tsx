import { forwardRef, useImperativeHandle, useReducer, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { asText, isFrom, mayOpen, originOf, type WebPageHandle, type WebPageProps } from './WebPage.types';

/** A page may refuse to be shown inside another, and then has to be opened by itself. */
export const mayRefuse = false;

export const WebPage = forwardRef<WebPageHandle, WebPageProps>(function WebPage(props, ref) {
  const view = useRef<WebView>(null);
  const [life, begin] = useReducer((count: number) => count + 1, 0);
  /** To save memory the system ends a page for good: only a new one can take its place. */
  const end = () => {
    begin();
    props.onError?.();
  };
  useImperativeHandle(ref, () => ({
    send: (text) =>
      view.current?.injectJavaScript(
        // Another page may have taken its place.
        `if (location.origin === ${JSON.stringify(originOf(props.source))})
          window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} })); true;`,
      ),
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
  }));
  return (
    <WebView
      key={life}
      ref={view}
      source={props.isText && 'html' in props.source ? { html: asText(props.source.html) } : props.source}
      // The library puts the page into a view, which it then fills.
      containerStyle={props.style}
      // Whatever isn't on this list the library hands to the system, which opens other apps.
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      mixedContentMode="compatibility"
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={props.mediaOnTap ?? false}
      injectedJavaScript={props.injectedScript}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (isFrom(props.source, url)) props.onMessage?.(data);
      }}
      // An iPhone asks about the frames within the page, too, which lead nowhere else.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isTopFrame === false || ((props.onNavigate?.(url) ?? true) && mayOpen(props.source, url))
      }
      onNavigationStateChange={({ loading, ...history }) => loading || props.onMove?.(history)}
      onLoad={props.onLoad}
      onError={props.onError}
      onHttpError={props.onError}
      onRenderProcessGone={end}
      onContentProcessDidTerminate={end}
    />
  );
});
