/*
 * Follows surveys of houses through booking, cancelling, handing in photos and the office's
 * decision, as seen by the brokers concerned. Each test gets a new app from `brokers`, along with
 * helpers that list and read appointments as a given broker. Appointments are mostly found by
 * searching the starting data for one with the needed traits, so a test fails if that data no
 * longer holds one.
 */
import type { AppointRecord } from '../../app/domain/surveys/appointments.ts';
import { createApp } from '../app.ts';
import { askAs, practice } from '../testing/askAs.ts';

const APPOINT = '/security/appoint/appoint/';
const SHENZHEN = '1';

async function brokers() {
  const app = createApp();
  const [booker, , photographer, other] = await Promise.all(
    ['13800000001', '13800000002', '13800000003', '13800000004'].map((phone) => askAs(app, phone)),
  );
  type Broker = typeof booker;
  // The caller's query is spread last and can replace the defaults. The large page keeps the
  // counts below from being cut off at a usual page size.
  const listFor = async (broker: Broker, query: object) =>
    (await broker.get(`${APPOINT}pageAppoint`, { cityId: SHENZHEN, pageSize: 200, ...query })).result.items;
  // Lists what concerns the broker personally, in whichever role; the tests below look for
  // appointments that two brokers share here.
  const own = (broker: Broker, query = {}) =>
    listFor(broker, { appointDataAuthTypeEnum: 'APPOINT_PERSONAL', ...query });
  const detail = async (broker: Broker, appointId: string): Promise<AppointRecord> =>
    (await broker.get(`${APPOINT}getAppointDetail`, { appointId })).result;
  return { app, booker, photographer, other, listFor, own, detail };
}

it('lets both who arranged a survey call it off, and tells who did', async () => {
  const { booker, photographer, other, own } = await brokers();
  // Looks for an appointment in both personal lists, so that booker and photographer each have a
  // part in it.
  const ids = new Set(
    (await own(booker, { appointStatusEnum: 'TO_SHOOT' })).map((one: any) => one.appointId),
  );
  const shared = (await own(photographer, { appointStatusEnum: 'TO_SHOOT' })).find((one: any) =>
    ids.has(one.appointId),
  );
  const { appointId } = shared;
  const cancel = { appointId, cancelReason: '业主改期' };
  // The order matters: the uninvolved broker tries while the appointment is still open, then the
  // photographer succeeds, and the repeated call meets the cancelled state.
  expect((await other.post(`${APPOINT}cancelAppoint`, cancel)).status).toBe('E0007');
  expect((await photographer.post(`${APPOINT}cancelAppoint`, cancel)).result).toBe(true);
  expect((await photographer.post(`${APPOINT}cancelAppoint`, cancel)).message).toBe('该预约已被取消');

  expect((await booker.get(`${APPOINT}getAppointDetail`, { appointId })).result.appointStatusEnumDesc).toBe(
    '已取消',
  );
  // Changes come newest first, so the cancellation is at the top.
  const log = (await booker.get('/security/changeinfo/pageAppointChangeInfo', { appointId })).result.items;
  expect(log[0].changeInfo).toBe('预约状态：待实勘 → 已取消，原因：业主改期');
});

it('counts business areas as the list of a region shows them', async () => {
  const { booker, listFor } = await brokers();
  const query = { cityId: SHENZHEN, appointDataAuthTypeEnum: 'APPOINT_SHARED', passwordTypeEnum: 'PASSWORD' };
  // The counting requests name the region `$regionId`, while the list further down takes
  // `regionId`.
  const ask = { ...query, $regionId: '102' };
  const areas = (await booker.get(`${APPOINT}selectBusinessAreaAppointAmountByRegionId`, ask)).result;
  const total = (await booker.get(`${APPOINT}getRegionTotalAppointAmountByRegionId`, ask)).result;
  expect(total).toBe((await listFor(booker, { ...query, regionId: '102' })).length);
  // The areas have to add up to the region's total, which the line above has tied to the length of
  // the list.
  expect(areas.reduce((sum: number, { more }: { more: number }) => sum + more, 0)).toBe(total);
});

it('shows the key only to brokers who may do the survey', async () => {
  const { other, listFor } = await brokers();
  const pool = await listFor(other, {
    appointDataAuthTypeEnum: 'APPOINT_SHARED',
    passwordTypeEnum: 'PASSWORD',
  });
  const withKeys = (rows: any[]) => rows.filter(({ keyRemark }) => keyRemark).length;
  // Both bounds are needed: some keys must be shown, and some rows must come without one.
  expect(withKeys(pool)).toBeGreaterThan(0);
  expect(withKeys(pool)).toBeLessThan(pool.length);
});

it('shows who booked an accepted survey, and that its photos have to stay', async () => {
  const { booker, own } = await brokers();
  const done = await own(booker, { appointStatusEnum: 'COMPLETE' });
  const details = await Promise.all(
    done.map(({ appointId }: any) => booker.get(`${APPOINT}getAppointDetail`, { appointId })),
  );
  // Without any finished survey the loop below would check nothing and still pass.
  expect(details.length).toBeGreaterThan(0);
  for (const { result } of details) {
    expect(result.createOperatorName).not.toBe('');
    // Comparing sets demands that at least one photo is there and that no photo has another
    // remark.
    expect(new Set(result.appointImageModel.map(({ remark }: any) => remark))).toEqual(new Set(['COMPLETE']));
  }
});

/**
 * Four new photos, of which only the first is the cover, as `!index` is true for 0 alone.
 */
const photos = Array.from({ length: 4 }, (_, index) => ({
  imgUrl: `/new-${index}.jpg`,
  appointImageTypeEnum: 'OFFICE',
  cover: !index,
}));
/**
 * The least that a survey needs besides its photos. It has no video, so saving it hands in a
 * survey without one.
 */
const surveyOf = ({ roomId }: AppointRecord, appointImageModel: object[]) => ({
  ...{ roomId, appointImageModel, officePattern: '1', openPattern: '0', roomDecorationEnum: 'NORMAL' },
});
const SAVE = '/security/appoint/saveAppointImg';

it('offers a survey only to brokers who can hand it in', async () => {
  const { booker, other, listFor, detail } = await brokers();
  for (const broker of [booker, other]) {
    const offered: AppointRecord[] = [];
    for (const { appointId } of await listFor(broker, { appointDataAuthTypeEnum: 'APPOINT_SEARCH' })) {
      const { result } = await broker.get(`${APPOINT}checkAllowReplenishImg`, { appointId });
      if (result) offered.push(await detail(broker, appointId));
    }
    expect(offered.length).toBeGreaterThan(20);
    // Hands in surveys without photos on purpose. A message that begins with 至少 asks for more
    // photos, which means that the broker got past the check of his rights. Any other message
    // would show a survey that was offered in vain.
    const answers = await Promise.all(offered.map((one) => broker.post(SAVE, surveyOf(one, []))));
    expect(answers.filter(({ message }) => !/^至少/.test(message))).toEqual([]);
  }

  // An appointment that is reserved for other brokers.
  const reserved = await detail(other, '5100125');
  // Here the photos are complete, so the refusal can only be about the reservation.
  expect((await other.post(SAVE, surveyOf(reserved, photos))).status).toBe('G1022');
  const check = { roomId: reserved.roomId, typeEnum: 'APPOINT' };
  expect((await other.get('/security/room/room/roomRoleCheck', check)).status).toBe('E0007');
});

it('adds a survey to the booked appointment, even if that was cancelled meanwhile', async () => {
  const { booker, photographer, own, detail } = await brokers();
  const ids = new Set((await own(photographer)).map(({ appointId }: AppointRecord) => appointId));
  const { appointId } = (await own(booker, { appointStatusEnum: 'TO_SHOOT' })).find((one: AppointRecord) =>
    ids.has(one.appointId),
  );
  // The cancellation comes between finding the appointment and handing in its photos, as when the
  // photographer is already at the house.
  await booker.post(`${APPOINT}cancelAppoint`, { appointId, cancelReason: '业主改期' });
  await photographer.post(SAVE, surveyOf(await detail(photographer, appointId), photos));
  expect((await detail(booker, appointId)).appointStatusEnum).toBe('TO_AUDIT');
  // The count is the same as before, so the survey revived the old appointment and made no second
  // one.
  expect(await own(photographer)).toHaveLength(ids.size);
});

it('keeps accepted photos, but not a removed video, when the office refuses added photos', async () => {
  const { app, booker, own, detail } = await brokers();
  const finished: AppointRecord[] = await own(booker, { appointStatusEnum: 'COMPLETE' });
  const done = await Promise.all(finished.map(({ appointId }) => detail(booker, appointId)));
  const allowed = await Promise.all(
    done.map(({ appointId }) => booker.get(`${APPOINT}checkAllowReplenishImg`, { appointId })),
  );
  // Needs a finished survey with a video that may still get more photos. The check has answers in
  // the same order as `done`, so the index fits both.
  const before = done.find(({ videoModel }, index) => videoModel && allowed[index].result)!;
  const { appointId } = before;
  const accepted = before.appointImageModel!;
  const { officePattern, openPattern } = before;
  // The house's own patterns replace the defaults of `surveyOf`, so that only the photos and the
  // missing video differ.
  const save = { ...surveyOf(before, [...accepted, ...photos]), officePattern, openPattern };
  expect(await booker.post(SAVE, save)).toMatchObject({ result: true });
  await practice(app, 'POST', 'act', { what: 'auditSurvey', roomId: before.roomId, accepts: false });

  const { completeSign, appointImageModel, videoModel } = await detail(booker, appointId);
  // The refusal concerns the added photos alone, and the appointment still counts as completed.
  expect(completeSign).toBe(true);
  expect([before.videoModel, videoModel]).toEqual([expect.anything(), null]);
  const remarks = appointImageModel!.map(({ remark }) => remark || '');
  // Accepted photos come first and keep their mark, and the four added ones have none.
  expect(remarks).toEqual([...accepted.map(() => 'COMPLETE'), ...photos.map(() => '')]);
});
