import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';

type Props = ViewProps & {
  /** Runs for the first touch, too. */
  onDrag: (point: { x: number; y: number }) => void;
  children: ReactNode;
};

/** An area that can be dragged without scrolling the page. */
export function DragArea({ onDrag, children, ...view }: Props) {
  const pan = usePanGesture({
    minDistance: 0,
    runOnJS: true,
    onBegin: ({ x, y }) => onDrag({ x, y }),
    onUpdate: ({ x, y }) => onDrag({ x, y }),
  });
  return (
    <GestureDetector gesture={pan} touchAction="none">
      <View {...view}>{children}</View>
    </GestureDetector>
  );
}
