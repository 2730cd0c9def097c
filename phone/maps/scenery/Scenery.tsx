/*
 * Draws the land in layers, from the ground up to the loop, inside one group that is moved and
 * scaled by the camera. `landAt` supplies the shapes for the camera and size, and the paths only
 * have to be painted in its order. Names stand outside the group, since they are placed in points
 * of the screen and must not be scaled.
 */
import { useId } from 'react';
import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

import { colors } from '../../../app/core/theme/theme';
import type { CityMap } from '../../../app/domain/replies/places';
import type { Camera, Size } from '../geometry/camera';
import type { Point } from '../geometry/projection';
import { landAt, type Shape } from './land';
import { METRES, smooth } from './lines';
import { PlaceNames } from './PlaceNames';
import { tints } from './tints';

type Props = {
  camera: Camera;
  size: Size;
  city?: CityMap;
  /** The loop that the broker has drawn. */
  loop?: Point[];
  hasNames?: boolean;
};

/** The background of the map for one camera: land, water, streets and names. */
export function Scenery({ camera, size, city, loop, hasNames }: Props) {
  // Ids of clip paths are shared by a whole web page, so each scenery needs its own.
  const id = useId();
  // The group scales by scale / METRES, and the loop's stroke is multiplied by the inverse. It
  // therefore stays 2.5 points wide at any zoom.
  const { x, y, scale } = camera;
  const { width, height } = size;
  // Only `inland` is cut off at the coast. `ground` lies below it, `above` on top.
  const { ground, inland, coast, above } = landAt(camera, size, city);

  return (
    <Svg width={width} height={height}>
      {/* Until the coast is known, a building must not seem to stand in the sea. */}
      <Rect width={width} height={height} fill={city ? tints.water : tints.land} />
      <G
        transform={[scale / METRES, 0, 0, scale / METRES, x, y]}
        fill="none"
        strokeLinejoin="round"
        strokeLinecap="round"
      >
        {ground.map(draw)}
        <Defs>
          <ClipPath id={id}>
            <Path d={coast} />
          </ClipPath>
        </Defs>
        <G clipPath={`url(#${id})`}>{inland.map(draw)}</G>
        {above.map(draw)}
        {loop && (
          <Path
            d={smooth(loop, true)}
            fill={colors.active}
            fillOpacity={0.1}
            stroke={colors.active}
            strokeWidth={(2.5 * METRES) / scale}
          />
        )}
      </G>
      {hasNames && <PlaceNames camera={camera} size={size} city={city} />}
    </Svg>
  );
}

const draw = (shape: Shape, index: number) => <Path key={index} {...shape} />;
