/*
 * Shows a small map around a house with up to three nearby buildings, listed again in rows below
 * it. `spotOf` finds the position first; without one there is only a notice and nothing is loaded.
 * `Surroundings` then loads the places and gives the same three to the map and to the rows. The
 * map itself takes no touches: a button laid over it raises the event for the map page, while a
 * row opens the houses of its building.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../app/core/theme/theme';
import { raise } from '../events';
import { MapCanvas } from './canvas/MapCanvas';
import { MapFrame } from './canvas/MapFrame';
import { useCamera } from './canvas/useCamera';
import { centred, type Size } from './geometry/camera';
import { toPoint } from './geometry/projection';
import { openHousesIn } from './surroundings/openHousesIn';
import { type NamedSpot, type PlaceOnMap, spotOf } from './surroundings/placeOnMap';
import { SurroundingMarks } from './surroundings/SurroundingMarks';
import { type Nearby, useSurroundings } from './surroundings/useSurroundings';

type House = PlaceOnMap & {
  /** The company's own native view sends its requests with these. This one sends them through the app. */
  managerSid?: string;
  imeiCode?: string;
  baseUrl?: string;
};

/** A still map on the detail of a house, with buildings nearby. The app opens what is tapped. */
export function IosMapView({ houseDic: house }: { houseDic: House }) {
  const spot = spotOf(house);
  return (
    <View style={styles.view}>
      <Text role="heading" style={styles.title}>
        周边配套
      </Text>
      {spot ? <Surroundings house={house} spot={spot} /> : <Text style={styles.notice}>暂无楼盘位置</Text>}
    </View>
  );
}

function Surroundings({ house, spot }: { house: House; spot: NamedSpot }) {
  // `useSurroundings` returns a function that takes the kind of place. This view shows a single
  // kind, so it calls the function at once.
  const { places, isLoading, failure, retry } = useSurroundings(spot, house)('周边楼盘');
  // Keeps the order in which the places come and sorts nothing itself. The rows count from 1, so
  // the first of them is numbered 1.
  const nearest = places.slice(0, 3);

  // The map gets the height that the rows leave, so three rows of 44 take 132 from it once they
  // are loaded. The height is the key of `StillMap`: when it changes, the map is mounted anew with
  // a camera centred for the new size. The drawing is hidden from screen readers, which find the
  // labelled button over it instead.
  return (
    <View style={styles.view}>
      <View style={styles.map}>
        <View aria-hidden style={styles.still}>
          <MapFrame>
            {(size) => <StillMap key={size.height} spot={spot} places={nearest} size={size} />}
          </MapFrame>
        </View>
        <Pressable
          role="button"
          accessibilityLabel="查看周边地图"
          style={StyleSheet.absoluteFill}
          onPress={() => raise('TapMapPage', house)}
        />
      </View>
      {failure && (
        <Text role="button" onPress={retry} style={styles.notice}>
          加载失败，点击重试
        </Text>
      )}
      {!isLoading && !failure && !nearest.length && <Text style={styles.notice}>5公里内没有其他楼盘</Text>}
      {nearest.map((place, index) => (
        <Pressable key={place.id} role="button" onPress={() => openHousesIn(place, house)} style={styles.row}>
          <Text numberOfLines={1} style={styles.name}>{`${index + 1}  ${place.name}`}</Text>
          <Text style={styles.note}>{place.note}</Text>
        </Pressable>
      ))}
    </View>
  );
}

type StillProps = { spot: NamedSpot; places: Nearby[]; size: Size };

/**
 * A component of its own because `useCamera` is a hook and needs the size, which is known only
 * inside `MapFrame`.
 */
function StillMap({ spot, places, size }: StillProps) {
  const camera = useCamera(centred(toPoint(spot), 60, size), size);
  return <MapCanvas camera={camera} marks={<SurroundingMarks spot={spot} places={places} />} />;
}

/**
 * `pointerEvents: 'none'` on `still` keeps the map from being dragged or zoomed.
 */
const styles = StyleSheet.create({
  view: { flex: 1 },
  title: {
    paddingHorizontal: space.medium,
    fontSize: 18,
    lineHeight: 52,
    fontWeight: 'bold',
    color: colors.text,
  },
  map: { flex: 1 },
  still: { flex: 1, pointerEvents: 'none' },
  row: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.small,
    paddingHorizontal: space.medium,
  },
  name: { flexShrink: 1, fontSize: text.normal, color: colors.text },
  note: { fontSize: text.small, color: colors.muted },
  notice: { paddingVertical: 40, textAlign: 'center', fontSize: text.normal, color: colors.muted },
});
