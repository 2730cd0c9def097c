/*
 * Draws a progress card on a layer above the app while the owner asks for it and its screen is in
 * front. The component itself renders nothing: one effect opens and removes the layer, the other
 * puts a new card into it after each render. So a new title, percentage or callback reaches the
 * card only when the owner renders again.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { colors, radius, text } from '../../core/theme/theme';
import { drawAbove } from '../dialogs/windows/openWindows';
import { useIsFrontScreen } from '../page/front/useIsFront';

type Props = {
  progressModalVisible?: boolean;
  title?: string;
  /** 0 to 100. */
  progress?: number | string;
  needCancle?: boolean;
  cancleText?: string;
  canclePress?: () => void;
  /** The back key. */
  onRequestClose?: () => void;
};

/** Shows how far an upload or download has come, for as long as its owner says. */
export function ProgressModal({ progressModalVisible = false, ...card }: Props) {
  // Not a window of its own: a message that its owner shows right after it would vanish with the window.
  const layer = useRef<ReturnType<typeof drawAbove>>(undefined);
  const isShown = useIsFrontScreen() && progressModalVisible;
  useEffect(() => {
    if (!isShown) return;
    layer.current = drawAbove(null);
    return layer.current.remove;
  }, [isShown]);
  // Has no dependency list, so it runs after every render. It must stand below the effect that
  // opens the layer: effects run in order, and on the first visible render `layer.current` has
  // only just been set.
  useEffect(() => {
    // After a removal the ref still holds the old layer, so `isShown` has to be asked here too.
    if (isShown) layer.current?.redraw(<Card {...card} />);
  });
  return null;
}

/**
 * `progress` may be text: "45" is printed as it is, while the bar and `aria-valuenow` take it
 * through Number, which gives a width of 45%.
 */
function Card({
  title = '已上传',
  progress = 0,
  needCancle = true,
  cancleText = '取消',
  canclePress,
  onRequestClose,
}: Props) {
  // Answers true with or without an `onRequestClose`, so the key counts as handled even if the
  // owner ignores it.
  useHardwareBack(() => {
    onRequestClose?.();
    return true;
  });

  return (
    <View style={styles.layer}>
      <View style={styles.card}>
        <Text style={styles.line}>
          {title}
          <Text style={styles.percent}>{progress}%</Text>，请耐心等待...
        </Text>
        <View role="progressbar" aria-valuenow={Number(progress)} style={styles.track}>
          <View style={[styles.done, { width: `${Number(progress)}%` }]} />
        </View>
        {needCancle && (
          <Pressable role="button" onPress={canclePress} style={styles.button}>
            <Text style={styles.cancel}>{cancleText}</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  card: {
    marginHorizontal: 30,
    padding: 20,
    alignItems: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.surface,
  },
  line: { fontSize: text.large, color: colors.text },
  percent: { color: colors.active },
  track: {
    alignSelf: 'stretch',
    height: 20,
    marginTop: 30,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '#ccc',
  },
  done: { height: '100%', backgroundColor: colors.active },
  button: {
    alignSelf: 'stretch',
    height: 40,
    marginTop: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.line,
  },
  cancel: { fontSize: text.medium, color: colors.text },
});
