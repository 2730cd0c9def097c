/*
 * Loads the options of one column with `useQuery` and shows a spinner, a retry text, an empty
 * notice or the rows. It keeps no choice of its own: once options are there, it passes them to
 * `chosen` to learn which rows to tick, and a tap hands them back through `onPress` with the
 * tapped option.
 */
import { useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';

import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, space, text } from '../../../core/theme/theme';
import type { FilterOption } from '../../../domain/filters/FilterOption';
import { OptionRow } from '../choices/OptionRow';

/**
 * The key type is `any` so that queries with differently shaped keys fit the same prop.
 */
export type PlaceQuery = UseQueryOptions<readonly FilterOption[], Error, readonly FilterOption[], any>;

type Props = {
  query: PlaceQuery;
  multiple?: boolean;
  /** The value of the row whose places show in the next column. */
  current?: string;
  chosen: (options: readonly FilterOption[]) => readonly FilterOption[];
  onPress: (option: FilterOption, options: readonly FilterOption[]) => void;
};

export function CascadeColumn({ query, multiple, current, chosen, onPress }: Props) {
  const { data: options, isFetching, refetch } = useQuery(query);

  // Options loaded earlier stay on show while a refetch runs or fails, so the spinner and the
  // retry text appear only when there is no data.
  if (!options) {
    if (isFetching)
      return <ActivityIndicator aria-label="加载中" color={colors.active} style={styles.notice} />;
    return (
      <Pressable role="button" onPress={() => refetch()}>
        <Text style={styles.notice}>{'加载失败\n点击重试'}</Text>
      </Pressable>
    );
  }
  if (!options.length) return <Text style={styles.notice}>暂无数据</Text>;

  const selectList = chosen(options);
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      {options.map((option) => {
        // `children` without `all` means chosen in part: two of three areas give the mixed mark,
        // the whole region a plain tick.
        const place = selectList.find(({ value }) => value === option.value);
        return (
          <OptionRow
            key={option.value}
            item={option}
            multiple={multiple}
            clickId={current}
            selectList={selectList}
            indeterminate={!!place?.children?.length && !place.all}
            onPress={() => onPress(option, options)}
          />
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  notice: { padding: space.medium, textAlign: 'center', fontSize: text.normal, color: '#a9a9a9' },
});
