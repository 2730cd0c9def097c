/*
 * Shows the map for one kind of houses at a time, with a tab for each kind. The open tab
 * determines the kind, which goes to both the filters and the map.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors } from '../../core/theme/theme';
import { houseTypeTabs } from '../../domain/houses/houseTypeTabs';
import { PageContainer } from '../../widgets/page/PageContainer';
import { HouseFilterMap } from './HouseFilterMap';
import { MapTabBar } from './MapTabBar';
import { useMapFilters } from './useMapFilters';

/**
 * Shared offices have no tab on the map. Indexes on this screen refer to this shorter list.
 */
const tabs = houseTypeTabs.filter(({ leaseTypeEnum }) => leaseTypeEnum !== 'SHARE');

export function MapIndex({ route }: ScreenProps<'MapIndex'>) {
  // The parameters are read once, when the screen is first rendered.
  const [index, setIndex] = useState(() => indexOf(route.params));
  const { leaseTypeEnum, actualUseEnum } = tabs[index];
  const kind = { leaseTypeEnum, actualUseEnum };
  const filters = useMapFilters(kind);

  function goTo(next: number) {
    // Pressing the open tab again must not clear its filters; a real change does.
    if (next === index) return;
    setIndex(next);
    filters.clear();
  }

  return (
    <PageContainer style={styles.page}>
      <MapTabBar tabs={tabs.map(({ tabLabel }) => tabLabel)} activeTab={index} goToPage={goTo} />
      <HouseFilterMap kind={kind} filters={filters} />
    </PageContainer>
  );
}

/**
 * Finds the tab that matches both lease and use. Without a match, or without parameters, -1
 * becomes 0 and the first tab opens.
 */
function indexOf({ leaseType, actualUseEnum }: ScreenProps<'MapIndex'>['route']['params'] = {}) {
  const index = tabs.findIndex(
    (tab) => tab.leaseTypeEnum === leaseType && tab.actualUseEnum === actualUseEnum,
  );
  return Math.max(index, 0);
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.surface } });
