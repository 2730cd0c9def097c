/*
 * Builds the rows of the survey form that depend on its subject: two office counts, the
 * decoration, the photos and the video. Functions such as `shown` and `locked` read the subject
 * when they are called, while the source of the decoration options is picked once, when the rows
 * are built. The photo and video rows take no typed input but open the upload page, which gets the
 * present form and the `change` of the row for its answer.
 */
import { APIS } from '../../core/http/apis';
import { openPicker } from '../../core/navigation/openPicker';
import { globalToast } from '../../core/toast';
import { cleanText } from '../../core/tool/texts';
import { roomDecorationEnumList } from '../../domain/houses/houseFormLists';
import { isOffice } from '../../domain/surveys/photoNeed';
import type { SurveySubject } from '../../domain/surveys/surveyRecords';
import type { Change, FormRow } from '../../widgets/forms/FormRow';
import { photosFault, type Survey } from './surveyForm';

/** `record` names the form. */
export function surveyRows(subject: SurveySubject, record = ''): FormRow<Survey>[] {
  const isDone = () => subject.roomSurveyStatusEnum === 'COMPLETE';
  const ofOffices = () => isOffice(subject);
  const pattern = {
    kind: 'digits',
    maxLength: 3,
    unit: '间',
    placeholder: '请输入数量',
    clean: cleanText,
    required: true,
    shown: ofOffices,
    locked: isDone,
  } as const;
  // Split into two calls so that the video row can use `openMedia('video')` directly as its
  // `open`, while the photo row checks first and then passes on the same form and change.
  const openMedia = (fileType: 'photo' | 'video') => (form: Survey, change: Change<Survey>) =>
    openPicker('MyUploadFile', { record, fileType, saveData: form, appointData: subject }, change);

  return [
    { ...pattern, label: '办公室', field: 'officePattern' },
    { ...pattern, label: '办公室开间', field: 'openPattern' },
    {
      label: '装修程度',
      kind: 'select',
      field: 'roomDecorationEnum',
      nameField: 'roomDecorationEnumDesc',
      ...(isOffice(subject) ? { url: APIS.queryRoomDecorationEnum } : { options: roomDecorationEnumList }),
      placeholder: '点击选择',
      required: true,
      locked: isDone,
    },
    {
      label: '实勘图片',
      kind: 'pick',
      field: 'appointImageModel',
      // No photos give an empty text instead of "0"; three photos give "3".
      text: ({ appointImageModel: photos }) => (photos.length ? String(photos.length) : ''),
      open(form, change) {
        // A fault ends in a toast and the upload page stays closed, so photos are picked only once
        // photosFault has nothing to object to.
        const fault = photosFault(subject, form);
        if (fault) globalToast.show(fault);
        else openMedia('photo')(form, change);
      },
      placeholder: '点击上传',
      required: true,
    },
    {
      label: '实勘视频',
      kind: 'pick',
      field: 'videos',
      text: ({ videos }) => (videos.length ? String(videos.length) : ''),
      open: openMedia('video'),
      placeholder: '点击上传',
      shown: () => subject.actualUseEnum !== 'FACTORY',
    },
  ];
}
