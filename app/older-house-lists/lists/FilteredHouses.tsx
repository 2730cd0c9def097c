/*
 * Loads and shows one list of houses or business centres. The list's description and the values of
 * `useFilters` become a query in `houseQuery`, which `usePages` sends to the path from `kindOf`;
 * the page type then decides which row is rendered. After a claim, `reloadClaims` refreshes the
 * lists, and for houses to let it also has the remaining claims counted.
 */
import { type ReactNode, useContext, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useQuitCount } from '../../business/houses/claims/useQuitCount';
import { useAppEvent } from '../../core/events';
import { ThemeContext } from '../../core/theme/ThemeContext';
import type { CentreRecord, ListedHouse } from '../../domain/houses/olderLists';
import { useCoveredHeight } from '../../widgets/filters/bar/useCoveredHeight';
import { useFilters } from '../../widgets/filters/bar/useFilters';
import type { ListViewProps } from '../../widgets/lists/ListView';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { afterClaim } from '../afterClaim';
import { BusinessCenterCard } from '../rows/BusinessCenterCard';
import { ClaimRoomRow } from '../rows/ClaimRoomRow';
import { ListedHouseRow } from '../rows/ListedHouseRow';
import { kindOf, type ListedHouses } from './houseKinds';
import { houseQuery, noFilter } from './houseQuery';
import { ListFilterBar } from './ListFilterBar';

type Props = ListedHouses &
  Pick<ListViewProps<unknown>, 'onScroll' | 'contentContainerStyle'> & {
    /** Shown between the filters and the rows. */
    children?: ReactNode;
  };

/**
 * Whatever isn't taken out here ends up in `list` and is passed to the query, the filter bar and
 * the rows. A new prop that doesn't describe the list has to be named before the rest.
 */
export function FilteredHouses({ children, onScroll, contentContainerStyle, ...list }: Props) {
  const { lease, pageType, isBrief } = list;
  const isClaim = pageType === 'resignationHouse';
  const isCentre = pageType === 'BUSINESS_AREA';
  const filters = useFilters(noFilter);
  const { path } = kindOf(list);
  const houses = usePages({
    path,
    fields: houseQuery(list, filters.values),
    emptyStatus: isClaim ? 'no-data-claim' : undefined,
  });
  useAppEvent('refreshHouseList', houses.reload);
  useClaimBadge(isClaim && lease === 'RENT', houses);
  const countQuit = useQuitCount();
  const { height, onLayout } = useCoveredHeight();
  const isForbidden = houses.status === 'no-permission';
  // A status counts as a failure only while nothing has loaded, so `children` stay in place if a
  // later request fails and `loadedAt` is kept.
  const hasFailed = !!houses.status && !houses.loadedAt;

  function reloadClaims() {
    // Counted here, because the broker may have left the list before the answer came.
    if (lease === 'RENT') void countQuit();
    return afterClaim(path);
  }

  // An emptied list is at its top again, but sends no scroll event.
  const isEmpty = !houses.rows.length;
  // The effect event calls the latest `onScroll` without making it a dependency. The effect
  // therefore runs on mount and when the list becomes empty or filled, not whenever the parent
  // passes a new function.
  const tellStart = useEffectEvent(() => onScroll?.(0));
  useEffect(() => tellStart(), [isEmpty]);

  return (
    <View style={styles.list} onLayout={onLayout}>
      {!isClaim && !isForbidden && <ListFilterBar list={list} filters={filters} height={height} />}
      {!hasFailed && children}
      <PagedList
        query={houses}
        rowKey={(row, index) =>
          (row as ListedHouse).roomId ?? (row as CentreRecord).businessCenterId ?? String(index)
        }
        separator={!isCentre}
        onScroll={onScroll}
        contentContainerStyle={contentContainerStyle}
        countText={isBrief ? (count) => `共为您找到${count}${isCentre ? '个商务中心' : '套房源'}` : undefined}
        renderRow={(row) => {
          if (isCentre) return <BusinessCenterCard item={row as CentreRecord} />;
          if (!isClaim) return <ListedHouseRow item={row as ListedHouse} list={list} />;
          return (
            <ClaimRoomRow
              item={row as ListedHouse}
              lease={lease}
              loadedAt={houses.loadedAt}
              onClaimed={reloadClaims}
            />
          );
        }}
      />
    </View>
  );
}

/** Passes the number of houses to claim to the house menu. */
function useClaimBadge(
  isCounted: boolean,
  { loadedAt, recordCount }: { loadedAt: number; recordCount: number },
) {
  const theme = useContext(ThemeContext);
  const tell = useEffectEvent(() => {
    // Before the first load `loadedAt` is 0 and the count means nothing yet, so it must not reach
    // the menu. The context may also lack `updateBadges`.
    if (isCounted && loadedAt && 'updateBadges' in theme) {
      theme.updateBadges({ RentResignationGardenTabs: recordCount });
    }
  });
  // Depending on the time of loading instead of the count sends the number after each new load,
  // even if it is unchanged.
  useEffect(() => tell(), [loadedAt]);
}

const styles = StyleSheet.create({ list: { flex: 1 } });
