/*
 * Checks the figures of the quantitative report through the app's own requests. Both tests take
 * the figures first, then act, then compare with what was there before, so they don't depend on
 * how many records the office starts with. The first covers periods, rights and new customers; the
 * second follows four kinds of work from submission to the office's decision.
 */
import { neededSections } from '../../app/domain/notes/noteSections.ts';
import { createApp } from '../app.ts';
import { day } from '../calendar.ts';
import type { House } from '../houses/stock/house.ts';
import { askAs, practice } from '../testing/askAs.ts';

it('counts the records themselves, every day once, and what he does at once', async () => {
  const broker = await askAs(createApp(), '13800000001');
  // The arguments are days counted from today: 0 is today and -7 a week ago.
  const report = async (from: number, to: number, personId = '1001') =>
    broker.get('/security/quantitativeReport/queryQuantitativeReportInfo', {
      personId,
      startTime: day(from),
      endTime: day(to),
    });
  const home = async () => (await broker.get('/security/quantitativeReport/queryHomeQuantification')).result;
  // The two shorter periods meet without a gap or an overlap, -7 to -5 and -4 to 0, so a day
  // counted twice or left out would break the sums.
  const [week, first, rest] = [await report(-7, 0), await report(-7, -5), await report(-4, 0)];
  expect(week.result.followinfoAdded).toBe(first.result.followinfoAdded + rest.result.followinfoAdded);
  // A total runs up to the end of its period, so the total of the week is the one on day -5 plus
  // what was accepted since.
  expect(week.result.followinfoTotal).toBe(first.result.followinfoTotal + rest.result.followinfoPass);
  // A broker may ask for his own figures only.
  expect((await report(-7, 0, '1004')).status).toBe('E0007');

  // These must be read before the customers are saved, as they are the basis of the comparisons.
  const [today, month, until] = [await report(0, 0), await home(), await report(-7, -1)];
  const contact = { orderContactEnum: 'CALLER', phone: '13900000001', major: true };
  const customer = { customerName: '测试', gardens: [], orderContactSaveFormList: [contact] };
  await broker.post('/security/order/order/saveOrder', customer);
  // The customer without a name mustn't count: two are posted, yet the figures below rise by one.
  await broker.post('/security/order/order/saveOrder', { ...customer, customerName: '' });
  const { customerAdded } = today.result;
  // Comparing the whole result also proves that no other measure moves. `customerPass` is built on
  // `customerAdded`, which holds as long as none of today's customers has been rejected.
  expect((await report(0, 0)).result).toEqual({
    ...today.result,
    customerAdded: customerAdded + 1,
    customerPass: customerAdded + 1,
    customerTotal: today.result.customerTotal + 1,
  });
  expect(await home()).toEqual({ ...month, customerQuantity: month.customerQuantity + 1 });
  // A period that ended yesterday must stay as it was, its totals included.
  expect((await report(-7, -1)).result).toEqual(until.result);
});

it('counts surveys, notes, entrustments and complaints as accepted as soon as the office accepts them', async () => {
  const app = createApp();
  // Both sign in to the same app, so that the leader can decide on what the broker sends in.
  const [broker, leader] = [await askAs(app, '13800000004'), await askAs(app, '13800000001')];
  const act = (what: string, fields: object) => practice(app, 'POST', 'act', { what, ...fields });
  const { items } = (await broker.get('/security/room/room/pageRoom', { pageSize: 200 })).result;
  // Looks for a house that 1004 has surveyed and that has no note yet. Its `expandId` is 1001, the
  // one he complains about below.
  const { roomId } = items.find(
    ({ appointOperatorId, roomSurveyStatusEnum, expandId, hasNote }: Partial<House> & { hasNote: boolean }) =>
      appointOperatorId === '1004' &&
      roomSurveyStatusEnum === 'END_SURVEY' &&
      expandId === '1001' &&
      !hasNote,
  );
  const { result: house } = await broker.get('/security/room/room/getRoomKivDetail', { roomId });

  // Gives today's figures of four measures in a fixed order, which the lists of increments below
  // follow: survey, note, entrustment, complaint.
  const counted = async (figure: string) => {
    const period = { personId: '1004', startTime: day(), endTime: day() };
    const { result } = await broker.get('/security/quantitativeReport/queryQuantitativeReportInfo', period);
    return ['appoint', 'note', 'entrust', 'complaint'].map((name) => result[name + figure]);
  };
  const [added, passed] = [await counted('Added'), await counted('Pass')];
  const more = (counts: number[], by: number[]) => counts.map((count, index) => count + by[index]);
  // Every section that this house needs gets a text.
  const texts = neededSections(house).map(({ field }) => [field, '朝南，采光好']);
  const entrust = {
    roomNo: '100985',
    exclusiveEntrust: true,
    entrustPrice: '100',
    entrustStartime: '2026-01-01',
    entrustEndtime: '2026-06-01',
    entrustImages: [{ imgUrl: 'a.png', entrustImageTypeEnum: 'PROPERTY' }],
  };
  const complaint = {
    complaintTypeEnum: 'ROOM',
    complaintReasonEnum: 'ROOM_FALSE',
    respondentId: '1001',
    remark: '不实',
    appointImageModels: [],
    appointVideoModels: [],
  };
  await broker.post('/security/appoint/saveAppointImg', { ...house, appointVideoModel: {} });
  await broker.post('/security/room/roomNote/saveRoomNote', { roomId, ...Object.fromEntries(texts) });
  await broker.post('/security/room/saleRoom/saveRoomEntrust', entrust);
  await broker.post('/security/business/complaint/saveComplaint', { ...house, ...complaint });

  expect(await counted('Added')).toEqual(more(added, [1, 1, 1, 1]));
  // Nothing has been decided yet, so the work counts as added but not as accepted.
  expect(await counted('Pass')).toEqual(passed);

  await act('auditSurvey', { roomId });
  const notes = (await leader.get('/security/room/roomNote/pageRoomNote', { roomNo: roomId })).result.items;
  const note = notes.find(({ operatorId }: { operatorId: string }) => operatorId === '1004');
  await leader.post('/security/room/roomNote/auditRoomNote', { ...note, roomNoteStatusEnum: 'PASS' });
  await act('auditEntrust', { roomId: '100985' });
  // Takes the first complaint in the list for the one just made.
  const { id } = (await broker.get('/security/business/complaint/pageComplaintList')).result.items[0];
  await act('decideComplaint', { id });
  expect(await counted('Pass')).toEqual(more(passed, [1, 1, 1, 1]));
  // Acceptance is read from the present status, so withdrawing the decision takes the complaint
  // out again while the other three stay.
  await act('decideComplaint', { id, status: 'COMPLAINT_ABOLISH' });
  expect(await counted('Pass')).toEqual(more(passed, [1, 1, 1, 0]));
});
