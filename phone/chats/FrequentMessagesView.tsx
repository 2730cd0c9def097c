/*
 * Shows the phrases held in the watched `chats` state and leaves changing them to whoever hears
 * the event. The whole phrase is the payload, so the listener gets its `id` together with its
 * words. A changed phrase appears here once the state holds it.
 */
import { FlatList, Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../app/core/theme/IconFont';
import { colors, space, text } from '../../app/core/theme/theme';
import { raise } from '../events';
import { useWatched } from '../watched';
import { chats } from './chats';

/** A tap on a phrase raises "TapIMCLAddButton", and the app opens it to be changed. */
export function FrequentMessagesView() {
  const { phrases } = useWatched(chats);
  // With "handled", a tap on a row counts at once while the keyboard is open, instead of only
  // closing it. Ids are the keys, so they must be unique.
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      data={phrases}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <Pressable
          role="button"
          onPress={() => raise('TapIMCLAddButton', item)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Text style={styles.content}>{item.content}</Text>
          <IconFont name="bianji" size={14} color={colors.faint} />
        </Pressable>
      )}
      ListEmptyComponent={<Text style={styles.notice}>暂无常用语</Text>}
      style={styles.list}
    />
  );
}

/**
 * `content` takes the free width, so long phrases wrap and the icon stays at the right edge.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.surface },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    padding: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  pressed: { backgroundColor: colors.page },
  content: { flex: 1, fontSize: text.medium, lineHeight: 22, color: colors.text },
  notice: { marginTop: 160, textAlign: 'center', fontSize: text.normal, color: colors.muted },
});
