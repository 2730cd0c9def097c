import { navigate } from '../core/navigation/navigation';
import { openNotification } from './openNotification';

jest.mock('../core/navigation/navigation', () => {
  const open = jest.fn();
  return { navigate: open, push: open };
});

const notice = (details: object) => ({ relateInfoDetail: JSON.stringify(details) });

it.each([
  [undefined, 'Message', { type: 'MESSAGE' }],
  [{}, 'Message', { type: 'MESSAGE' }],
  [{ relateInfoDetail: '{broken' }, 'Message', { type: 'MESSAGE' }],
  [{ relateInfoDetail: '"a text"' }, 'Message', { type: 'MESSAGE' }],
  [notice({ pageType: 'ORDER_DETAIL', orderId: '7' }), 'CustomerDetails', { orderId: '7' }],
  [notice({ msg: 'hi', complaintId: '3' }), 'Message', { type: 'IM' }],
  [notice({ complaintId: '3', appealId: '4' }), 'ComplainDetail', { id: '3' }],
  [notice({ appealId: '4' }), 'ApplicationDetail', { appealId: '4' }],
])('a tapped notice %j opens %s', (payload, route, params) => {
  openNotification(payload);
  expect(navigate).toHaveBeenLastCalledWith(route, params);
});

it('does nothing for a page it does not know, whatever else the notice names', () => {
  jest.mocked(navigate).mockClear();
  openNotification(notice({ pageType: 'SOMETHING_NEW', complaintId: '3' }));
  expect(navigate).not.toHaveBeenCalled();
});
