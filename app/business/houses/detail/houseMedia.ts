import type { GardenVideo } from '../../../domain/houses/buildings/gardenRecords';
import type { RoomRecord, RoomVideo } from '../../../domain/houses/roomRecord';
import type { GalleryItem } from '../../../widgets/media/mediaRecords';

/** Pictures that wait for the audit are shown only to the broker who uploaded them; videos to everybody. */
export function houseMedia(house: RoomRecord, personId: string | undefined) {
  const approved = house.appointImageModel ?? [];
  // The server's list contains empty entries.
  const waiting = (house.waitAppointImageModel ?? []).filter(Boolean);
  const isUploader = !!personId && waiting[0]?.createOperatorId === personId;

  const video = (
    model: RoomVideo | null | undefined,
    url: string | null | undefined,
    covers: GalleryItem[],
  ) => (url ? [{ ...model, videoUrl: url, imgUrl: covers[0]?.imgUrl ?? '' }] : []);
  const { videoModel, waitVideoModel } = house;

  return {
    roomVideos: [
      ...video(videoModel, videoModel?.waterVideoUrl || videoModel?.videoUrl, [...approved, ...waiting]),
      ...video(waitVideoModel, waitVideoModel?.videoUrl || waitVideoModel?.waterVideoUrl, [
        ...waiting,
        ...approved,
      ]).map((item) => ({ ...item, isAudit: true })),
    ] satisfies GalleryItem[],
    roomImages: [
      ...approved,
      ...(isUploader ? waiting.map((item) => ({ ...item, isAudit: true })) : []),
    ] satisfies GalleryItem[],
  };
}

/** With this at its end, a video's address gives a picture of its first frame. */
const SNAPSHOT = '?x-oss-process=video/snapshot,t_0,f_png,w_300,h_0,m_fast';

/** The copy without the platform's watermark is preferred. */
export const buildingVideos = (videos: readonly GardenVideo[]): GalleryItem[] =>
  videos.flatMap((video) => {
    const videoUrl = video.fileUrl || video.waterUrl;
    return videoUrl ? [{ ...video, videoUrl, imgUrl: videoUrl + SNAPSHOT }] : [];
  });
