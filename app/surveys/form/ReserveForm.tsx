import { useState } from 'react';

import { emitNamed } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { Explained, failureText, Refused } from '../../core/http/failures';
import { post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { globalToast } from '../../core/toast';
import { usePageUsage } from '../../core/usePageUsage';
import { firstName, floorNames } from '../../domain/houses/names';
import type { SurveyForm, SurveySubject } from '../../domain/surveys/surveyRecords';
import { useRecord } from '../../widgets/details/useRecord';
import { useKeptForm } from '../../widgets/forms/drafts/useKeptForm';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { FormSummary } from '../../widgets/forms/page/FormSummary';
import { useNewest } from '../../widgets/forms/newest/useNewest';
import { useSubmit } from '../../widgets/forms/useSubmit';
import {
  checksFor,
  hasNoRooms,
  NO_ROOMS,
  photoEntries,
  surveyForm,
  surveySave,
  videoEntries,
} from './surveyForm';
import { surveyRows } from './surveyRows';
import { loadSubject } from './surveySubject';

/** The server's status if this broker can no longer hand in a survey of the house. */
const NOTHING_LEFT = 'G1022';

/** Hands in the photos and the video of a house for the office to check. */
export function ReserveForm({ route }: ScreenProps<'ReserveForm'>) {
  const { appointData, type, eventName, isPhotographer } = route.params;
  const [subject, setSubject] = useState(appointData);
  const recordEnd = useSurveyUsage(subject, type);
  const { form, change, renew } = useKeptForm(() => surveyForm(route.params), {
    lists: { appointImageModel: photoEntries, videos: videoEntries },
    record: `${type} ${subject.roomId}`,
    onLeave(_, isSwiped) {
      if (!isSwiped) recordEnd('取消');
    },
  });
  const load = (signal: AbortSignal) => loadSubject(appointData, signal);
  function take(newest: SurveySubject) {
    setSubject(newest);
    return {
      subject: newest,
      ...renew(surveyForm({ ...route.params, appointData: newest, before: appointData })),
    };
  }
  useNewest(load, take);

  const rows = surveyRows(subject);
  const { submit, ...busy } = useSubmit<SurveyForm & { subject: SurveySubject }, string | undefined>({
    form: { subject, ...form },
    checks: checksFor(subject),
    rows,
    renew: async (_, signal) => take(await load(signal)),
    /** Returns the refusal if there is nothing left to hand in. */
    async send({ subject: newest, ...complete }, signal) {
      const path = isPhotographer ? APIS.saveAppointImgForPhotographer : APIS.saveAppointImg;
      try {
        if (!(await post(path, surveySave(newest, complete), signal))) throw new Explained('提交失败');
        recordEnd('成功');
      } catch (error) {
        recordEnd('失败');
        if (error instanceof Refused && error.status === NOTHING_LEFT) return failureText(error);
        throw error;
      }
    },
    doneText: (refusal) => refusal ?? '提交成功',
    tellOthers() {
      if (eventName) emitNamed(eventName, subject.actualUseEnum);
    },
    closes: true,
  });

  function checkRooms(field: keyof SurveyForm) {
    if (field.endsWith('Pattern') && hasNoRooms(form)) globalToast.show(NO_ROOMS);
  }
  return (
    <FormPage title="上传实勘" {...busy} buttons={[{ text: '提交审核', onPress: submit }]}>
      <Summary subject={subject} />
      <FormSection>
        <FormRows rows={rows} form={form} onChange={change} onLeave={checkRooms} />
      </FormSection>
    </FormPage>
  );
}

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

function useSurveyUsage({ roomId, roomNo }: SurveySubject, type: 'add' | 'update') {
  const end = usePageUsage('ROOM', 'APPOINT', type === 'add' ? 'UPLOAD_APPOINT' : 'UPDATE_APPOINT');
  return (result: '成功' | '失败' | '取消') => end({ 房源ID: roomId, 房源编号: roomNo, 操作结果: result });
}
