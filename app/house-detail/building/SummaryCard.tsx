/*
 * Frames its children as a card with an optional heading, which is left out for a null, missing or
 * empty title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, shadow, space, text } from '../../core/theme/theme';

type Props = { title?: string | null; children: ReactNode };

/** A card with the main facts, which overlaps the pictures above it. */
export const SummaryCard = ({ title, children }: Props) => (
  <View style={styles.card}>
    {!!title && (
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

/**
 * The negative margin pulls the card 30 up over what precedes it, so the lowest 30 of the pictures
 * are covered. BuildingPictures passes isUnderCard for this arrangement.
 */
const styles = StyleSheet.create({
  card: {
    gap: space.small,
    marginTop: -30,
    marginHorizontal: 12,
    marginBottom: space.medium,
    padding: space.medium,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
    boxShadow: shadow,
  },
  title: { fontSize: text.title, fontWeight: 'bold', color: colors.text },
});
