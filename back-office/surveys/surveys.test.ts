/*
 * Follows surveys through the whole app, from the broker's form to the office's decision and the
 * notice about it. A test opens an office of its own, picks a house by survey status and surveyor,
 * and sends the house's own record back as the form, changed only where the case needs it. The
 * office's side is played by the practice call, since brokers can't decide themselves. What counts
 * is what the house, the appointment and the notices show afterwards.
 */
import type { RoomRecord } from '../../app/domain/houses/roomRecord.ts';
import type { SurveySave } from '../../app/domain/surveys/surveyRecords.ts';
import { createApp } from '../app.ts';
import { askAs, practice } from '../testing/askAs.ts';

const RECORD = '/security/room/room/getRoomKivDetail';
const SAVE = '/security/appoint/saveAppointImg';

/**
 * Turns a record into the form for an unchanged survey. The patterns become text because saving
 * reads them with Number.
 */
const formOf = (house: RoomRecord): Partial<SurveySave> => ({
  roomId: house.roomId,
  officePattern: String(house.officePattern),
  openPattern: String(house.openPattern),
  roomDecorationEnum: house.roomDecorationEnum!,
  appointImageModel: house.appointImageModel!,
  appointVideoModel: {},
});

async function openOffice() {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const record = async (roomId: string): Promise<RoomRecord> =>
    (await broker.get(RECORD, { roomId, imgSize: '1x1' })).result;
  // Without accepts the office accepts, as the first test shows with its second call; a refusal
  // has to be asked for.
  const audit = (fields: object) => practice(app, 'POST', 'act', { what: 'auditSurvey', ...fields });
  const { items } = (
    await broker.get('/security/room/room/pageRoom', {
      roomStatusEnums: ['RENT'],
      actualUseEnum: 'BUILDING',
      pageSize: 500,
    })
  ).result;
  // Depends on the invented houses having one with this status and surveyor. If none fits, reading
  // roomId throws and the test stops here.
  const houseWith = (status: string, surveyor: string) =>
    items.find((one: RoomRecord) => one.roomSurveyStatusEnum === status && one.appointOperatorId === surveyor)
      .roomId as string;
  return { app, broker, record, audit, houseWith };
}

it('shows a new survey to all once the office has accepted it, and tells the surveyor why it has not', async () => {
  const { broker, record, audit, houseWith } = await openOffice();
  const roomId = houseWith('END_SURVEY', '1001');
  const before = await record(roomId);
  // Without an id the photo counts as new and gets one on saving. As the only cover, it should
  // come first once the survey is accepted, although it is sent last.
  const photo = { ...before.appointImageModel![0], imgUrl: '/new.jpg', id: null, cover: true };
  const photos = [...before.appointImageModel!.map((one) => ({ ...one, cover: false })), photo];
  // A function, because the same form is handed in twice: before the refusal and after it. The
  // pattern '0' checks that a zero is kept and not taken for a missing value.
  const hand = () => broker.post(SAVE, { ...formOf(before), appointImageModel: photos, openPattern: '0' });

  expect(await hand()).toMatchObject({ result: true });
  const waiting = await record(roomId);
  // While the office decides, the house shows its old photos, and only the added one is listed as
  // waiting, not those sent along unchanged.
  expect(waiting).toMatchObject({
    roomSurveyStatusEnum: 'TO_AUDIT',
    appointImageModel: before.appointImageModel,
    waitAppointImageModel: [{ imgUrl: '/new.jpg', createOperatorId: '1001' }],
  });

  // Keeps the appointment's id, by which the notice and the later details are checked.
  const { appointId } = await audit({ roomId, accepts: false, opinion: '请补拍' });
  expect(await record(roomId)).toMatchObject({
    roomSurveyStatusEnum: 'AUDIT_REJECT',
    waitAppointImageModel: [],
  });
  const { items } = (
    await broker.get('/security/notify/notify/pageNotify', { notifyPageTypeEnum: 'APPOINT' })
  ).result;
  expect(JSON.parse(items[0].relateInfo)).toEqual({ roomId, roomTentSaleType: 'RENT', appointId });
  const detail = async () =>
    (await broker.get('/security/appoint/appoint/getAppointDetailForAudit', { appointId })).result;
  // Type 1 is what operateTypeOf gives for a house on offer whose survey was refused: the broker
  // can hand in a new one.
  expect(await detail()).toMatchObject({ auditOpinion: '请补拍', roomOperateType: 1 });

  await hand();
  await audit({ roomId });
  expect(await record(roomId)).toMatchObject({
    roomSurveyStatusEnum: 'END_SURVEY',
    imgUrl: '/new.jpg',
    openPattern: 0,
    appointImageModel: [
      { imgUrl: '/new.jpg' },
      ...before.appointImageModel!.map(({ imgUrl }) => ({ imgUrl })),
    ],
  });
  // The refusal can still be read under the same id after the second survey was accepted. Only the
  // type moves to 2, since the house is no longer in AUDIT_REJECT.
  expect(await detail()).toMatchObject({ auditOpinion: '请补拍', roomOperateType: 2 });
});

it('takes an unchanged survey, but none of a house that a colleague has surveyed, except from photographers', async () => {
  const { app, broker, record, houseWith } = await openOffice();
  const house = await record(houseWith('END_SURVEY', '1001'));
  const colleague = await askAs(app, '13800000004');
  // The house belongs to surveyor 1001, so this fails in refuseUseless, before the photos are
  // counted.
  expect(await colleague.post(SAVE, formOf(house))).toMatchObject({ status: 'G1022' });
  const photographer = await askAs(app, '13800000003');
  expect(await photographer.post(SAVE, formOf(house))).toMatchObject({ result: true });

  const own = await record(houseWith('AUDIT_REJECT', '1001'));
  // This house passes the first checks, so the empty list reaches the count of photos. The refusal
  // changes nothing, and the complete form can follow below.
  expect(await broker.post(SAVE, { ...formOf(own), appointImageModel: [] })).toMatchObject({
    status: 'E0001',
    message: expect.stringMatching(/^至少4张图片/),
  });
  expect(await broker.post(SAVE, formOf(own))).toMatchObject({ result: true });
});

it('leaves a corrected survey to its surveyor, but tells whoever has corrected it why it was refused', async () => {
  const { app, broker, record, audit, houseWith } = await openOffice();
  const house = await record(houseWith('END_SURVEY', '1004'));
  const { roomId } = house;
  // The broker who sends this isn't the house's surveyor. Saving keeps 1004 as the surveyor and
  // records the broker as the sender.
  expect(await broker.post(SAVE, formOf(house))).toMatchObject({ result: true });
  const { appointId } = await audit({ roomId, accepts: false });
  expect((await record(roomId)).appointOperatorId).toBe('1004');

  const surveyor = await askAs(app, '13800000004');
  const { result } = await surveyor.get('/security/appoint/appoint/getAppointDetail', { appointId });
  expect(result.appointOperatorId).toBe('1004');
  const refusals = async (one: typeof broker) =>
    (await one.get('/security/notify/notify/pageNotify', { notifyPageTypeEnum: 'APPOINT' })).result.items
      .map(({ relateInfo }: { relateInfo: string }) => JSON.parse(relateInfo).appointId)
      .filter((id: string) => id === appointId);
  // The notice goes to the sender alone, and exactly once: the surveyor's list has no entry for
  // this appointment.
  expect([await refusals(broker), await refusals(surveyor)]).toEqual([[appointId], []]);
  // Though a colleague sent the refused survey, the surveyor can still hand in the next one.
  expect(await surveyor.post(SAVE, formOf(house))).toMatchObject({ result: true });
});
