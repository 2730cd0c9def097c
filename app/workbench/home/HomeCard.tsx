/*
 * Draws the common frame of cards on the home page: a heading, a link at its right and the
 * caller's content below. It holds no state and loads nothing; the caller supplies the link's
 * text, its action and, if wanted, a count. A missing or empty count leaves just the text.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';

type Props = {
  title: string;
  /** At the right of the title. */
  more: { text: string; press: () => void; /** Before the text, in red */ count?: string };
  /**
   * Set directly under the head row with no gap, so the content brings its own distance, as the
   * rows of notices and the figures of the month do with `marginTop`.
   */
  children: ReactNode;
};

/** A card with the first rows of something, and a link to the rest. */
export const HomeCard = ({ title, more, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Pressable
        role="button"
        hitSlop={10}
        onPress={more.press}
        style={({ pressed }) => [styles.more, pressed && styles.pressed]}
      >
        <Text style={styles.text}>
          {!!more.count && <Text style={styles.count}>{more.count}</Text>}
          {more.text}
        </Text>
        <IconFont name="jiantou" size={11} color={colors.faint} />
      </Pressable>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { padding: space.medium, borderRadius: radius.medium, backgroundColor: colors.surface },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: text.large, fontWeight: 'bold', color: colors.text },
  more: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  pressed: { opacity: 0.6 },
  text: { fontSize: text.small, color: colors.faint },
  count: { color: colors.price },
});
