/*
 * Shows the facts about something shared as a list of checkboxes and hands the ticked ones to
 * `onCopy` as one text. The facts are worked out on each render, while the state holds only the
 * labels that were unticked. Confirming filters the facts by those labels, and the answer of
 * `onCopy` decides whether the dialog closes.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { arrayAddAnDel } from '../../core/tool/arrays';
import type { Shared } from '../../domain/sharing';
import { TickMark } from '../../widgets/buttons/TickMark';
import { DialogBox } from '../../widgets/dialogs/DialogBox';
import { textOf } from '../shared-facts/Fact';
import { factsOf } from '../shared-facts/facts';
import { useMetroFact } from './useMetroFact';

type Props = {
  visible: boolean;
  shared: Shared;
  onClose: () => void;
  /** Returns whether the text is on the clipboard. */
  onCopy: (text: string) => boolean;
};

/** Lets the broker choose which facts to copy. */
export function ShareCopyModal({ visible, shared, onClose, onCopy }: Props) {
  const facts = factsOf(useMetroFact(shared), 'copy');
  // Holds what is left out rather than what is chosen, so every fact starts ticked, including one
  // that appears later. Labels identify facts here and as keys, so they must be unique.
  const [dropped, setDropped] = useState<string[]>([]);
  const isKept = (label: string) => !dropped.includes(label);
  const toggle = (label: string) => setDropped(arrayAddAnDel(dropped, label));

  function copy() {
    // Each fact ends with a line break, the last one too: two facts give "A\nB\n".
    const lines = facts.filter(({ label }) => isKept(label)).map((fact) => textOf(fact) + '\n');
    if (!lines.length) globalToast.show('请选择需要复制的内容');
    // With nothing ticked the dialog closes without calling `onCopy`. If `onCopy` returns false,
    // it stays open with the choice intact.
    if (!lines.length || onCopy(lines.join(''))) onClose();
  }

  return (
    <DialogBox
      visible={visible}
      title="是否复制文案到剪贴板？"
      buttons={[
        { text: '否', onPress: onClose, style: styles.no },
        { text: '是', onPress: copy },
      ]}
      onBack={onClose}
      onBackdropPress={onClose}
    >
      {facts.map((fact, index) => (
        <Pressable
          key={fact.label}
          role="checkbox"
          aria-checked={isKept(fact.label)}
          accessibilityLabel={textOf(fact)}
          onPress={() => toggle(fact.label)}
          style={styles.line}
        >
          <TickMark isChosen={isKept(fact.label)} />
          <Text style={[styles.text, !index && styles.headline]}>{textOf(fact)}</Text>
        </Pressable>
      ))}
    </DialogBox>
  );
}

/**
 * `headline` comes after `text` in the style list, so its size wins for the first fact.
 */
const styles = StyleSheet.create({
  no: { color: colors.muted },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingVertical: 7,
    paddingHorizontal: 20,
  },
  text: { flex: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
  headline: { fontSize: text.medium, fontWeight: '500' },
});
