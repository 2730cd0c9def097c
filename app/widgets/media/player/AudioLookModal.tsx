/*
 * Opens the recordings of the route as pages at the given index, taking `url` where `audioFileUrl`
 * is empty.
 */
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { MediaSwiper } from './MediaSwiper';

export const AudioLookModal = ({ route: { params } }: ScreenProps<'AudioLookModal'>) => (
  <MediaSwiper
    isSound
    urls={params.fileData.map(({ audioFileUrl, url }) => audioFileUrl || url)}
    start={params.curentIndex}
  />
);
