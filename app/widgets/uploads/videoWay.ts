/*
 * Tells `useUploads` how to send a video: `prepare` runs before each try, and `itemOf` turns the
 * address into a form entry.
 */
import { compressVideo } from './compressing/compressVideo';
import type { PickedMedia } from './picking/pickMedia';
import type { UploadedFile } from './uploadedFiles';
import type { Way } from './useUploads';

/** Uploads videos, and compresses those of more than `compressAbove` megabytes first. */
export const videoWay = <Item extends UploadedFile>(compressAbove?: number): Way<Item, PickedMedia> => ({
  name: '视频',
  url: '/security/upload/video',
  itemOf: (videoUrl) => ({ videoUrl }) as Item,
  async prepare(picked) {
    const video = await compressVideo(picked, compressAbove);
    // A new object, so `picked` keeps its name: One.MP4 is sent as one.mp4.
    return { ...video, name: video.name.toLowerCase() };
  },
});
