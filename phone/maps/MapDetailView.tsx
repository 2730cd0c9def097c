/*
 * Shows a building on a map that can be moved, with the places of one kind around it. The marks
 * and the panel get the same places and the same `chosen`, and a tap on either goes through
 * `show`. Changing the kind or choosing a place also moves the camera, aiming at the part of the
 * map that the panel leaves free.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colors, text } from '../../app/core/theme/theme';
import { enterMap } from '../device/mapNavigation';
import { ZoomButtons } from './canvas/MapButton';
import { MapCanvas } from './canvas/MapCanvas';
import { MapFrame } from './canvas/MapFrame';
import { useCamera } from './canvas/useCamera';
import { centred, fitting, type Size } from './geometry/camera';
import { toPoint } from './geometry/projection';
import { openHousesIn } from './surroundings/openHousesIn';
import { type NamedSpot, type PlaceOnMap, spotOf } from './surroundings/placeOnMap';
import { SurroundingMarks } from './surroundings/SurroundingMarks';
import { PANEL_HEIGHT, SurroundingsPanel } from './surroundings/SurroundingsPanel';
import { type House, type Kind, type Nearby, useSurroundings } from './surroundings/useSurroundings';

/** The building of a house and its surroundings. While this is open, the phone's navigation leads there. */
export function MapDetailView({ houseDetailDic: house }: { houseDetailDic: PlaceOnMap }) {
  // Stands before the early return because React needs the same hooks in each render. What
  // `enterMap` returns serves as the cleanup when the house changes or the view closes.
  useEffect(() => enterMap(spotOf(house)), [house]);
  const spot = spotOf(house);
  if (!spot) return <Text style={styles.missing}>暂无楼盘位置</Text>;
  return <MapFrame>{(size) => <Surroundings spot={spot} house={house} size={size} />}</MapFrame>;
}

type Props = { spot: NamedSpot; house: House; size: Size };

function Surroundings({ spot, house, size }: Props) {
  const [kind, setKind] = useState<Kind>('周边楼盘');
  const [chosen, setChosen] = useState<string>();
  const around = useSurroundings(spot, house);
  const surroundings = around(kind);
  // The map reaches under the panel, so the camera gets the full size but aims within this one. On
  // a height of 800, a panel of 300 would leave the upper 500 to aim at.
  const free = { ...size, height: size.height - PANEL_HEIGHT };
  const camera = useCamera(centred(toPoint(spot), 140, free), size);

  // The building itself is part of each frame. Alone it has no extent that could set a scale, so
  // the upper limit drops from 300 to the 140 of the first view.
  const frame = (places: Nearby[]) =>
    camera.flyTo(fitting([spot, ...places].map(toPoint), free, [20, places.length ? 300 : 140]));

  function changeKind(next: Kind) {
    setKind(next);
    setChosen(undefined);
    // Asks for the places of `next` directly, because `surroundings` still belongs to the old kind
    // until the next render.
    frame(around(next).places);
  }
  function show(place: Nearby) {
    // The first tap on a building chooses and frames it, the second opens its houses. For other
    // kinds a second tap only frames the place again.
    if (kind === '周边楼盘' && place.id === chosen) return openHousesIn(place, house);
    setChosen(place.id);
    frame([place]);
  }

  return (
    <MapCanvas
      camera={camera}
      closesBySwipe
      marks={<SurroundingMarks spot={spot} places={surroundings.places} chosen={chosen} onPress={show} />}
    >
      <ZoomButtons {...camera} above={PANEL_HEIGHT} />
      <SurroundingsPanel
        kind={kind}
        onKind={changeKind}
        surroundings={surroundings}
        chosen={chosen}
        onPress={show}
      />
    </MapCanvas>
  );
}

const styles = StyleSheet.create({
  missing: { paddingTop: 200, textAlign: 'center', fontSize: text.normal, color: colors.muted },
});
