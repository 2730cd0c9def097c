import { compressVideo } from './compressVideo';
import type { PickedMedia } from './pickMedia';
import type { UploadedFile } from './uploadedFiles';
import type { Way } from './useUploads';

export const videoWay = <Item extends UploadedFile>(): Way<Item, PickedMedia> => ({
  name: '视频',
  url: '/security/upload/video',
  itemOf: (videoUrl) => ({ videoUrl }) as Item,
  async prepare(picked) {
    const video = await compressVideo(picked);
    return { ...video, name: video.name.toLowerCase() };
  },
});
