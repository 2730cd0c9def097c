import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { cityMap } from '../cityMap';
import type { Camera, Size } from '../geometry/camera';
import type { Point } from '../geometry/projection';
import { Scenery } from '../scenery/Scenery';
import { tints } from '../scenery/tints';
import { MapContext } from './MapMark';
import { ownLayer } from './ownLayer';
import type { CameraControl } from './useCamera';
import { useDrawnLand } from './useDrawnLand';
import { useMapGesture } from './useMapGesture';
import { useWheel } from './useWheel';

type Props = {
  camera: CameraControl;
  /** `MapMark`s. They keep their size when the map is zoomed. */
  marks: ReactNode;
  /** The loop that the broker has drawn around houses. */
  loop?: Point[];
  /** On iPhones a swipe from the left edge closes its page, and doesn't move the map. */
  closesBySwipe?: boolean;
  /** What lies above the map and doesn't move with it. */
  children?: ReactNode;
};

/** A map that can be moved and zoomed, with marks on it. */
export function MapCanvas({ camera, marks, loop, closesBySwipe = false, children }: Props) {
  const { x, y, scale } = camera;
  const near = useDrawnLand(camera);
  const { data: city } = useQuery(cityMap());
  const { gesture, press } = useMapGesture(camera, closesBySwipe);
  const view = useWheel(camera);

  const moving = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  const upright = useAnimatedStyle(() => ({ transform: [{ scale: 1 / scale.get() }] }));

  return (
    <View style={styles.frame}>
      <GestureDetector gesture={gesture} touchAction="none">
        <View ref={view} style={styles.frame}>
          <Animated.View style={[styles.land, moving]}>
            <View style={[layer(OVERVIEW), styles.tinyAtFirst]}>
              <Scenery {...OVERVIEW} city={city} />
            </View>
            <View style={layer(near)}>
              <Scenery {...near} city={city} loop={loop} hasNames />
            </View>
            <MapContext value={{ upright, press }}>{marks}</MapContext>
          </Animated.View>
        </View>
      </GestureDetector>
      {children}
    </View>
  );
}

/** A rough drawing of all land. It shows where the detailed one hasn't been drawn yet. */
const OVERVIEW = { camera: { x: 800, y: 660, scale: 8 }, size: { width: 1250, height: 1100 } };

/** Moves and scales a drawing that was made for one camera onto the land, which is measured in kilometres. */
const layer = ({ camera: { x, y, scale }, size }: { camera: Camera; size: Size }) => [
  styles.layer,
  ownLayer,
  size,
  { transform: [{ translateX: -x / scale }, { translateY: -y / scale }, { scale: 1 / scale }] },
];

/**
 * A browser draws a layer for the scale at which it first shows it. If that is a street's, it draws the whole
 * city as finely when the map zooms out, and the page stands still meanwhile. So the layer is tiny in its first
 * frame, also each time the map appears from behind another screen.
 */
const tinyAtFirst = {
  animationKeyframes: { '0%, 100%': { transform: 'scale(0.001)' } },
  animationDuration: '1ms',
} as ViewStyle;

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    // A browser scrolls what is only hidden to a mark that gets the focus, and the map would stay there.
    overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden',
    backgroundColor: tints.water,
  },
  land: { position: 'absolute', top: 0, left: 0, transformOrigin: 'top left' },
  tinyAtFirst,
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    transformOrigin: 'top left',
    // Without this, the browser searches thousands of lines for the one under the finger.
    pointerEvents: 'none',
  },
});
