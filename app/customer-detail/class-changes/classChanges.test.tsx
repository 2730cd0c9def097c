/*
 * Drives the three reason screens through their visible texts and checks what reaches the
 * simulated server. The table covers what they have in common: a usable reason is required, the
 * request has an exact body, and the screen then moves on or emits its event. The other two tests
 * cover moves to another class, namely the list that opens afterwards and a retry after a lost
 * answer.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { listenNamed } from '../../core/events';
import { navigationRef, push } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

const REJECT = '/security/order/order/rejectOrder';
const MOVE = '/security/order/order/changeOrderFollowType';
/**
 * Has just the one field that the audit screen reads from its item.
 */
const item = { jsonStr: { orderFollowId: '970001' } };

// `taps` lists the buttons in order. The two rejections need a second tap because they ask for
// confirmation, while the audit is sent after the first.
it.each([
  {
    route: 'SortFom',
    params: { type: 'REJECT', title: '驳回', orderId: '600015' },
    box: '请输入驳回原因',
    taps: ['保存', '是'],
    path: REJECT,
    body: { orderId: '600015', remark: '空号', accessoryList: [] },
  },
  {
    route: 'Invalid',
    params: { orderId: '600015' },
    box: '请填写驳回内容',
    taps: ['确定', '确认'],
    path: REJECT,
    body: { orderId: '600015', remark: '空号', imgUrl: [] },
  },
  {
    route: 'AuditCancel',
    params: { title: '审核不通过', item, eventName: 'audited' },
    box: '请输入不通过的原因',
    taps: ['确定'],
    path: '/security/order/order/auditOrderFollowType',
    body: { auditEnum: 'AUDIT_REJECT', orderFollowId: '970001', auditRejectReason: '空号' },
  },
] as const)('asks for a reason before it sends: $route', async ({ route, params, box, taps, path, body }) => {
  const onAudited = jest.fn();
  const stop = listenNamed('audited', onAudited);
  const office = await showScreen(route, { params });
  // Takes the last match, since a button's text may occur more than once on the screen.
  const tap = async (text: string) => userEvent.press((await screen.findAllByText(text)).at(-1)!);
  // An emoji alone doesn't count as a reason: the prompt must appear as a text of its own, besides
  // the placeholder.
  await userEvent.type(await screen.findByPlaceholderText(box), '😀');
  await tap(taps[0]);
  expect(await screen.findByText(box)).toBeOnTheScreen();

  await userEvent.type(screen.getByPlaceholderText(box), '空号');
  for (const text of taps) await tap(text);
  // Comparing the whole list of bodies also proves that the first tap sent nothing and that the
  // emoji isn't part of the reason.
  await waitFor(async () => expect((await office.asked(path)).map((asked) => asked.body)).toEqual([body]));
  // Rejections end on the customer list. The audit screen has no `goOn`, so its sign of success is
  // the event named in its params.
  if (path === REJECT)
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('CustomerList'));
  else await waitFor(() => expect(onAudited).toHaveBeenCalledTimes(1));
  // Ends the subscription, which would otherwise outlive this row of the table.
  stop();
});

// Starts from the tab screen, so that the last route proves a new `CustomerList` was put on top
// with the class as its filter.
it('opens the list of the new class, not the tab that has its name', async () => {
  await showScreen('TabHome');
  await act(() =>
    push('SortFom', { type: 'FOLLOW', title: '转无需求', orderId: '600015', orderFollowType: 'NO_NEED' }),
  );
  await userEvent.type(await screen.findByPlaceholderText('请输入转无需求原因'), '已租');
  await userEvent.press(screen.getByText('保存'));
  await waitFor(() =>
    expect(navigationRef.getRootState()?.routes.at(-1)).toMatchObject({
      name: 'CustomerList',
      params: { orderFollowTypeEnum: 'NO_NEED' },
    }),
  );
});

it('takes a customer for moved who was moved without an answer', async () => {
  const office = await showScreen('SortFom', {
    params: { type: 'FOLLOW', title: '转无需求', orderId: '600015', orderFollowType: 'NO_NEED' },
  });
  // The move takes effect but its answer is lost, so the screen can only say that the content may
  // have been saved.
  await office.force({ path: MOVE, isLost: true });
  await userEvent.type(await screen.findByPlaceholderText('请输入转无需求原因'), '已租');
  await userEvent.press(screen.getByText('保存'));
  await screen.findByText(/内容可能已经保存/);
  // The second tap must find the customer in `NO_NEED` with the reason 已租 and go on without
  // another move, hence the single request below.
  await userEvent.press(screen.getByText('保存'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('CustomerList'));
  expect(await office.asked(MOVE)).toHaveLength(1);
});
