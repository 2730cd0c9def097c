import { act, renderHook } from '@testing-library/react-native';

import { useFarDown } from './useFarDown';

it('tells when the broker has left the beginning, and when he is back at it or on another page', async () => {
  const { result, rerender } = await renderHook(useFarDown<string>, { initialProps: '写字楼' });
  const stands = async (page: string, offset: number) => {
    await act(() => result.current.follow(page)(offset));
    return result.current.isFar;
  };
  expect(await stands('写字楼', 235)).toBe(false);
  expect(await stands('写字楼', 236)).toBe(true);
  expect(await stands('写字楼', 100)).toBe(true);
  expect(await stands('写字楼', 99)).toBe(false);

  await stands('写字楼', 900);
  await rerender('商铺');
  expect(result.current.isFar).toBe(false);
  // Still rolling, out of sight.
  expect(await stands('写字楼', 950)).toBe(false);
  await rerender('写字楼');
  expect(result.current.isFar).toBe(false);
});
