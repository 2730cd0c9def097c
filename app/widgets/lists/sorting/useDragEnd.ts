import { useSharedValue } from 'react-native-reanimated';

import { eventTime } from '../../../core/native/touch/eventTime';

/** In a browser a mouse that has held a row, but not moved it, clicks it in the end. `isClick` tells real clicks from those. */
export function useDragEnd() {
  const endedAt = useSharedValue(0);
  return {
    /** To be called when the gesture ends. */
    noteEnd() {
      'worklet';
      endedAt.set(eventTime());
    },
    isClick: () => eventTime() - endedAt.get() > 100,
  };
}
