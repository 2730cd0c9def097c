import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../app/core/theme/theme';
import type { ChatMessage, Conversation } from '../../app/domain/chats/chats';
import { raise } from '../events';
import { titleOf } from './chats';
import { Face } from './Face';
import { HouseCard } from './HouseCard';
import { sized } from './sized';

type Props = {
  message: ChatMessage;
  from: Conversation;
  /** Not sent yet because the network is gone. */
  isWaiting: boolean;
};

/** The broker's messages are on the right, the other person's on the left. */
export const MessageRow = ({ message, from, isWaiting }: Props) => (
  <View style={[styles.row, message.isOwn && styles.ownRow, !!message.house && styles.houseRow]}>
    {!message.isOwn && (
      <Pressable role="button" accessibilityLabel="聊天设置" onPress={() => raise('TapImUserSetting')}>
        <Face imUserId={from.imUserId} name={titleOf(from)} size={36} />
      </Pressable>
    )}
    <View style={[styles.said, message.isOwn && styles.ownSaid]}>
      <Said message={message} />
      {isWaiting && <Text style={styles.waiting}>等待网络，恢复后自动发送</Text>}
    </View>
  </View>
);

function Said({ message: { text: words, picture, house, isOwn } }: Pick<Props, 'message'>) {
  if (house) return <HouseCard house={house} />;
  if (picture) return <Image source={{ uri: sized(picture, '400x300') }} alt="图片" style={styles.picture} />;
  return (
    <Text selectable style={[styles.words, isOwn && styles.ownWords]}>
      {words}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.small, paddingRight: 44 },
  ownRow: { justifyContent: 'flex-end', paddingRight: 0, paddingLeft: 44 },
  // Narrow phones have room for a house only if it may take all of the line.
  houseRow: { paddingLeft: 0, paddingRight: 0 },
  said: { flexShrink: 1, alignItems: 'flex-start', gap: space.tiny },
  ownSaid: { alignItems: 'flex-end' },
  words: {
    // A link has no place to break a line, and would be as wide as it is long.
    maxWidth: '100%',
    paddingVertical: 8,
    paddingHorizontal: 12,
    overflow: 'hidden',
    borderRadius: radius.medium,
    fontSize: text.medium,
    lineHeight: 21,
    color: colors.text,
    backgroundColor: colors.surface,
  },
  ownWords: { color: colors.surface, backgroundColor: colors.active },
  picture: { width: 200, height: 150, borderRadius: radius.medium, backgroundColor: colors.line },
  waiting: { fontSize: 11, color: colors.price },
});
