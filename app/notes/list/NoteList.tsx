/*
 * Shows the notes about one house page by page, with sorting and period choices above the list and
 * a header button for the broker's own note. The choices are state held here and go into the
 * fields of the page query, so `NoteChoiceBar` only reports what was tapped. Beside that query
 * stand two hooks: one tells whether the broker has a note of his own, the other supplies deletion
 * together with its dialog. Two app events bring the data up to date after changes made elsewhere.
 */
import { useEffect, useState } from 'react';

import { useHasOwnNote } from '../../business/notes/useHasOwnNote';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { useRights } from '../../core/session/permissions';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import type { RecordQuery } from '../../widgets/details/useRecord';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { NoteChoiceBar } from './NoteChoiceBar';
import { type Period, periodOf, type Sorting } from './noteChoices';
import { NoteListCard } from './NoteListCard';
import { useNoteDeletion } from './useNoteDeletion';

/** All brokers' notes about a house. */
export function NoteList({ route: { params } }: ScreenProps<'NoteList'>) {
  const house = params.roomKivDetail;
  const [sorting, setSorting] = useState<Sorting>({});
  const [periods, setPeriods] = useState<Period[]>([]);
  // With sorting `{ time: 'ASC' }` and both periods chosen, the request carries `time: 'ASC'` and
  // `roomNoteDateEnum: 'ONE_MONTH'` besides the room and the page size. With nothing chosen, both
  // spreads add no field.
  const notes = usePages({
    path: APIS.pageNoteList,
    fields: { roomNo: house.roomNo, pageSize: 5, ...sorting, ...periodOf(periods) },
  });
  const own = useHasOwnNote(house);
  // Both have to run again, because a new or deleted note can also change what the header button
  // offers.
  useAppEvent('noteListRefresh', () => {
    notes.refresh();
    own.refresh();
  });
  useAppEvent('thumbsNoteListUpdate', notes.reload);
  // Takes the place of the list's own `pull` below, so that the same gesture also asks again for
  // the broker's own note.
  function pull() {
    notes.pull();
    own.retry();
  }
  const deletion = useNoteDeletion(house);
  // The empty dependency list keeps a change of sorting or period from being reported as another
  // visit.
  useEffect(() => sendBuryingPointAndSave('ROOM', 'ROOM_NOTE', 'ENTER_ALL_NOTE_LIST'), []);

  return (
    <Page title="所有看房笔记" right={<OwnNoteButton house={house} own={own} />}>
      {notes.status === 'no-permission' ? (
        <StatusView status="no-permission" onRetry={notes.refresh} />
      ) : (
        <>
          <NoteChoiceBar sorting={sorting} onSort={setSorting} periods={periods} onPeriods={setPeriods} />
          <PagedList
            query={{ ...notes, pull }}
            rowKey="roomNoteId"
            countText={null}
            renderRow={(note) => (
              <NoteListCard
                note={note}
                house={house}
                onDelete={deletion.canDelete(note) ? () => deletion.ask(note) : undefined}
              />
            )}
          />
        </>
      )}
      {deletion.dialog}
    </Page>
  );
}

type OwnProps = { house: RoomRecord; own: Pick<RecordQuery<boolean>, 'record' | 'isLoading'> };

/** Each broker can write one note about a house, and change it later. */
function OwnNoteButton({ house, own }: OwnProps) {
  const { holds } = useRights();
  // The label and `pageType` depend on the answer, so nothing is drawn before it is in. A broker
  // who already has a note gets the button without `ROOM_NOTE_SAVE`; the right matters just for a
  // first note.
  if (own.isLoading || (!own.record && !holds('ROOM_NOTE_SAVE'))) return null;
  return (
    <ThemedButton
      type="text"
      onPress={() => push('NoteForm', { roomKivDetail: house, pageType: own.record ? 'EDIT' : 'ADD' })}
    >
      {own.record ? '修改笔记' : '添加笔记'}
    </ThemedButton>
  );
}
