import type { RoomPicture } from '../../domain/houses/roomRecord';
import { isOffice, meetsNeed, photoNeed, roomsIn } from '../../domain/surveys/photoNeed';
import type { SurveyForm, SurveySave, SurveySubject, SurveyVideo } from '../../domain/surveys/surveyRecords';
import type { Check } from '../../widgets/forms/checks';
import { isMissing } from '../../widgets/forms/faults';
import type { Shape } from '../../widgets/forms/record/edits';
import { isSameFile } from '../../widgets/uploads/uploadedFiles';

/** The form, and the house or appointment that it is for. */
export type Survey = SurveyForm & { subject: SurveySubject };

type SurveyCase = {
  appointData: SurveySubject;
  /** `appointData` as it was when the form opened. */
  before?: SurveySubject;
  type: 'add' | 'update';
  isPhotographer?: boolean;
};

const typed = (count: number | null | undefined) => String(count ?? '');

const photosOf = ({ appointImageModel }: SurveySubject) => appointImageModel ?? [];
const videosOf = ({ videoModel: video }: SurveySubject): SurveyVideo[] =>
  video?.videoUrl ? [{ ...video, videoUrl: video.videoUrl }] : [];

const lacking = <File extends RoomPicture | SurveyVideo>(files: readonly File[], others: readonly File[]) =>
  files.filter((file) => !others.some((other) => isSameFile(other, file)));

/**
 * The form as it opens. Photographers start without the stored photos and video, but with those that others
 * hand in meanwhile.
 */
export function surveyForm({
  appointData: subject,
  before = subject,
  type,
  isPhotographer,
}: SurveyCase): SurveyForm {
  const kept: Partial<SurveySubject> = isPhotographer ? {} : subject;
  const stored: Partial<SurveySubject> = type === 'update' ? kept : {};
  return {
    officePattern: typed(isOffice(subject) ? kept.officePattern : null),
    openPattern: typed(isOffice(subject) ? kept.openPattern : null),
    roomDecorationEnum: stored.roomDecorationEnum ?? '',
    roomDecorationEnumDesc: stored.roomDecorationEnumDesc ?? '',
    appointImageModel: stored.appointImageModel ?? lacking(photosOf(subject), photosOf(before)),
    videos: isPhotographer ? lacking(videosOf(subject), videosOf(before)) : videosOf(subject),
    deleteVideoReason: null,
  };
}

/**
 * The survey as it was loaded again. Until it is checked, only an appointment tells more of it than its photos and its
 * video, and a new survey never begins with a decoration: the rest is as he has `sent` it.
 */
export function loadedAgain(newest: Survey, sent: Survey, type: SurveyCase['type']): Survey {
  const isTold = type === 'update' && 'appointId' in newest.subject;
  if (newest.subject.roomSurveyStatusEnum !== 'TO_AUDIT' || isTold) return newest;
  const { officePattern, openPattern, roomDecorationEnum, roomDecorationEnumDesc } = sent;
  return { ...newest, officePattern, openPattern, roomDecorationEnum, roomDecorationEnumDesc };
}

export const NO_ROOMS = '格局不可全为0';

const isNone = (count: string) => !isMissing(count) && Number(count) <= 0;

/** Both counts were entered, and both are 0. */
export const hasNoRooms = ({ officePattern, openPattern }: SurveyForm) =>
  isNone(officePattern) && isNone(openPattern);

const isNoCount = (count: string) => !/^\+?\d+$/.test(count);

export const checksFor = (subject: SurveySubject): Check<SurveyForm>[] => [
  ['officePattern', isMissing, '请输入办公室'],
  ['officePattern', isNoCount, '办公室请输入正整数'],
  ['openPattern', isMissing, '请输入办公室开间'],
  ['openPattern', isNoCount, '办公室开间请输入正整数'],
  ['openPattern', (_, form: SurveyForm) => hasNoRooms(form), NO_ROOMS],
  ['roomDecorationEnum', isMissing, '请选择装修程度'],
  ['appointImageModel', isMissing, '请上传图片'],
  // A colleague has handed in another one meanwhile.
  ['videos', (videos) => videos.length > 1, '他人刚上传了新的视频，请只保留一个'],
  [
    'appointImageModel',
    (photos, form) => {
      const need = photoNeed(subject, form);
      return meetsNeed(photos, need) ? undefined : need.hint;
    },
  ],
];

/** Why no photos can be added yet: the photos that an office needs depend on its rooms. */
export function photosFault(subject: SurveySubject, form: SurveyForm) {
  if (!isOffice(subject)) return;
  if (hasNoRooms(form)) return NO_ROOMS;
  const { offices, spaces } = roomsIn(form);
  if (offices <= 0 && spaces <= 0) return '请先填完格局信息再添加图片';
}

/** The request: the form, its house and the changes among the photos. */
export function surveySave(subject: SurveySubject, { videos, ...form }: SurveyForm): SurveySave {
  const { roomId, roomNo, actualUseEnum, cityName, leaseTypeEnum, appointOperatorId } = subject;
  const { roomSurveyStatusEnum: status } = subject;
  const before = photosOf(subject);
  return {
    ...form,
    officePattern: form.officePattern || null,
    openPattern: form.openPattern || null,
    appointVideoModel: videos[0] ?? {},
    // The video that he removed may have been replaced by a colleague's, which stays.
    deleteVideoReason: lacking(videosOf(subject), videos).length ? form.deleteVideoReason : null,
    ...{ roomId, roomNo, actualUseEnum, cityName },
    ...(appointOperatorId && { appointOperatorId }),
    roomRentSaleTypeEnum: leaseTypeEnum,
    save: !appointOperatorId && (!status || ['TO_SURVEY', 'AUDIT_REJECT'].includes(status)),
    addAppointImageLog: lacking(form.appointImageModel, before),
    removeAppointImageLog: lacking(before, form.appointImageModel),
  };
}

/** What of a survey belongs together when two people change it at the same time. */
export const shape: Shape<Survey> = {
  lists: { appointImageModel: isSameFile, videos: isSameFile },
  single: { appointImageModel: 'cover' },
  stays: { appointImageModel: ({ diabled }) => !!diabled },
  together: [['videos', 'deleteVideoReason']],
};
