/*
 * Fills in the request for a house that is for sale, and checks the refusal of an empty reason,
 * the posted body and the event that follows.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { listen } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { showScreen } from '../../testing/showScreen';

const PATH = APIS.roomApplyForInvalidSale;

it('asks the office to take a house off the market, and reloads its page', async () => {
  const onChanged = jest.fn();
  const stop = listen('saleRoomDetailRefresh', onChanged);
  const detail: Partial<RoomRecord> = { roomNo: 'S1', leaseTypeEnum: 'SALE', actualUseEnum: 'BUILDING' };
  const office = await showScreen('HouseInvalid', {
    params: { roomId: '1', detail: detail as RoomRecord },
  });
  await userEvent.press(await screen.findByText('提交'));
  expect(await screen.findByText('请输入备注内容')).toBeOnTheScreen();

  // The spaces around the reason must be gone in the posted remark.
  await userEvent.type(screen.getByPlaceholderText('请填写申请转无效原因'), ' 已卖 ');
  await office.force({ path: PATH, result: true });
  await userEvent.press(screen.getByText('提交'));
  await waitFor(() => expect(onChanged).toHaveBeenCalledWith('BUILDING'));
  // A single request shows that the first press sent nothing. SOLD is there without a choice,
  // because the form starts with the first state for a sale.
  expect((await office.asked(PATH)).map(({ body }) => body)).toEqual([
    { roomId: '1', roomNo: 'S1', roomStatusEnum: 'SOLD', remark: '已卖', images: [], videos: [] },
  ]);
  stop();
});
