/*
 * Checks what a broker may do with a customer, mainly through a table of orders and the acts
 * expected for each. Every row is tried twice, with all rights and with none. Two further cases
 * cover the team's leader and the classes a customer can be moved to.
 */
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { customerActs, otherClasses } from './customerActs';

/**
 * Broker `1` is the one who acts in these tests. The other orders are derived from this one, so a
 * field added here reaches them as well.
 */
const own = { myEnabledOrder: true, orderPersonId: '1', orderFollowTypeEnum: 'FOLLOWING' } as CustomerOrder;
const others = { ...own, myEnabledOrder: false, orderPersonId: '2' };
const shared = { ...others, cooperation: true };
const passed = { contractInfoForOrderVO: { contractStatusEnum: 'PASS' } };

it.each<[string, CustomerOrder, acts: string]>([
  ['his own', own, 'edit changeClass book follow help'],
  ['his own without need', { ...own, orderFollowTypeEnum: 'NO_NEED' }, 'changeClass book follow help'],
  ['his own with a deal', { ...own, ...passed, orderFollowTypeEnum: 'DEAL' }, 'edit follow help'],
  ["another broker's", others, ''],
  ['one whom he shares', { ...own, cooperation: true }, 'edit changeClass book follow help'],
  ['one whom another shares with him', shared, 'edit book follow'],
  ['one who was shared until the deal', { ...shared, orderFollowTypeEnum: 'DEAL' }, ''],
])('allows what the broker may do with a customer: %s', (_, order, acts) => {
  // The allowed acts are joined in the order of the keys that `customerActs` returns, so the table
  // must list them in that order. `isCompanion` is true, which leaves `help` to `myEnabledOrder`
  // alone.
  const names = (holds: () => boolean) =>
    Object.entries(customerActs(order, { id: '1', holds, isCompanion: true }))
      .filter(([, isAllowed]) => isAllowed)
      .map(([name]) => name)
      .join(' ');
  expect(names(() => true)).toBe(acts);
  // Only `edit` and `changeClass` ask for a right. Without rights, "edit changeClass book follow
  // help" becomes "book follow help".
  expect(names(() => false)).toBe(acts.replace(/edit ?|changeClass ?/g, ''));
});

it("lets the team's leader change plans and reports of a customer who isn't his", () => {
  const leader = { id: '1', holds: () => true, isCompanion: false };
  expect(customerActs(others, leader)).toMatchObject({ help: true, follow: false });
});

it('moves customers to any class but their own and a deal', () => {
  expect(otherClasses('PUT_OFF').map(({ name }) => name)).toEqual(['跟进中', '无需求', '他司成交']);
});
