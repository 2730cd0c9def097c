/*
 * Opens the list as person 1001 and counts the requests of both sides, told apart by the query
 * field that holds the person. It covers the switch between the tabs and an event that arrives
 * while a detail lies above the list.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { emit } from '../../core/events';
import { navigationRef } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

const LIST = '/security/business/complaint/pageComplaintList';

it('keeps the two sides apart and up to date', async () => {
  const office = await showScreen('ComplainList', { params: { userInfo: { id: '1001' } } });
  const askedFor = async (side: string) =>
    (await office.asked(LIST)).filter(({ query }) => query[side] === '1001');
  expect((await screen.findAllByText(/^客户ID：|^被投诉人：/)).length).toBeGreaterThan(1);
  // This label belongs to the received side, so its absence shows that the sides don't mix.
  expect(screen.queryByText(/^投诉结果：/)).toBeNull();

  await userEvent.press(screen.getByRole('tab', { name: '我被投诉' }));
  await screen.findAllByText(/^投诉结果：/);
  // The second request comes from leaving the first tab, which refreshes its list.
  await waitFor(async () => expect(await askedFor('createOperatorId')).toHaveLength(2));
  expect(await askedFor('respondentId')).toHaveLength(1);

  // As after an appeal from a detail above the list.
  await userEvent.press(screen.getAllByText(/^投诉结果：/)[0]);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ComplainDetail',
    params: { isShare: false },
  });
  await act(() => emit('myComplainRefresh'));
  // The list is covered by the detail, so the event must not cause a request yet. The second one
  // follows after going back.
  expect(await askedFor('respondentId')).toHaveLength(1);
  await act(() => navigationRef.goBack());
  await waitFor(async () => expect(await askedFor('respondentId')).toHaveLength(2));
});
