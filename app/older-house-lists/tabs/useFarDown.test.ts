/*
 * Checks the two thresholds of the scroll hook and its reset when another page is shown.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useFarDown } from './useFarDown';

it('notices when the list is scrolled far down, back at its top or changed', async () => {
  const { result, rerender } = await renderHook(useFarDown<string>, { initialProps: '写字楼' });
  const stands = async (page: string, offset: number) => {
    await act(() => result.current.follow(page)(offset));
    return result.current.isFar;
  };
  // 236 is the first offset that counts as far. From there 100 still counts, and only 99 ends it,
  // so the answer for 100 depends on what came before.
  expect(await stands('写字楼', 235)).toBe(false);
  expect(await stands('写字楼', 236)).toBe(true);
  expect(await stands('写字楼', 100)).toBe(true);
  expect(await stands('写字楼', 99)).toBe(false);

  await stands('写字楼', 900);
  await rerender('商铺');
  expect(result.current.isFar).toBe(false);
  // The list that was left is still scrolling.
  expect(await stands('写字楼', 950)).toBe(false);
  // Coming back starts at "not far" again, although this page last reported 950.
  await rerender('写字楼');
  expect(result.current.isFar).toBe(false);
});
