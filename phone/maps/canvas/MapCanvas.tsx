import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { cityMap } from '../cityMap';
import type { Camera, Size } from '../geometry/camera';
import type { Point } from '../geometry/projection';
import { Scenery } from '../scenery/Scenery';
import { tints } from '../scenery/tints';
import { MapContext } from './MapMark';
import type { CameraControl } from './useCamera';
import { useDrawnLand } from './useDrawnLand';
import { useMapGesture } from './useMapGesture';
import { useWheel } from './useWheel';

type Props = {
  camera: CameraControl;
  /** `MapMark`s. They stay upright and keep their size. */
  marks: ReactNode;
  /** A drawn loop. */
  loop?: Point[];
  /** What lies over the map and does not move with it. */
  children?: ReactNode;
};

/** The land that follows the finger, with marks on it. */
export function MapCanvas({ camera, marks, loop, children }: Props) {
  const { x, y, scale } = camera;
  const near = useDrawnLand(camera);
  const { data: city } = useQuery(cityMap());
  const { gesture, press } = useMapGesture(camera);
  const view = useWheel(camera);

  const moving = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  const upright = useAnimatedStyle(() => ({ transform: [{ scale: 1 / scale.get() }] }));

  return (
    <GestureHandlerRootView style={styles.frame}>
      <GestureDetector gesture={gesture} touchAction="none">
        <View ref={view} style={styles.frame}>
          <Animated.View style={[styles.land, moving]}>
            <View key={sharpnessAt(near.camera)} style={layer(OVERVIEW)}>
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
    </GestureHandlerRootView>
  );
}

/** Lies under the detailed land and is seen where that has not been drawn yet. */
const OVERVIEW = { camera: { x: 800, y: 660, scale: 8 }, size: { width: 1250, height: 900 } };

/**
 * A browser keeps a drawing as sharp as it has ever been shown. From a street back to several cities that fills its
 * memory, and pieces of the whole page stay blank, unless the drawing is a new one.
 */
const sharpnessAt = ({ scale }: Camera) => Math.round(Math.log2(scale) / 2);

/** The land is measured in kilometres; a drawing made for one scale has to be laid onto it. */
const layer = ({ camera: { x, y, scale }, size }: { camera: Camera; size: Size }) => [
  styles.layer,
  ownLayer,
  size,
  { transform: [{ translateX: -x / scale }, { translateY: -y / scale }, { scale: 1 / scale }] },
];

// A browser then moves the finished drawing and does not draw anew for each frame.
const ownLayer = { willChange: 'transform' } as ViewStyle;

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden', backgroundColor: tints.water },
  land: { position: 'absolute', top: 0, left: 0, transformOrigin: 'top left' },
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    transformOrigin: 'top left',
    // Looking for what lies under a finger among thousands of lines takes its time.
    pointerEvents: 'none',
  },
});
