import { keepPreviousData, queryOptions, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

import type { HouseMapQuery } from '../../../app/domain/houses/houseQueries';
import type { HouseMark, MapPlace, MapRoomLevel } from '../../../app/domain/mapPlaces';
import { app } from '../../app';
import type { CameraControl } from '../canvas/useCamera';
import { type Camera, centred, fitting, type Size } from '../geometry/camera';
import { holds } from '../geometry/loop';
import { type Point, toPoint } from '../geometry/projection';
import { isForbidden } from '../isForbidden';
import { readMarks } from '../readPlaces';
import { levelAt, openingLevel, scalesOf } from './levels';
import type { MapRoomQuery } from './mapRoomQuery';
import { useAskedAgain } from './useAskedAgain';

/** Only the filters for houses. */
export function housesOf(query: MapRoomQuery) {
  const { currentTime, isSelectedFilter, searchParams, mapRoomLevelEnum, ...houses } = query;
  return houses;
}

const marksOf = (query: MapRoomQuery, mapRoomLevelEnum: MapRoomLevel, searchParams: MapPlace | null) => {
  const body: HouseMapQuery = { ...housesOf(query), mapRoomLevelEnum, searchParams };
  return queryOptions({
    queryKey: ['map', 'marks', body],
    queryFn: ({ signal }) => app.post('/security/room/room/queryMapRoom', body, signal).then(readMarks),
    placeholderData: keepPreviousData,
  });
};

/** Two corners around the part of the city with most houses. */
const CITY: Point[] = [
  [-18, -11],
  [18.5, 8],
];
export const overview = (size: Size) => fitting(CITY, size, [3, 14]);

/** Width of the map's buttons on its right side. */
const BUTTONS = 50;

function frame(marks: HouseMark[], level: MapRoomLevel, query: MapRoomQuery, size: Size): Camera | undefined {
  if (level === 'REGION') return overview(size);
  const scales = scalesOf(level, query);
  const free = { ...size, width: size.width - BUTTONS };
  if (marks.length) return fitting(marks.map(toPoint), free, scales);
  return query.searchParams ? centred(toPoint(query.searchParams), scales[0], size) : undefined;
}

/** The same query without any place. */
export const anywhere = (query: MapRoomQuery): MapRoomQuery => ({
  ...query,
  searchParams: null,
  regionIds: [],
  businessAreaIds: [],
  lineIds: [],
  metroStationIds: [],
});

/**
 * Finds the marks for a query. If the query has a new place, the map flies there. Afterwards the zoom decides
 * whether districts or buildings are marked. Inside a drawn loop they are always buildings.
 */
export function useHousesOnMap(wanted: MapRoomQuery, camera: CameraControl, loop?: Point[]) {
  /** The query whose searched place the broker has left, by its `currentTime`. */
  const [leftQuery, setLeftQuery] = useState<number>();

  const isNewPlace = !loop && wanted.currentTime !== camera.aim.forQuery && !wanted.isSelectedFilter;
  const hasLeft = !!leftQuery && !isNewPlace && camera.aim.forQuery === leftQuery;
  const query = hasLeft ? { ...wanted, searchParams: null } : wanted;
  const opening = openingLevel(query);
  const level = loop ? 'GARDEN' : isNewPlace ? opening : levelAt(camera.aim.scale, query);
  const place = level === opening ? query.searchParams : null;
  const request = marksOf(query, level, place);
  const marks = useQuery(request);
  useAskedAgain(request.queryKey, query.currentTime, marks.refetch);

  const show = useEffectEvent((found: HouseMark[]) => {
    camera.flyTo(frame(found, level, query, camera.size) ?? camera.aim, query.currentTime);
  });
  const found = marks.isPlaceholderData ? undefined : marks.data;
  useEffect(() => {
    if (isNewPlace && found) show(found);
  }, [isNewPlace, found]);

  const isInLoop = (mark: HouseMark) =>
    !loop || (mark.mapRoomLevelEnum === 'GARDEN' && holds(loop, toPoint(mark)));
  return {
    marks: isForbidden(marks.error) ? [] : (marks.data ?? []).filter(isInLoop),
    level,
    isLoading: marks.isFetching,
    failure: marks.error,
    retry: () => void marks.refetch(),
    /** The searched place, as long as only houses there are marked. */
    place,
    leavePlace: () => setLeftQuery(camera.aim.forQuery),
  };
}
