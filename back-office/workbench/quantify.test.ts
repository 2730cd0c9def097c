import { createApp } from '../app.ts';
import { day } from '../calendar.ts';
import { askAs } from '../testing/askAs.ts';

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
