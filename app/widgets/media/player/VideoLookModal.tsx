/*
 * Opens the videos of the route as pages at the given index, taking `videoUrl` where
 * `accessoryUrl` is empty.
 */
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { MediaSwiper } from './MediaSwiper';

export const VideoLookModal = ({ route: { params } }: ScreenProps<'VideoLookModal'>) => (
  <MediaSwiper
    urls={params.fileData.map(({ accessoryUrl, videoUrl }) => accessoryUrl || videoUrl)}
    start={params.curentIndex}
  />
);
