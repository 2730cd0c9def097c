/*
 * Draws one section about a contract: a title with small link buttons and a tag on its right, then
 * a table of facts or a text in its place, and a larger button at the bottom. It decides nothing
 * about rights; callers pass false for a button that isn't allowed.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { DetailSection } from '../../../widgets/details/DetailSection';
import { type Fact, FactTable } from '../../../widgets/details/FactTable';

/**
 * False lets callers write a condition followed by && and the button. Such places are skipped when
 * drawing.
 */
type Button = { label: string; press: () => void } | false;

type Props = {
  tab?: string;
  title: string;
  /**
   * Labels serve as React keys, so two buttons of one block need different labels.
   */
  buttons?: Button[];
  tag?: string;
  /** Without facts `empty` is shown, with the button `add` below it. */
  facts?: Fact[];
  empty?: string;
  /**
   * Drawn whenever it is set, whether or not there are facts. The caller decides when it goes
   * away.
   */
  add?: Button;
};

export const ContractBlock = ({ tab, title, buttons = [], tag, facts, empty, add }: Props) => (
  <DetailSection
    tab={tab}
    title={title}
    right={
      <View style={styles.right}>
        {buttons.map(
          (button) =>
            button && (
              <ThemedButton key={button.label} type="view" onPress={button.press}>
                <Text style={styles.link}>{button.label}</Text>
              </ThemedButton>
            ),
        )}
        {!!tag && <Text style={styles.tag}>{tag}</Text>}
      </View>
    }
  >
    {facts ? <FactTable facts={facts} labelWidth={90} /> : <Text style={styles.empty}>{empty}</Text>}
    {add && (
      <ThemedButton type="primary" width={160} height={36} style={styles.add} onPress={add.press}>
        {add.label}
      </ThemedButton>
    )}
  </DetailSection>
);

/**
 * The tag needs overflow 'hidden' because iOS doesn't otherwise clip the background of a Text to
 * its rounded corners.
 */
const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  link: { fontSize: 13, color: colors.active },
  tag: {
    paddingHorizontal: 5,
    overflow: 'hidden',
    borderRadius: radius.small,
    fontSize: 11,
    lineHeight: 18,
    color: '#FB4141',
    backgroundColor: '#FAF0F0',
  },
  empty: { paddingVertical: space.medium, textAlign: 'center', fontSize: text.normal, color: colors.faint },
  add: { alignSelf: 'center', marginTop: space.small },
});
