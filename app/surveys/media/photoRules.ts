/*
 * Holds the rules for a survey's photos: where their kinds are requested, which photos are locked,
 * how a new one gets its time and which checks they must pass. The checks are built for one house
 * and one form, as a list of field, test and message, in which a test that returns true means a
 * fault.
 */
import { APIS } from '../../core/http/apis';
import { formatDate } from '../../core/time/dates';
import type { ActualUse } from '../../domain/houses/houses';
import type { RoomPicture } from '../../domain/houses/roomRecord';
import { isOffice, meetsNeed, type PhotoNeed, roomsIn } from '../../domain/surveys/photoNeed';
import type { SurveyForm, SurveySubject } from '../../domain/surveys/surveyRecords';
import type { Check } from '../../widgets/forms/checks';

type Photos = { photos: readonly RoomPicture[] };

/** The requests for the kinds of photos. */
export const kindsUrl = {
  BUILDING: APIS.queryAppointImageTypeEnum,
  LIVINGBUILDING: APIS.queryAppointImageTypeEnum,
  SHOP: APIS.queryAppointImageTypeShopEnum,
  FACTORY: APIS.queryAppointImageTypeFactoryEnum,
} satisfies Record<ActualUse, string>;

/** Photos that the office has accepted can't be deleted, but those that it has refused later can. */
export const isLocked = (
  { appointStatusEnum, completeSign }: Pick<SurveySubject, 'appointStatusEnum' | 'completeSign'>,
  { remark }: RoomPicture,
) => (appointStatusEnum === 'COMPLETE' || !!completeSign) && remark === 'COMPLETE';

/** Adds the time of the upload to new photos. */
export const dated = (photo: RoomPicture): RoomPicture =>
  photo.createTime
    ? photo
    : { ...photo, createTime: formatDate(Date.now(), 'yyyy-MM-dd hh:mm'), remark: photo.remark ?? '' };

export function photoChecks(subject: SurveySubject, form: SurveyForm, need: PhotoNeed): Check<Photos>[] {
  const rooms = roomsIn(form);
  // Concerns offices whose form counts no rooms of that kind: with `offices` at 0, a single
  // `OFFICE` photo is a fault. For other houses the test is false whatever the photos show.
  const isForbidden = (kind: string, amount: number) => (photos: Photos['photos']) =>
    isOffice(subject) && !amount && photos.some((photo) => photo.appointImageTypeEnum === kind);
  // The order decides which message is found first. An empty list would fail the cover test as
  // well, so it is asked about at the start, and missing kinds come before the need.
  return [
    ['photos', (photos) => !photos.length, '请上传图片'],
    [
      'photos',
      (photos: Photos['photos']) => photos.some((photo) => !photo.appointImageTypeEnum),
      '请选择图片类型',
    ],
    ['photos', (photos) => !meetsNeed(photos, need), '不符合图片提交审核标准，请检查'],
    ['photos', (photos: Photos['photos']) => !photos.some(({ cover }) => cover), '请选择一张封面图'],
    ['photos', isForbidden('OFFICE', rooms.offices), '图片类型不能包含办公室的类型'],
    ['photos', isForbidden('OFFICE_SPACE', rooms.spaces), '图片类型不能包含办公室开间的类型'],
  ];
}
