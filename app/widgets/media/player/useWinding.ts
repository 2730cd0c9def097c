import { useState } from 'react';

import type { RowAudio } from './AudioProvider';

/** Lets a row wind its recording, which rests while the thumb moves and then plays on from there. */
export function useWinding({ isPlaying, position, duration, isInPlayer, hold, playFrom }: RowAudio) {
  const [dragged, setDragged] = useState<number>();
  return {
    /** Where the thumb is, else how far the recording has come. */
    shown: dragged ?? position,
    /** For the row's `SeekBar`. */
    bar: {
      position,
      duration: isInPlayer ? duration : 0,
      onDrag(to: number) {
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
