/*
 * Draws one notice as a row that opens it, with a separate button for the like. It keeps no state:
 * the marks come from the record, and taps go to the parent, whose reload brings the new look.
 * Tags and like button are positioned over the row, so their places depend on sizes in the styles
 * below.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { joined } from '../../core/tool/texts';
import type { NoticeRecord } from '../../domain/workbench/notices';
import { NoticeTags, noticeTags } from './NoticeTags';

type Props = { notice: NoticeRecord; onPress: () => void; onLike: () => void };

export function NoticeRow({ notice, onPress, onLike }: Props) {
  // Only 'Y' counts as liked, and likewise as read, so a record without these fields looks unliked
  // and unread.
  const isLiked = notice.hasLike === 'Y';
  const isRead = notice.hasLook === 'Y';
  const likeColor = isLiked ? colors.active : colors.faint;
  return (
    <View>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <View>
          {/* The title starts after the tags and continues below them. */}
          <View style={styles.tags}>
            <NoticeTags notice={notice} />
          </View>
          <Text numberOfLines={2} style={[styles.title, isRead && styles.read]}>
            {noticeTags(notice).map(() => TAG_ROOM)}
            {notice.title}
          </Text>
        </View>
        <View style={styles.foot}>
          <Text style={styles.origin}>{joined([notice.typedesc, notice.publishTimeDesc], '\u2003')}</Text>
          <IconFont name="zhengyan" size={14} color={colors.faint} />
          <Text style={styles.looks}>{notice.lookNum}</Text>
        </View>
      </Pressable>
      {/* Lies over the row, because a button can't contain another one. */}
      <Pressable
        role="button"
        accessibilityLabel={`${isLiked ? '取消点赞' : '点赞'}${notice.title ?? ''}`}
        aria-pressed={isLiked}
        hitSlop={8}
        onPress={onLike}
        style={styles.like}
      >
        <IconFont name="dianzan" size={14} color={likeColor} />
        <Text style={[styles.count, { color: likeColor }]}>{notice.likeNum}</Text>
      </Pressable>
    </View>
  );
}

/** As wide as a tag with its gap. */
const TAG_ROOM = '\u2003\u2003';

/**
 * Several sizes belong together. A tag is 14 high in a title line of 23, so `top: 4` roughly
 * centres it. Two wide spaces at size 16 give about 32, and a tag takes about 31: two characters
 * of 10, padding of 6, thin borders and the gap of 4. The like button repeats the row's bottom
 * padding of 14 and the line height of 18 to stay level with the foot, and `right` keeps it clear
 * of the number of looks.
 */
const styles = StyleSheet.create({
  row: { gap: 10, paddingVertical: 14, paddingHorizontal: space.medium },
  pressed: { backgroundColor: colors.page },
  tags: { position: 'absolute', top: 4, flexDirection: 'row', gap: 4 },
  title: { fontSize: 16, lineHeight: 23, color: colors.text },
  read: { color: colors.faint },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  origin: { flex: 1, fontSize: text.small, lineHeight: 18, color: colors.faint },
  looks: { minWidth: 30, fontSize: text.small, color: colors.faint },
  like: {
    position: 'absolute',
    right: 78,
    bottom: 14,
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  count: { fontSize: text.small },
});
