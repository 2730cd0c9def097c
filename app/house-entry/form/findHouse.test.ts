/*
 * Saves a house and then looks it up by its form alone, as is needed when the answer with its id
 * got lost. The same address with another price must give nothing, since that would be a different
 * entry.
 */
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { saveFormOf } from '../../domain/house-entry/saveForm';
import { completeHouse } from '../../domain/house-entry/testing/completeHouse';
import { showScreen } from '../../testing/showScreen';
import { findHouse } from './findHouse';

// The tower has no floors in its form, so it can be found only because findHouse doesn't compare
// floors there.
it.each<[string, Partial<HouseForm>]>([
  ['room', {}],
  ['tower', { roomRentWayEnum: 'BUILDING', roomNumber: '整栋', floors: [] }],
])('finds a %s that was stored without an answer, but none with another price', async (_, more) => {
  await showScreen('Setting');
  const form = { ...completeHouse, ...more };
  const roomId = await post(APIS.saveRoom, saveFormOf(form));
  const { signal } = new AbortController();
  expect(await findHouse(form, signal)).toBe(roomId);
  expect(await findHouse({ ...form, price: '16000' }, signal)).toBeUndefined();
});
