/*
 * Checks the packages from both sides: the broker who bought them sees leads in each state, and a
 * colleague sees nothing. The second test turns a lead into a customer and then reads the list
 * again, to see what the buyer may still learn about it.
 */
import {
  type LeadPackageRecord,
  packageClueTags,
  type PackageLeadRow,
} from '../../app/domain/leads/packageLeads.ts';
import { createApp } from '../app.ts';
import { HOUR } from '../calendar.ts';
import { askAs } from '../testing/askAs.ts';

const PACKAGES = '/security/portproduct/clueManagement/selectPackageClueManagement';
const DETAIL = '/security/portproduct/clueManagement/selectPackageDetail';

it('has leads in every state, and keeps them from those who have not bought them', async () => {
  const app = createApp();
  const [owner, other] = [await askAs(app, '13800000001'), await askAs(app, '13800000004')];
  const packages: LeadPackageRecord[] = (await owner.get(PACKAGES)).result;
  const all = packages.flatMap(({ clueManagementModelList }) => clueManagementModelList);
  // Comparing sets works both ways: no state may be missing from the leads, and none may appear
  // that the labels do not know.
  expect(new Set(all.map(({ tag }) => tag))).toEqual(new Set(Object.keys(packageClueTags)));
  // A customer id goes with TRANSFER_PRIVATE and with no other state.
  expect(all.every(({ tag, orderId }) => !!orderId === (tag === 'TRANSFER_PRIVATE'))).toBe(true);
  const hours = all.map(({ allocateTime }) => Math.floor((Date.now() - allocateTime) / HOUR));
  // The lead planned for 73 hours ago is up to 50 minutes older than that, which rounds down to 73
  // again. It is not shifted to working hours, so this holds at night too.
  expect(hours).toContain(73);

  const [{ orderPackageRelationId: id }] = packages;
  expect((await owner.get(DETAIL, { id })).result).toEqual(packages[0]);
  // Asking for the list is allowed and gives an empty one; asking for somebody else's package by
  // id is refused.
  expect((await other.get(PACKAGES)).result).toEqual([]);
  expect((await other.get(DETAIL, { id })).status).toBe('E0007');
  const buys = (broker: typeof owner) => broker.get('/security/personal/pickPersonInfo');
  expect((await buys(owner)).result.buyCustomerOrder).toBe(true);
  expect((await buys(other)).result.buyCustomerOrder).toBe(false);
});

it('names the customer of a lead only to the broker whose customer he is', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const leads = async (): Promise<PackageLeadRow[]> =>
    (await broker.get(PACKAGES)).result[0].clueManagementModelList;
  const [{ id }] = await leads();
  const customer = {
    customerName: '测试',
    gardens: [],
    orderContactSaveFormList: [{ orderContactEnum: 'CALLER', phone: '13900000001', major: true }],
    clueManagementId: id,
  };
  await broker.post('/security/order/order/saveOrderForAutomaticAllocate', customer);
  // The lead counts as passed on, but the customer was allocated and is not the buyer's own, so
  // his id is held back.
  expect((await leads())[0]).toMatchObject({ tag: 'TRANSFER_PRIVATE', orderId: null });
});
