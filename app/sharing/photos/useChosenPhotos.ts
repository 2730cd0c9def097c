/*
 * Keeps the chosen photos in a list whose order gives their numbers. Photos are compared by
 * `imgUrl`, not as objects, so an equal photo from a rebuilt list still counts as chosen.
 */
import { useState } from 'react';

import { globalToast } from '../../core/toast';
import type { SharedPicture } from '../../domain/sharing';

const MOST = 9;
export const LIMIT = `最多选择${MOST}张照片`;

/** The chosen photos, in the order of the taps. */
export function useChosenPhotos() {
  const [chosen, setChosen] = useState<SharedPicture[]>([]);
  const placeOf = ({ imgUrl }: SharedPicture) => chosen.findIndex((photo) => photo.imgUrl === imgUrl);

  // After taps on A, B and C a second tap on B removes it, and C moves from 3 to 2. A tenth photo
  // changes nothing and shows the limit.
  function toggle(photo: SharedPicture) {
    if (placeOf(photo) >= 0) setChosen(chosen.filter(({ imgUrl }) => imgUrl !== photo.imgUrl));
    else if (chosen.length < MOST) setChosen([...chosen, photo]);
    else globalToast.show(LIMIT);
  }

  return {
    chosen,
    toggle,
    /** Counts from 1. 0 if the photo isn't chosen. */
    numberOf: (photo: SharedPicture) => placeOf(photo) + 1,
  };
}

export type ChosenPhotos = ReturnType<typeof useChosenPhotos>;
