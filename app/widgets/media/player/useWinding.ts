import { useState } from 'react';

import type { RowAudio } from './AudioProvider';

/** Lets a row wind its recording, which rests while the thumb moves and then plays on from there. */
export function useWinding({ isPlaying, position, hold, playFrom }: RowAudio) {
  const [dragged, setDragged] = useState<number>();
  return {
    /** Where the thumb is, else how far the recording has come. */
    shown: dragged ?? position,
    drag(to: number) {
      if (isPlaying) hold();
      setDragged(to);
    },
    letGo(at: number) {
      setDragged(undefined);
      playFrom(at);
    },
  };
}
