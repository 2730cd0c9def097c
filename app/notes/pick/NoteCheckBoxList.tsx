/*
 * Lists the notes of a house, latest first, and gives the chosen one back to the screen that
 * opened the picker. A tap goes through `answer`, whose `check` asks whether anything speaks
 * against a complaint about that note. `chosenId` places the tick and starts with the note picked
 * earlier, if there was one.
 */
import { useState } from 'react';

import { complaintObjection } from '../../business/notes/complaintObjection';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors } from '../../core/theme/theme';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { NoteSelectCard } from './NoteSelectCard';

/** Picks the note that a complaint is about. */
export function NoteCheckBoxList({ route: { params } }: ScreenProps<'NoteCheckBoxList'>) {
  // What remains in `house` are the `NotedHouse` fields of the route, which each card needs.
  const { roomKivDetail, noteItem, event, ...house } = params;
  const [chosenId, setChosenId] = useState(noteItem?.roomNoteId);
  const notes = usePages({
    path: APIS.pageNoteList,
    fields: { roomNo: roomKivDetail.roomNo, time: 'DESC', pageSize: 5 },
  });
  useAppEvent('noteListRefresh', notes.refresh);

  const answer = usePickerAnswer(event, {
    // Compares with the note that came in with the route, not with `chosenId`, which may have
    // moved since.
    isUnchanged: ({ roomNoteId }) => roomNoteId === noteItem?.roomNoteId,
    async check(note) {
      const objection = await complaintObjection(note, roomKivDetail);
      // With an objection the tick stays where it was; without one it moves before the check
      // returns.
      if (!objection) setChosenId(note.roomNoteId);
      return objection;
    },
  });

  return (
    <Page title="选择笔记" background={colors.page}>
      <PagedList
        query={notes}
        rowKey="roomNoteId"
        countText={null}
        endText=""
        renderRow={(note) => (
          <NoteSelectCard
            note={note}
            house={house}
            isChosen={note.roomNoteId === chosenId}
            onChoose={() => answer(note)}
          />
        )}
      />
    </Page>
  );
}
