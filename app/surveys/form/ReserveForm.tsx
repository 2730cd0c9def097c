/*
 * Fills in, checks and posts the survey of a house. The route's appointment becomes the form's
 * first state, and a fresh copy from the server passes through the same conversion before it is
 * merged with what was stored. The subject lives inside the form, so rows, checks and the request
 * follow the newest copy. A successful save announces both the survey and the house, and each
 * outcome is reported to the usage tracking.
 */
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { Explained, Refused } from '../../core/http/failures';
import { post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { globalToast } from '../../core/toast';
import { usePageUsage } from '../../core/usePageUsage';
import { firstName, floorNames } from '../../domain/houses/names';
import type { SurveySubject } from '../../domain/surveys/surveyRecords';
import { useRecord } from '../../widgets/details/useRecord';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { FormSummary } from '../../widgets/forms/page/FormSummary';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import {
  checksFor,
  hasNoRooms,
  loadedAgain,
  NO_ROOMS,
  shape,
  type Survey,
  surveyForm,
  surveySave,
} from './surveyForm';
import { surveyRows } from './surveyRows';
import { loadSubject, withoutCountdown } from './surveySubject';

/** The server's status if this broker can no longer hand in a survey of the house. */
const NOTHING_LEFT = 'G1022';

/** Hands in the photos and the video of a house for the office to check. */
export function ReserveForm({ route }: ScreenProps<'ReserveForm'>) {
  // `opened` is how the screen was called and is what the tracking reports. `type`, set below,
  // decides how the form is filled: opened as "add" for a house with photos, it becomes "update".
  const { appointData, type: opened, isPhotographer } = route.params;
  // A first survey begins without photos, and would delete those that the house has had without a surveyor.
  const type = appointData.appointImageModel?.length ? 'update' : opened;
  // Used for the start and for each reload. `before` stays the appointment from the route, so a
  // photographer's form picks up just the files that were handed in since the screen opened.
  const surveyOf = (subject: SurveySubject): Survey => ({
    subject: withoutCountdown(subject),
    ...surveyForm({ appointData: subject, before: appointData, type, isPhotographer }),
  });
  const trackEnd = useSurveyUsage(appointData, opened);
  // The record's name includes the type, which keeps an "add" and an "update" of the same room
  // apart.
  const survey = useRecordForm<Survey>({
    ...shape,
    record: `${type} ${appointData.roomId}`,
    start: () => surveyOf(appointData),
    load: async (signal, stored) =>
      loadedAgain(surveyOf(await loadSubject(appointData, signal)), stored, type),
    isOld: true,
    // Leaving by a swipe is not reported as a cancellation.
    onLeave(_, isSwiped) {
      if (!isSwiped) trackEnd('取消');
    },
  });
  const { form, change } = survey;
  const { subject } = form;
  const rows = surveyRows(subject, survey.openedForm.name);

  const { submit, ...page } = useSave(survey, {
    checks: checksFor(subject),
    rows,
    // The subject is taken from the form being sent, not from the render, because `surveySave`
    // works out the added and deleted photos by comparing with it.
    async send({ subject: newest, ...complete }, { signal }) {
      const path = isPhotographer ? APIS.saveAppointImgForPhotographer : APIS.saveAppointImg;
      try {
        // An empty answer counts as a failure. Thrown inside the `try`, it is tracked like any
        // other error.
        if (!(await post(path, surveySave(newest, complete), signal))) throw new Explained('提交失败');
        trackEnd('成功');
      } catch (error) {
        trackEnd('失败');
        // Without this, `send` would resolve and the failed save would pass for a successful one.
        // `ends` also needs the error to look at.
        throw error;
      }
    },
    ends: (error) => error instanceof Refused && error.status === NOTHING_LEFT,
    about: () => subject.roomNo,
    doneText: '提交成功',
    tellOthers() {
      recordChanged.survey();
      recordChanged.house(subject.leaseTypeEnum, subject.actualUseEnum);
    },
    closes: true,
  });

  // Runs on leaving a field and only warns; the same rule in `checksFor` is what stops the save.
  // The suffix matches `officePattern` and `openPattern`. Entering "0" in one while the other is
  // still blank stays silent, and "0" in both shows the toast.
  function checkRooms(field: keyof Survey) {
    if (field.endsWith('Pattern') && hasNoRooms(form)) globalToast.show(NO_ROOMS);
  }

  return (
    <FormPage title="上传实勘" {...page} buttons={[{ text: '提交审核', onPress: submit }]}>
      <Summary subject={subject} />
      <FormSection>
        <FormRows rows={rows} form={form} onChange={change} onLeave={checkRooms} />
      </FormSection>
    </FormPage>
  );
}

/**
 * Loads the address on its own, so the form can be used before it arrives. The address stays blank
 * while loading and turns to "--" if there is none.
 */
function Summary({ subject }: { subject: SurveySubject }) {
  const { gardenName, coveredArea, buildingName, floors, roomNumber, gardenId, cityCode } = subject;
  const garden = useRecord(APIS.getGardenDetail, { gardenId, cityCode });
  return (
    <FormSummary
      title={`${firstName(gardenName)}\u2003${coveredArea ?? ''}平米`}
      lines={[
        [buildingName, floorNames(floors), roomNumber].map((part) => part ?? '').join('-'),
        `地址：${garden.record?.gardenLocation || (garden.isLoading ? '' : '--')}`,
      ]}
    />
  );
}

/**
 * Binds the room to the tracking once, so that callers pass just the result.
 */
function useSurveyUsage({ roomId, roomNo }: SurveySubject, type: 'add' | 'update') {
  const end = usePageUsage('ROOM', 'APPOINT', type === 'add' ? 'UPLOAD_APPOINT' : 'UPDATE_APPOINT');
  return (result: '成功' | '失败' | '取消') => end({ 房源ID: roomId, 房源编号: roomNo, 操作结果: result });
}
