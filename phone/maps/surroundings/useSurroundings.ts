import { useQuery } from '@tanstack/react-query';

import type { HouseMapQuery } from '../../../app/domain/houses/houseQueries';
import { app } from '../../app';
import { cityMap } from '../cityMap';
import { metresBetween, type Spot } from '../geometry/projection';
import { readMarks } from '../readPlaces';

export type Nearby = Spot & { id: string; name: string; metres: number; note?: string };

export const kinds = ['周边楼盘', '地铁站', '地标'] as const;
export type Kind = (typeof kinds)[number];

/** Metres from the house within which a place counts as near. */
const REACH = 5000;
const MOST = 9;

/** The fields of a house on which its surroundings depend. */
export type House = {
  leaseTypeEnum?: string;
  leaseTypeEnumDesc?: string | null;
  actualUseEnum?: string;
  actualUseEnumDesc?: string | null;
  gardenId?: string;
};

function useBuildings({ leaseTypeEnum = 'RENT', actualUseEnum, gardenId }: House) {
  const body: HouseMapQuery = {
    leaseTypeEnum,
    // As in the lists that a building opens, where all offices stand together.
    actualUseEnum: actualUseEnum === 'LIVINGBUILDING' ? 'BUILDING' : actualUseEnum,
    roomStatusEnums: [leaseTypeEnum],
    mapRoomLevelEnum: 'GARDEN',
  };
  const buildings = useQuery({
    queryKey: ['map', 'marks', body],
    queryFn: ({ signal }) => app.post('/security/room/room/queryMapRoom', body, signal).then(readMarks),
  });
  return {
    ...buildings,
    data: buildings.data
      ?.filter(({ id }) => id !== gardenId)
      .map((mark) => ({ ...mark, note: `${mark.roomCount}套` })),
  };
}

export type Surroundings = ReturnType<ReturnType<typeof useSurroundings>>;

/** The places of each kind around a spot, the nearest first. */
export function useSurroundings(spot: Spot, house: House) {
  const buildings = useBuildings(house);
  const city = useQuery(cityMap());

  const stations = (city.data?.lines ?? []).flatMap(({ name: line, stations }) =>
    stations.map((station) => ({ ...station, id: station.metroStationId, note: line })),
  );
  // A station of several lines is listed under each of them, but should show once.
  const places: Record<Kind, readonly (Spot & { id: string; name: string; note?: string })[]> = {
    周边楼盘: buildings.data ?? [],
    地铁站: stations
      .filter(({ id }, index) => stations.findIndex((station) => station.id === id) === index)
      .map((station) => ({
        ...station,
        note: stations
          .filter(({ id }) => id === station.id)
          .map(({ note }) => note)
          .join('、'),
      })),
    地标: city.data?.landmarks ?? [],
  };
  return (kind: Kind) => {
    const { isLoading, error } = kind === '周边楼盘' ? buildings : city;
    return {
      places: places[kind]
        .map((place): Nearby => ({ ...place, metres: metresBetween(spot, place) }))
        .filter(({ metres }) => metres < REACH)
        .sort((one, other) => one.metres - other.metres)
        .slice(0, MOST),
      isLoading,
      failure: error,
      /** Also loads the map's background again, if that failed, too. */
      retry: () => [buildings, city].forEach((one) => one.isError && void one.refetch()),
    };
  };
}
