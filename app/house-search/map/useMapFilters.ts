import { useRef, useState } from 'react';

import type { HouseFilter } from '../../business/houses/filters/houseFilter';
import { PRIMARY_AGENT_ONLY } from '../../business/houses/filters/houseQuery';
import { attributesOf } from '../../business/houses/filters/houseUsage';
import { myRoles, withRoles } from '../../business/houses/filters/more/roles';
import { useHouseFilters } from '../../business/houses/filters/useHouseFilters';
import { useAppEvent } from '../../core/events';
import { useRights } from '../../core/session/permissions';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { HouseKind } from '../../domain/houses/houseTypeTabs';
import type { MapPlace } from '../../domain/mapPlaces';
import { useKeptUpToDate } from '../../widgets/page/front/useKeptUpToDate';
import { useWhenInFront } from '../../widgets/page/front/useWhenInFront';
import { type MapChoice, type MapPanel, mapQuery } from './mapQuery';

export type MapFilters = ReturnType<typeof useMapFilters>;

/** All filters of the map: the bar above it, a found place and the switches on the map itself. */
export function useMapFilters(kind: HouseKind) {
  const rights = useRights();
  const [isDrawing, setIsDrawing] = useState(false);
  const [choice, setChoice] = useState<MapChoice>(() => ({ at: Date.now() }));
  /** Drops a found place, which ends with any further choice. */
  const choose = (change: Omit<MapChoice, 'at' | 'place'>) =>
    setChoice(({ isRoomCollecte, panel }) => ({ isRoomCollecte, panel, ...change, at: Date.now() }));

  const filters = useHouseFilters(kind, 'house', {
    onFilter(_pageType, form, name, label, values) {
      if (!label || name === 'roomKivSortEnum') return;
      const module = isDrawing ? '画圈找房' : '地图找房';
      sendBuryingPointAndSave('房源', module, '筛选', attributesOf[name](values, label, form));
    },
  });

  function clear(place?: MapPlace) {
    filters.clear();
    setChoice({ place, at: Date.now() });
  }

  useAppEvent('mapMatchHouseParamsChanged', ({ DRAW, COLLECTE, ROLE }) => {
    if (DRAW !== undefined) return setIsDrawing(DRAW === 1);
    // Favourites and the broker's own houses can't be shown together.
    const roles = ROLE ? myRoles(kind.leaseTypeEnum) : [];
    filters.set('more', withRoles(filters.values.more, roles));
    if (COLLECTE !== undefined) setIsDrawing(false);
    choose({ changed: 'switch', isRoomCollecte: COLLECTE === undefined ? null : COLLECTE ? 'YES' : 'NO' });
  });

  const changedAt = useRef(0);
  const reloadInFront = useWhenInFront(() => {
    // What he has chosen since then, such as a place that he has found, brings the houses as they are now.
    if (choice.at <= changedAt.current) choose({ changed: 'houses' });
  });
  function reload() {
    changedAt.current = Date.now();
    reloadInFront();
  }
  useAppEvent('refreshHouseList', reload);
  useAppEvent('collectRentRoomRefresh', reload);
  useAppEvent('collectSaleRoomRefresh', reload);
  // The map itself tells when a request fails.
  useKeptUpToDate(choice.at, null, reload);

  const asker = { ...kind, isPrimaryAgent: rights.holds(PRIMARY_AGENT_ONLY) };
  return {
    query: rights.loaded ? mapQuery(filters.values, asker, choice) : null,
    labels: filters.labels,
    isDrawing,
    panel: <Name extends MapPanel>(name: Name) => ({
      value: filters.values[name],
      onChange(value: HouseFilter[Name], label: string) {
        filters.set(name, value, label);
        choose({ changed: name, panel: name });
      },
    }),
    clear,
  };
}
