/*
 * Runs complaints through the app's own requests: who sees what, one open complaint per note, time
 * limits, and who is told of a decision. The tests work on the invented records that the app
 * starts with, so they also depend on these covering enough types, statuses and ages. Brokers act
 * through `askAs`, the office through the practice request `act`. A refused request shows up as a
 * `result` of null.
 */
import type { ComplaintRecord } from '../../app/domain/complaints/complaintRecord.ts';
import {
  APPEAL_WINDOW,
  complaintStatuses,
  complaintTypes,
  SUPPLEMENT_WINDOW,
} from '../../app/domain/complaints/complaints.ts';
import { createApp } from '../app.ts';
import { momentIn } from '../calendar.ts';
import { askAs, practice } from '../testing/askAs.ts';

const AT = '/security/business/complaint/';
const LIST = AT + 'pageComplaintList';

/**
 * Each test opens an app of its own, as the tests file, appeal and decide and so change its
 * records. The first broker has the id 1001, which the tests use as a literal.
 */
async function openOffice() {
  const app = createApp();
  const [first, fourth] = [await askAs(app, '13800000001'), await askAs(app, '13800000004')];
  const act = (what: string, fields: object) => practice(app, 'POST', 'act', { what, ...fields });
  return { app, first, fourth, act };
}

it('shows complaints only to those who have a part in them', async () => {
  const { app, first, fourth } = await openOffice();
  // The page size is above the number of records, so one page holds them all and the lengths can
  // be compared.
  const rowsOf = async (broker: typeof first, side: object): Promise<ComplaintRecord[]> =>
    (await broker.get(LIST, { ...side, pageSize: 100 })).result.items;
  const filed = await rowsOf(first, { createOperatorId: '1001' });
  const received = await rowsOf(first, { respondentId: '1001' });
  // The two sides add up only if no complaint has the first broker on both of them.
  expect(await rowsOf(first, {})).toHaveLength(filed.length + received.length);
  expect(await rowsOf(await askAs(app, '13800000002'), {})).toEqual([]);
  expect(new Set(filed.map(({ respondentName }) => respondentName)).size).toBeGreaterThan(5);

  // Guards the invented records: between them, the first broker's two lists must show each type
  // and each status there is.
  const every = (field: keyof ComplaintRecord) => new Set([...filed, ...received].map((row) => row[field]));
  expect(every('complaintTypeEnum')).toEqual(new Set(Object.keys(complaintTypes)));
  expect(every('complaintStatusEnum')).toEqual(new Set(Object.keys(complaintStatuses)));

  // The first complaint received has to come from the fourth broker: he reads its remark as the
  // complainant, while the first broker, as the accused, gets neither remark nor pictures. The
  // third has no part in it and gets null.
  const [{ id }] = received;
  const detail = async (broker: typeof first) => (await broker.get(AT + 'getComplaintDetail', { id })).result;
  expect(await detail(fourth)).toHaveProperty('remark');
  expect(await detail(first)).not.toHaveProperty('remark');
  expect(await detail(first)).not.toHaveProperty('imageModels');
  expect(await detail(await askAs(app, '13800000003'))).toBeNull();
});

it('accuses nobody of a follow-up that he wrote later', async () => {
  const { first } = await openOffice();
  const { items }: { items: ComplaintRecord[] } = (await first.get(LIST, { pageSize: 100 })).result;
  const aboutFollowUps = items.filter(({ complaintTypeEnum }) => complaintTypeEnum === 'CHANGEINFO');
  expect(aboutFollowUps.length).toBeGreaterThan(3);
  for (const { id, createTime } of aboutFollowUps) {
    const { complaintRoomFollowModel: accused } = (await first.get(AT + 'getComplaintDetail', { id })).result;
    // The detail gives the time as text, so `momentIn` turns it back into a number before the two
    // are compared.
    expect(momentIn(accused.createTimeDesc)).toBeLessThan(createTime!);
  }
});

it('takes one complaint about a note at a time, hides the room number, and reports the decision', async () => {
  const { first, fourth, act } = await openOffice();
  const others = async (broker: typeof first) =>
    (await broker.get('/security/room/room/pageRoom', { pageSize: 200, nonRole: true, roomNote: true }))
      .result.items;
  const ids = (await others(first)).map(({ roomId }: { roomId: string }) => roomId);
  // Looks for a house with a note that both brokers get listed, so that either of them could be
  // the one who complains.
  const noted = (await others(fourth)).find(({ roomId }: { roomId: string }) => ids.includes(roomId));
  const { result: notes } = await first.get('/security/room/roomNote/pageRoomNote', { roomNo: noted.roomNo });
  const [{ roomNoteId, operatorId }] = notes.items;
  // The writer of the note can't complain about himself, so the other broker does.
  const complainant = operatorId === '1001' ? fourth : first;
  const complaint = {
    complaintTypeEnum: 'NOTE',
    complaintReasonEnum: 'NOTE_FALSE',
    roomId: noted.roomId,
    roomNo: noted.roomNo,
    roomNoteId,
    respondentId: operatorId,
    remark: '不实',
    appointImageModels: [],
  };
  const isTaken = async () => (await first.post(AT + 'checkNoteVerify', { id: roomNoteId })).result;
  expect(await isTaken()).toBe(false);
  expect((await complainant.post(AT + 'saveComplaint', complaint)).result).toMatch(/^TS/);
  // The same complaint again is refused, since the first one is still open and holds the note.
  expect((await complainant.post(AT + 'saveComplaint', complaint)).result).toBeNull();
  expect(await isTaken()).toBe(true);

  const listed = async (): Promise<ComplaintRecord> => (await complainant.get(LIST)).result.items[0];
  expect(await listed()).toMatchObject({ gardenName: expect.any(String), roomNumber: '' });
  // Looking up the room number is what makes it appear in the list; until then the complainant
  // gets an empty string.
  await complainant.get('/security/room/room/lookRoomNumberAndFloorRecord', { roomId: noted.roomId });
  expect(await listed()).toHaveProperty('roomNumber', expect.stringMatching(/./));

  const { id } = await listed();
  // Without a `status` the act takes `COMPLAINT_VALID`. That closes the complaint and frees the
  // note for another one.
  await act('decideComplaint', { id });
  expect(await isTaken()).toBe(false);
  const heard = await complainant.get('/security/notify/notify/pageNotify', {
    notifyPageTypeEnum: 'COMPLAINT',
  });
  expect(JSON.parse(heard.result.items[0].relateInfo)).toEqual({ complaintId: id });
});

it('takes appeals and further evidence only in time, and only once', async () => {
  const { first } = await openOffice();
  const rows: ComplaintRecord[] = (await first.get(LIST, { pageSize: 100 })).result.items;
  const details = await Promise.all(
    rows.map(async ({ id }) => (await first.get(AT + 'getComplaintDetail', { id })).result),
  );
  // Measures against the present moment, as the handlers do, so the test doesn't depend on the day
  // it runs.
  const isOlderThan = (window: number, { handlingTime }: { handlingTime: number }) =>
    Date.now() - handlingTime > window;
  const send = async (path: string, { id: complaintId }: { id: string }) =>
    (await first.post(AT + path, { complaintId, remark: '说明' })).result;

  const valid = details.filter(
    (one) => one.complaintStatusEnum === 'COMPLAINT_VALID' && !one.complaintAppeal,
  );
  // The detail leaves out `remark` for the accused, so a missing one marks the complaints against
  // the first broker. Only those can he appeal.
  const received = valid.filter(({ remark }) => remark === undefined);
  // The records must hold at least one such complaint inside the window and one outside it.
  const inTime = received.find((one) => !isOlderThan(APPEAL_WINDOW, one));
  expect(
    await send(
      'saveComplaintAppeal',
      received.find((one) => isOlderThan(APPEAL_WINDOW, one)),
    ),
  ).toBeNull();
  expect(await send('saveComplaintAppeal', inTime)).toBe(true);
  expect(await send('saveComplaintAppeal', inTime)).toBeNull();

  const lacking = details.filter((one) => one.complaintStatusEnum === 'LACK_OF_EVIDENCE');
  // The first search wants a complaint past the window and the second one still within it, hence
  // the order `[late, early]`.
  const [late, early] = [true, false].map((isLate) =>
    lacking.find((one) => isOlderThan(SUPPLEMENT_WINDOW, one) === isLate),
  );
  expect(await send('complaintSupplement', late)).toBeNull();
  expect(await send('complaintSupplement', early)).toBe(true);
});

it('tells the accused only of decisions, and shows both sides that an appeal has undone one', async () => {
  const { first, fourth, act } = await openOffice();
  const { items } = (await first.get(LIST, { createOperatorId: '1001' })).result;
  // Still undecided, and filed by the first broker. The rest of the test needs the accused to be
  // the fourth.
  const { id } = items.find((row: ComplaintRecord) => row.complaintStatusEnum === 'READY_ACCEPTANCE');
  const heard = async (broker: typeof first) =>
    (
      await broker.get('/security/notify/notify/pageNotify', {
        notifyPageTypeEnum: 'COMPLAINT',
        pageSize: 99,
      })
    ).result.items.length;
  const before = await heard(fourth);
  // Asking for more evidence leaves the complaint open, so the accused's count must not move. The
  // decision below then adds exactly one.
  await act('decideComplaint', { id, status: 'LACK_OF_EVIDENCE' });
  expect(await heard(fourth)).toBe(before);
  await act('decideComplaint', { id });
  expect(await heard(fourth)).toBe(before + 1);

  await fourth.post(AT + 'saveComplaintAppeal', { complaintId: id, remark: '属实' });
  // An appeal's id is the complaint's behind a 7, so it needn't be fetched. The default status
  // `APPEAL_VALID` abolishes the complaint.
  await act('decideAppeal', { appealId: `7${id}` });
  for (const side of [first, fourth])
    expect((await side.get(AT + 'getComplaintDetail', { id })).result).toMatchObject({
      complaintStatusEnum: 'COMPLAINT_ABOLISH',
      auditOpinion: '申诉成立，本次投诉作废',
    });
});
