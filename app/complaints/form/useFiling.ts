import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { Explained, failureText, Interrupted } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { queryClient } from '../../core/queryClient';
import { globalToast } from '../../core/toast';
import { sendBuryingAllDetailPoint } from '../../core/usage';
import type { SentComplaint } from '../../domain/complaints/filing';
import { useSubmit } from '../../widgets/forms/useSubmit';
import type { ComplaintRoutes } from '../routes';
import { accusedOf, relationOf } from './accused';
import { complaintChecks, type Judged, nobodyText } from './complaintChecks';
import { sentComplaint } from './sentComplaint';

async function file(complaint: SentComplaint, signal: AbortSignal) {
  try {
    const complaintNo = await post(APIS.saveComplaint, complaint, signal);
    if (!complaintNo) throw new Explained('已有相同的投诉类型');
    return complaintNo;
  } catch (error) {
    if (!(error instanceof Interrupted))
      sendBuryingAllDetailPoint('ROOM', 'COMPLAINTS', 'COMPLAINTS_FAIL', failureText(error));
    throw error;
  }
}

/** Files the complaint as soon as the accused is known. */
export function useFiling(
  form: Judged,
  { eventName, roomKivDetail }: NonNullable<ComplaintRoutes['ComplainForm']>,
  onFiled: () => void,
) {
  return useSubmit({
    form,
    checks: complaintChecks,
    async ask(complete, whileBusy) {
      const { house, picked } = complete;
      if (!house) return complete;
      const found = await whileBusy(async () => {
        await queryClient.ensureQueryData(relationOf(house.roomNo));
        return queryClient.ensureQueryData(accusedOf(complete));
      });
      const { company, person = picked } = { ...found, ...(picked && { person: picked }) };
      if (company || person) return { ...complete, company, person };
      globalToast.show(nobodyText);
    },
    send(complete, signal) {
      const { house, company, person } = complete;
      const relation = house && queryClient.getQueryData(relationOf(house.roomNo).queryKey);
      return file(sentComplaint(complete, relation ?? null, { company, person }), signal);
    },
    doneText: '投诉信息提交成功!',
    tellOthers() {
      emit('complainRefresh');
      if (form.type === 'ABNORMAL_NUMBER') emit('refreshClueList');
      if (eventName) emit(eventName, roomKivDetail?.actualUseEnum);
    },
    onDone(complaintNo) {
      emit('refreshClueList', { type: 'COMPLAIN', complaintNo });
      onFiled();
    },
    closes: true,
  });
}
