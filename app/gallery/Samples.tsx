/*
 * Gives gallery sections a common look. Samples makes the page with a scrolling column, Sample is
 * a titled card in that column, and Openers is a wrapping row of buttons that can fill a card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../core/theme/ScrollView';
import { colors, radius, text } from '../core/theme/theme';
import { ThemedButton } from '../widgets/buttons/ThemedButton';
import { Page } from '../widgets/page/Page';

/**
 * Matches what Gallery passes to a section, so sections that bring a page of their own take these
 * props too.
 */
export type SamplesProps = { title: string };

/** The page of a section. */
export const Samples = ({ title, children }: SamplesProps & { children: ReactNode }) => (
  <Page title={title} background={colors.page}>
    <ScrollView contentContainerStyle={styles.samples}>{children}</ScrollView>
  </Page>
);

type SampleProps = {
  name: string;
  /** Negative for widgets with margins of their own. */
  margin?: number;
  children: ReactNode;
};

/**
 * The margin applies to both sides of the content but not to the name. The card has a padding of
 * 10, so a margin of -10 lets a widget reach the card's edges.
 */
export const Sample = ({ name, margin = 0, children }: SampleProps) => (
  <View style={styles.sample}>
    <Text role="heading" style={styles.name}>
      {name}
    </Text>
    <View style={[styles.content, { marginHorizontal: margin }]}>{children}</View>
  </View>
);

/** Buttons that open something. */
export const Openers = ({ of: openers }: { of: Record<string, () => void> }) => (
  <View style={styles.openers}>
    {Object.entries(openers).map(([name, open]) => (
      <ThemedButton key={name} type="primary" width="48%" onPress={open}>
        {name}
      </ThemedButton>
    ))}
  </View>
);

/**
 * Two buttons of 48% fill 96% of a row and the remaining 4% falls between them; a third wraps to
 * the next row.
 */
const styles = StyleSheet.create({
  samples: { gap: 10, padding: 10 },
  sample: { gap: 10, padding: 10, borderRadius: radius.medium, backgroundColor: colors.surface },
  content: { gap: 10 },
  openers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  name: { fontSize: text.small, color: colors.faint },
});
