/*
 * Keeps the notes that brokers write about houses and invents the first ones. openNotes starts
 * from the author ids that houses already carry and has invent write one note for each of these
 * authors. From then on it works the other way round: addNote and removeNote change the list, and
 * countAuthors derives the house's author ids from it. noteRecord shapes a note for the broker who
 * reads it.
 */
import { noteSections } from '../../app/domain/notes/noteSections.ts';
import type { NoteTexts, RoomNoteRecord, RoomNoteStatus } from '../../app/domain/notes/roomNotes.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { atWork, DAY, momentBetween } from '../calendar.ts';
import type { House } from '../houses/stock/house.ts';
import { diceOf } from '../invention/dice.ts';
import { fitting, inTurn } from '../invention/sentences.ts';
import type { Office } from '../office.ts';
import { sentences } from './sentences.ts';

/** `likedBy` and `dislikedBy` are ids of brokers. */
export type Note = {
  /**
   * House and writer make the id of an invented note. addNote appends the time too, so a note
   * written after a deletion gets a new id.
   */
  roomNoteId: string;
  /**
   * The office's own object, since notes are matched to houses by identity.
   */
  house: House;
  writer: Person;
  texts: NoteTexts;
  status: RoomNoteStatus;
  /**
   * Set on saving and editing but not by an audit, which uses it to tell whether the text has
   * changed.
   */
  updateTime: number;
  likedBy: string[];
  dislikedBy: string[];
};

type Known = Pick<Office, 'account' | 'houses'>;

/** Invents what these brokers have written about a house. Each has words of his own. */
function invent(house: House, writers: Person[], readers: Person[]): Note[] {
  const about = diceOf(`notes ${house.roomId}`);
  const { expandTime, invalidTime } = house;
  // For a house that is no longer valid the notes end when it became so; for others, about now.
  const end = invalidTime ?? atWork(Date.now());
  // Each section has one `say` for all writers, so that successive calls can hand out different
  // sentences.
  const sections = noteSections(house).map(({ field, label }) => ({
    field,
    say: inTurn(about(field), fitting(house, sentences[label])),
  }));
  const notes = writers.map((writer): Note => {
    const roomNoteId = `${house.roomId}${writer.id}`;
    const dice = diceOf(`note ${roomNoteId}`);
    const { chance: likes } = dice('likedBy');
    const status = dice('status').pick([
      'PASS',
      'PASS',
      invalidTime ? 'PASS' : 'TO_AUDIT',
      'REJECT',
    ] as const);
    // Nobody waits for the office much longer than a week.
    const from = status === 'TO_AUDIT' ? Math.max(expandTime, end - 8 * DAY) : expandTime;
    // The texts stay empty until all notes have their times, because the sentences are dealt out
    // in the order of time.
    return {
      roomNoteId,
      house,
      writer,
      texts: {},
      status,
      updateTime: momentBetween(dice('updateTime'), from, end),
      likedBy: readers.filter(() => likes(0.2)).map(({ id }) => id),
      dislikedBy: [],
    };
  });
  // In the order in which lists show them, so that neighbours differ.
  for (const note of notes.toSorted((one, other) => one.updateTime - other.updateTime))
    note.texts = Object.fromEntries(sections.map(({ field, say }) => [field, say()]));
  // Still in the order of the writers. The sorted copy above holds the same objects, so the texts
  // are in these too.
  return notes;
}

/** Notes of the house that has more than fit on a page. */
const MANY = 12;

/** Houses were invented with the ids of those who have written about them. This invents what they wrote. */
export function openNotes(office: Known) {
  const { account, houses } = office;
  const writers = account.persons.filter(({ currentAuthMap }) => currentAuthMap.includes('ROOM_NOTE_SAVE'));
  // The first writer must have a note on some house, or the next line throws.
  const much = houses.list.find(({ noteAuthorIds }) => noteAuthorIds.includes(writers[0].id))!;
  // Has to come before the houses with notes are gathered, so that invent writes a note for each
  // of these authors.
  much.noteAuthorIds = writers.slice(0, MANY).map(({ id }) => id);
  const readers = crewOf(account.persons);
  const noted = houses.list.filter(({ noteAuthorIds }) => noteAuthorIds.length);
  const writersOf = ({ noteAuthorIds }: House) => writers.filter(({ id }) => noteAuthorIds.includes(id));
  const list = noted.flatMap((house) => invent(house, writersOf(house), readers));
  return { list };
}

/**
 * Depends on the reader: `itself` says whether he wrote the note, and the comment type is his own
 * opinion or null. A note is overtime after more than 90 days, so 91 days count and exactly 90
 * don't.
 */
export function noteRecord(note: Note, { id }: Person): RoomNoteRecord {
  const { roomNoteId, house, writer, texts, status, updateTime, likedBy, dislikedBy } = note;
  return {
    ...texts,
    roomNoteId,
    roomId: house.roomId,
    roomNo: house.roomNo,
    leaseTypeEnum: house.leaseTypeEnum,
    status,
    updateTime,
    overtime: Date.now() - updateTime > 90 * DAY,
    itself: writer.id === id,
    operatorId: writer.id,
    operatorName: writer.name,
    operatorPhone: writer.phone,
    operatorPhotoUrl: writer.photoUrl,
    operatorOrgId: writer.orgId,
    operatorOrgName: writer.orgName,
    operatorJobsId: writer.positionId,
    operatorJobsName: writer.positionName,
    createOperatorId: writer.id,
    praiseAmount: likedBy.length,
    roomNoteCommentTypeEnum: likedBy.includes(id) ? 'PRAISE' : dislikedBy.includes(id) ? 'TRAMPLE' : null,
  };
}

/** Lists filter by the authors that the house itself names. */
function countAuthors({ notes }: Pick<Office, 'notes'>, house: House) {
  // Rebuilt from the list instead of adjusted, so it must run after the list has changed.
  house.noteAuthorIds = notes.list.filter((note) => note.house === house).map(({ writer }) => writer.id);
}

export function addNote(office: Office, note: Pick<Note, 'house' | 'writer' | 'texts' | 'updateTime'>) {
  const roomNoteId = `${note.house.roomId}${note.writer.id}${note.updateTime}`;
  office.notes.list.push({ ...note, roomNoteId, status: 'TO_AUDIT', likedBy: [], dislikedBy: [] });
  countAuthors(office, note.house);
}

/**
 * Once the author ids are counted again, the writer may save a new note for this house. The
 * returned true serves as the answer of both delete requests.
 */
export function removeNote(office: Office, note: Note) {
  office.notes.list = office.notes.list.filter((each) => each !== note);
  countAuthors(office, note.house);
  return true;
}
