import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { openOutside } from '../../core/native/other-apps/openApp';
import { globalToast } from '../../core/toast';
import { originOf } from './originOf';

export type WebSource = { uri: string; method?: string; headers?: Record<string, string> };
export type PageFrameHandle = { tell: (value: unknown) => void; goBack: () => void };

export type PageFrameProps = {
  ref: Ref<PageFrameHandle>;
  source: WebSource;
  /** Only pages whose address begins with this get messages. It ends with a slash. */
  base: string;
  onLoad: () => void;
  onFail: () => void;
  /** The phone has ended the page to save memory, as it does while the broker is in another app. */
  onEnd: () => void;
  onMessage: (text: string) => void;
  /** Called with the address of each link. Returns false if it mustn't open here. */
  mayOpen?: (address: string) => boolean;
  /** Called after each step, with whether there is an earlier page to go back to. */
  onHistory?: (canGoBack: boolean) => void;
};

// Pages call `window.postMessage`, but the app only hears the web view's own
// channel, which carries nothing but text.
const FORWARD = 'window.postMessage = (data) => window.ReactNativeWebView.postMessage(String(data)); true;';

// Some pages listen with an object `WebViewBridge`, the others at their window.
const HAND_OVER = `(data) => window.WebViewBridge
  ? window.WebViewBridge.onMessage(data)
  : window.dispatchEvent(new MessageEvent('message', { data }))`;

const isPage = (url: string) => /^(https?|about|data|blob):/i.test(url);

/** Has the phone open phone numbers and links into other apps. */
function leave(url: string) {
  openOutside(url).catch(() => globalToast.show('没有可以打开该链接的应用'));
  return false;
}

/** Shows a web page and exchanges messages with it while it is of the same origin as `source`. */
export function PageFrame({ ref, source, base, onLoad, onFail, onEnd, onMessage, ...links }: PageFrameProps) {
  const view = useRef<WebView<object>>(null);
  const origin = originOf(source.uri);

  useImperativeHandle(ref, () => ({
    // The page checks its own address: it may have changed since the app last heard of it.
    tell: (value) =>
      view.current?.injectJavaScript(
        `if ((location.origin + location.pathname).startsWith(${JSON.stringify(base)})) ` +
          `(${HAND_OVER})(${JSON.stringify(value)}); true;`,
      ),
    goBack: () => view.current?.goBack(),
  }));

  return (
    <WebView<object>
      ref={view}
      source={source}
      originWhitelist={['*']}
      geolocationEnabled
      scalesPageToFit={false}
      // Else pages grow on Androids with the phone's text size, which the app's own texts don't.
      textZoom={100}
      injectedJavaScript={FORWARD}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        // An iPhone also asks about the frames within a page. They are no links. Android doesn't say what it asks about.
        (isTopFrame === false && isPage(url)) ||
        ((links.mayOpen?.(url) ?? true) && (isPage(url) || leave(url)))
      }
      onNavigationStateChange={({ canGoBack }) => links.onHistory?.(canGoBack)}
      onLoadEnd={onLoad}
      onError={onFail}
      onHttpError={onFail}
      onRenderProcessGone={({ nativeEvent: { didCrash } }) => (didCrash ? onFail() : onEnd())}
      onContentProcessDidTerminate={onEnd}
      onMessage={({ nativeEvent: { url, data } }) => {
        if (originOf(url) === origin) onMessage(data);
      }}
      style={styles.view}
    />
  );
}

// Some Android phones crash when a wholly opaque web view slides away.
const styles = StyleSheet.create({ view: { opacity: 0.99 } });
