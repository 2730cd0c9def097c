/*
 * Runs the photo checks and the video check against tables of cases and compares the first fault
 * with the expected text. A case with several faults pins the order of the checks too.
 */
import { photoNeed } from '../../domain/surveys/photoNeed';
import type { SurveyForm, SurveySubject } from '../../domain/surveys/surveyRecords';
import { firstFault } from '../../widgets/forms/checks';
import { photoChecks } from './photoRules';
import { videoFault } from './videoFault';

const MB = 1024 * 1024;
const house = { actualUseEnum: 'BUILDING' } as SurveySubject;
const form = { officePattern: '0', openPattern: '1' } as SurveyForm;

// "!" marks the cover, and "?" is a photo without a kind.
it.each([
  ['', '请上传图片'],
  ['OFFICE_SPACE! PANTRY PANTRY ?', '请选择图片类型'],
  ['OFFICE_SPACE! PANTRY PANTRY', '不符合图片提交审核标准，请检查'],
  ['OFFICE_SPACE PANTRY PANTRY PANTRY', '请选择一张封面图'],
  ['OFFICE_SPACE! PANTRY PANTRY OFFICE', '图片类型不能包含办公室的类型'],
  ['OFFICE_SPACE! PANTRY PANTRY PANTRY', undefined],
])('checks the photos "%s": %s', (kinds, fault) => {
  // Text without any word gives no photos. `OFFICE_SPACE!` becomes a cover of the kind
  // `OFFICE_SPACE`, and `?` loses its mark and has no kind left.
  const photos = (kinds.match(/\S+/g) ?? []).map((kind) => ({
    imgUrl: '/1.jpg',
    cover: kind.endsWith('!'),
    appointImageTypeEnum: kind.replace(/[!?]/, ''),
  }));
  expect(firstFault(photoChecks(house, form, photoNeed(house, form)), { photos })).toBe(fault);
});

it.each([
  [14.2, 25, undefined],
  [120, 300, undefined],
  [120.4, 25, '请上传视频时长为120秒以下的视频'],
  [14, 25, '请上传视频时长为15秒以上的视频'],
  [60, 301, '请上传视频大小为300M以下的视频'],
  [undefined, 25, '无法读取视频时长，请重新选择视频'],
])('checks a video of %s seconds and %s MB', (seconds, megabytes, fault) => {
  expect(videoFault([{ seconds, size: megabytes * MB }])).toBe(fault);
});
