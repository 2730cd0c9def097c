/*
 * Loads the towers of the buildings in a search and offers them as a list that lies over the page.
 * The query and the list are separate: the caller runs `useTowers` and hands the whole result
 * over, so the towers do not depend on the list being open. The choice is the caller's as well; a
 * tap on a row is only reported and does not close the list.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { colors, radius, shadow } from '../../core/theme/theme';
import { unique } from '../../core/tool/arrays';
import { Backdrop } from '../../widgets/dialogs/windows/Backdrop';
import { OptionRow } from '../../widgets/filters/choices/OptionRow';
import { ListView } from '../../widgets/lists/ListView';
import { listStatusOf, stillHeld } from '../../widgets/page/status/statuses';
import { StatusView } from '../../widgets/page/status/StatusView';
import type { HouseSearchRecord } from './houseSearch';
import type { Tower } from './narrowing';

/**
 * React Query compares keys by content, so a new array with the same ids finds the same towers,
 * while another use of the houses gets an entry of its own.
 */
export const useTowers = ({ gardenIds = [], actualUseEnum }: HouseSearchRecord) =>
  useQuery({
    queryKey: ['towers', gardenIds, actualUseEnum],
    queryFn: ({ signal }) => {
      // Repeated ids are dropped for the server only: `['7', '7']` is sent as `['7']`, while the
      // key keeps the list as it came.
      const query = {
        cityCode: 'SHENZHEN',
        gardenIds: unique(gardenIds),
        operation: true,
        actualUseEnum,
      };
      return get(APIS.buildingTotalAmount, query, signal);
    },
  });

type Props = {
  towers: ReturnType<typeof useTowers>;
  /**
   * The towers that are ticked; they are matched with the rows by id, so they need not be the same
   * objects.
   */
  value: readonly Tower[];
  onPress: (tower: Tower) => void;
  onClose: () => void;
};

/** Covers the rows below the box that opens it. */
export function TowerList({ towers, value, onPress, onClose }: Props) {
  // Returning true marks the back key as handled, so it closes this list and does not leave the
  // page beneath.
  useHardwareBack(() => {
    onClose();
    return true;
  });
  // `isFetching` is also true during a retry, which lets the loading sign replace the old error
  // until the new answer is there.
  const { error, isFetching } = towers;
  const data = stillHeld(towers);
  const emptiness = data ? 'no-data-search' : '';
  // An empty status means loading. Without data or error it is '', so the first load shows as
  // loading; an empty array is truthy and gives 'no-data-search'; an error counts once no request
  // is running. When there are rows the list is drawn and the status goes unused.
  const status = error && !isFetching ? listStatusOf(error) : emptiness;

  return (
    <View style={styles.layer}>
      <Backdrop isDark={false} onPress={onClose} />
      <View style={styles.box}>
        {data?.length ? (
          <ListView
            rows={data}
            rowKey={({ id }) => id}
            renderRow={(tower) => (
              <OptionRow
                item={{ value: tower.id, label: tower.name }}
                multiple
                selectList={value.map(({ id }) => id)}
                onPress={() => onPress(tower)}
              />
            )}
            onPull={() => void towers.refetch()}
            isPulled={isFetching}
          />
        ) : (
          <StatusView status={status} loading={!status} onRetry={() => void towers.refetch()} />
        )}
      </View>
    </View>
  );
}

/**
 * `top: 47` leaves the strip above the layer free, so the box that opens the list stays in sight.
 * The height of 280 is fixed, and longer lists scroll inside it.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 47, bottom: 0, left: 0, right: 0 },
  box: {
    width: 225,
    height: 280,
    marginLeft: '20%',
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: radius.small,
    backgroundColor: colors.surface,
    boxShadow: shadow,
  },
});
