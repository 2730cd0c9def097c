import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Animated, Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';

import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { colors, radius, space, text as sizes } from '../../core/theme/theme';
import { useIsFrontScreen } from '../page/front/useIsFront';
import { drawAbove } from './windows/openWindows';
import { useAppearing } from './windows/useAppearing';

/** In ms. The way out appears later than this: most waits are over by then. */
const PATIENCE = 2000;

type Props = {
  visible: boolean;
  text?: string;
  /** The broker can't take it back any more, only stop waiting for the answer. */
  isSent?: boolean;
  /** Called when the broker stops waiting, by the back key or by the button that appears after a while. */
  onCancel: () => void;
};

/** A spinner over its screen and the dialog that may be open there. It keeps all touches from them. */
export function LoadingOverlay(props: Props) {
  useLoadingOverlay(props);
  return null;
}

/** For hooks that show their waiting themselves. */
export function useLoadingOverlay({ visible, text, isSent, onCancel }: Props) {
  const cancel = useEffectEvent(onCancel);
  const layer = useRef<ReturnType<typeof drawAbove>>(undefined);
  const isShown = useIsFrontScreen() && visible;
  useEffect(() => {
    if (!isShown) return;
    layer.current = drawAbove(null, () => cancel());
    return layer.current.remove;
  }, [isShown]);
  useEffect(() => {
    if (isShown) layer.current?.redraw(<Spinner text={text} isSent={isSent} onCancel={() => cancel()} />);
  }, [isShown, text, isSent]);
}

// Not a window of its own: on an iPhone no dialog could open right after it.
function Spinner({ text, isSent, onCancel }: Omit<Props, 'visible'>) {
  useHardwareBack(() => {
    onCancel();
    return true;
  });
  const opacity = useAppearing();
  return (
    <Animated.View style={[styles.layer, { opacity }]}>
      <View accessible role="progressbar" aria-label={text ?? '加载中'} style={styles.plate}>
        <ActivityIndicator size="large" color={colors.surface} />
        {!!text && <Text style={styles.text}>{text}</Text>}
      </View>
      <WayOut text={isSent ? '不再等待' : '取消'} onPress={onCancel} />
    </Animated.View>
  );
}

function WayOut({ text, onPress }: { text: string; onPress: () => void }) {
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => {
      // It would cover the button on a small phone.
      Keyboard.dismiss();
      setIsThere(true);
    }, PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  // Keeps its place free, so that nothing moves when it appears.
  return (
    <View style={styles.wayOut}>
      {isThere && (
        <Pressable role="button" hitSlop={12} onPress={onPress} style={styles.button}>
          <Text style={styles.text}>{text}</Text>
        </Pressable>
      )}
    </View>
  );
}

const BUTTON = 36;
const DARK = 'rgba(0, 0, 0, 0.6)';

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    // As high as the button below, so that the spinner stays in the middle.
    paddingTop: BUTTON + space.medium,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  plate: {
    gap: space.medium,
    padding: space.large,
    alignItems: 'center',
    borderRadius: radius.large,
    backgroundColor: DARK,
  },
  text: { fontSize: sizes.normal, color: colors.surface },
  wayOut: { height: BUTTON, marginTop: space.medium },
  button: {
    height: BUTTON,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 18,
    backgroundColor: DARK,
  },
});
