import { createContext, type ReactNode, useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { type Spot, toPoint } from '../geometry/projection';
import { ownLayer } from './ownLayer';

type Map = {
  /** A style that undoes the scale of the land, so that marks keep their size. */
  upright: React.ComponentProps<typeof Animated.View>['style'];
  press: (act: () => void) => void;
};

export const MapContext = createContext<Map>({ upright: {}, press: (act) => act() });

type Props = {
  at: Spot;
  /** What screen readers say. */
  label: string;
  onPress?: () => void;
  /** Its foot is at the place, not its middle. */
  isPin?: boolean;
  children: ReactNode;
};

/** Shows its children at a place of the map. */
export function MapMark({ at, label, isPin, onPress, children }: Props) {
  const { upright, press } = useContext(MapContext);
  const [translateX, translateY] = toPoint(at);
  return (
    <View style={[styles.spot, { transform: [{ translateX }, { translateY }] }]}>
      {/* In a layer of its own, or Safari draws it tiny and enlarges that with the land. */}
      <Animated.View style={[styles.spot, ownLayer, upright]}>
        {/* In a view of its own: in a browser the layer ignores `box-none`, and would cover the marks beside it. */}
        <View style={styles.room}>
          <Pressable
            role="button"
            accessibilityLabel={label}
            disabled={!onPress}
            style={isPin && styles.pin}
            onPress={onPress && (() => press(onPress))}
          >
            {children}
          </Pressable>
        </View>
      </Animated.View>
    </View>
  );
}

/** The greatest size of a mark. Phones give what it holds no more height than it has itself. */
const ROOM = { width: 300, height: 60 };

const styles = StyleSheet.create({
  pin: { transform: [{ translateY: '-50%' }] },
  spot: { position: 'absolute', top: 0, left: 0, width: 0, height: 0 },
  // Centres the mark on its place.
  room: {
    ...ROOM,
    position: 'absolute',
    left: -ROOM.width / 2,
    top: -ROOM.height / 2,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
