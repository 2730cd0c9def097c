import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { type MapPlace, MapMatchHouseView } from '../../core/native/mapViews';
import { screen } from '../../core/native/metrics';
import { navigate, push } from '../../core/navigation/navigation';
import { openPicker } from '../../core/navigation/openPicker';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors } from '../../core/theme/theme';
import { houseTypeTabs } from '../../domain/houseTypeTabs';
import { BackButton } from '../../widgets/page/BackButton';
import { PageContainer } from '../../widgets/page/PageContainer';
import { SearchTabBar } from '../../widgets/page/SearchTabBar';
import { MapFilterBar } from './MapFilterBar';
import { useMapFilters } from './useMapFilters';

const tabs = houseTypeTabs.filter(({ leaseTypeEnum }) => leaseTypeEnum !== 'SHARE');

/** Houses on a map that the phone draws. */
export function MapIndex({ route }: ScreenProps<'MapIndex'>) {
  const { leaseType: leaseTypeEnum, actualUseEnum } = route.params ?? {};
  const [index, setIndex] = useState(() =>
    Math.max(
      tabs.findIndex((tab) => tab.leaseTypeEnum === leaseTypeEnum && tab.actualUseEnum === actualUseEnum),
      0,
    ),
  );
  const kind = { leaseTypeEnum: tabs[index].leaseTypeEnum, actualUseEnum: tabs[index].actualUseEnum };
  const filters = useMapFilters(kind);

  const [hasBar, setHasBar] = useState(true);
  const [height, setHeight] = useState(screen.height);
  useAppEvent('hideFilter', setHasBar);

  const openBuilding = ({ cityCode = 'SHENZHEN', gardenId = '', buildingId = '' }) =>
    navigate('BuildingDetails', { cityCode, gardenId, buildingId, type: 'NORMAL' });
  useAppEvent('TapFindMapGarden', openBuilding);
  useAppEvent('TapFindMapRoom', ({ roomId, ...building }) => {
    if (!roomId) return openBuilding(building);
    push(kind.leaseTypeEnum === 'SALE' ? 'SellHouseDetails' : 'HouseDetails', { roomId, pageType: 'house' });
  });

  function goTo(next: number) {
    if (next === index) return;
    setIndex(next);
    filters.clear();
  }

  return (
    <PageContainer paddingBottom={0} style={styles.page}>
      <View style={styles.tabs}>
        <BackButton />
        <SearchTabBar
          tabs={tabs.map(({ tabLabel }) => tabLabel)}
          activeTab={index}
          goToPage={goTo}
          style={styles.strip}
        />
      </View>
      <View style={styles.body} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {hasBar && (
          <MapFilterBar
            kind={kind}
            height={height}
            filters={filters}
            onSearch={() => openPicker<MapPlace>('MapSearch', kind, filters.clear)}
          />
        )}
        <MapMatchHouseView mapFilterParams={filters.query} />
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
  tabs: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  strip: { flex: 1, paddingLeft: 0, borderBottomWidth: 0 },
  body: { flex: 1 },
});
