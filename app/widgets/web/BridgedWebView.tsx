import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '../../core/theme/theme';
import { BackButton } from '../page/BackButton';
import { StatusView } from '../page/status/StatusView';
import { originOf } from './originOf';
import { PageFrame, type PageFrameHandle, type PageFrameProps, type WebSource } from './PageFrame';

/** In ms. Pages begin to listen a little after they have loaded. */
const DELIVERY_DELAY = 500;

/** In ms. A page that the phone ends again so soon would never stay. */
const SOON = 10_000;

export type BridgedWebViewProps = Pick<PageFrameProps, 'mayOpen' | 'onHistory'> & {
  /** `tell` sends the page a message at any time. */
  ref?: Ref<PageFrameHandle>;
  source?: WebSource;
  style?: StyleProp<ViewStyle>;
  /** Only pages under this address get messages. By default all pages of the same origin do. */
  base?: string;
  /** Returns the message that the page gets after each load. */
  onLoadEnd?: () => unknown;
  onMessage?: (event: { data: string }) => void;
  /** For a page that draws its own header: shows a way back until the page is there. */
  hasBackButton?: boolean;
  /** Lies over the page, but never over the way to load it again. */
  children?: ReactNode;
};

/** A web page inside the app. They exchange messages only while the page is of the same origin as `source`. */
export function BridgedWebView({
  ref,
  source = { uri: '' },
  style = styles.filling,
  base = originOf(source.uri) + '/',
  onLoadEnd,
  onMessage,
  hasBackButton,
  children,
  ...links
}: BridgedWebViewProps) {
  const frame = useRef<PageFrameHandle>(null);
  useImperativeHandle(ref, () => ({
    tell: (value) => frame.current?.tell(value),
    goBack: () => frame.current?.goBack(),
  }));
  const [loads, setLoads] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const [frames, setFrames] = useState(0);
  const ended = useRef(-Infinity);

  const deliver = useEffectEvent(async () => {
    try {
      const value = await onLoadEnd?.();
      frame.current?.tell(value);
    } catch {
      // Without the value the page gets no message.
    }
  });
  useEffect(() => {
    if (!loads) return;
    const timer = setTimeout(() => void deliver(), DELIVERY_DELAY);
    return () => clearTimeout(timer);
  }, [loads]);

  function fail() {
    setHasFailed(true);
    // What he could go back to has gone with it.
    links.onHistory?.(false);
  }

  function retry() {
    setLoads(0);
    setHasFailed(false);
  }

  /** Loads it in a new frame: a reload in the old one would count as a step to go back. */
  function renew() {
    const isAgain = Date.now() - ended.current < SOON;
    ended.current = Date.now();
    if (isAgain) return fail();
    setLoads(0);
    setFrames((count) => count + 1);
  }

  return (
    <View style={style}>
      {!hasFailed && (
        <PageFrame
          key={frames}
          ref={frame}
          source={source}
          base={base}
          onLoad={() => setLoads((count) => count + 1)}
          onFail={fail}
          onEnd={renew}
          onMessage={(data) => onMessage?.({ data })}
          {...links}
        />
      )}
      {(hasFailed || !loads) && (
        <View style={styles.cover}>
          {hasBackButton && <BackButton />}
          <StatusView status="network-error" loading={!hasFailed} onRetry={retry} />
        </View>
      )}
      {!hasFailed && children}
    </View>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.surface },
});
