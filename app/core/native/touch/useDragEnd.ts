import { useSharedValue } from 'react-native-reanimated';

/** In a browser a mouse that ends a drag also clicks what lies under it. `isClick` tells real clicks from those. */
export function useDragEnd() {
  const endedAt = useSharedValue(0);
  return {
    /** To be called when the gesture ends. */
    noteEnd() {
      'worklet';
      endedAt.set(Date.now());
    },
    isClick: () => Date.now() - endedAt.get() > 100,
  };
}
