/*
 * Checks which page a tapped notification opens, and when it refreshes the page in front instead.
 * Navigation is mocked, with the customer page of order 8 fixed as the front screen.
 */
import { listen } from '../core/events';
import { navigate } from '../core/navigation/navigation';
import { openNotification } from './openNotification';

// One mock function stands for both navigate and push, so the tests see an opening of either kind.
jest.mock('../core/navigation/navigation', () => {
  const open = jest.fn();
  const front = { name: 'CustomerDetails', params: { orderId: '8' } };
  const navigationRef = { isReady: () => true, getRootState: () => ({ routes: [front] }) };
  return { navigate: open, push: open, navigationRef };
});

const notification = (details: object) => ({ relateInfoDetail: JSON.stringify(details) });

// Broken JSON and JSON that is no object both lead to the message list. The later rows fix the
// precedence: msg comes before complaintId, and that before appealId.
it.each([
  [undefined, 'Message', { type: 'MESSAGE' }],
  [{}, 'Message', { type: 'MESSAGE' }],
  [{ relateInfoDetail: '{broken' }, 'Message', { type: 'MESSAGE' }],
  [{ relateInfoDetail: '"a text"' }, 'Message', { type: 'MESSAGE' }],
  [notification({ pageType: 'ORDER_DETAIL', orderId: '7' }), 'CustomerDetails', { orderId: '7' }],
  [notification({ msg: 'hi', complaintId: '3' }), 'Message', { type: 'IM' }],
  [notification({ complaintId: '3', appealId: '4' }), 'ComplainDetail', { id: '3' }],
  [notification({ appealId: '4' }), 'ApplicationDetail', { appealId: '4' }],
])('a tapped notification %j opens %s', (payload, route, params) => {
  openNotification(payload);
  expect(navigate).toHaveBeenLastCalledWith(route, params);
});

it('reloads a record that is already on screen', () => {
  // The mock still holds the calls of the table above, which would fail the last check.
  jest.mocked(navigate).mockClear();
  const reload = jest.fn();
  const stops = [listen('customerDetailsRefresh', reload), listen('BandLookRefresh', reload)];
  openNotification(notification({ pageType: 'ORDER_DETAIL', orderId: '8' }));
  stops.forEach((stop) => stop());
  // One function listens to both events, so two calls are expected.
  expect(reload).toHaveBeenCalledTimes(2);
  expect(navigate).not.toHaveBeenCalled();
});

it('does nothing for an unknown page, whatever else the notification names', () => {
  jest.mocked(navigate).mockClear();
  openNotification(notification({ pageType: 'SOMETHING_NEW', complaintId: '3' }));
  expect(navigate).not.toHaveBeenCalled();
});
