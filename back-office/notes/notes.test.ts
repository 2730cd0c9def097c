/*
 * Checks the notes on houses from two sides. The first test reads the invented records straight
 * from an opened office; the others send requests through a fresh app, once as an ordinary broker
 * and once as a team leader, and judge by status codes, messages and what a later request shows.
 * Within a test the requests build on each other, so their order is part of what is checked.
 */
import { findBannedWords } from '../../app/domain/bannedWords.ts';
import { neededSections } from '../../app/domain/notes/noteSections.ts';
import { createApp } from '../app.ts';
import { openOffice } from '../office.ts';
import { askAs } from '../testing/askAs.ts';

const NOTES = '/security/room/roomNote/';
/** A house without notes. */
const house = { roomId: '100004', roomNo: 'ZB100004', leaseTypeEnum: 'RENT' };
/**
 * Gives each section needed for this kind of house the same short text, so the tests keep working
 * when the list of needed sections changes.
 */
const texts = Object.fromEntries(
  neededSections({ actualUseEnum: 'BUILDING', leaseTypeEnum: 'RENT' }).map(({ field }) => [
    field,
    '朝南，采光好',
  ]),
);

it("invents only notes that pass the checks of the app's form", () => {
  const faults = openOffice().notes.list.flatMap(
    ({ house: { actualUseEnum, leaseTypeEnum }, texts: written }) =>
      neededSections({ actualUseEnum, leaseTypeEnum }).flatMap(({ field, minLength = 1, maxLength }) => {
        // A needed section without a text counts as an empty one, which fails because the shortest
        // length is 1 unless the section sets its own.
        const text = written[field] ?? '';
        const fits = text.length >= minLength && text.length <= maxLength;
        return fits && !findBannedWords(text.toLowerCase()).length ? [] : [`${field}: ${text}`];
      }),
  );
  // Comparing the faults with an empty list, and not just counting them, prints the faulty texts
  // when the test fails. The set names a repeated one once.
  expect([...new Set(faults)]).toEqual([]);
});

it('updates filters and tags with each note, and tells the writer why his was deleted', async () => {
  const app = createApp();
  const [writer, leader] = [await askAs(app, '13800000004'), await askAs(app, '13800000001')];
  // Checks the filter and the tag together: the house has to come through `meNote` and also carry
  // `hasNote`. It must be among the first 200 matches to be seen.
  const listed = async () => {
    const query = { meNote: true, actualUseEnumList: ['BUILDING', 'LIVINGBUILDING'], pageSize: 200 };
    const { result } = await writer.get('/security/room/room/pageRoom', query);
    return result.items.some(({ roomId, hasNote }: any) => roomId === house.roomId && hasNote);
  };

  // The empty `industryUse` stands last, so it wins over a value from the spreads before it.
  expect((await writer.post(NOTES + 'saveRoomNote', { ...house, ...texts, industryUse: '' })).message).toBe(
    '请输入行业用途',
  );
  await writer.post(NOTES + 'saveRoomNote', { ...house, ...texts });
  // A second note by the same writer on the same house is refused.
  expect((await writer.post(NOTES + 'saveRoomNote', { ...house, ...texts })).status).toBe('E0001');
  expect(await listed()).toBe(true);

  const [note] = (await leader.get(NOTES + 'pageRoomNote', house)).result.items;
  const deletion = { roomNoteId: note.roomNoteId, leaseTypeEnum: 'RENT', reasonDesc: '与房源不符' };
  // Both refusals have to come before the real deletion, because afterwards the note could not be
  // found and the answer would be another code. The leader did not write the note, and the writer
  // does not lead a team.
  expect((await leader.post(NOTES + 'deleteRoomNoteOfSelf', deletion)).status).toBe('E0007');
  expect((await writer.post(NOTES + 'deleteRoomNote', deletion)).status).toBe('E0007');
  await leader.post(NOTES + 'deleteRoomNote', deletion);
  expect(await listed()).toBe(false);
  const { result: heard } = await writer.get('/security/notify/notify/pageNotify', {
    notifyPageTypeEnum: 'ROOM_NOTE',
  });
  expect(heard.items[0].content).toContain('与房源不符');
});

it('counts a praise once, and lets only leaders decide on a note, once, and not on an outdated text', async () => {
  const app = createApp();
  const [reader, leader] = [await askAs(app, '13800000004'), await askAs(app, '13800000001')];
  // The id found here is sent to the app, so this office and the one behind the app must hold the
  // same invented notes.
  const { list } = openOffice().notes;
  const { roomNoteId } = list.find(
    ({ status, likedBy }) => status === 'TO_AUDIT' && !likedBy.includes('1004'),
  )!;
  const note = async () => (await reader.get(NOTES + 'getRoomNoteDetail', { roomNoteId })).result;

  const before = (await note()).praiseAmount;
  const praise = { roomNoteId, roomNoteCommentTypeEnum: 'PRAISE' };
  await reader.post(NOTES + 'saveRoomNoteComment', praise);
  expect(await note()).toMatchObject({ praiseAmount: before + 1, roomNoteCommentTypeEnum: 'PRAISE' });
  // The same request again takes the praise back: an amount of 3 goes to 4 and returns to 3.
  await reader.post(NOTES + 'saveRoomNoteComment', praise);
  expect(await note()).toMatchObject({ praiseAmount: before, roomNoteCommentTypeEnum: null });

  // Read after both praises, so the time is current whether or not a praise changes it.
  const { updateTime } = await note();
  const pass = { roomNoteId, roomNoteStatusEnum: 'PASS', updateTime };
  const answers = [
    await reader.post(NOTES + 'auditRoomNote', pass),
    await leader.post(NOTES + 'auditRoomNote', { ...pass, updateTime: updateTime - 1 }),
    await leader.post(NOTES + 'auditRoomNote', pass),
    await leader.post(NOTES + 'auditRoomNote', pass),
  ];
  // A refused attempt leaves the note undecided, so the third can still pass it. The fourth
  // repeats the third and gets the code of an outdated text.
  expect(answers.map(({ status }) => status)).toEqual(['E0007', 'G1090', 'C0000', 'G1090']);
});
