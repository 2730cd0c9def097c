/*
 * Answers the requests about brokers' notes on houses: listing, writing, rating, deleting and
 * auditing. Each handler first finds the house or note through a lookup that can refuse the
 * request, then checks the input, and only then changes the note in place or calls addNote or
 * removeNote. A saved or edited note waits as TO_AUDIT until auditRoomNote decides on it. Audits
 * and deletions by the office tell the writer through notifyBroker.
 */
import { neededSections, noteTexts } from '../../app/domain/notes/noteSections.ts';
import { hasNotes } from '../../app/domain/houses/roomStates.ts';
import type { NoteTexts } from '../../app/domain/notes/roomNotes.ts';
import type { NoteListFields } from '../../app/domain/replies/houses/notes.ts';
import { type Answers, page, Refusal, withRight } from '../answers.ts';
import { DAY } from '../calendar.ts';
import type { House } from '../houses/stock/house.ts';
import { houseToRead } from '../houses/whose.ts';
import type { Office } from '../office.ts';
import { entryIn } from '../tables/entries.ts';
import { choicesIn, matcher } from '../tables/matching.ts';
import { aboutHouse } from '../workbench/houseTexts.ts';
import { notifyBroker } from '../workbench/notifications/notifyBroker.ts';
import { addNote, type Note, noteRecord, removeNote } from './books.ts';
import { noteToAudit, noteToRead, ownNote } from './whose.ts';

type NoteNews = 'ROOM_NOTE_DELETE' | 'ROOM_NOTE_AUDIT_PASS' | 'ROOM_NOTE_AUDIT_REJECT';

const PERIODS = { SEVEN_DAY: 7 * DAY, ONE_MONTH: 30 * DAY };

/**
 * time and praiseAmount are left out of the filter because they choose the order, which sorted
 * handles.
 */
const matches = matcher<Note, Omit<NoteListFields, 'time' | 'praiseAmount'>>({
  // A period that PERIODS doesn't know gives Infinity, so the limit is -Infinity and every note
  // passes.
  roomNoteDateEnum: ({ updateTime }, period) =>
    updateTime >= Date.now() - (entryIn(PERIODS, period) ?? Infinity),
});

/**
 * With praiseAmount, likes decide and equal ones go newest first, whatever `time` says. For a
 * descending order, 3 likes against 1 give (3 - 1) * -1 = -2, so the note with 3 comes first.
 * Without it, `time` alone decides, newest first unless it is ASC.
 */
function sorted(notes: Note[], { time, praiseAmount }: NoteListFields) {
  const likes = ({ likedBy }: Note) => likedBy.length;
  return notes.toSorted((one, other) => {
    const age = other.updateTime - one.updateTime;
    if (!praiseAmount) return time === 'ASC' ? -age : age;
    return (likes(one) - likes(other)) * (praiseAmount === 'ASC' ? 1 : -1) || age;
  });
}

/** Refuses a note that lacks one of the needed sections. */
function completeTexts(house: House, written: NoteTexts) {
  // Just the first empty section is reported, with its own message.
  const empty = neededSections(house).find(({ field }) => !written[field]);
  if (empty) throw new Refusal('E0001', empty.missing!);
  return noteTexts(house, written);
}

const tell = (office: Office, { writer, house }: Note, type: NoteNews, text?: string) =>
  notifyBroker(office, writer.id, type, { ...aboutHouse(house), text });

export const noteAnswers: Answers = {
  'GET /security/room/roomNote/pageRoomNote'(ask) {
    const { office, person, query } = ask;
    const about = houseToRead(ask, query.roomNo);
    const wanted = choicesIn(query);
    // Houses are compared as objects, so a note has to hold the very house that the office lists,
    // not a copy.
    const notes = office.notes.list.filter((note) => note.house === about && matches(note, wanted, person));
    const found = page(sorted(notes, query), query);
    return { ...found, items: found.items.map((note) => noteRecord(note, person)) };
  },
  'GET /security/room/roomNote/checkHavingRoomNote': (ask) =>
    houseToRead(ask, ask.query.roomNo).noteAuthorIds.includes(ask.person.id),
  'GET /security/room/roomNote/getRoomNoteDetail'(ask) {
    // A note can be asked for by its id, or by house and writer when the id isn't known. Both ways
    // end in noteToRead, so the second can't get round its check. Null means that this writer has
    // no note there.
    const { roomNoteId, roomNo, operatorId } = ask.query;
    const written = ask.office.notes.list.find(
      ({ house, writer }) => house.roomNo === roomNo && writer.id === operatorId,
    );
    const id = roomNoteId ?? written?.roomNoteId;
    return id ? noteRecord(noteToRead(ask, id), ask.person) : null;
  },

  'POST /security/room/roomNote/saveRoomNote': withRight('ROOM_NOTE_SAVE', (ask) => {
    const { office, person, body } = ask;
    const house = houseToRead(ask, body.roomId);
    if (!hasNotes(house)) throw new Refusal('E0001', '该房源不支持看房笔记');
    // One note per broker and house. The check reads the ids on the house, which addNote and
    // removeNote keep up to date.
    if (house.noteAuthorIds.includes(person.id)) throw new Refusal('E0001', '您已添加过该房源的笔记');
    const texts = completeTexts(house, body);
    addNote(office, { house, writer: person, texts, updateTime: Date.now() });
    return true;
  }),
  'POST /security/room/roomNote/updateRoomNote'(ask) {
    const note = ownNote(ask, ask.body.roomNoteId);
    const texts = completeTexts(note.house, ask.body);
    // Even a note that had passed has to be audited again. The new time also makes an audit of the
    // earlier text fail in auditRoomNote.
    Object.assign(note, { texts, status: 'TO_AUDIT', updateTime: Date.now() });
    return true;
  },

  /** A new opinion replaces the broker's old one. The same one again takes it back. */
  'POST /security/room/roomNote/saveRoomNoteComment'(ask) {
    const note = noteToRead(ask, ask.body.roomNoteId);
    const { id } = ask.person;
    const list = ask.body.roomNoteCommentTypeEnum === 'PRAISE' ? 'likedBy' : 'dislikedBy';
    // Has to be read before the lines below take the broker out of both lists, or a repeated
    // opinion would be added again. From a dislike to PRAISE: he leaves dislikedBy and joins
    // likedBy. PRAISE once more: he leaves likedBy and isn't put back.
    const isTakenBack = note[list].includes(id);
    note.likedBy = note.likedBy.filter((each) => each !== id);
    note.dislikedBy = note.dislikedBy.filter((each) => each !== id);
    if (!isTakenBack) note[list].push(id);
    return true;
  },

  'POST /security/room/roomNote/deleteRoomNote': withRight('ROOM_NOTE_DELETE', (ask) => {
    const { roomNoteId, reasonDesc } = ask.body;
    const note = noteToRead(ask, roomNoteId);
    if (!reasonDesc) throw new Refusal('E0001', '请输入原因');
    tell(ask.office, note, 'ROOM_NOTE_DELETE', `的看房笔记已被删除，原因：${reasonDesc}`);
    return removeNote(ask.office, note);
  }),
  'POST /security/room/roomNote/deleteRoomNoteOfSelf': (ask) =>
    removeNote(ask.office, ownNote(ask, ask.body.roomNoteId)),

  'POST /security/room/roomNote/auditRoomNote'(ask) {
    const { office, body } = ask;
    const note = noteToAudit(ask, body.roomNoteId);
    // The auditor sends the time of the text that he saw. If the writer has edited it since, the
    // times differ and the decision is refused, so nobody passes a text unread.
    if (note.status !== 'TO_AUDIT' || note.updateTime !== body.updateTime)
      throw new Refusal('G1090', '该笔记已被审核或修改');
    // Checked before the status changes, so a refused request leaves the note waiting.
    if (body.roomNoteStatusEnum === 'REJECT' && !body.rejectReason)
      throw new Refusal('E0001', '请填写审核不通过原因');
    note.status = body.roomNoteStatusEnum;
    if (note.status === 'PASS') tell(office, note, 'ROOM_NOTE_AUDIT_PASS');
    else
      tell(office, note, 'ROOM_NOTE_AUDIT_REJECT', `的看房笔记未通过审核，原因：${body.rejectReason ?? ''}`);
    return true;
  },
};
