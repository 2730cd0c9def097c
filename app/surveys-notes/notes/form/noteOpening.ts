/*
 * Gathers what a note form needs before it opens: the draft kept for the house, and texts made
 * from the house and, for an edit, from the person's stored note. Draft and texts are returned
 * side by side, so the caller decides which of them to use.
 */
import { APIS } from '../../../core/http/apis';
import { Refused } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import { loadPerson } from '../../../core/session/person';
import type { DraftKey } from '../../../core/storage/storageKeys';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { noteTexts } from '../../../domain/notes/noteSections';
import type { NoteTexts } from '../../../domain/notes/roomNotes';
import { loadDraft } from '../../../widgets/forms/drafts/useDraft';

/** What a form begins with, and what was left of the last one. */
export type NoteOpening = { roomNoteId?: string; texts: NoteTexts; draft: NoteTexts | null };

/** Each house has a draft of its own. */
export const draftOf = ({ roomId }: RoomRecord): DraftKey => `noteForm${roomId} `;

export async function loadNote(house: RoomRecord, pageType: 'ADD' | 'EDIT'): Promise<NoteOpening> {
  const draft = await loadDraft<NoteTexts>(draftOf(house));
  // A new note needs no request, and the absent roomNoteId tells it from a stored one.
  if (pageType === 'ADD') return { texts: noteTexts(house, {}), draft };

  const { id: operatorId } = await loadPerson();
  const note = await get(APIS.selectRoomNoteCollect, { roomNo: house.roomNo, operatorId });
  // Without this an edit would open with no roomNoteId, just like a new note.
  if (!note) throw new Refused('', '笔记不存在');
  return { roomNoteId: note.roomNoteId, texts: noteTexts(house, note), draft };
}
