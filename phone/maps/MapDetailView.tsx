import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colors, text } from '../../app/core/theme/theme';
import { setDestination } from '../device/mapNavigation';
import { Bubble } from './canvas/Bubble';
import { centred, fitting, type Size } from './canvas/camera';
import { ZoomButtons } from './canvas/MapButton';
import { MapCanvas } from './canvas/MapCanvas';
import { MapFrame } from './canvas/MapFrame';
import { MapMark } from './canvas/MapMark';
import { type Spot, toPoint } from './canvas/projection';
import { useCamera } from './canvas/useCamera';
import { NumberedMark } from './surroundings/NumberedMark';
import { PANEL_HEIGHT, SurroundingsPanel } from './surroundings/SurroundingsPanel';
import { type House, type Kind, type Nearby, useSurroundings } from './surroundings/useSurroundings';

/** A house with the place of its building. */
export type PlaceOnMap = House & {
  gardenName?: string;
  gardenLatitude?: number | string | null;
  gardenLongitude?: number | string | null;
};

/** A house's building and what lies around it. The phone's navigation leads there while this is shown. */
export function MapDetailView({ houseDetailDic: house }: { houseDetailDic: PlaceOnMap }) {
  const latitude = Number(house.gardenLatitude);
  const longitude = Number(house.gardenLongitude);
  if (!latitude || !longitude) return <Text style={styles.missing}>暂无楼盘位置</Text>;

  const name = house.gardenName?.split(/[,，]/)[0] ?? '';
  return (
    <MapFrame>
      {(size) => <Surroundings spot={{ name, latitude, longitude }} house={house} size={size} />}
    </MapFrame>
  );
}

type Props = { spot: Spot & { name: string }; house: House; size: Size };

function Surroundings({ spot, house, size }: Props) {
  const { name, latitude, longitude } = spot;
  useEffect(() => {
    setDestination({ name, latitude, longitude });
    return () => setDestination(undefined);
  }, [name, latitude, longitude]);

  const [kind, setKind] = useState<Kind>('周边楼盘');
  const [chosen, setChosen] = useState<string>();
  const around = useSurroundings(spot, house);
  const surroundings = around(kind);
  const free = { ...size, height: size.height - PANEL_HEIGHT };
  const camera = useCamera(centred(toPoint(spot), 140, free), size);

  const frame = (places: Nearby[]) =>
    camera.flyTo(fitting([spot, ...places].map(toPoint), free, [20, places.length ? 300 : 140]));

  function changeKind(next: Kind) {
    setKind(next);
    setChosen(undefined);
    frame(around(next).places);
  }
  function show(place: Nearby) {
    setChosen(place.id);
    frame([place]);
  }

  return (
    <MapCanvas
      camera={camera}
      marks={
        <>
          {surroundings.places.map((place, index) => (
            <NumberedMark
              key={place.id}
              place={place}
              number={index + 1}
              isChosen={place.id === chosen}
              onPress={() => show(place)}
            />
          ))}
          <MapMark at={spot} label={name} isPin>
            <Bubble name={name} isChosen />
          </MapMark>
        </>
      }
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
