import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import { originOf } from './originOf';
import type { PageFrameProps } from './PageFrame';

export function PageFrame({
  ref,
  source: { uri },
  base,
  onLoad,
  onFail,
  onMessage,
  ...links
}: PageFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const origin = originOf(uri);

  /** Counts the loaded pages, since a browser doesn't tell whether there is one to go back to. */
  const depth = useRef(0);

  function load() {
    onLoad();
    links.onHistory?.(++depth.current > 1);
    // A page of another origin gives no access to its links: it follows them by itself.
    frame.current?.contentDocument?.addEventListener('click', (event) => {
      const link = (event.target as Element).closest('a');
      if (link && links.mayOpen?.(link.href) === false) event.preventDefault();
    });
  }

  useImperativeHandle(ref, () => ({
    tell(value) {
      const page = frame.current?.contentWindow;
      if (!page || !isUnder(base, page)) return;
      const bridge = bridgeIn(page);
      if (bridge) bridge.onMessage(value);
      else page.postMessage(value, origin);
    },
    goBack() {
      depth.current -= 2;
      frame.current?.contentWindow?.history.back();
    },
  }));

  const hear = useEffectEvent(({ source, origin: sender, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && sender === origin) onMessage(String(data));
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  // A frame never says that its page could not be loaded.
  const fail = useEffectEvent(onFail);
  useEffect(() => {
    const closing = new AbortController();
    fetch(uri, { method: 'HEAD', mode: 'no-cors', signal: closing.signal }).then(
      ({ ok, type }) => !ok && type !== 'opaque' && fail(),
      () => !closing.signal.aborted && fail(),
    );
    return () => closing.abort();
  }, [uri]);

  return (
    <iframe
      ref={frame}
      src={uri}
      title="网页"
      allow="geolocation; clipboard-write"
      onLoad={load}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}

function isUnder(base: string, { location }: Window) {
  try {
    return (location.origin + location.pathname).startsWith(base);
  } catch {
    // The browser hides the path of a page of another origin. `postMessage` still checks the origin.
    return true;
  }
}

type Bridge = { onMessage: (value: unknown) => void };

// Only pages of the app's own origin give access to their objects.
function bridgeIn(page: Window) {
  try {
    return (page as { WebViewBridge?: Bridge }).WebViewBridge;
  } catch {
    return undefined;
  }
}
