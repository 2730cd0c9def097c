import { NoteStatusBadge } from '../../business/notes/NoteStatusBadge';
import { push } from '../../core/navigation/navigation';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';

/** An office for rent with an earlier survey. */
const photographed = {
  roomId: '100013',
  roomNo: 'ZB100013',
  actualUseEnum: 'BUILDING',
  leaseTypeEnum: 'RENT',
} as const;

/** Opens screens of notes and surveys that no other screen opens, and shows how long a note can be. */
export const SurveyNoteSamples = ({ title }: SamplesProps) => (
  <Samples title={title}>
    <Sample name="没有其他入口的页面">
      <Openers
        of={{
          // A note about a shop for sale that waits for its audit.
          NoteExamine: () => push('NoteExamine', { roomId: '101226', roomNoteId: '1012261011' }),
          ReserveLook: () => push('ReserveLook', { roomKivDetail: photographed }),
          ReserveList: () => push('ReserveList'),
          我的实勘: () => push('ReserveList', { type: 'my' }),
        }}
      />
    </Sample>
    <Sample name="笔记的审核状态">
      {(['TO_AUDIT', 'PASS', 'REJECT'] as const).map((status) => (
        <NoteStatusBadge key={status} roomNoteStatusEnum={status} />
      ))}
    </Sample>
  </Samples>
);
