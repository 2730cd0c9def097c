import { createApp } from '../app.ts';
import { askAs } from '../testing/askAs.ts';

it('shows complaints only to those who have a part in them', async () => {
  const app = createApp();
  const counts = async (phone: string) => {
    const broker = await askAs(app, phone);
    const path = '/security/business/complaint/pageComplaintList';
    const sides = [{ createOperatorId: '1001' }, { respondentId: '1001' }, {}];
    const answers = await Promise.all(sides.map((side) => broker.get(path, side)));
    return answers.map(({ result }) => result.recordCount);
  };
  const [filed, received, all] = await counts('13800000001');
  expect(filed).toBeGreaterThan(20);
  expect(received).toBeGreaterThan(5);
  expect(all).toBe(filed + received);
  expect(await counts('13800000002')).toEqual([0, 0, 0]);
});
