import { type ComponentProps, useState } from 'react';

import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import { ScrollView } from '../../../core/theme/ScrollView';
import { MoreForm } from './MoreForm';

/** A `MoreForm` in a window that is seen to go on below. */
export function ScrolledForm(props: Omit<ComponentProps<typeof MoreForm>, 'room'>) {
  const [room, setRoom] = useState<number>();
  return (
    <ScrollView
      {...dragHidesKeyboard}
      // A keyboard takes some of it for a while.
      onLayout={({ nativeEvent: { layout } }) => setRoom((most = 0) => Math.max(most, layout.height))}
    >
      <MoreForm {...props} room={room} />
    </ScrollView>
  );
}
