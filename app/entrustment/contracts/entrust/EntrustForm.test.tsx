/*
 * Drives the entrustment screens as a broker would: a test opens a screen by its route, types and
 * presses, and then looks at the screen or at what the office has stored. The office that
 * showScreen returns can be told to fail a request or to lose its answer, and it can list the
 * requests it was asked. The tests cover drafts, loading failures, locking, and saving again after
 * a lost answer, where the number of requests matters as much as the final content.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';
import { goBack, push } from '../../../core/navigation/navigation';
import { logOut } from '../../../core/session/session';
import { storage } from '../../../core/storage/storage';
import { showScreen } from '../../../testing/showScreen';

const user = userEvent.setup();
/**
 * Gives the route of a new entrustment; '100918' becomes the house SB100918.
 */
const newOne = (roomId: string) =>
  ({ roomKivDetail: { roomId, roomNo: `SB${roomId}` }, pageType: 'ADD' }) as const;
/**
 * Gives the route of an existing entrustment. The id is the number without its two letters, so
 * 'SF101640' gives '101640'.
 */
const stored = (roomNo: string) =>
  ({ roomKivDetail: { roomId: roomNo.slice(2), roomNo }, pageType: 'EDIT' }) as const;
/**
 * Finding the price waits until the form has loaded, so the tests also use it as a signal that the
 * other fields can be read at once.
 */
const price = () => screen.findByLabelText('委托价格');

// Opens the form again and again after leaving it: the same house, the same house with the kind
// fixed, another house, and finally another user. The price may come back only in the first two.
it('keeps an unfinished form for its house and its broker, without its kind and the owner’s card number', async () => {
  await showScreen('Setting');
  await act(() => push('EntrustForm', newOne('100918')));
  await user.type(await price(), '520');
  await user.type(screen.getByLabelText('请输入业主身份证号'), '1234567A');
  await user.press(screen.getByRole('radio', { name: '独家委托' }));
  await act(goBack);
  // The old form has to be gone before the next one opens, or the following queries could still
  // find its fields.
  await waitFor(() => expect(screen.queryByLabelText('委托价格')).toBeNull());

  await act(() => push('EntrustForm', newOne('100918')));
  expect(await screen.findByDisplayValue('520')).toBeOnTheScreen();
  expect(screen.getByRole('radio', { name: '普通委托' })).toBeChecked();
  await act(goBack);
  await waitFor(() => expect(screen.queryByLabelText('委托价格')).toBeNull());

  // With isSole the kind comes from the route and not from the draft, while the price typed
  // earlier is still restored.
  await act(() => push('EntrustForm', { ...newOne('100918'), isSole: true }));
  expect(await price()).toHaveDisplayValue('520');
  expect(screen.getByLabelText('请输入业主身份证号')).toHaveDisplayValue('');
  expect(screen.getByRole('radio', { name: '独家委托' })).toBeChecked();
  expect(screen.getByRole('radio', { name: '普通委托' })).toBeDisabled();
  await act(goBack);
  await act(() => push('EntrustForm', newOne('100913')));
  expect(await price()).toHaveDisplayValue('');

  await showScreen('EntrustForm', { params: newOne('100918'), as: '13800000004' });
  expect(await price()).toHaveDisplayValue('');
});

it('can’t save before the entrustment is loaded, or if there is none', async () => {
  const office = await showScreen('Setting');
  // The forced failure holds for one request: the reload below already succeeds.
  await office.force({ path: APIS.getRoomEntrust, http: 500 });
  await act(() => push('EntrustForm', stored('SB100985')));
  await screen.findByText('重新加载');
  expect(screen.queryByText('保存')).toBeNull();
  await user.press(screen.getByText('重新加载'));
  expect(await price()).not.toHaveDisplayValue('');

  // This house has no entrustment, so the screen shows the message and offers no answer button.
  await act(() => push('EntrustLook', stored('SB100918')));
  expect(await screen.findByText('该房源的委托已失效')).toBeOnTheScreen();
  expect(screen.queryByText('委托有效')).toBeNull();
});

it('locks an exclusive entrustment, and not one that is just becoming exclusive', async () => {
  await showScreen('Setting');
  await act(() => push('EntrustForm', stored('SF101640')));
  expect(await price()).toHaveProp('readOnly', true);
  expect(screen.queryByText('添加图片')).toBeNull();
  // The form page leaves the remark row out of the lock, so one field can still be written to.
  expect(screen.getByLabelText('请输入')).toHaveProp('readOnly', false);
  await act(goBack);

  await act(() => push('EntrustForm', stored('SB100985')));
  await price();
  // This entrustment was ordinary when it was loaded. Choosing the exclusive kind must ask for the
  // further pictures and not lock the form, so all five picture rows keep their add button.
  await user.press(screen.getByRole('radio', { name: '独家委托' }));
  expect(await screen.findAllByText('添加图片')).toHaveLength(5);
  await user.press(screen.getByText('保存'));
  expect(await screen.findByText('请上传查档单照片')).toBeOnTheScreen();
});

it('stores the year and the kinds of pictures that an accepted exclusive entrustment lets him change', async () => {
  await showScreen('Setting');
  const params = stored('SB101032');
  const load = async () => (await get(APIS.getRoomEntrust, { id: params.roomKivDetail.roomNo }))!;
  // Read before the edit, so that the pictures stored afterwards can be compared with these.
  const { entrustImages } = await load();
  await act(() => push('EntrustForm', params));
  const year = String(new Date().getFullYear());
  await user.press(await screen.findByLabelText('不动产证年份'));
  await user.press(await screen.findByText(year));
  await user.press((await screen.findAllByText('房产证')).at(-1)!);
  await user.press((await screen.findAllByText('其他')).at(-1)!);
  await user.press(await screen.findByText('保存'));
  await waitFor(() => expect(screen.queryByText('保存')).toBeNull());
  // Just the first picture gets another kind. The length and arrayContaining together allow any
  // order, but no picture may be lost or added.
  const [first, ...others] = entrustImages!;
  const changed = [{ ...first, entrustImageTypeEnum: 'PROPERTY_OTHER' }, ...others];
  const now = await load();
  expect(now).toMatchObject({ realEstateDate: year });
  expect(now.entrustImages).toHaveLength(changed.length);
  expect(now.entrustImages).toEqual(expect.arrayContaining(changed));
});

it('knows that an entrustment is confirmed, though the answer was lost', async () => {
  const office = await showScreen('Setting');
  await act(() => push('EntrustLook', stored('SB100936')));
  // The office stores the answer, but the screen never hears of it.
  await office.force({ path: APIS.editRoomEntrust, isLost: true });
  await user.press(await screen.findByText('委托有效'));
  await screen.findByText(/内容可能已经保存/);
  // The second press asks the office first and finds the answer there. It therefore reports
  // success without a second request, which the count of 1 below confirms.
  await user.press(screen.getByText('委托有效'));
  expect(await screen.findByText('委托信息修改成功!')).toBeOnTheScreen();
  expect(await office.asked(APIS.editRoomEntrust)).toHaveLength(1);
});

it('finds a new exclusive entrustment whose answer was lost, and sends a correction to that one', async () => {
  const house = newOne('100918').roomKivDetail;
  const to = {
    roomPropertyNumber: '1234567',
    ownersCardId: '1234567A',
    entrustPrice: '520',
    propertyPrice: '400',
    evaluationPrice: '500',
    entrustStartime: '2030-01-01',
    entrustEndtime: '2030-12-31',
    propertyData: [{ imgUrl: '/1.png', entrustImageTypeEnum: 'PROPERTY' }],
    evaluationData: [{ imgUrl: '/2.png', entrustImageTypeEnum: 'POWER_OF_ATTORNEY' }],
    cardIdData: [{ imgUrl: '/3.png', entrustImageTypeEnum: 'IDCARD' }],
    checkRecordData: [{ imgUrl: '/4.png', entrustImageTypeEnum: 'CHECK_RECORD' }],
    powerContractData: [{ imgUrl: '/5.png', entrustImageTypeEnum: 'POWER_CONTRACT' }],
  };
  // The three runs save again unchanged, save again with another price, and do the latter after
  // logging out and in. In each of them the office may see one saveRoomEntrust only, and a
  // correction has to go out as an edit.
  for (const [corrected, isOutMeanwhile] of [
    ['520', false],
    ['510', false],
    ['510', true],
  ] as const) {
    const office = await showScreen('Setting');
    // Plants a draft, which saves filling in and uploading everything by hand. The key begins with
    // the form's draft name and the room number, so a change of either in the form needs the same
    // change here.
    await storage.save({ key: `entrustsaveData${house.roomNo} 1001`, data: { from: {}, to }, expires: null });
    await act(() => push('EntrustForm', { ...newOne('100918'), isSole: true }));
    await screen.findByDisplayValue('520');
    await office.force({ path: APIS.saveRoomEntrust, isLost: true });
    await user.press(screen.getByText('保存'));
    await screen.findByText(/内容可能已经保存/);
    if (isOutMeanwhile) {
      await act(() => logOut());
      // Passing the same office on keeps the entrustment that it has already stored.
      await showScreen('Setting', { office });
      await act(() => push('EntrustForm', { ...newOne('100918'), isSole: true }));
      await user.press(await screen.findByText('继续填写'));
      await screen.findByDisplayValue('520');
      // The draft comes back without the card number, so it has to be typed again before saving.
      await user.type(screen.getByLabelText('请输入业主身份证号'), '1234567A');
    }
    await user.clear(await price());
    await user.type(await price(), corrected);
    await user.press(screen.getByText('保存'));
    await waitFor(() => expect(screen.queryByText('保存')).toBeNull());
    expect(await office.asked(APIS.saveRoomEntrust)).toHaveLength(1);
    expect(await get(APIS.getRoomEntrust, { id: house.roomNo })).toMatchObject({
      entrustPrice: Number(corrected),
      exclusiveEntrust: true,
    });
  }
});
