import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import { originOf } from './originOf';
import type { PageFrameProps } from './PageFrame';

/** In a browser a page is a frame of the app. */
export function PageFrame({ ref, source: { uri }, base, onLoad, onFail, onMessage }: PageFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const origin = originOf(uri);

  useImperativeHandle(ref, () => ({
    tell(value) {
      const page = frame.current?.contentWindow;
      if (page && isUnder(base, page)) page.postMessage(value, origin);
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
      onLoad={onLoad}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}

function isUnder(base: string, { location }: Window) {
  try {
    return (location.origin + location.pathname).startsWith(base);
  } catch {
    // A page of another origin than the app's keeps its path to itself. The browser still sees to its origin.
    return true;
  }
}
