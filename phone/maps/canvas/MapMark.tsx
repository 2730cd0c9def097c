import { createContext, type ReactNode, useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { type Spot, toPoint } from '../geometry/projection';

type Map = {
  /** Undoes the scale of the land. */
  upright: React.ComponentProps<typeof Animated.View>['style'];
  press: (act: () => void) => void;
};

export const MapContext = createContext<Map>({ upright: {}, press: (act) => act() });

type Props = {
  at: Spot;
  /** Read out in place of what is drawn. */
  label: string;
  onPress?: () => void;
  /** Its foot stands on the spot, not its middle. */
  isPin?: boolean;
  children: ReactNode;
};

/** Something that stands at a place of the map. */
export function MapMark({ at, label, isPin, onPress, children }: Props) {
  const { upright, press } = useContext(MapContext);
  const [translateX, translateY] = toPoint(at);
  return (
    <View style={[styles.spot, { transform: [{ translateX }, { translateY }] }]}>
      <Animated.View style={[styles.spot, styles.room, upright]}>
        <Pressable
          role="button"
          accessibilityLabel={label}
          disabled={!onPress}
          style={isPin && styles.pin}
          onPress={onPress && (() => press(onPress))}
        >
          {children}
        </Pressable>
      </Animated.View>
    </View>
  );
}

/** As wide as a mark can be. */
const ROOM = 300;

const styles = StyleSheet.create({
  pin: { transform: [{ translateY: '-50%' }] },
  spot: { position: 'absolute', top: 0, left: 0, width: 0, height: 0 },
  // Whatever it holds is centred on the spot.
  room: { left: -ROOM / 2, width: ROOM, alignItems: 'center', justifyContent: 'center' },
});
