/*
 * Turns the marks of a notice into small red labels, and offers their texts separately so that a
 * row can leave room for them.
 */
import { StyleSheet, Text } from 'react-native';

import type { NoticeRecord } from '../../domain/workbench/notices';

/**
 * Only 'N' gives the unread tag; a missing value gives none.
 */
export const noticeTags = ({ top, hasLook }: NoticeRecord) =>
  [top === 'Y' ? '置顶' : '', hasLook === 'N' ? '未读' : ''].filter(Boolean);

export const NoticeTags = ({ notice }: { notice: NoticeRecord }) =>
  noticeTags(notice).map((tag) => (
    <Text key={tag} style={styles.tag}>
      {tag}
    </Text>
  ));

const styles = StyleSheet.create({
  tag: {
    flexShrink: 0,
    paddingHorizontal: 3,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#FB4141',
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 14,
    color: '#FB4141',
  },
});
