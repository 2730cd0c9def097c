/*
 * Shows one kind of houses as a paged list under a filter bar, with quick filters and a reminder
 * of the last filters. The chosen filters, the states and the search fields are merged into one
 * query, which `usePages` loads and the filter bar receives too. Whatever changes a filter
 * therefore changes the query, and with it the list. Other screens reach the list through two app
 * events, one to reload it and one to scroll it to its start. A row reports its press before the
 * detail page opens, so that the reminder stays away on return.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { HousePageType, RoomStatusFilter } from '../../business/houses/filters/houseFilter';
import { HouseFilterBar } from '../../business/houses/filters/HouseFilterBar';
import {
  houseListQuery,
  PRIMARY_AGENT_ONLY,
  type SearchFields,
} from '../../business/houses/filters/houseQuery';
import { stateLabel } from '../../business/houses/filters/houseStates';
import { trackChip, trackDetail, trackStates } from '../../business/houses/filters/houseUsage';
import { QuickFilterChips } from '../../business/houses/filters/QuickFilterChips';
import { useHouseFilters } from '../../business/houses/filters/useHouseFilters';
import { HouseListRow } from '../../business/houses/rows/HouseListRow';
import { ShareRoomListRow } from '../../business/houses/rows/ShareRoomListRow';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { useRights } from '../../core/session/permissions';
import { listedId, type RoomListRecord, type ShareRoomListRecord } from '../../domain/houses/houseRecords';
import type { LeaseType } from '../../domain/houses/houses';
import type { HouseKind } from '../../domain/houses/houseTypeTabs';
import { useCoveredHeight } from '../../widgets/filters/bar/useCoveredHeight';
import { PagedList } from '../../widgets/lists/PagedList';
import type { PagedListHandle } from '../../widgets/lists/QueryList';
import { useMoves } from '../../widgets/lists/scrolling/useMoves';
import { usePages } from '../../widgets/lists/usePages';
import { LastFiltersHint } from './LastFiltersHint';
import { useLastFiltersHint } from './useLastFiltersHint';

type Props = HouseKind & {
  /** All houses, the broker's own or the data pool. */
  pageType?: HousePageType;
  /** Adds a filter for the state of the houses. Without it the list shows all states. */
  houseStatusFilter?: boolean;
  /** The states that are chosen at first. */
  defaultHouseStatus?: readonly RoomStatusFilter[];
  /** Shows the quick filters under the filter bar. */
  quick?: boolean;
  /** Fields of a search, which win over the filters. */
  searchParams?: SearchFields;
  onScroll?: () => void;
};

/**
 * The remaining props are taken apart in the body, where `quick` is on unless the caller turns it
 * off.
 */
export function HouseList({
  leaseTypeEnum,
  actualUseEnum,
  pageType = 'house',
  searchParams,
  ...props
}: Props) {
  const { houseStatusFilter, defaultHouseStatus = [], quick = true, onScroll } = props;
  const kind = { leaseTypeEnum, actualUseEnum };
  // Shared offices have no state filter, even if the caller asks for one.
  const hasStates = !!houseStatusFilter && leaseTypeEnum !== 'SHARE';

  // The default counts only for the first render; later changes of the prop don't touch the
  // choice. With the filter and ['SALE'] the list starts with SALE, with an empty default or
  // without the filter it starts with ALL_ROOM. The copy is needed because the prop is read-only.
  const [states, setStates] = useState<RoomStatusFilter[]>(
    hasStates && defaultHouseStatus.length ? [...defaultHouseStatus] : ['ALL_ROOM'],
  );
  const filters = useHouseFilters(kind, pageType);
  const { values } = filters;
  const hint = useLastFiltersHint(filters.isNarrowed);

  const rights = useRights();
  const query = houseListQuery(values, {
    ...kind,
    pageType,
    roomStatusEnums: states,
    searchParams,
    isPrimaryAgent: rights.holds(PRIMARY_AGENT_ONLY),
  });
  // Waits for the rights, because the query contains `isPrimaryAgent`. Loading earlier would ask
  // with an answer that isn't known yet, and ask again once it is.
  const houses = usePages({
    path: pathOf(leaseTypeEnum, pageType),
    fields: query,
    enabled: rights.loaded,
  });

  // Gives the scroll event below a handle on the list; the optional call does nothing while no
  // list is mounted.
  const list = useRef<PagedListHandle>(null);
  useAppEvent('refreshHouseList', houses.reload);
  useAppEvent('houseScrollToStart', () => list.current?.scrollToStart());

  const noteScroll = useMoves(onScroll);

  // The measured height of the whole view goes to the filter bar.
  const { height, onLayout } = useCoveredHeight();

  function changeStates(next: RoomStatusFilter[]) {
    setStates(next);
    trackStates(pageType, stateLabel(next));
  }

  // Hiding the hint is needed besides clearing the filters: its own flag stays set until its timer
  // ends, so a new filter chosen within that time would bring the hint back.
  function clear() {
    filters.clear();
    hint.hide();
  }

  // The mark must be set before the detail page takes the focus, as the hint reads it when the
  // list gets the focus back.
  function leaveForDetail(row: RoomListRecord | ShareRoomListRecord) {
    hint.skipNext();
    trackDetail(pageType, row);
  }

  return (
    <View style={styles.list} onLayout={onLayout}>
      <HouseFilterBar
        kind={kind}
        pageType={pageType}
        height={height}
        filters={filters}
        query={query}
        states={hasStates ? states : undefined}
        onStates={changeStates}
        onMore={hint.skipNext}
      />
      {quick && (
        <QuickFilterChips
          {...kind}
          value={values.more}
          onChange={(more, chip) => {
            // The chips edit the same `more` value that the filters keep, so they need no state of
            // their own.
            filters.set('more', more);
            trackChip(pageType, chip.label);
          }}
        />
      )}
      {hint.isShown && <LastFiltersHint onClear={clear} />}
      <PagedList
        ref={list}
        query={houses}
        rowKey={listedId}
        separator
        onScroll={noteScroll}
        renderRow={(row) =>
          row.shareRoomId != null ? (
            <ShareRoomListRow item={row} pageType={pageType} incident={() => leaveForDetail(row)} />
          ) : (
            <HouseListRow {...kind} item={row} pageType={pageType} incident={() => leaveForDetail(row)} />
          )
        }
      />
    </View>
  );
}

/**
 * Picks the address by page type first and by lease second. An invalid SHARE list therefore gets
 * the address of invalid leases, not that of shared offices. The broker's own houses use the same
 * addresses as all houses, and only the query tells them apart.
 */
function pathOf(leaseType: LeaseType, pageType: HousePageType) {
  if (pageType === 'invalidHouse') {
    return leaseType === 'SALE'
      ? '/security/room/room/pageSaleInvalidDataRoom'
      : '/security/room/room/pageInvalidDataRoom';
  }
  if (leaseType === 'SHARE') return APIS.getShareOffice;
  return leaseType === 'SALE' ? APIS.pageSaleRoom : APIS.pageRoom;
}

const styles = StyleSheet.create({ list: { flex: 1 } });
