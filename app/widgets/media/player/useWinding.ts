import { useState } from 'react';

import type { RowAudio } from './AudioProvider';

/**
 * Lets a row move its recording to another position: it pauses while the thumb is
 * dragged, and then plays on from there.
 */
export function useWinding({ isPlaying, position, duration, isInPlayer, hold, playFrom }: RowAudio) {
  const [dragged, setDragged] = useState<number>();
  return {
    /** The position of the thumb while it is dragged, else that of the recording. */
    shown: dragged ?? position,
    /** For the row's `SeekBar`. */
    bar: {
      position,
      duration: isInPlayer ? duration : 0,
      onDrag(to: number | undefined) {
        if (isPlaying) hold();
        setDragged(to);
      },
      onSeek(at: number) {
        setDragged(undefined);
        playFrom(at);
      },
    },
  };
}
