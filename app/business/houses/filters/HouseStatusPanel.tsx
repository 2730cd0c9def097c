/*
 * Lets the broker choose states of houses and shows how many houses each state has. The chosen
 * states belong to the caller: a tap works out the new choice with `tapState` and reports it at
 * once. The counts come from a request of their own, which uses the list's other filters. The
 * options don't wait for it, so a slow or failed request costs only the numbers.
 */
import { useQuery } from '@tanstack/react-query';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { post } from '../../../core/http/request';
import { colors, space, text } from '../../../core/theme/theme';
import { isSome } from '../../../core/tool/numbers';
import type { HouseListQuery } from '../../../domain/houses/houseQueries';
import { roomStatusFilters } from '../../../domain/houses/houses';
import { useFilterBar } from '../../../widgets/filters/bar/filterBarContext';
import { OptionRow } from '../../../widgets/filters/choices/OptionRow';
import { listStatusOf, stateOf } from '../../../widgets/page/status/statuses';
import type { RoomStatusFilter } from './houseFilter';
import { houseStates, tapState } from './houseStates';

type Props = {
  value: RoomStatusFilter[];
  /** The list's query. All of its filters except the states apply to the counts. */
  params: HouseListQuery;
  leaseTypeEnum: 'RENT' | 'SALE';
  onChange: (value: RoomStatusFilter[]) => void;
};

/** The states of houses with their counts. A tap filters the list at once. */
export function HouseStatusPanel({ value, params, leaseTypeEnum, onChange }: Props) {
  const { close } = useFilterBar();
  const { data: counts, error, isFetching, refetch } = useStateCounts(leaseTypeEnum, params);
  // An error comes first, then an answer without any counts. While the first counts are loading
  // the status is empty, and no notice appears.
  const status = error ? listStatusOf(error) : counts && !counts.length ? 'no-data-search' : '';

  // "ALL_ROOM" ends the choice, so the panel closes. After any other state it stays open, because
  // several can be combined.
  function press(state: RoomStatusFilter) {
    onChange(tapState(value, state));
    if (state === 'ALL_ROOM') void close();
  }

  return (
    <View style={styles.panel}>
      {houseStates[leaseTypeEnum].map((state) => {
        // The number for a state is in `more` of the entry whose id is that state. Without such an
        // entry the label is just the name.
        const count = counts?.find(({ id }) => id === state)?.more;
        const label = roomStatusFilters[state] + (isSome(count) ? ` (${count}套)` : '');
        return (
          <OptionRow
            key={state}
            item={{ value: state, label, onIcon: state === 'ALL_ROOM' }}
            multiple
            selectList={value}
            onPress={() => press(state)}
          />
        );
      })}
      {!!status && !isFetching && (
        // The states can be chosen even if their counts can't be loaded.
        <Pressable role="button" style={styles.notice} onPress={() => refetch()}>
          <Text style={styles.message}>{stateOf(status).text}</Text>
          {stateOf(status).hasFailed && <Text style={styles.retry}>重新加载</Text>}
        </Pressable>
      )}
    </View>
  );
}

/**
 * Loads the counts for all states in one request. The form goes under `saleKivForm` for SALE and
 * under `rentKivForm` for RENT.
 */
function useStateCounts(leaseTypeEnum: 'RENT' | 'SALE', params: HouseListQuery) {
  // The fixed states must come after the spread to replace those of the list. Otherwise a choice
  // would narrow the very counts that are shown beside it. It also keeps the query key the same
  // when only the states change, so a tap on a state alone doesn't need new counts.
  const form = { ...params, roomStatusEnums: ['ALL_ROOM'] };
  const search = leaseTypeEnum === 'SALE' ? { saleKivForm: form } : { rentKivForm: form };
  return useQuery({
    queryKey: ['house state counts', leaseTypeEnum, form],
    // The signal lets the request be cancelled when its result is no longer wanted, for example
    // after the panel has closed.
    queryFn: ({ signal }) =>
      post(APIS.getRoomStatusCount, { rentSaleTypeEnum: leaseTypeEnum, ...search }, signal),
  });
}

const styles = StyleSheet.create({
  panel: { minHeight: 280 },
  notice: { flexDirection: 'row', justifyContent: 'center', gap: space.small, padding: space.medium },
  message: { fontSize: text.small, color: colors.muted },
  retry: { fontSize: text.small, color: colors.active },
});
