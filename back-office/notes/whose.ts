import { allowed, type Asker, Refusal } from '../answers.ts';
import { houseToRead } from '../houses/whose.ts';
import type { Note } from './books.ts';

/** The note, for everybody who may see its house. */
export function noteToRead(ask: Asker, id: unknown) {
  const note = ask.office.notes.list.find(({ roomNoteId }) => roomNoteId === id);
  if (!note) throw new Refusal('E0001', '该笔记不存在或已被删除');
  houseToRead(ask, note.house.roomId);
  return note;
}

export function ownNote(ask: Asker, id: unknown) {
  const note = noteToRead(ask, id);
  return allowed<Note>(note.writer === ask.person, note);
}

/** The note, for team leaders: they decide which notes others can read. */
export const noteToAudit = (ask: Asker, id: unknown) =>
  allowed<Note>(ask.person.positionNumber === 'TEAM_LEADER', noteToRead(ask, id));
