/*
 * Chooses the line under a paged list from the state of its query, in a fixed order: loading
 * first, then something to tap, then plain text.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import type { Pages } from './usePages';

type Props = {
  query: Pick<Pages<unknown>, 'hasMore' | 'hasFailedAtEnd' | 'isLoadingMore' | 'loadMore'>;
  endText: string;
  hasMoreButton: boolean;
  moreText?: string;
  openAll?: () => void;
};

/** The last line under the rows: a spinner, a way to more rows, or that there are no more. */
export function ListEnd({ query, endText, hasMoreButton, moreText = '加载更多', openAll }: Props) {
  const { hasMore, hasFailedAtEnd, isLoadingMore, loadMore } = query;
  if (isLoadingMore)
    return <ActivityIndicator aria-label="加载中" size="small" color={colors.faint} style={styles.line} />;
  // `openAll` wins even after a failure: the tap then calls it instead of loading the page again.
  // Without it there must be more rows, and either a failure or `hasMoreButton`.
  if (openAll || (hasMore && (hasFailedAtEnd || hasMoreButton))) {
    return (
      <Pressable role="button" onPress={openAll ?? loadMore} style={styles.line}>
        <Text style={styles.more}>
          {openAll ? '查看更多' : hasFailedAtEnd ? '加载失败，点击重试' : moreText}
        </Text>
        <IconFont name="jiantou" size={12} color={colors.muted} />
      </Pressable>
    );
  }
  // With more rows to come but nothing to tap, the text is empty. The line still takes its height
  // of 40, as the spinner does.
  return (
    <View style={styles.line}>
      <Text style={styles.end}>{hasMore ? '' : endText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: 40, flexDirection: 'row', gap: space.tiny, alignItems: 'center', justifyContent: 'center' },
  more: { fontSize: text.normal, color: colors.muted },
  end: { fontSize: text.small, color: colors.faint },
});
