import { useHouse } from '../../business/houses/detail/useHouse';
import { NoteAuthor } from '../../business/notes/NoteAuthor';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { type RecordQuery, useRecord } from '../../widgets/details/useRecord';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { NoteBody } from '../NoteBody';
import { NoteRoomBar } from '../room/NoteRoomBar';
import { AuditButtons } from './AuditButtons';

/** Lets a leader accept a note, or refuse it with a reason. */
export function NoteExamine({ route: { params } }: ScreenProps<'NoteExamine'>) {
  const note = useRecord(APIS.selectRoomNoteCollect, { roomNoteId: params.roomNoteId });
  return (
    <Page title="看房笔记审核" footer={note.record && <AuditButtons note={note.record} />}>
      {note.record ? <AuditedNote note={note.record} roomId={params.roomId} /> : <Missing query={note} />}
    </Page>
  );
}

/** The sections of a note depend on its house, so the house is loaded first. */
function AuditedNote({ note, roomId }: { note: RoomNoteRecord; roomId: string }) {
  const leaseTypeEnum = note.leaseTypeEnum ?? 'RENT';
  const query = useHouse(leaseTypeEnum, roomId);
  if (!query.record) return <Missing query={query} />;
  const house = { ...query.record, leaseTypeEnum };
  return (
    <>
      <NoteRoomBar house={house} />
      <NoteBody note={note} house={house} author={<NoteAuthor note={note} hasPosition />} />
    </>
  );
}

const Missing = ({
  query,
}: {
  query: Pick<RecordQuery<object>, 'record' | 'isLoading' | 'status' | 'refreshAll'>;
}) => (
  <StatusView
    loading={query.isLoading}
    status={query.record === null ? 'no-data-found' : query.status}
    // Loads the note again too, because it says where the house is found.
    onRetry={query.refreshAll}
  />
);
