/*
 * Takes two survey appointments through two accounts. The default account asks for its list first,
 * then the photographer signs in and asks for the same list, and only appointments found in both
 * go on. One gets its photos, the other is cancelled with a reason, and at the end the default
 * account has to see both results.
 */
import { test } from './broker';
import { handsIn } from './surveying';

const OWN = {
  cityId: '1',
  appointDataAuthTypeEnum: 'APPOINT_PERSONAL',
  appointStatusEnum: 'TO_SHOOT',
  pageSize: '99',
};

test('a photographer takes one appointment on and calls another off, and whoever booked them sees it', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  const list = '/security/appoint/appoint/pageAppoint';
  const booked: { appointId: string }[] = (await broker.asks(list, OWN)).items;
  await page.evaluate(() => localStorage.clear());

  await broker.signsIn('13800000003');
  const ids = new Set(booked.map(({ appointId }) => appointId));
  const shared = (await broker.asks(list, OWN)).items.filter(({ appointId }: { appointId: string }) =>
    ids.has(appointId),
  );
  const details = await Promise.all(
    shared.map(({ appointId }: { appointId: string }) =>
      broker.asks('/security/appoint/appoint/getAppointDetail', { appointId }),
    ),
  );
  // Keeps to offices whose rooms fit into the four photos that handsIn uploads: 2 and 1 make 3 and
  // pass, while with 5 one room would get no photo.
  const isSmallOffice = ({ actualUseEnum, officePattern, openPattern }: any) =>
    /BUILDING/.test(actualUseEnum) && officePattern + openPattern < 5;
  const taken = details.find(isSmallOffice);
  // Two different shared appointments are needed, one of them for such a small office. Otherwise
  // one of these is undefined, and reading its appointId below throws.
  const calledOff = details.find((one) => one !== taken);

  await broker.opens('ReserveDetail', { appointId: taken.appointId, eventName: 'listUpData' });
  await broker.taps('上传实勘');
  await handsIn(broker, page, taken);
  await broker.sees('待审核');
  await broker.goesBack();

  await broker.opens('ReserveDetail', { appointId: calledOff.appointId, eventName: 'listUpData' });
  await broker.taps('取消预约');
  await page.getByPlaceholder('请输入取消预约的原因').fill('业主改期');
  await broker.taps('确定');
  await broker.sees('已取消');

  await page.evaluate(() => localStorage.clear());
  await broker.signsIn();
  await broker.opens('ReserveDetail', { appointId: taken.appointId });
  await broker.sees('待审核');
  await broker.opens('ReserveOperationRecord', { appointId: calledOff.appointId });
  await broker.sees('预约状态：待实勘 → 已取消，原因：业主改期');
});
