/*
 * Checks the titles, picture addresses and upload times that come out of a media sequence, and how
 * a playing time is written. The first two tests share `house`, whose lists include an empty one
 * and a null one.
 */
import { formatMediaTime } from './player/playback';
import { sequenceOf, timeOf, titleOf } from './preview/mediaSequence';

const photo = { imgUrl: '/{size}.jpg', appointImageTypeEnumDesc: '会议室', createTime: '2024-03-05 21:05' };
const outside = { imgUrl: '/{size}.jpg', typeDesc: '外观', createTime: new Date(2024, 2, 5, 9, 7).getTime() };
/**
 * Makes six items: index 0 is the video, 1 to 3 are the room photos, 4 and 5 the garden ones.
 */
const house = sequenceOf({
  roomVideos: [{ imgUrl: '/0.jpg', videoUrl: '/0.mp4' }],
  roomImages: [photo, photo, photo],
  waitroomImages: [],
  gardenImages: [outside, outside],
  gardenVideos: null,
});

it('numbers a photo within its tab', () => {
  expect([0, 2, 4].map((index) => titleOf(house, index))).toEqual([
    '1/1\u00a0视频',
    '2/3\u00a0会议室',
    '1/2\u00a0外观',
  ]);
  expect(titleOf(sequenceOf({ areaImages: [{ imgUrl: '/1.jpg', areaNameDesc: '前台' }] }), 0)).toBe('前台');
  expect(house[2].url).toBe('/1080x800.jpg');
});

it('shows when it was uploaded', () => {
  expect([house[1], house[5]].map(timeOf)).toEqual(['2024-03-05 21:05', '2024-03-05 09:07']);
});

// A started second counts as whole, so 59.2 becomes 01:00. Minutes run on past the hour: 6000 / 60
// = 100.
it.each([
  [0, '00:00'],
  [59.2, '01:00'],
  [61, '01:01'],
  [6000, '100:00'],
])('writes %d seconds as %s', (seconds, text) => {
  expect(formatMediaTime(seconds)).toBe(text);
});
