import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';

import { colors } from '../core/theme/theme';
import { upTo99 } from '../core/tool/numbers';
import { UnreadDot } from '../widgets/page/UnreadDot';
import { useUnreadCounts } from './useUnreadCounts';

type Props = {
  type?: 'msg';
  focused: boolean;
  normalImage: ImageSourcePropType;
  selectedImage?: ImageSourcePropType;
};

export function TabBarIcon({ type, focused, normalImage, selectedImage = normalImage }: Props) {
  return (
    <View>
      {/* Browsers on a slow line show the usual picture until they have the other. */}
      <Image source={focused ? selectedImage : normalImage} defaultSource={normalImage} style={styles.icon} />
      {type === 'msg' && <UnreadMark />}
    </View>
  );
}

/** Shows the number of unread chats. If there are only unread notifications, it shows a dot. */
function UnreadMark() {
  const { notifyCount, messageState } = useUnreadCounts();
  if (notifyCount > 0) return <Text style={styles.count}>{upTo99(notifyCount)}</Text>;
  return messageState > 0 ? <UnreadDot aria-label="有未读消息" style={styles.dot} /> : null;
}

const styles = StyleSheet.create({
  icon: { width: 21, height: 21 },
  count: {
    position: 'absolute',
    left: 13,
    top: -6,
    minWidth: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 10,
    lineHeight: 16,
    color: colors.surface,
    backgroundColor: colors.danger,
  },
  dot: { position: 'absolute', right: -3, top: -1 },
});
