/*
 * Shows a card for each package from `usePackages` and below them at most one notice: a spinner,
 * an offer to retry or the message that there are none. It serves both the overview and the single
 * package: `id` chooses what is loaded, and `most` is only handed on to the cards.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';

import { ScrollView } from '../../app/core/theme/ScrollView';
import { colors, text } from '../../app/core/theme/theme';
import { PackageCard } from './PackageCard';
import { usePackages } from './usePackages';

type Props = { id?: string; most?: number };

/** All packages of the broker, or only the one with this `id`. */
export function PackageList({ id, most }: Props) {
  const { data = [], isError, isFetching, isPending, refetch } = usePackages(id);
  // A reload in the background shows no spinner as long as the last load succeeded. After a failed
  // one it does, in place of the offer to retry. Packages that were loaded before stay visible
  // either way.
  const isLoading = isPending || (isError && isFetching);
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.cards}>
      {data.map((bought) => (
        <PackageCard key={bought.orderPackageRelationId} package={bought} most={most} />
      ))}
      {isLoading && (
        <ActivityIndicator aria-label="加载中" size="large" color={colors.faint} style={styles.notice} />
      )}
      {isError && !data.length && !isLoading && (
        <Pressable role="button" onPress={() => void refetch()}>
          <Text style={styles.notice}>潜客包加载失败，点击重试</Text>
        </Pressable>
      )}
      {!isError && !isPending && !data.length && <Text style={styles.notice}>暂无潜客包</Text>}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.page },
  cards: { paddingTop: 12 },
  notice: { paddingVertical: 160, textAlign: 'center', fontSize: text.normal, color: colors.muted },
});
