import { createApp } from '../app.ts';
import { askAs } from '../testing/askAs.ts';

const APPOINT = '/security/appoint/appoint/';
const SHENZHEN = '1';

async function brokers() {
  const app = createApp();
  const [booker, , photographer, other] = await Promise.all(
    ['13800000001', '13800000002', '13800000003', '13800000004'].map((phone) => askAs(app, phone)),
  );
  type Broker = typeof booker;
  const listFor = async (broker: Broker, query: object) =>
    (await broker.get(`${APPOINT}pageAppoint`, { cityId: SHENZHEN, pageSize: 200, ...query })).result.items;
  const own = (broker: Broker, query = {}) =>
    listFor(broker, { appointDataAuthTypeEnum: 'APPOINT_PERSONAL', ...query });
  return { booker, photographer, other, listFor, own };
}

it('lets both who arranged a survey call it off, and tells who did', async () => {
  const { booker, photographer, other, own } = await brokers();
  const ids = new Set(
    (await own(booker, { appointStatusEnum: 'TO_SHOOT' })).map((one: any) => one.appointId),
  );
  const shared = (await own(photographer, { appointStatusEnum: 'TO_SHOOT' })).find((one: any) =>
    ids.has(one.appointId),
  );
  const { appointId } = shared;
  const cancel = { appointId, cancelReason: '业主改期' };
  expect((await other.post(`${APPOINT}cancelAppoint`, cancel)).status).toBe('E0007');
  expect((await photographer.post(`${APPOINT}cancelAppoint`, cancel)).result).toBe(true);
  expect((await photographer.post(`${APPOINT}cancelAppoint`, cancel)).message).toBe('该预约已被取消');

  expect((await booker.get(`${APPOINT}getAppointDetail`, { appointId })).result.appointStatusEnumDesc).toBe(
    '已取消',
  );
  const log = (await booker.get('/security/changeinfo/pageAppointChangeInfo', { appointId })).result.items;
  expect(log[0].changeInfo).toBe('预约状态：待实勘 → 已取消，原因：业主改期');
});

it('counts business areas as the list of a region shows them', async () => {
  const { booker, listFor } = await brokers();
  const query = { cityId: SHENZHEN, appointDataAuthTypeEnum: 'APPOINT_SHARED', passwordTypeEnum: 'PASSWORD' };
  const ask = { ...query, $regionId: '102' };
  const areas = (await booker.get(`${APPOINT}selectBusinessAreaAppointAmountByRegionId`, ask)).result;
  const total = (await booker.get(`${APPOINT}getRegionTotalAppointAmountByRegionId`, ask)).result;
  expect(total).toBe((await listFor(booker, { ...query, regionId: '102' })).length);
  expect(areas.reduce((sum: number, { more }: { more: number }) => sum + more, 0)).toBe(total);
});

it('tells how to get in only to those who may go there', async () => {
  const { other, listFor } = await brokers();
  const pool = await listFor(other, {
    appointDataAuthTypeEnum: 'APPOINT_SHARED',
    passwordTypeEnum: 'PASSWORD',
  });
  const withKeys = (rows: any[]) => rows.filter(({ keyRemark }) => keyRemark).length;
  expect(withKeys(pool)).toBeGreaterThan(0);
  expect(withKeys(pool)).toBeLessThan(pool.length);
});

it('tells of an accepted survey who booked it, and that its photos have to stay', async () => {
  const { booker, own } = await brokers();
  const done = await own(booker, { appointStatusEnum: 'COMPLETE' });
  const details = await Promise.all(
    done.map(({ appointId }: any) => booker.get(`${APPOINT}getAppointDetail`, { appointId })),
  );
  expect(details.length).toBeGreaterThan(0);
  for (const { result } of details) {
    expect(result.createOperatorName).not.toBe('');
    expect(new Set(result.appointImageModel.map(({ remark }: any) => remark))).toEqual(new Set(['COMPLETE']));
  }
});
