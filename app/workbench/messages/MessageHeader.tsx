/*
 * Draws the two tabs of the message page and, at the right, the button that marks everything as
 * read. It holds no state: a press is reported even for the tab that is already active, and the
 * owner decides whether that switches the pane or toggles the filter.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { UnreadDot } from '../../widgets/page/UnreadDot';

/**
 * The route parameter of `Message` uses these values too, so renaming one affects whoever opens
 * that page.
 */
export type Pane = 'IM' | 'MESSAGE';

type Props = {
  pane: Pane;
  onPress: (pane: Pane) => void;
  /**
   * Comes ready from the owner, with the unread count or the name of the blacklist.
   */
  chatTitle: string;
  /**
   * Turns the arrow beside the chats. The arrow's colour depends on the pane instead.
   */
  isFilterOpen: boolean;
  /** Whether there are unread notifications. */
  hasUnread: boolean;
  /**
   * Offered just on the MESSAGE pane while something is unread. The dot has no such limit and
   * shows beside the chats as well.
   */
  onReadAll: () => void;
};

/** Switches between chats and notifications. A second tap on the chats opens their filter. */
export const MessageHeader = ({ pane, onPress, chatTitle, isFilterOpen, hasUnread, onReadAll }: Props) => (
  <View style={styles.header}>
    <View style={styles.side} />
    <View role="tablist" style={styles.tabs}>
      <Tab title={chatTitle} isActive={pane === 'IM'} onPress={() => onPress('IM')}>
        <IconFont
          name={isFilterOpen ? 'xiala' : 'xiala-down'}
          size={8}
          color={pane === 'IM' ? colors.active : colors.muted}
        />
      </Tab>
      <Tab title="消息" isActive={pane === 'MESSAGE'} onPress={() => onPress('MESSAGE')}>
        {hasUnread && <UnreadDot aria-label="有未读消息" style={styles.dot} />}
      </Tab>
    </View>
    <View style={styles.side}>
      {pane === 'MESSAGE' && hasUnread && (
        <ThemedButton type="text" fontStyle={styles.readAll} onPress={onReadAll}>
          全部已读
        </ThemedButton>
      )}
    </View>
  </View>
);

/**
 * `children` stand at the right of the title: the arrow for the chats, the dot for the
 * notifications.
 */
type TabProps = { title: string; isActive: boolean; onPress: () => void; children: React.ReactNode };

/**
 * The line below the title is there for an inactive tab too, without a colour, so the title
 * doesn't jump when the tab becomes active. The fixed line height does the same for the larger
 * bold font.
 */
const Tab = ({ title, isActive, onPress, children }: TabProps) => (
  <Pressable role="tab" aria-selected={isActive} onPress={onPress} style={styles.tab}>
    <View style={styles.title}>
      <Text style={[styles.label, isActive && styles.active]}>{title}</Text>
      {children}
    </View>
    <View style={[styles.line, isActive && styles.activeLine]} />
  </Pressable>
);

const styles = StyleSheet.create({
  header: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  // Equal sides keep the tabs in the middle.
  side: { width: 84, alignItems: 'flex-end', paddingRight: space.medium },
  tabs: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 30 },
  tab: { height: 48, justifyContent: 'flex-end', alignItems: 'center', gap: 5 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { fontSize: text.medium, lineHeight: 24, color: colors.muted },
  active: { fontSize: text.large, fontWeight: 'bold', color: colors.active },
  line: { width: 20, height: 3, borderRadius: 2 },
  activeLine: { backgroundColor: colors.active },
  dot: { marginBottom: 10 },
  readAll: { fontSize: 13 },
});
