/*
 * Lets the broker search houses on a map. `useHousesOnMap` turns the filters, the camera and a
 * hand-drawn loop into marks; pressing one zooms in, and a building also opens the list of its
 * houses. Drawing runs from `draw` through `DrawingPad` to `finishLoop`, and `leaveLoop` ends it
 * at any point. The role and collection switches keep no state here: they only tell the app, and
 * change once it sends new `mapFilterParams`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { space } from '../../app/core/theme/theme';
import type { HouseMark } from '../../app/domain/mapPlaces';
import { app } from '../app';
import { raise } from '../events';
import { MapButton, ZoomButtons } from './canvas/MapButton';
import { MapCanvas } from './canvas/MapCanvas';
import { MapFrame } from './canvas/MapFrame';
import { ScaleBar } from './canvas/ScaleBar';
import { useCamera } from './canvas/useCamera';
import { centred, fitting, type Size } from './geometry/camera';
import { type Point, toPoint } from './geometry/projection';
import { BuildingSheet, sheetHeight } from './houses/BuildingSheet';
import { DrawingPad } from './houses/DrawingPad';
import { HouseMarks } from './houses/HouseMarks';
import { scaleInside } from './houses/levels';
import { MapNotice } from './houses/MapNotice';
import type { MapRoomQuery } from './houses/mapRoomQuery';
import { anywhere, overview, useHousesOnMap } from './houses/useHousesOnMap';

/**
 * Until the app has sent its filters the frame stays empty, so `HouseMap` can count on having
 * them.
 */
export const MapMatchHouseView = ({ mapFilterParams }: { mapFilterParams: MapRoomQuery | null }) => (
  <MapFrame>
    {(size) => mapFilterParams && <HouseMap mapFilterParams={mapFilterParams} size={size} />}
  </MapFrame>
);

/** What the notice and a building's bubble take above the place of the building. */
const ABOVE_BUILDING = 90;
/** Between a building and the list of its houses. */
const GAP = 10;

/**
 * Tells the app what was switched on or off on the map. The app keeps it among its filters and sends it back
 * with the next query.
 */
const tell = (name: 'DRAW' | 'COLLECTE' | 'ROLE', isOn: boolean) =>
  raise('mapMatchHouseParamsChanged', { [name]: isOn ? 1 : 0 });

function HouseMap({ mapFilterParams, size }: { mapFilterParams: MapRoomQuery; size: Size }) {
  const camera = useCamera(overview(size), size);
  const [isDrawing, setIsDrawing] = useState(false);
  const [loop, setLoop] = useState<Point[]>();
  const [chosen, setChosen] = useState('');

  const query = loop ? anywhere(mapFilterParams) : mapFilterParams;
  const houses = useHousesOnMap(query, camera, loop);
  // Looked up in the current marks each time, so the list closes by itself when its building is no
  // longer among them. The first check keeps a mark with an empty `gardenId` from matching the
  // empty `chosen`.
  const building = houses.marks.find(({ gardenId }) => gardenId && gardenId === chosen);
  const listHeight = sheetHeight(size.height, ABOVE_BUILDING + GAP);

  function press(mark: HouseMark) {
    const isBuilding = !!mark.gardenId;
    // A building never makes the map zoom out: if its level asks for 100 and the map aims at 150,
    // it stays at 150. Other marks take the scale of their level as it is.
    const scale = Math.max(scaleInside(mark.mapRoomLevelEnum), isBuilding ? camera.aim.scale : 0);
    setChosen(mark.gardenId ?? '');
    // A building goes between the notice and the list of its houses.
    const covered = isBuilding ? listHeight - ABOVE_BUILDING : 0;
    // With a height of 800 and a list of 500, 410 count as covered. The building then goes to 195,
    // the middle between the 90 above it and the top of the list at 300.
    camera.flyTo(centred(toPoint(mark), scale, { ...size, height: size.height - covered }));
  }

  function draw() {
    // When a loop is drawn again, the app already knows that drawing is on.
    if (!loop) tell('DRAW', true);
    raise('hideFilter', false);
    setChosen('');
    setLoop(undefined);
    setIsDrawing(true);
  }

  function finishLoop(line: Point[]) {
    const { x, y, scale } = camera.read();
    // Turns points of the screen into points of the map, so the loop stays on its place when the
    // map moves. With `x` at 100 and a scale of 50, a point 300 from the left becomes 4.
    const drawn = line.map(([left, top]): Point => [(left - x) / scale, (top - y) / scale]);
    raise('hideFilter', true);
    setIsDrawing(false);
    setLoop(drawn);
    // The present scale is the lower limit, so the map doesn't zoom out to show the loop.
    camera.flyTo(fitting(drawn, size, [scale, 300]));
  }

  function leaveLoop() {
    raise('hideFilter', true);
    tell('DRAW', false);
    setIsDrawing(false);
    setLoop(undefined);
  }

  // Each press of the back button undoes one step: first the open list, then the loop or the
  // drawing. With neither left, `false` leaves the press to the app.
  app.useHardwareBack(() => {
    if (building) setChosen('');
    else if (loop || isDrawing) leaveLoop();
    else return false;
    return true;
  });

  // Both switches read the query and tell the app the opposite of what they find.
  const isCollected = query.isRoomCollecte === 'YES';
  const isMine = !!query.roomRolesEnums?.length;
  return (
    <MapCanvas
      camera={camera}
      loop={loop}
      marks={
        !isDrawing && (
          <HouseMarks marks={houses.marks} scale={camera.aim.scale} chosen={building?.id} onPress={press} />
        )
      }
    >
      <ScaleBar scale={camera.aim.scale} />
      {isDrawing ? <DrawingPad onDrawn={finishLoop} /> : <MapNotice houses={houses} isCircle={!!loop} />}
      <View style={styles.buttons}>
        {loop || isDrawing ? (
          <>
            {loop && <MapButton icon="huaquan" label="重画" onPress={draw} />}
            <MapButton icon="guanbi" label="退出" onPress={leaveLoop} />
          </>
        ) : (
          <>
            <MapButton icon="huaquan" label="画圈" onPress={draw} />
            <MapButton icon="jiaose" label="角色" isOn={isMine} onPress={() => tell('ROLE', !isMine)} />
            <MapButton
              icon="shoucang2"
              label="收藏"
              isOn={isCollected}
              onPress={() => tell('COLLECTE', !isCollected)}
            />
          </>
        )}
      </View>
      {!isDrawing && <ZoomButtons {...camera} />}
      {building && (
        <BuildingSheet building={building} query={query} height={listHeight} onClose={() => setChosen('')} />
      )}
    </MapCanvas>
  );
}

const styles = StyleSheet.create({
  buttons: { position: 'absolute', top: 12, right: 12, gap: space.small },
});
