/*
 * Shows the way back, the title with its arrow, and the button that marks the category as read.
 * The owner holds the state of the filter and composes the title, which may name a chosen type
 * instead of the category.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, space, text } from '../../../core/theme/theme';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { BackButton } from '../../../widgets/page/BackButton';

type Props = {
  title: string;
  /**
   * Turns and colours the arrow, and tells screen readers whether the filter is expanded.
   */
  isFilterOpen: boolean;
  /**
   * Called for opening and closing alike, so the owner has to toggle.
   */
  onTitlePress: () => void;
  /** Missing if everything is read. */
  onReadAll?: () => void;
};

/** A tap on the title opens the filter. */
export const MessageListHeader = ({ title, isFilterOpen, onTitlePress, onReadAll }: Props) => (
  <View style={styles.header}>
    <View style={styles.left}>
      <BackButton />
    </View>
    <Pressable
      role="button"
      aria-expanded={isFilterOpen}
      hitSlop={10}
      onPress={onTitlePress}
      style={styles.heading}
    >
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <IconFont
        name={isFilterOpen ? 'xiala' : 'xiala-down'}
        size={8}
        color={isFilterOpen ? colors.active : colors.muted}
      />
    </Pressable>
    <View style={styles.right}>
      {onReadAll && (
        <ThemedButton type="text" fontStyle={styles.readAll} onPress={onReadAll}>
          全部标记已读
        </ThemedButton>
      )}
    </View>
  </View>
);

/**
 * Both sides are 98 wide, which keeps the heading in the middle even without the button. A long
 * title shrinks and is cut off, so the arrow beside it stays visible.
 */
const styles = StyleSheet.create({
  header: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  left: { width: 98 },
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  title: { flexShrink: 1, fontSize: text.large, fontWeight: 'bold', color: colors.text },
  right: { width: 98, alignItems: 'flex-end', paddingRight: space.medium },
  readAll: { fontSize: 13 },
});
