import type { PickedMedia } from '../../widgets/uploads/picking/pickMedia';

const MB = 1024 * 1024;

/** What the camera is told, in seconds: it may overrun that a little. */
export const MOST_FILMED = 118;

/** The reason why a video can't be used, if there is one. */
export function videoFault([video]: Pick<PickedMedia, 'size' | 'seconds'>[]) {
  if (!video) return;
  if (video.size > 300 * MB) return '请上传视频大小为300M以下的视频';
  if (!video.seconds) return '无法读取视频时长，请重新选择视频';
  const seconds = Math.ceil(video.seconds);
  if (seconds < 15) return '请上传视频时长为15秒以上的视频';
  if (seconds > 120) return '请上传视频时长为120秒以下的视频';
}
