/*
 * Drives the form for a rental company through saves whose answer is lost or comes late. The cases
 * open it on top of 'Setting', arrange the fate of the request with `office.force` before they
 * press save, and then look at the messages, the requests or the open screens. The steps depend on
 * their order: a correction counts as later only if it is typed before the held answer is
 * released.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { pressBackKey } from '../../core/navigation/hardwareBack';
import { navigationRef, push } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

// The first name has a typing error, 祖 for 租, and its answer is lost. The second save must report
// the earlier company and ask, instead of ending as if the corrected name were stored.
it('never takes a corrected company for saved because the first one has arrived', async () => {
  const office = await showScreen('Setting');
  await act(async () => push('AddRentalCompany', { event: 'company' }));
  const name = await screen.findByLabelText('包租公司');
  const save = () => userEvent.press(screen.getByText('保存'));
  await userEvent.type(name, '晴川包祖');
  await office.force({ path: APIS.saveRentalCompanyForRoom, isLost: true });
  await save();
  await screen.findByText(/内容可能已经保存/);
  await userEvent.clear(name);
  await userEvent.type(name, '晴川包租');
  await save();
  expect(await screen.findByText('上次提交的内容已经保存')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('继续提交'));
  expect(await screen.findByText('新增成功')).toBeOnTheScreen();
  const sent = (await office.asked(APIS.saveRentalCompanyForRoom)).map(({ body }) => body);
  // Matching an array also compares its length, so this proves exactly two requests, in this
  // order. Other fields of the bodies may differ.
  expect(sent).toMatchObject([{ rentalCompanyName: '晴川包祖' }, { rentalCompanyName: '晴川包租' }]);
});

// Here the answer is held, not lost, and the name changes while the save is under way.
it('stays open for a correction if the first company is stored late', async () => {
  const office = await showScreen('Setting');
  await act(async () => push('AddRentalCompany', { event: 'company' }));
  const name = await screen.findByLabelText('包租公司');
  const save = () => userEvent.press(screen.getByText('保存'));
  await userEvent.type(name, '晴川包祖');
  await office.force({ path: APIS.saveRentalCompanyForRoom, isHeld: true });
  await save();
  await act(async () => pressBackKey());
  await userEvent.clear(name);
  await userEvent.type(name, '晴川包租');
  await office.release();
  await screen.findByText(/之后的修改尚未保存/);
  // `queryByText` gives null where `findByText` would throw, which makes it fit to prove absence.
  expect(screen.queryByText(/离开将会丢失/)).toBeNull();
  await save();
  await userEvent.press(await screen.findByText('继续提交'));
  // Closing is the sign that the corrected company, and not the first, has ended the form.
  await waitFor(() => expect(screen.queryByLabelText('包租公司')).toBeNull());
});

it('closes only itself when the company is stored after a notification has opened another screen', async () => {
  const office = await showScreen('Setting');
  await act(async () => push('AddRentalCompany', { event: 'company' }));
  await userEvent.type(await screen.findByLabelText('包租公司'), '晴川包租');
  await office.force({ path: APIS.saveRentalCompanyForRoom, isHeld: true });
  await userEvent.press(screen.getByText('保存'));
  await act(async () => pressBackKey());
  await act(async () => push('FeedbackForm'));
  await office.release();
  expect(await screen.findByText('新增包租公司：新增成功')).toBeOnTheScreen();
  // The form is gone from the middle of the stack. Simply going back would have removed
  // 'FeedbackForm', which lies on top.
  expect(navigationRef.getRootState()!.routes.map(({ name }) => name)).toEqual(['Setting', 'FeedbackForm']);
});
