/*
 * Opens the maintenance screen of a house on top of another screen, with a server answer that the
 * test has altered. The altered copy starts from the detail that the test server gives, so a test
 * names just the fields it is about.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

it('counts the shortest lease in the unit in which it was entered', async () => {
  const office = await showScreen('Setting');
  const roomId = '100001';
  const house = await get(APIS.getRoomKivDetail, { roomId, edit: true });
  // Two years must be shown with 年, and 月 must appear nowhere on the screen.
  const roomRentInfoModel = { ...house.roomRentInfoModel, roomTenancyAmount: 2, roomTenancyTypeEnum: 'YEAR' };
  await office.force({ path: APIS.getRoomKivDetail, result: { ...house, roomRentInfoModel } });

  await act(async () => push('HouseMaintain', { roomId }));
  expect(await screen.findByText('年')).toBeOnTheScreen();
  expect(screen.queryByText('月')).toBeNull();
});

it.each(['floors', 'roomContactModels', 'roomRentInfoModel'])(
  'opens no house that came without its %s',
  async (part) => {
    const office = await showScreen('Setting');
    const house = await get(APIS.getRoomKivDetail, { roomId: '100001', edit: true });
    // A null part has to lead to the offer to load again instead of a form.
    await office.force({ path: APIS.getRoomKivDetail, result: { ...house, [part]: null } });
    await act(async () => push('HouseMaintain', { roomId: '100001' }));
    // The second load brings the house with all its parts, and the save button shows that the form
    // has opened.
    await userEvent.press(await screen.findByText('重新加载'));
    expect(await screen.findByText('保存')).toBeOnTheScreen();
  },
);

it('stores a new door code without the stars of the old one', async () => {
  const office = await showScreen('Setting');
  const house = await get(APIS.getRoomKivDetail, { roomId: '100001', edit: true });
  // The stored remark arrives as two stars, which hide the real code.
  const key = { keyTypeEnum: 'PASSWORD', keyRemark: '**' };
  const result = { ...house, ...key, roomLeaseTaxEnum: 'INCLUDING_TAX', usageRate: 70 };
  await office.force({ path: APIS.getRoomKivDetail, result, times: 2 });
  await act(async () => push('HouseMaintain', { roomId: '100001' }));
  // Typing adds to what a box holds, so stars left standing would give ***1470#. The star at the
  // front of the new code is the broker's own and has to stay.
  await userEvent.type(await screen.findByLabelText('钥匙备注'), '*1470#');
  await userEvent.press(screen.getByText('保存'));
  // Saving goes on after the press, hence the wait. The list matches only if exactly one save was
  // sent.
  await waitFor(async () =>
    expect(await office.asked(APIS.editRoomForMaintain)).toMatchObject([
      { body: { newForm: { keyRemark: '*1470#' } } },
    ]),
  );
});

it('asks for the figures that a house lacks', async () => {
  const office = await showScreen('Setting');
  const house = await get(APIS.getRoomKivDetail, { roomId: '100001', edit: true });
  // Total, price for each ㎡ and area are all missing, so none can be worked out from the others.
  // The message expected after saving is the one about the area.
  const roomRentInfoModel = { ...house.roomRentInfoModel, price: null, unitPrice: null };
  await office.force({
    path: APIS.getRoomKivDetail,
    result: { ...house, coveredArea: null, roomRentInfoModel },
  });
  await act(async () => push('HouseMaintain', { roomId: '100001' }));
  await userEvent.press(await screen.findByText('保存'));
  expect(await screen.findByText('请输入面积')).toBeOnTheScreen();
});
