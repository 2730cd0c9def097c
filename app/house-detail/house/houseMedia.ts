/*
 * Collects the videos and pictures of a house for its gallery, both approved ones and ones that
 * still wait for the audit. Waiting items are marked with isAudit.
 */
import type { RoomRecord, RoomVideo } from '../../domain/roomRecord';
import type { GalleryItem } from '../../widgets/media/mediaRecords';

/** Nobody but their uploader sees pictures that wait for the audit. Videos that wait are seen by all. */
export function houseMedia(house: RoomRecord, personId: string | undefined) {
  const approved = house.appointImageModel ?? [];
  const waiting = house.waitAppointImageModel ?? [];
  // The first waiting picture speaks for the whole set. Without the check of personId, an unknown
  // person and an empty set would match as undefined on both sides.
  const isUploader = !!personId && waiting[0]?.createOperatorId === personId;

  // Gives a list of one video or none, ready to be spread. The cover is the first picture in
  // covers, so approved [A] and waiting [W] give A to the approved video and W to the waiting one.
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
