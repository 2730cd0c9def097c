import type { TextStyle } from 'react-native';
import { Circle, Text } from 'react-native-svg';

import type { CityMap } from '../../../app/domain/replies/places';
import type { Camera, Size } from '../geometry/camera';
import { type Point, toPoint } from '../geometry/projection';
import { sceneryNames } from './landscape';
import { tints } from './tints';

/** Stations and names show from these scales on. */
const STATIONS = 18;
const NAMES = 40;

type Name = {
  name: string;
  at: Point;
  color: string;
  /** Colour of the metro line, if this is a station. */
  line?: string;
};

function namesOf(city: CityMap | undefined, scale: number): Name[] {
  const stations = (city?.lines ?? []).flatMap(({ colour, stations }) =>
    stations.map((station) => ({
      name: station.name,
      at: toPoint(station),
      color: tints.label,
      line: colour,
    })),
  );
  const landmarks = (city?.landmarks ?? []).map((landmark) => ({
    name: landmark.name,
    at: toPoint(landmark),
    color: tints.label,
  }));
  return [...sceneryNames, ...(scale > STATIONS ? stations : []), ...(scale > NAMES ? landmarks : [])];
}

type Props = { camera: Camera; size: Size; city?: CityMap };

/** Names and stations. They keep their size when the map is zoomed. */
export const PlaceNames = ({ camera: { x, y, scale }, size, city }: Props) =>
  namesOf(city, scale).map(({ name, at, color, line }, index) => {
    const [left, top] = [at[0] * scale + x, at[1] * scale + y];
    if (left < 0 || top < 0 || left > size.width || top > size.height) return null;
    if (!line) return <Label key={index} name={name} x={left} y={top + 4} color={color} />;
    return [
      <Circle key={index} cx={left} cy={top} r={3.5} fill="#fff" stroke={line} strokeWidth={1.5} />,
      scale > NAMES && <Label key={index + name} name={name} x={left} y={top + 16} color={color} />,
    ];
  });

type LabelProps = { name: string; x: number; y: number; color: string };

/** With a pale rim, so that it can be read on any colour. */
const Label = ({ name, color, ...place }: LabelProps) => (
  <>
    <Text {...place} {...look} stroke="#fff" strokeWidth={3} strokeOpacity={0.8}>
      {name}
    </Text>
    <Text {...place} {...look} fill={color}>
      {name}
    </Text>
  </>
);

/**
 * Safari sizes letters for the layer that they stand in, which the map shrinks to the scale of the land: they
 * would be less than a point high. With this it takes the size as it is.
 */
const steady = { textRendering: 'geometricPrecision' } as TextStyle;

const look = { fontSize: 11, textAnchor: 'middle', style: steady } as const;
