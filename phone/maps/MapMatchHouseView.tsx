import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Size } from './canvas/camera';
import { centred } from './canvas/camera';
import { MapCanvas } from './canvas/MapCanvas';
import { toPoint } from './canvas/projection';
import { useCamera } from './canvas/useCamera';
import { HouseMarks } from './houses/HouseMarks';
import { scaleInside } from './houses/levels';
import type { MapRoomQuery } from './houses/mapRoomQuery';
import { type HouseMark, overview, useHousesOnMap } from './houses/useHousesOnMap';

/** The houses that match a query, on a map. */
export function MapMatchHouseView({ mapFilterParams }: { mapFilterParams: MapRoomQuery | null }) {
  const window = useWindowDimensions();
  const [size, setSize] = useState<Size>({ width: window.width, height: window.height - 132 });
  return (
    <View style={styles.view} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {mapFilterParams && <HouseMap query={mapFilterParams} size={size} />}
    </View>
  );
}

function HouseMap({ query, size }: { query: MapRoomQuery; size: Size }) {
  const camera = useCamera(overview(size), size);
  const houses = useHousesOnMap(query, camera);

  function press(mark: HouseMark) {
    camera.flyTo(centred(toPoint(mark), scaleInside(mark.mapRoomLevelEnum), size));
  }

  return (
    <MapCanvas
      camera={camera}
      marks={<HouseMarks marks={houses.marks} scale={camera.aim.scale} onPress={press} />}
    />
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
