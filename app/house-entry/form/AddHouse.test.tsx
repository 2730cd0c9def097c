/*
 * Drives the whole form for adding or editing a house through its screens, against a test office
 * that showScreen returns. A test prepares stored input or a forced reply, opens the form with
 * push, goes through its steps by pressing 下一步, and then reads both the screen and the requests
 * that the office has received. Replies must be forced before the action that asks for them.
 * Logging out and calling showScreen again stands for a session that ends and a later one that
 * finds the kept input.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { listen } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import { goBack, push } from '../../core/navigation/navigation';
import { logOut } from '../../core/session/session';
import { storage } from '../../core/storage/storage';
import type { HouseForm, RoomSaveForm } from '../../domain/house-entry/houseForm';
import type { EntrustRoomRecord } from '../../domain/houses/claimRecords';
import { showScreen } from '../../testing/showScreen';
import type { HouseEntryParams } from '../params';
import { saveFormOf } from '../../domain/house-entry/saveForm';
import { completeHouse } from '../../domain/house-entry/testing/completeHouse';
import { completeClaim } from './completeClaim';

/**
 * Used both to force a reply and to count requests, so these must match the paths that the form
 * asks.
 */
const SAVE = '/security/room/room/saveRoom';
const CHECK = '/security/room/room/checkRoomExist';

/**
 * Opens the form for a claim instead of a plain new house. The cast lets a record with nothing but
 * its id pass.
 */
const claimed: HouseEntryParams = {
  pageType: 'add',
  leaseType: 'RENT',
  title: '新增房源',
  putRoom: true,
  roomItem: { roomId: '500001' } as EntrustRoomRecord,
};

/**
 * Stores the draft before the form opens, because the form offers it on opening. The awaited
 * question names garden, tower and number, so a `house` passed in must keep those of
 * completeHouse.
 */
async function openDraft(house = completeHouse) {
  await storage.save({ key: 'saveRentData1001', data: house, expires: null });
  const office = await showScreen('Setting');
  await act(async () => push('AddHouse', { pageType: 'add', leaseType: 'RENT', title: '新增房源' }));
  await screen.findByText('上次有未保存的房源（云澜国际中心-A座-5099），是否继续填写？');
  return office;
}

/**
 * Accepts the draft and presses 下一步 `steps` times. One press leads to the address, area and seats,
 * two to the price and terms, three to the contacts and 提交. Each press waits for the button of the
 * step that is shown.
 */
async function goOn(steps: number, house?: HouseForm) {
  const office = await openDraft(house);
  await userEvent.press(screen.getByText('确定'));
  await screen.findByText('个人产权');
  for (let step = 0; step < steps; step++) await userEvent.press(await screen.findByText('下一步'));
  return office;
}

// Two refusals and one success make the three saves counted at the end. The second refusal has no
// message, so the form must fall back to 操作失败.
it('keeps what the office refuses, and sends a house once however often it is tapped', async () => {
  const office = await goOn(3);
  for (const [message, told] of [
    ['该房源处于保护期内', '该房源处于保护期内'],
    [null, '操作失败'],
  ]) {
    await office.force({ path: SAVE, status: 'G2010', message });
    await userEvent.press(await screen.findByText('提交'));
    expect(await screen.findByText(told!)).toBeOnTheScreen();
    await userEvent.press(screen.getByText('知道啦'));
    // The notice has to be gone before the next round, or its button could be found again there.
    await waitFor(() => expect(screen.queryByText('知道啦')).not.toBeOnTheScreen());
  }
  // The contact is still shown, so neither refusal has closed or emptied the form.
  expect(screen.getByText('姓名：林先生')).toBeOnTheScreen();

  // The reply is held until release(), so the second tap falls while the first save is still under
  // way.
  await office.force({ path: SAVE, result: '100001', isHeld: true });
  const submit = screen.getByText('提交');
  await userEvent.press(submit);
  await userEvent.press(submit);
  await office.release();
  await waitFor(() => expect(screen.queryByText('姓名：林先生')).not.toBeOnTheScreen());
  expect(await office.asked(SAVE)).toHaveLength(3);
  // load rejects for a key that isn't stored, which shows that the successful save has removed the
  // draft.
  await expect(storage.load({ key: 'saveRentData1001' })).rejects.toThrow();
});

// A lost reply leaves open whether the house exists. The form must remember this across a logout,
// and then send the corrected price as an edit instead of saving a second house.
it('asks once about a new house whose answer was lost, and sends its correction to that house', async () => {
  const office = await goOn(3);
  await office.force({ path: SAVE, isLost: true });
  await userEvent.press(await screen.findByText('提交'));
  await screen.findByText(/内容可能已经保存/);
  // Counted before the logout, to show later that passing the address step again adds no further
  // check.
  const { length: checks } = await office.asked(CHECK);
  await act(() => logOut());

  // Hands over the same office, so its list of requests runs on and the counts below cover both
  // sessions.
  await showScreen('Setting', { office });
  await act(async () => push('AddHouse', { pageType: 'add', leaseType: 'RENT', title: '新增房源' }));
  expect(await screen.findByText(/（云澜国际中心-A座-.*5099）没有收到回复，可能已经保存/)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('继续填写'));
  await screen.findByText('个人产权');
  for (let step = 0; step < 2; step++) await userEvent.press(await screen.findByText('下一步'));
  expect(await office.asked(CHECK)).toHaveLength(checks);
  const price = await screen.findByDisplayValue('15000');
  await userEvent.clear(price);
  await userEvent.type(price, '16000');
  await userEvent.press(screen.getByText('下一步'));
  await userEvent.press(await screen.findByText('提交'));
  await waitFor(() => expect(screen.queryByText('姓名：林先生')).toBeNull());
  // Still only the save whose reply was lost; the new price has gone out through
  // editRoomForExpand.
  expect(await office.asked(SAVE)).toHaveLength(1);
  expect(await office.asked(APIS.editRoomForExpand)).toMatchObject([
    { body: { roomRentSaveForm: { price: '16000' } } },
  ]);
  await expect(storage.load({ key: 'saveRentData1001' })).rejects.toThrow();
});

// Choosing the same value again must not count as a change, or the fields that depend on it, such
// as the number and the depth of the shop, would be emptied.
it('keeps a shop as it is when its tower, floor and trades are chosen again', async () => {
  const trades = { shopIndustryTypeEnum: ['RETAIL', 'PRESS'], shopIndustryTypeEnumDesc: '百货零售,报刊' };
  await goOn(1, { ...completeHouse, actualUseEnum: 'SHOP', shopDeep: '12', ...trades });
  // Tower and floor are answered by tapping the entry that is set already. The trades allow
  // several, so there 完成 sends the untouched choice.
  for (const [row, role, name] of [
    ['楼栋', 'radio', 'A座'],
    ['楼层', 'checkbox', '5层'],
    ['适合行业', 'button', '完成'],
  ] as const) {
    await userEvent.press(await screen.findByLabelText(row));
    await userEvent.press(await screen.findByRole(role, { name }));
    // The picker has closed once its entry is gone; only then can the next row be pressed.
    await waitFor(() => expect(screen.queryByRole(role, { name })).toBeNull());
  }
  expect(screen.getByLabelText('房号')).toHaveDisplayValue('5099');
  expect(screen.getByLabelText('商铺进深')).toHaveDisplayValue('12');
  expect(screen.getByLabelText('适合行业')).toHaveAccessibilityValue({ text: '百货零售,报刊' });
});

it('says when a change replaces seats or terms that he had typed, and not when his draft comes back', async () => {
  const owner = { roomPropertyRightTypeEnum: 'RENTAL', rentalCompanyId: '601' } as const;
  // isCountStation false marks the seats as typed by hand, so replacing them is worth a notice.
  const own = { minStation: '10', isCountStation: false, commissionContent: '两个月租金' };
  await goOn(1, { ...completeHouse, ...owner, ...own });
  const area = await screen.findByLabelText('建筑面积');
  expect(screen.getByLabelText('容纳工位最低')).toHaveDisplayValue('10');
  // Filling in the draft sets area, tower and terms as well, but that must not look like a change
  // made by the user.
  expect(screen.queryByText(/已重新计算|已换成/)).toBeNull();
  // type adds to the text that is there, so the area changes and the seats are worked out anew.
  await userEvent.type(area, '5');
  expect(await screen.findByText('容纳工位已重新计算')).toBeOnTheScreen();
  await userEvent.press(screen.getByLabelText('楼栋'));
  await userEvent.press(await screen.findByRole('radio', { name: 'B座' }));
  expect(await screen.findByText('佣金方案已换成包租公司的方案')).toBeOnTheScreen();
});

// Going back to the old area brings back the seats typed for it, so a later change replaces them a
// second time and has to say so again.
it('says again that seats of his own are replaced once they have come back with the old area', async () => {
  await goOn(1, { ...completeHouse, minStation: '10', isCountStation: false });
  const toasts: string[] = [];
  // Collects every toast in order. A notice on the screen could not show whether it had been given
  // once or twice.
  const stop = listen('globalToastShow', ({ text }) => toasts.push(text));
  const area = await screen.findByLabelText('建筑面积');
  // At 150 the seats are his own 10 again, not a result: the other rows fit the area divided by
  // 12, which would give 12.5 there. 15 replaces his seats and gives the first notice, 1500
  // replaces them again and gives the second. 1600 only replaces 125, which the form had worked
  // out, so the count stays at 2.
  for (const [typed, seats, notices] of [
    ['15', '1', 1],
    ['150', '10', 1],
    ['1500', '125', 2],
    ['1600', '133', 2],
  ] as const) {
    await fireEvent.changeText(area, typed);
    expect(screen.getByLabelText('容纳工位最低')).toHaveDisplayValue(seats);
    expect(toasts).toEqual(Array(notices).fill('容纳工位已重新计算'));
  }
  stop();
});

it('says nothing when it replaces seats that it has worked out itself', async () => {
  // Another place has emptied the rate from which they follow.
  await goOn(1, {
    ...completeHouse,
    usageRate: '',
    minStation: '22',
    maxStation: '33',
    isCountStation: true,
  });
  const area = await screen.findByLabelText('建筑面积');
  // Goes through the half-typed "201." in both directions, since a trailing point must not make
  // worked-out seats look like typed ones.
  for (const typed of ['201', '201.', '201.5', '201.', '201']) await fireEvent.changeText(area, typed);
  const seats = screen.getByLabelText('容纳工位最低');
  expect(seats).toHaveDisplayValue('17');
  // Typing ends at 17, the very number that was worked out. The seats therefore still count as the
  // form's own, and the area of 300 may replace them with 25 in silence.
  for (const typed of ['179', '17']) await fireEvent.changeText(seats, typed);
  await fireEvent.changeText(area, '300');
  expect(seats).toHaveDisplayValue('25');
  expect(screen.queryByText('容纳工位已重新计算')).toBeNull();
});

// Both drafts end with the terms of the new company. Only the second loses words of his own, so
// only there a notice is due; the terms in the first are those that company 601 had supplied.
it.each([
  ['says nothing when a draft’s terms are those of the last company', '佣金一个月，入驻后三十天内结清', 0],
  ['says when a draft’s own terms are replaced', '两个月租金', 1],
])('%s', async (_name, commissionContent, notices) => {
  const owner = { roomPropertyRightTypeEnum: 'RENTAL', rentalCompanyId: '601' } as const;
  await openDraft({ ...completeHouse, ...owner, rentalCompanyName: '栖云办公有限公司', commissionContent });
  await userEvent.press(screen.getByText('确定'));
  await userEvent.press(await screen.findByLabelText('包租公司'));
  await fireEvent.changeText(await screen.findByLabelText('搜索包租公司名称'), '拾光');
  await userEvent.press(await screen.findByText('拾光空间有限公司'));
  for (let step = 0; step < 2; step++) await userEvent.press(await screen.findByText('下一步'));
  expect(await screen.findByDisplayValue('佣金一个半月，入驻后三十天内结清')).toBeOnTheScreen();
  // Checked after the new terms have appeared, so a count of 0 can't merely mean that the change
  // is still to come.
  expect(screen.queryAllByText('佣金方案已换成包租公司的方案')).toHaveLength(notices);
});

// The check may answer with the id of a house, as a number or as a string, or with a sentence. An
// id leads to a question that names the address; a sentence is shown as it is.
it('says which house stands at the address already', async () => {
  const office = await goOn(1);
  // The blur matters: changeText alone only fills the box, and the address is asked about when the
  // box is left.
  const check = async (number: string, result: unknown) => {
    await office.force({ path: CHECK, result });
    const box = await screen.findByLabelText('房号');
    await fireEvent.changeText(box, number);
    await fireEvent(box, 'blur');
  };
  for (const [number, id] of [
    ['5097', 100200],
    ['5096', 'Z-7f3a'],
  ] as const) {
    await check(number, id);
    expect(await screen.findByText(`[云澜国际中心-A座-${number}]`)).toBeOnTheScreen();
    // Closes the question without going to the stored house, so the next number can be entered in
    // the same form.
    await userEvent.press(screen.getByText('取消'));
  }
  await check('5095', '5095号房正在出售');
  expect(await screen.findByText('5095号房正在出售')).toBeOnTheScreen();
});

// Accepting the house found at the address turns the new entry into an edit of house 100127. The
// edit must carry the status RENT that he chose for the new entry.
it('lets the house that is stored at his address again, as he has chosen before', async () => {
  const office = await goOn(1);
  await office.force({ path: CHECK, result: '100127' });
  await fireEvent.changeText(await screen.findByLabelText('房号'), '5097');
  await fireEvent(screen.getByLabelText('房号'), 'blur');
  await screen.findByText('[云澜国际中心-A座-5097]');
  await userEvent.press(screen.getByText('确定'));
  await screen.findByText('编辑房源');
  for (let step = 0; step < 3; step++) await userEvent.press(await screen.findByText('下一步'));
  await userEvent.press(await screen.findByText('提交'));
  await waitFor(async () =>
    expect(await office.asked(APIS.editRoomForInformation)).toMatchObject([
      { body: { roomId: '100127', roomStatusEnum: 'RENT', operationType: 1 } },
    ]),
  );
});

/** Enters a claimed house whose address is stored as off the market, and goes on with that one. */
async function claimStored(index = 0) {
  const office = await showScreen('Setting');
  const claims = { claimRoomTypeEnum: 'ENTRUST', claimRoomStatusEnum: 'CLAIMED', pageSize: 50 } as const;
  const { items } = await get(APIS.claimRoomPage, claims);
  const roomItem = (items as EntrustRoomRecord[]).filter(({ priceUnit }) => priceUnit === 'UNIT_ONE')[index];
  const { gardenId, gardenName, buildingId, buildingName, floors, actualUseEnum } = completeHouse;
  // Puts kept input in place for this claim, which spares the test the pickers for garden, tower
  // and floor. The room number is left out, because typing it below is what starts the check.
  await storage.save({
    key: `typed AddHouse claim ${roomItem.roomId} 1001`,
    data: {
      from: {},
      to: {
        roomPropertyRightTypeEnum: 'PERSONAL',
        gardenId,
        gardenName,
        buildingId,
        buildingName,
        floors,
        actualUseEnum,
      },
    },
    expires: null,
  });
  await act(async () => push('AddHouse', { ...claimed, roomItem }));
  // The kept values must be in the form before the first step is left.
  await screen.findByText('已恢复上次未保存的内容');
  await userEvent.press(await screen.findByText('下一步'));
  // Every claim is told the same id, 100127, whatever its own roomId is.
  await office.force({ path: CHECK, result: '100127' });
  await fireEvent.changeText(await screen.findByLabelText('房号'), '5097');
  await fireEvent(screen.getByLabelText('房号'), 'blur');
  await userEvent.press(await screen.findByText('确定'));

  await screen.findByText('编辑房源');
  return { office, roomItem };
}

// The edit of the stored house must take source, unit price and contact from the claim, not from
// what was stored. With an area of 200, a unit price of 60 would give a price of 12000.
it('lists a claimed house that is stored at its address for its owner, and for what he asks', async () => {
  const { office, roomItem } = await claimStored();
  await userEvent.press(await screen.findByText('下一步'));
  await fireEvent.changeText(await screen.findByLabelText('建筑面积'), '200');
  for (let step = 0; step < 2; step++) await userEvent.press(await screen.findByText('下一步'));
  await userEvent.press(await screen.findByText('提交'));
  // The request goes out some time after the press, so the list is read again until it matches.
  await waitFor(async () =>
    expect(await office.asked(APIS.editRoomForInformation)).toMatchObject([
      {
        body: {
          roomSourceEnum: 'VMRA_ENTRUST',
          roomRentSaveForm: {
            unitPrice: String(roomItem.unitPrice),
            price: String(roomItem.unitPrice! * 200),
          },
          contactForSave: [{ name: roomItem.claimPerson, id: roomItem.phone, major: true }],
        },
      },
    ]),
  );
});

// Enters the same claim twice with a logout between. The 61 typed in the edit form must win over
// the unit price that the claim would fill in again.
it('keeps the price that he had agreed with the owner of a claimed house before his session ended', async () => {
  await claimStored();
  for (let step = 0; step < 2; step++) await userEvent.press(await screen.findByText('下一步'));
  const box = await screen.findByLabelText('单价');
  await userEvent.clear(box);
  await userEvent.type(box, '61');
  await act(() => logOut());

  await claimStored();
  for (let step = 0; step < 2; step++) await userEvent.press(await screen.findByText('下一步'));
  expect(await screen.findByLabelText('单价')).toHaveDisplayValue('61');
});

// Both claims lead to house 100127, so input kept under the house alone would mix them up. The
// second must show the price and contact of its own record.
it('takes nothing of a claim that was cut off to the next one for the same stored house', async () => {
  const { roomItem: former } = await claimStored();
  await act(() => logOut());

  // Index 2 gives another claim than the default 0.
  const { roomItem } = await claimStored(2);
  for (let step = 0; step < 2; step++) await userEvent.press(await screen.findByText('下一步'));
  expect(await screen.findByLabelText('单价')).toHaveDisplayValue(String(roomItem.unitPrice));
  await userEvent.press(await screen.findByText('下一步'));
  expect(await screen.findByText(`姓名：${roomItem.claimPerson}`)).toBeOnTheScreen();
  expect(screen.queryByText(`姓名：${former.claimPerson}`)).toBeNull();
});

// Stars stand for a hidden number and are no text to add to. Typing 201 must give "201", not
// "**201", and the address check must never see the stars.
it('takes no stars into a room’s number', async () => {
  const office = await showScreen('Setting');
  const roomId = '100127';
  // Fetches the real house first and changes one field, so the forced reply is complete in all
  // others.
  const house = await get(APIS.getRoomKivDetail, { roomId, edit: true });
  await office.force({ path: APIS.getRoomKivDetail, result: { ...house, roomNumber: '**' } });
  await act(async () => push('AddHouse', { pageType: 'edit', leaseType: 'RENT', title: '编辑房源', roomId }));
  await userEvent.press(await screen.findByLabelText('房源状态'));
  await userEvent.press(await screen.findByText('租'));
  await userEvent.press(screen.getByText('下一步'));
  const number = await screen.findByLabelText('房号');
  expect(number).toHaveDisplayValue('**');
  await userEvent.type(number, '201');
  expect(number).toHaveDisplayValue('201');
  // toMatchObject also compares the length of the list, so exactly one check may have gone out,
  // with the full number.
  await waitFor(async () =>
    expect(await office.asked(CHECK)).toMatchObject([{ body: { roomNumber: '201' } }]),
  );
});

// Refusing the draft must leave the kind of owner unset too, not only the address.
it('gives the next house neither address nor owner of the last one if he doesn’t go on with that', async () => {
  await openDraft();
  await userEvent.press(screen.getByText('取消'));
  await waitFor(() => expect(screen.queryByText('取消')).toBeNull());
  expect(screen.queryByText('个人产权')).toBeNull();
});

// The same late reply is treated in two ways. If the form is merely covered by another screen, the
// question waits until he returns; if the form has been left, it is dropped.
it('asks about the address once the broker is back, and never when he has left the form', async () => {
  const office = await goOn(1);
  const enter = async (number: string) => {
    // Held, so the test can leave the form before the reply arrives.
    await office.force({ path: CHECK, result: '100200', isHeld: true });
    await fireEvent.changeText(await screen.findByLabelText('房号'), number);
    await fireEvent(screen.getByLabelText('房号'), 'blur');
  };
  await enter('5097');
  await act(async () => push('Calculator'));
  await office.release();
  // The reply is there by now, but the calculator lies on top.
  expect(screen.queryByText('[云澜国际中心-A座-5097]')).toBeNull();
  await act(async () => goBack());
  expect(await screen.findByText('[云澜国际中心-A座-5097]')).toBeOnTheScreen();
  // Closes the question about 5097, so the form is free for the next number.
  await userEvent.press(screen.getByText('取消'));

  await enter('5098');
  await act(async () => goBack());
  await office.release();
  expect(screen.queryByText('[云澜国际中心-A座-5098]')).toBeNull();
});

// Saving a house and completing its claim are two requests. When the second fails and is put off,
// opening the claim again must finish it without asking for the house once more.
it('completes a claim later whose house is saved already', async () => {
  const office = await showScreen('Setting');
  const complete = '/security/room/claimRoom/claimRoomExpand';
  await office.force({ path: complete, status: 'E0001', message: '系统繁忙' });
  let claim: Promise<boolean>;
  // The braces keep the promise from being returned. act would otherwise wait for it, while it
  // waits for the button pressed below.
  await act(async () => {
    claim = completeClaim('500001', '100001', {});
  });
  expect(await screen.findByText('房源已保存，但认领尚未完成')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('稍后处理'));
  // Putting it off resolves with false instead of rejecting.
  await act(async () => expect(await claim).toBe(false));

  await act(async () => push('AddHouse', claimed));
  expect(await screen.findByText('房源此前已保存，认领已完成')).toBeOnTheScreen();
  // One is the failed request, the other the repeat on opening the form.
  expect(await office.asked(complete)).toHaveLength(2);

  // The claim is completed, so the form for a new house opens.
  await act(async () => push('AddHouse', claimed));
  expect(await screen.findByText('下一步')).toBeOnTheScreen();
});

// The 504 leaves open whether the first save arrived. When the second is refused, the form offers
// to complete the claim instead of leaving him with the refusal.
it('completes a claim whose first save has arrived without an answer', async () => {
  await storage.save({
    key: 'typed AddHouse claim 500001 1001',
    data: { from: {}, to: completeHouse },
    expires: null,
  });
  const office = await showScreen('Setting');
  await act(async () => push('AddHouse', claimed));
  await screen.findByText('已恢复上次未保存的内容');
  for (let step = 0; step < 3; step++) await userEvent.press(await screen.findByText('下一步'));
  await office.force({ path: SAVE, http: 504 });
  await userEvent.press(await screen.findByText('提交'));
  // Waits until the first save has been received, so that the refusal forced next can only meet
  // the second one.
  await waitFor(async () => expect(await office.asked(SAVE)).toHaveLength(1));
  await office.force({ path: SAVE, status: 'G2010', message: '该房源处于保护期内' });
  await userEvent.press(screen.getByText('提交'));
  await userEvent.press(await screen.findByText('仍要提交'));
  await userEvent.press(await screen.findByText('完成认领'));
  expect(await screen.findByText('房源此前已保存，认领已完成')).toBeOnTheScreen();
  // The claim is completed once, although the house was sent twice.
  expect(await office.asked('/security/room/claimRoom/claimRoomExpand')).toHaveLength(1);
});

// Here the form knows nothing of an earlier save. It has to find out from the address, once the
// second step is left.
it('completes a claim whose house he has listed already, though its save got no answer and he left', async () => {
  await storage.save({
    key: 'typed AddHouse claim 500001 1001',
    data: { from: {}, to: completeHouse },
    expires: null,
  });
  const office = await showScreen('Setting');
  // Saves the house past the form, which leaves the office as it would be after a save whose reply
  // never came.
  await post(SAVE, saveFormOf(completeHouse));
  await act(async () => push('AddHouse', claimed));
  for (let step = 0; step < 2; step++) await userEvent.press(await screen.findByText('下一步'));
  await userEvent.press(await screen.findByText('完成认领'));
  expect(await screen.findByText('房源此前已保存，认领已完成')).toBeOnTheScreen();
  expect(await office.asked('/security/room/claimRoom/claimRoomExpand')).toMatchObject([
    { body: { id: '500001' } },
  ]);
});

// Input is kept apart by entrance: what is typed after coming from HOME must not turn up in a form
// opened without one, and must still be there for the next visit from HOME.
it('keeps the input of a form that was opened from the home page apart', async () => {
  const open = async (entrance?: string) => {
    await showScreen('Setting');
    await act(async () =>
      push('AddHouse', { pageType: 'add', leaseType: 'RENT', title: '新增房源', entrance }),
    );
    await screen.findByText('下一步');
  };
  // Ends the session without saving, so what was typed can only come back from the kept input.
  const end = () => act(() => logOut());
  await open('HOME');
  await userEvent.press(screen.getByLabelText('产权类型'));
  await userEvent.press(await screen.findByText('公司业主'));
  await fireEvent.changeText(await screen.findByLabelText('公司名称'), '云澜投资');
  await end();

  await open();
  // Gives kept input the time to appear.
  await act(async () => {});
  expect(screen.queryByLabelText('公司名称')).toBeNull();
  await end();
  await open('HOME');
  // Only the owner was filled in, so the question has no address to name and says that no garden
  // has been chosen.
  await screen.findByText('上次有未保存的房源（尚未选择楼盘），是否继续填写？');
  await userEvent.press(screen.getByText('确定'));
  expect(await screen.findByDisplayValue('云澜投资')).toBeOnTheScreen();
});

// An edit can be sent from any step, so the fault may lie in one that isn't shown. The form has to
// turn to the step with the seats, not just name the fault.
it('goes to the step with the fault when an edit is sent from the first one', async () => {
  const office = await showScreen('Setting');
  const roomId = '100096';
  const house = await get(APIS.getRoomKivDetail, { roomId, edit: true });
  // The plain number 801 matters: with the number as stored, this house is stopped by the notice
  // about uncovering it, and the missing seats would never be reached.
  const result = { ...house, roomNumber: '801', minStation: null, maxStation: null };
  await office.force({ path: APIS.getRoomKivDetail, result });
  await act(async () => push('AddHouse', { pageType: 'edit', leaseType: 'RENT', title: '编辑房源', roomId }));
  await userEvent.press(await screen.findByText('提交'));
  expect(await screen.findByText('请输入容纳工位!')).toBeOnTheScreen();
  expect(screen.getByLabelText('容纳工位最低')).toBeOnTheScreen();
});

// The label must come from the house itself, as the choices for a sale no longer contain this
// kind.
it('names the kind of owner of a house for sale, also one that sales no longer offer', async () => {
  await showScreen('Setting');
  const { items } = await get(APIS.pageSaleRoom, { roomStatusEnums: ['SALE'], pageSize: 50 });
  // Needs a house of this kind among the first 50 for sale; without one the destructuring throws.
  const { roomId } = items.find((one) => one.roomPropertyRightTypeEnumDesc === '包租公司')!;
  await act(async () => push('AddHouse', { pageType: 'edit', leaseType: 'SALE', title: '编辑房源', roomId }));
  expect(await screen.findByLabelText('产权类型')).toHaveAccessibilityValue({ text: '包租公司' });
});

// The notice must come on opening, before anything is typed that could not be sent.
it('says at once that the room’s number must be uncovered before an edit', async () => {
  const params = { pageType: 'edit', leaseType: 'RENT', title: '编辑房源', roomId: '100096' };
  await showScreen('AddHouse', { params });
  expect(await screen.findByText('请在房源详情查看房号后再提交')).toBeOnTheScreen();
});

// The form was filled before the colleague's change, so its own status and key are out of date.
// The edit has to carry those read on submitting.
it('keeps a house off the market, and its key, if a colleague took it off while the form was open', async () => {
  const office = await showScreen('Setting');
  const roomId = '100067';
  await act(async () =>
    push('AddHouse', { pageType: 'edit', leaseType: 'RENT', title: '编辑房源', roomId, isExpander: true }),
  );
  // Waits for the loaded form. Forcing the new state earlier would let the form open with it, and
  // nothing would have changed meanwhile.
  const submit = await screen.findByText('提交');
  const house = await get(APIS.getRoomKivDetail, { roomId, edit: true });
  const rented = { roomStatusEnum: 'RENTED', keyTypeEnum: 'PASSWORD', keyRemark: '2580#' };
  const result = { ...house, ...rented, roomProcessStatusEnum: 'RENTED' };
  await office.force({ path: APIS.getRoomKivDetail, result });
  await userEvent.press(submit);
  await waitFor(async () =>
    expect(await office.asked(APIS.editRoomForInformation)).toMatchObject([{ body: rented }]),
  );
  // No second request may go out that could put the house back on the market.
  expect(await office.asked(APIS.editRoomForExpand)).toEqual([]);
});

// The hidden remark "**" can't tell whether the key is still the old one, so the form compares the
// house as opened with the house on submitting. Unchanged, the key is removed; with another type
// entered meanwhile, or another keeper, it stays as it is.
it.each([
  ['the key with which it left the market', {}, [null, '']],
  ['no key that a colleague has entered meanwhile', { keyTypeEnum: 'PASSWORD' }, ['PASSWORD', '**']],
  [
    'no key of another keeper, though its remark is masked',
    { dutyMaintainerVOS: [{ maintainerId: '1004' }] },
    ['KEY', '**'],
  ],
])('takes from a rented house %s', async (_, meanwhile, kept) => {
  const roomId = '100127';
  const office = await showScreen('Setting');
  // This is the state at opening. The case's own `meanwhile` is laid over it only after the form
  // has loaded.
  const house = { ...(await get(APIS.getRoomKivDetail, { roomId, edit: true })), keyRemark: '**' };
  await office.force({ path: APIS.getRoomKivDetail, result: house });
  await act(async () => push('AddHouse', { pageType: 'edit', leaseType: 'RENT', title: '编辑房源', roomId }));
  const submit = await screen.findByText('提交');
  await office.force({ path: APIS.getRoomKivDetail, result: { ...house, ...meanwhile } });
  await userEvent.press(submit);
  await waitFor(async () => expect(await office.asked(APIS.editRoomForInformation)).toHaveLength(1));
  const [{ body }] = await office.asked(APIS.editRoomForInformation);
  const { keyTypeEnum, keyRemark } = body as RoomSaveForm;
  // Compared as a pair, because type and remark have to be cleared or kept together.
  expect([keyTypeEnum, keyRemark]).toEqual(kept);
});
