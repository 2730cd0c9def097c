/*
 * Loads one complaint by the id in the route and shows it in blocks, followed by the one step that
 * the viewer may still take. Which blocks and which step appear depends on the viewer's side,
 * worked out by comparing the signed-in person with the respondent. The record and the person load
 * separately, so the side can be undefined while the complaint is already on the screen.
 */
import { listChanged } from '../../business/recordChanged';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { usePerson } from '../../core/session/person';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { ComplaintDetail } from '../../domain/complaints/complaintRecord';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useNewerThanList } from '../../widgets/details/useNewerThanList';
import { useRecord } from '../../widgets/details/useRecord';
import { Blocks } from './Blocks';
import { complaintBlocks, type Side } from './complaintBlocks';
import { TimedStatement } from './TimedStatement';

/** A complaint as its complainant or the accused broker sees it. */
export function ComplainDetail({ route: { params } }: ScreenProps<'ComplainDetail'>) {
  const complaint = useRecord(APIS.getComplaintDetail, { id: params.id });
  const { data: viewer } = usePerson();
  // Lets code elsewhere have the open complaint loaded again by sending this event.
  useAppEvent('complainDetailRefresh', complaint.refresh);
  useNewerThanList(
    complaint.record,
    ({ id, complaintStatusEnum }) => ({ id, complaintStatusEnum }),
    listChanged.complaint,
  );
  // Whoever is loaded and is not the respondent counts as the complainant. With respondentId
  // '1001', viewer '1001' is the accused and viewer '1005' the complainant; without a viewer id
  // the side stays undefined and no step is offered.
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

/** The accused may appeal, the complainant may add evidence that the office has asked for. */
function Action({ complaint, side }: { complaint: ComplaintDetail; side: Side }) {
  const { id, complaintNo, complaintStatusEnum: status, handlingTime } = complaint;
  // The time limit runs from the office's decision, so without a decision there is nothing to
  // count from.
  if (!handlingTime) return null;
  const common = {
    decidedAt: handlingTime,
    about: { complaintId: id, complaintNo, entrance: 'COMPLAINT' },
  } as const;
  // Returns a handler, so the event is reported when the button is pressed and not when it is
  // drawn.
  const track = (event: '进入申诉' | '进入补充证据') => () =>
    sendBuryingPointAndSave('MY', 'MY_COMPLAINT', event, { 投诉单id: id });

  // An appeal that exists already hides the button, as the office accepts only one. The same holds
  // for the supplement below.
  if (side === 'accused' && status === 'COMPLAINT_VALID' && !complaint.complaintAppeal)
    return <TimedStatement kind="appeal" {...common} onOpen={track('进入申诉')} />;
  if (side === 'complainant' && status === 'LACK_OF_EVIDENCE' && !complaint.complaintSupplement)
    return <TimedStatement kind="evidence" {...common} onOpen={track('进入补充证据')} />;
  return null;
}
