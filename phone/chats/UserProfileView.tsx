/*
 * Shows the settings of one person, looked up by id in the watched `chats` state. The page keeps
 * no copy of its own: the switch changes the state directly, while the remark is handed to a
 * listener by an event.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../app/core/theme/IconFont';
import { SwitchFace } from '../../app/core/theme/SwitchFace';
import { colors, space, text } from '../../app/core/theme/theme';
import { raise } from '../events';
import { useWatched } from '../watched';
import { change, chats, missingText } from './chats';
import { Face } from './Face';
import { enterChat } from './operations';

type Props = { userData: { imUserId?: string } };

/** The name that the broker gives somebody, and whether he has blocked him. */
export function UserProfileView({ userData: { imUserId = '' } }: Props) {
  const known = useWatched(chats);
  const chat = known.conversations.find((one) => one.imUserId === imUserId);
  // Stands before the early return because the conversation may turn up in a later render, and
  // React needs the same hooks each time.
  useEffect(() => enterChat(imUserId), [imUserId]);
  if (!chat) return <Text style={styles.notice}>{missingText(known, '暂无聊天设置')}</Text>;

  // The top row shows the nickname even if there is a remark, since the remark has its own row. An
  // empty remark reads 未设置 on screen, but the event still carries the empty value, not those
  // words.
  const { nickname, remark, isBlocked } = chat;
  // The switch sends the opposite of the value it was drawn with, and only that one fact. Its look
  // and `aria-checked` both follow the state, so they turn together once the change has arrived
  // there. The same flag decides in which conversation list the person appears.
  return (
    <View style={styles.page}>
      <View style={styles.row}>
        <Face imUserId={imUserId} name={nickname} size={44} />
        <Text style={styles.name}>{nickname}</Text>
      </View>
      <Pressable
        role="button"
        onPress={() => raise('TapIMRemark', remark)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text style={styles.label}>备注</Text>
        <Text numberOfLines={1} style={styles.value}>
          {remark || '未设置'}
        </Text>
        <IconFont name="jiantou" size={12} color={colors.faint} />
      </Pressable>
      <Pressable
        role="switch"
        aria-checked={isBlocked}
        onPress={() => change({ kind: 'describe', imUserId, facts: { isBlocked: !isBlocked } })}
        style={styles.row}
      >
        <Text style={styles.label}>加入黑名单</Text>
        <SwitchFace isOn={isBlocked} />
      </Pressable>
    </View>
  );
}

/**
 * There are no borders: the gap of 1 lets the page colour show between the rows as a thin line.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 1, backgroundColor: colors.page },
  row: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: space.medium,
    backgroundColor: colors.surface,
  },
  pressed: { backgroundColor: colors.page },
  name: { flex: 1, fontSize: text.large, fontWeight: '600', color: colors.text },
  label: { flex: 1, fontSize: text.medium, color: colors.text },
  value: { maxWidth: 200, fontSize: text.normal, color: colors.muted },
  notice: { marginTop: 160, textAlign: 'center', fontSize: text.normal, color: colors.muted },
});
