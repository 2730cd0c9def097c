import { renderHook } from '@testing-library/react-native';

import { newHouse } from '../../domain/house-entry/newHouse';
import { answerByHand } from '../../testing/answerByHand';
import { completeHouse } from '../../domain/house-entry/testing/completeHouse';
import { useAddressCheck } from './useAddressCheck';

it('says nothing about an address that was changed meanwhile', async () => {
  const office = answerByHand();
  let form = { ...completeHouse, roomNumber: '5098' };
  const onRefused = jest.fn();
  const { result } = await renderHook(() =>
    useAddressCheck({
      latest: () => form,
      start: newHouse('RENT'),
      sent: () => undefined,
      onRefused,
      claim: undefined,
      onListed: jest.fn(),
      onExisting: jest.fn(),
    }),
  );

  void result.current();
  const first = await office.request(1);
  form = { ...completeHouse, roomNumber: '5097' };
  await first.answer(null, 'G2010');
  expect(onRefused).not.toHaveBeenCalled();

  void result.current();
  const second = await office.request(2);
  await second.answer(null, 'G2010');
  expect(onRefused).toHaveBeenCalledWith('G2010');
});
