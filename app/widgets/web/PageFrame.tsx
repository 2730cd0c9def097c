import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { originOf } from './originOf';

export type WebSource = { uri: string; method?: string; headers?: Record<string, string> };
export type PageFrameHandle = { tell: (value: unknown) => void };

export type PageFrameProps = {
  ref: Ref<PageFrameHandle>;
  source: WebSource;
  /** Only pages whose address begins with this are told anything. It ends with a slash. */
  base: string;
  onLoad: () => void;
  onFail: () => void;
  onMessage: (text: string) => void;
};

// Pages talk to their window; the app hears only the web view's own channel, and that carries text alone.
const FORWARD = 'window.postMessage = (data) => window.ReactNativeWebView.postMessage(String(data)); true;';

/** A web page and the conversation with it, for as long as it is of the origin that was asked for. */
export function PageFrame({ ref, source, base, onLoad, onFail, onMessage }: PageFrameProps) {
  const view = useRef<WebView<object>>(null);
  const origin = originOf(source.uri);

  useImperativeHandle(ref, () => ({
    // The page itself is asked where it is: it may have moved on since the app last heard of it.
    tell: (value) =>
      view.current?.injectJavaScript(
        `if ((location.origin + location.pathname).startsWith(${JSON.stringify(base)})) ` +
          `window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(value)} })); true;`,
      ),
  }));

  return (
    <WebView<object>
      ref={view}
      source={source}
      originWhitelist={['*']}
      geolocationEnabled
      scalesPageToFit={false}
      injectedJavaScript={FORWARD}
      onLoadEnd={onLoad}
      onError={onFail}
      onHttpError={onFail}
      onRenderProcessGone={onFail}
      onContentProcessDidTerminate={onFail}
      onMessage={({ nativeEvent: { url, data } }) => {
        if (originOf(url) === origin) onMessage(data);
      }}
      style={styles.view}
    />
  );
}

// Some Android phones crash when a wholly opaque web view slides away.
const styles = StyleSheet.create({ view: { opacity: 0.99 } });
