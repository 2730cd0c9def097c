/*
 * Connects the native map with the app's filters and detail pages. The filters' query goes down to
 * the map, and taps on the map come back as events that open a building or a house.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { MapMatchHouseView } from '../../core/native/views/mapViews';
import { useTap } from '../../core/native/views/useTap';
import { navigate, push } from '../../core/navigation/navigation';
import { openPicker } from '../../core/navigation/openPicker';
import type { HouseKind } from '../../domain/houses/houseTypeTabs';
import { useCoveredHeight } from '../../widgets/filters/bar/useCoveredHeight';
import { MapFilterBar } from './MapFilterBar';
import type { MapFilters } from './useMapFilters';

/** The filter bar above the phone's own map. */
export function HouseFilterMap({ kind, filters }: { kind: HouseKind; filters: MapFilters }) {
  const [hasBar, setHasBar] = useState(true);
  const { height, onLayout } = useCoveredHeight();
  // Despite its name, the event's value is the new visibility: true shows the bar and false
  // removes it.
  useAppEvent('hideFilter', setHasBar);

  // The detail pages are chosen between SALE and RENT only, so any other lease counts as RENT.
  const leaseTypeEnum = kind.leaseTypeEnum === 'SALE' ? 'SALE' : 'RENT';
  // Missing fields become empty texts. The `||` below also replaces an empty city code, which a
  // default value alone would let through.
  const openBuilding = ({ cityCode = '', gardenId = '', buildingId = '' }) =>
    // The lease decides which prices customers see when the building is shared with them.
    navigate('BuildingDetails', {
      cityCode: cityCode || 'SHENZHEN',
      gardenId,
      buildingId,
      type: 'NORMAL',
      roomKivDetail: { leaseTypeEnum },
    });
  useTap('TapFindMapGarden', openBuilding);
  useTap('TapFindMapRoom', ({ roomId, ...building }) => {
    // A tap that carries no house falls back to the building around it.
    if (!roomId) return openBuilding(building);
    push(leaseTypeEnum === 'SALE' ? 'SellHouseDetails' : 'HouseDetails', { roomId, pageType: 'house' });
  });

  return (
    <View style={styles.body} onLayout={onLayout}>
      {hasBar && (
        <MapFilterBar
          kind={kind}
          height={height}
          filters={filters}
          onSearch={() => openPicker('MapSearch', kind, filters.clear)}
        />
      )}
      <MapMatchHouseView mapFilterParams={filters.query} />
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
