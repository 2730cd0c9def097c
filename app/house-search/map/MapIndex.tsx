import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { MapMatchHouseView } from '../../core/native/mapViews';
import { noFilter } from '../lists/houseFilter';
import { mapQuery } from './mapQuery';

export function MapIndex({ route }: ScreenProps<'MapIndex'>) {
  const [at] = useState(() => Date.now());
  return (
    <View style={{ flex: 1 }}>
      <View style={{ height: 88 }} />
      <MapMatchHouseView
        mapFilterParams={mapQuery(
          noFilter,
          { leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING', isPrimaryAgent: false },
          { at },
        )}
      />
    </View>
  );
}
