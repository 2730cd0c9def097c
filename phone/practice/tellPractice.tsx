/*
 * Puts a card with a title and an optional detail near the top of the screen, through openSheet,
 * and takes it down again after a time or on a tap. Both ways call the same answer callback, which
 * removes the sheet and resolves a promise that nobody waits for. The flag isToCopy decides
 * together how long the card stays, how far down it sits and whether it outlives the session.
 */
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, radius, shadow, space, text } from '../../app/core/theme/theme';
import { AboveWindows } from '../sheets/AboveWindows';
import { openSheet } from '../sheets/openSheet';
import { PracticeTag } from '../sheets/PracticeTag';

/**
 * Both times are in milliseconds: 4 seconds, or 30 for what has to be copied.
 */
const SHOWN_FOR = 4000;
const COPIED_FOR = 30_000;
const HEADER = 44;

/**
 * Shows for a moment what a phone would do now. The app doesn't wait for it. What the broker has to copy stays longer,
 * and leaves him the way back.
 */
export function tellPractice(title: string, detail?: string, { isToCopy = false } = {}) {
  void openSheet<void>(
    ({ answer }) => <Notice title={title} detail={detail} isToCopy={isToCopy} onGone={answer} />,
    // Drawn in a dialog, it would get the back key in its place.
    { outlivesSession: isToCopy },
  );
}

type Props = { title: string; detail?: string; isToCopy: boolean; onGone: () => void };

function Notice({ title, detail, isToCopy, onGone }: Props) {
  // Calls the onGone of the latest render, so the effect needn't depend on it and a redraw doesn't
  // start the time anew.
  const leave = useEffectEvent(onGone);
  useEffect(() => {
    const timer = setTimeout(() => leave(), isToCopy ? COPIED_FOR : SHOWN_FOR);
    // After a tap the card is gone before its time is up, and the old timer must not answer again.
    return () => clearTimeout(timer);
  }, [isToCopy]);
  const { top } = useSafeAreaInsets();

  // With a top inset of 20, a card to copy starts at 20 + 44 + space.tiny, others at 20 +
  // space.small.
  return (
    <AboveWindows>
      <View style={[styles.layer, { top: top + (isToCopy ? HEADER + space.tiny : space.small) }]}>
        <Pressable role="button" onPress={onGone} style={styles.card}>
          <View style={styles.head}>
            <PracticeTag />
            <Text style={styles.title}>{title}</Text>
          </View>
          {!!detail && (
            <Text numberOfLines={3} style={styles.detail}>
              {detail}
            </Text>
          )}
        </Pressable>
      </View>
    </AboveWindows>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: space.small,
    right: space.small,
    pointerEvents: 'box-none',
  },
  card: {
    gap: space.tiny,
    padding: 12,
    borderRadius: radius.large,
    backgroundColor: colors.surface,
    boxShadow: shadow,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  title: { flex: 1, fontSize: text.normal, fontWeight: '500', color: colors.text },
  detail: { fontSize: text.small, lineHeight: 18, color: colors.muted },
});
