/*
 * Asks for the reason of a cancellation, posts it with the id of the appointment, and has the form
 * announce the change through `recordChanged.survey`.
 */
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { insist } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ReasonForm } from '../../widgets/forms/reasons/ReasonForm';

/** Cancels the appointment for a survey. */
export function ReserveCancel({ route: { params } }: ScreenProps<'ReserveCancel'>) {
  const { appointId, roomNo } = params.appointData;
  return (
    <ReasonForm
      record={appointId}
      about={roomNo}
      title="取消预约"
      saveText="确定"
      placeholder="请输入取消预约的原因"
      maxLength={100}
      autoFocus
      send={async ({ reason }, signal) => {
        // What `insist` returns is ignored, so only an error it throws keeps `send` from reporting
        // success with `true`. The signal goes along so that the form can abort the request.
        await insist('post', APIS.cancelAppoint, { appointId, cancelReason: reason }, undefined, signal);
        return true;
      }}
      doneText="提交成功"
      tellOthers={recordChanged.survey}
    />
  );
}
