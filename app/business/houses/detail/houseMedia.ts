import type { GardenVideo } from '../../../domain/houses/buildings/gardenRecords';
import type { RoomRecord, RoomVideo } from '../../../domain/houses/roomRecord';
import type { GalleryItem } from '../../../widgets/media/mediaRecords';

/** Nobody but their uploader sees pictures that wait for the audit. Videos that wait are seen by all. */
export function houseMedia(house: RoomRecord, personId: string | undefined) {
  const approved = house.appointImageModel ?? [];
  // The server leaves gaps among them.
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

/** A frame of a video, which the file server draws. */
const SNAPSHOT = '?x-oss-process=video/snapshot,t_0,f_png,w_300,h_0,m_fast';

/** Of the building's own videos those without the platform's mark come first. */
export const buildingVideos = (videos: readonly GardenVideo[]): GalleryItem[] =>
  videos.flatMap((video) => {
    const videoUrl = video.fileUrl || video.waterUrl;
    return videoUrl ? [{ ...video, videoUrl, imgUrl: videoUrl + SNAPSHOT }] : [];
  });
