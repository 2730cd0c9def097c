import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, radius, shadow, space, text } from '../../app/core/theme/theme';
import { AboveWindows } from '../sheets/AboveWindows';
import { openSheet } from '../sheets/openSheet';
import { PracticeTag } from '../sheets/PracticeTag';

const SHOWN_FOR = 4000;

/** Shows for a moment what a phone would do now. The app doesn't wait for it. */
export function tellPractice(title: string, detail?: string) {
  void openSheet<void>(({ answer }) => <Notice title={title} detail={detail} onGone={answer} />);
}

function Notice({ title, detail, onGone }: { title: string; detail?: string; onGone: () => void }) {
  const leave = useEffectEvent(onGone);
  useEffect(() => {
    const timer = setTimeout(() => leave(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);

  return (
    <AboveWindows>
      <View style={[styles.layer, { top: useSafeAreaInsets().top + space.small }]}>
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
