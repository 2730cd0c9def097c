import { emit, useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { usePerson } from '../../core/session/person';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { ComplaintDetail } from '../../domain/complaints/complaintRecord';
import { APPEAL_WINDOW, SUPPLEMENT_WINDOW } from '../../domain/complaints/complaints';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useRecord } from '../../widgets/details/useRecord';
import { Blocks } from './Blocks';
import { complaintBlocks, type Side } from './complaintBlocks';
import { TimedAction } from './TimedAction';

/** A complaint, as the broker who filed it or the one whom it is about sees it. */
export function ComplainDetail({ route: { params } }: ScreenProps<'ComplainDetail'>) {
  const complaint = useRecord(APIS.getComplaintDetail, { id: params.id });
  const { data: viewer } = usePerson();
  useAppEvent('complainDetailRefresh', () => {
    // Each side has it in a list of its own.
    emit('complainRefresh');
    emit('myComplainRefresh');
    complaint.refresh();
  });
  const sideOf = ({ respondentId }: ComplaintDetail): Side =>
    viewer?.id ? (viewer.id === respondentId ? 'accused' : 'complainant') : undefined;

  return (
    <DetailPage title="投诉详情" query={complaint}>
      {(record) => (
        <>
          <Blocks blocks={complaintBlocks(record, sideOf(record))} />
          <Action complaint={record} side={sideOf(record)} />
        </>
      )}
    </DetailPage>
  );
}

const reload = () => emit('complainDetailRefresh');

/** One side may appeal for two days, the other may add what the office misses for one. */
function Action({ complaint, side }: { complaint: ComplaintDetail; side: Side }) {
  const { id, complaintNo, complaintStatusEnum: status, handlingTime } = complaint;
  if (!handlingTime) return null;
  const asked = { complaintId: id, eventName: 'complainDetailRefresh' } as const;
  const record = (event: '进入申诉' | '进入补充证据') =>
    void sendBuryingPointAndSave('MY', 'MY_COMPLAINT', event, { 投诉单id: id });

  if (side === 'accused' && status === 'COMPLAINT_VALID' && !complaint.complaintAppeal) {
    const appeal = () => {
      record('进入申诉');
      push('ApplicationForm', {
        ...asked,
        title: '发起申诉',
        complaintAppealStatus: 'APPEAL_READY_ACCEPTANCE',
      });
    };
    const until = handlingTime + APPEAL_WINDOW;
    return (
      <TimedAction
        key={until}
        label="申诉时限："
        button="申诉"
        until={until}
        onPress={appeal}
        onEnd={reload}
      />
    );
  }
  if (side === 'complainant' && status === 'LACK_OF_EVIDENCE' && !complaint.complaintSupplement) {
    const supply = () => {
      record('进入补充证据');
      push('ApplicationForm', {
        ...asked,
        complaintNo,
        title: '补充证据',
        complaintAppealStatus: 'APPEAL_LACK_OF_EVIDENCE',
        entrance: 'COMPLAINT',
      });
    };
    const until = handlingTime + SUPPLEMENT_WINDOW;
    return (
      <TimedAction
        key={until}
        label="补充时限："
        button="补充证据"
        until={until}
        onPress={supply}
        onEnd={reload}
      />
    );
  }
  return null;
}
