import { useId } from 'react';
import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

import { colors } from '../../../app/core/theme/theme';
import type { CityMap } from '../../../app/domain/replies/places';
import type { Camera, Size } from '../geometry/camera';
import { type Point, toPoint } from '../geometry/projection';
import { beyond, green, lakeShores, mains, trunks } from './landscape';
import { METRES, smooth, straight, weathered } from './lines';
import { PlaceNames } from './PlaceNames';
import { streetsOf } from './streets';
import { tints } from './tints';

/** From which scale on there is room for it. */
const WIDE_STREETS = 26;
const NARROW_STREETS = 90;
const HOUSES = 140;

type Props = {
  camera: Camera;
  size: Size;
  city?: CityMap;
  /** Marked on the land. */
  loop?: Point[];
  hasNames?: boolean;
};

/** The city without its houses, drawn once for a place of the map. */
export function Scenery({ camera, size, city, loop, hasNames }: Props) {
  const id = useId();
  const { x, y, scale } = camera;
  const { width, height } = size;
  const area = {
    west: -x / scale,
    east: (width - x) / scale,
    north: -y / scale,
    south: (height - y) / scale,
  };
  const streets = scale > WIDE_STREETS && streetsOf(area, scale > NARROW_STREETS, scale > HOUSES);
  const outlines = (city?.regions ?? []).map(outlineOf);
  const land = outlines.join('') + beyond;
  /** A width on the screen as a width on the land. */
  const points = (count: number) => (count * METRES) / scale;
  /** Roads grow with the scale, but more slowly. */
  const road = (width: number) => points(width * Math.min(Math.max((scale / 8) ** 0.42, 0.8), 5));

  return (
    <Svg width={width} height={height}>
      <Rect width={width} height={height} fill={tints.water} />
      <G
        transform={[scale / METRES, 0, 0, scale / METRES, x, y]}
        fill="none"
        strokeLinejoin="round"
        strokeLinecap="round"
      >
        <Path d={beyond} fill={tints.beyond} />
        <Path d={outlines.join('')} fill={tints.land} stroke={tints.land} strokeWidth={points(1.5)} />
        <Defs>
          <ClipPath id={id}>
            <Path d={land} />
          </ClipPath>
        </Defs>
        <G clipPath={`url(#${id})`}>
          {streets && (
            <>
              <Path d={streets.houses} fill={tints.house} />
              <Path d={streets.narrow} stroke={tints.street} strokeWidth={road(1.6)} />
              <Path d={streets.wide} stroke={tints.street} strokeWidth={road(2.6)} />
            </>
          )}
          <Path d={green} fill={tints.green} />
          <Path d={lakeShores} fill={tints.water} />
        </G>
        <Path d={mains} stroke={tints.kerb} strokeWidth={road(2.6)} />
        <Path d={mains} stroke={tints.street} strokeWidth={road(1.8)} />
        <Path d={trunks} stroke={tints.trunkKerb} strokeWidth={road(3.2)} />
        <Path d={trunks} stroke={tints.trunk} strokeWidth={road(2.2)} />
        <Path
          d={outlines.join('')}
          stroke={tints.border}
          strokeWidth={points(1)}
          strokeDasharray={[points(4), points(3)]}
          strokeOpacity={0.8}
        />
        {city?.lines.map(({ metroLineId, colour, stations }) => (
          <Path
            key={metroLineId}
            d={smooth(stations.map(toPoint))}
            stroke={colour}
            strokeOpacity={0.45}
            strokeWidth={points(scale > WIDE_STREETS ? 3 : 1.6)}
          />
        ))}
        {loop && (
          <Path
            d={smooth(loop, true)}
            fill={colors.active}
            fillOpacity={0.1}
            stroke={colors.active}
            strokeWidth={points(2.5)}
          />
        )}
      </G>
      {hasNames && <PlaceNames camera={camera} size={size} city={city} />}
    </Svg>
  );
}

const outlineOf = ({ outline }: CityMap['regions'][number]) =>
  outline.length
    ? straight(weathered(outline.map(([latitude, longitude]) => toPoint({ latitude, longitude }))), true)
    : '';
