import { Circle, G, Text } from 'react-native-svg';

import type { Camera, Size } from '../canvas/camera';
import { type Point, toPoint } from '../canvas/projection';
import type { CityMap } from '../cityMap';
import { sceneryNames } from './landscape';
import { tints } from './tints';

const STATIONS = 18;
const STATION_NAMES = 40;

type Name = { name: string; at: Point; color: string; dot?: string; size?: number };

/** Names and stations keep their size, however close the land is. */
export function PlaceNames({
  camera: { x, y, scale },
  size,
  city,
}: {
  camera: Camera;
  size: Size;
  city?: CityMap;
}) {
  const names: Name[] = sceneryNames.map(({ name, at, kind }) => ({
    name,
    at,
    color: kind === 'water' ? tints.onWater : tints.onGreen,
  }));
  if (scale > STATIONS) {
    const stations = (city?.lines ?? []).flatMap(({ colour, stations }) =>
      stations.map((station) => ({ ...station, colour })),
    );
    for (const station of stations) {
      if (names.some(({ name, dot }) => dot && name === station.name)) continue;
      names.push({ name: station.name, at: toPoint(station), color: tints.label, dot: station.colour });
    }
  }
  if (scale > STATION_NAMES) {
    for (const landmark of city?.landmarks ?? []) {
      if (names.some(({ name }) => name === landmark.name)) continue;
      names.push({ name: landmark.name, at: toPoint(landmark), color: tints.label });
    }
  }

  return names.map(({ name, at, color, dot }) => {
    const [left, top] = [at[0] * scale + x, at[1] * scale + y];
    if (left < 0 || top < 0 || left > size.width || top > size.height) return null;
    const isNamed = !dot || scale > STATION_NAMES;
    return (
      <G key={(dot ?? '') + name}>
        {dot && <Circle cx={left} cy={top} r={3.5} fill="#fff" stroke={dot} strokeWidth={1.5} />}
        {isNamed && <Label name={name} left={left} top={dot ? top + 16 : top + 4} color={color} />}
      </G>
    );
  });
}

const Label = ({ name, left, top, color }: { name: string; left: number; top: number; color: string }) => (
  <>
    <Text
      x={left}
      y={top}
      fontSize={11}
      textAnchor="middle"
      stroke="#fff"
      strokeWidth={3}
      strokeOpacity={0.8}
    >
      {name}
    </Text>
    <Text x={left} y={top} fontSize={11} textAnchor="middle" fill={color}>
      {name}
    </Text>
  </>
);
