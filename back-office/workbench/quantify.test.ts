import { neededSections } from '../../app/domain/notes/noteSections.ts';
import { createApp } from '../app.ts';
import { day } from '../calendar.ts';
import type { House } from '../houses/stock/house.ts';
import { askAs, practice } from '../testing/askAs.ts';

it('counts every day once, and of today what the broker has really done', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const report = async (from: number, to: number, personId = '1001') =>
    broker.get('/security/quantitativeReport/queryQuantitativeReportInfo', {
      personId,
      startTime: day(from),
      endTime: day(to),
    });
  const [week, first, rest] = [await report(-7, 0), await report(-7, -5), await report(-4, -1)];
  expect(week.result.followinfoAdded).toBe(first.result.followinfoAdded + rest.result.followinfoAdded);
  expect(week.result.followinfoTotal).toBe(first.result.followinfoTotal + rest.result.followinfoPass);
  expect((await report(-7, 0, '1004')).status).toBe('E0007');

  const home = async () =>
    (
      await broker.get('/security/quantitativeReport/queryHomeQuantification', {
        startTime: day(-3),
        endTime: day(),
      })
    ).result.customerQuantity;
  const before = await home();
  const contact = { orderContactEnum: 'CALLER', phone: '13900000001', major: true };
  const customer = { customerName: '测试', gardens: [], orderContactSaveFormList: [contact] };
  await broker.post('/security/order/order/saveOrder', customer);
  await broker.post('/security/order/order/saveOrder', { ...customer, customerName: '' });
  expect(await home()).toBe(before + 1);
  expect((await report(0, 0)).result).toMatchObject({ customerAdded: 1, roomAdded: 0 });
  expect((await report(-7, -1)).result.customerTotal).toBe(week.result.customerTotal);
});

it('counts surveys, notes, entrustments and complaints as accepted as soon as the office accepts them', async () => {
  const app = createApp();
  const [broker, leader] = [await askAs(app, '13800000004'), await askAs(app, '13800000001')];
  const act = (what: string, fields: object) => practice(app, 'POST', 'act', { what, ...fields });
  const { items } = (await broker.get('/security/room/room/pageRoom', { pageSize: 200 })).result;
  const { roomId } = items.find(
    ({ appointOperatorId, roomSurveyStatusEnum, expandId, hasNote }: Partial<House> & { hasNote: boolean }) =>
      appointOperatorId === '1004' &&
      roomSurveyStatusEnum === 'END_SURVEY' &&
      expandId === '1001' &&
      !hasNote,
  );
  const { result: house } = await broker.get('/security/room/room/getRoomKivDetail', { roomId });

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

  const counted = async (figure: string) => {
    const period = { personId: '1004', startTime: day(), endTime: day() };
    const { result } = await broker.get('/security/quantitativeReport/queryQuantitativeReportInfo', period);
    return ['appoint', 'note', 'entrust', 'complaint'].map((name) => result[name + figure]);
  };
  expect(await counted('Added')).toEqual([1, 1, 1, 1]);
  expect(await counted('Pass')).toEqual([0, 0, 0, 0]);

  await act('auditSurvey', { roomId });
  const notes = (await leader.get('/security/room/roomNote/pageRoomNote', { roomNo: roomId })).result.items;
  const note = notes.find(({ operatorId }: { operatorId: string }) => operatorId === '1004');
  await leader.post('/security/room/roomNote/auditRoomNote', { ...note, roomNoteStatusEnum: 'PASS' });
  await act('auditEntrust', { roomId: '100985' });
  const { id } = (await broker.get('/security/business/complaint/pageComplaintList')).result.items[0];
  await act('decideComplaint', { id });
  expect(await counted('Pass')).toEqual([1, 1, 1, 1]);
  await act('decideComplaint', { id, status: 'COMPLAINT_ABOLISH' });
  expect(await counted('Pass')).toEqual([1, 1, 1, 0]);
});
