/*
 * Drives the address check with server answers that the test gives by hand, so that the form can
 * change while a request is still open. The hook reads the form through latest, and reassigning
 * the variable behind it is how a test types.
 */
import { renderHook } from '@testing-library/react-native';

import type { HouseForm } from '../../domain/house-entry/houseForm';
import { newHouse } from '../../domain/house-entry/newHouse';
import { answerByHand } from '../../testing/answerByHand';
import { completeHouse } from '../../domain/house-entry/testing/completeHouse';
import { useAddressCheck } from './useAddressCheck';

const options = {
  start: newHouse('RENT'),
  sent: () => undefined,
  onRefused: jest.fn(),
  claim: undefined,
  onListed: jest.fn(),
  onExisting: jest.fn(),
};

it('says nothing about an address that was changed meanwhile', async () => {
  const office = answerByHand();
  let form = { ...completeHouse, roomNumber: '5098' };
  const { onRefused } = options;
  const { result } = await renderHook(() => useAddressCheck({ ...options, latest: () => form }));

  void result.current();
  const first = await office.request(1);
  // The first answer now belongs to an address that the form no longer has, so its refusal must go
  // unreported.
  form = { ...completeHouse, roomNumber: '5097' };
  await first.answer(null, 'G2010');
  expect(onRefused).not.toHaveBeenCalled();

  void result.current();
  const second = await office.request(2);
  await second.answer(null, 'G2010');
  expect(onRefused).toHaveBeenCalledWith('G2010');
});

it('asks about a stored house only where it hasn’t stood before', async () => {
  const office = answerByHand();
  const stored = { ...completeHouse, roomId: '100127' };
  const start = { ...stored, floors: [{ id: '1001105', name: '5层' }] };
  const moved = { ...stored, roomNumber: '5097' };
  // The first and third stand where start does and send nothing. The moved one is asked about
  // twice, because the check of start in between replaces the remembered address.
  const forms: HouseForm[] = [{ ...stored, roomPropertyRightTypeEnum: 'COMPANY' }, moved, start, moved];
  let form: HouseForm;
  const { result } = await renderHook(() => useAddressCheck({ ...options, start, latest: () => form }));
  // The loop assigns the variable that latest reads, and check takes the form before its first
  // await, so no call sees a later form.
  for (form of forms) void result.current();
  await office.request(2);
  for (const { answer } of office.asked) await answer(null);
});
