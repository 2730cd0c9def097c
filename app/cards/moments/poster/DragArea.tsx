import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { GestureDetector, GestureHandlerRootView, usePanGesture } from 'react-native-gesture-handler';

type Props = ViewProps & {
  /** Hears the first touch, too. */
  onDrag: (point: { x: number; y: number }) => void;
  children: ReactNode;
};

/** Something to take hold of, while the page around it stands still. */
export function DragArea({ onDrag, children, ...view }: Props) {
  const pan = usePanGesture({
    minDistance: 0,
    runOnJS: true,
    onBegin: ({ x, y }) => onDrag({ x, y }),
    onUpdate: ({ x, y }) => onDrag({ x, y }),
  });
  return (
    <GestureHandlerRootView style={{ flexGrow: 0, flexShrink: 0, flexBasis: 'auto' }}>
      <GestureDetector gesture={pan} touchAction="none">
        <View {...view}>{children}</View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}
