/*
 * Draws a strip of buttons that do no work themselves: a tap raises an event, and its listener
 * acts on the payload. Labels and payloads are built anew from the chat at each render.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { ScrollView } from '../../app/core/theme/ScrollView';
import { colors, space } from '../../app/core/theme/theme';
import type { Conversation } from '../../app/domain/chats/chats';
import { raise } from '../events';

/** What the app does for a chat: it chooses houses, keeps phrases and saves the customer. */
export function ChatButtons({ chat: { imUserId, callerNumber, orderId } }: { chat: Conversation }) {
  // The first two share an event and differ only in `type`. The last keeps its event whether or
  // not there is an `orderId`, so a listener has to look at the payload to tell the cases apart.
  // Labels serve as keys and must differ.
  const buttons: [label: string, event: string, payload?: object][] = [
    ['更多房源', 'TapImRoomButton', { type: 'all' }],
    ['我的收藏', 'TapImRoomButton', { type: 'collect' }],
    ['常用语', 'TapImCLButton'],
    [orderId ? '我的客户' : '转为客户', 'TapCluePrivateButton', { imUserId, callerNumber, orderId }],
  ];
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.buttons}
    >
      {buttons.map(([label, event, payload]) => (
        <Pressable
          key={label}
          role="button"
          onPress={() => raise(event, payload)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.label}>{label}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * `strip` neither grows nor shrinks, which leaves the remaining height to the messages.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  buttons: { flexGrow: 1, gap: space.small, paddingHorizontal: space.medium, paddingBottom: 10 },
  button: {
    flexGrow: 1,
    alignItems: 'center',
    // All four fit on narrow phones.
    paddingHorizontal: 6,
    borderRadius: 15,
    backgroundColor: colors.surface,
  },
  pressed: { opacity: 0.6 },
  label: { fontSize: 13, lineHeight: 30, color: colors.active },
});
