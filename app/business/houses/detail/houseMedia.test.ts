/*
 * Checks which media `houseMedia` returns for a given person, in which order, and with which
 * covers. Each case goes through `shown`, which flattens the result into short strings that are
 * easy to compare.
 */
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { houseMedia } from './houseMedia';

const old = { imgUrl: 'old' };
const fresh = { imgUrl: 'new', createOperatorId: 'uploader' };
/**
 * Has both addresses, so that "marked" in a result proves that the watermarked one is preferred.
 */
const video = { videoUrl: 'plain', waterVideoUrl: 'marked' };

/**
 * Lists videos before pictures, each as video address, cover and audit mark without the empty
 * parts. "next new 审" is thus a waiting video with the cover "new".
 */
function shown(house: Partial<RoomRecord>, personId?: string) {
  const { roomVideos, roomImages } = houseMedia(house as RoomRecord, personId);
  const of = (items: { imgUrl: string; videoUrl?: string | null; isAudit?: boolean }[]) =>
    items.map(({ imgUrl, videoUrl, isAudit }) =>
      [videoUrl, imgUrl, isAudit && '审'].filter(Boolean).join(' '),
    );
  return [...of(roomVideos), ...of(roomImages)];
}

it('shows pictures that wait for the audit only to their uploader, and videos to everybody', () => {
  // The null checks that gaps in the list of waiting pictures are skipped.
  const house = {
    appointImageModel: [old],
    waitAppointImageModel: [null, fresh] as never,
    videoModel: video,
    waitVideoModel: { videoUrl: 'next' },
  };
  expect(shown(house, 'uploader')).toEqual(['marked old', 'next new 审', 'old', 'new 审']);
  expect(shown(house, 'other')).toEqual(['marked old', 'next new 审', 'old']);
  // Neither the picture nor the viewer has an id here. Two missing ids must not count as a match.
  expect(shown({ ...house, waitAppointImageModel: [{ imgUrl: 'new' }] })).not.toContain('new 审');
});

it("uses the first picture there is as a video's cover", () => {
  expect(shown({ waitAppointImageModel: [fresh], videoModel: { videoUrl: 'plain' } }, 'uploader')).toEqual([
    'plain new',
    'new 审',
  ]);
  // Video models without an address yield no items.
  expect(shown({ videoModel: {}, waitVideoModel: {} })).toEqual([]);
});
