import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, Primary, space, text } from '../../core/theme/theme';
import { OptionPopover } from '../../widgets/dialogs/OptionPopover';
import { claimStatuses, type ClaimStatus, upTo99 } from './claimPools';

type Props = {
  value: ClaimStatus;
  /** Houses that were claimed and not looked at yet. */
  newlyClaimed: number;
  onChange: (status: (typeof claimStatuses)[number]) => void;
};

/** Houses to claim, or those that were. */
export function ClaimStatusSelector({ value, newlyClaimed, onChange }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const counts: Partial<Record<ClaimStatus, string>> = newlyClaimed ? { CLAIMED: upTo99(newlyClaimed) } : {};
  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={8}
        style={styles.button}
        onPress={() => setIsOpen(true)}
      >
        <Text style={styles.label}>{claimStatuses.find((status) => status.value === value)?.label}</Text>
        <IconFont
          name={isOpen ? 'xiala' : 'xiala-down'}
          size={12}
          color={isOpen ? Primary.active : Primary.secondary}
        />
      </Pressable>
      <OptionPopover
        visible={isOpen}
        value={value}
        dataSource={claimStatuses.map((status) => ({ ...status, count: counts[status.value] }))}
        position={{ right: 10, top: 40 }}
        onClose={() => setIsOpen(false)}
        onPress={onChange}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: space.tiny },
  label: { fontSize: text.normal, color: colors.text },
});
