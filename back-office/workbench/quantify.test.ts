import { createApp } from '../app.ts';
import { day } from '../calendar.ts';
import { askAs } from '../testing/askAs.ts';

it('counts every day once, and today only from tomorrow on', async () => {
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
});
