/*
 * Checks when a failed picture is loaded again, by counting calls of a mocked `reloadAsync` while
 * fake timers move on. A new source or unmounting has to cancel the try that is still waiting.
 */
import { act, render } from '@testing-library/react-native';
import { Image as ExpoImage } from 'expo-image';

import { Image } from './Image';

const SECOND = 1000;

it('loads a picture again that has failed, ever more rarely, until it shows another one or is gone', async () => {
  jest.useFakeTimers();
  const reload = jest.spyOn(ExpoImage.prototype, 'reloadAsync').mockResolvedValue();
  const screen = await render(<Image source="lift.jpg" transition={150} testID="picture" />);
  const picture = () => screen.getByTestId('picture').props;
  const fail = () => act(() => picture().onError({ nativeEvent: { error: 'offline' } }));
  const triesAfter = async (time: number) => {
    await jest.advanceTimersByTimeAsync(time);
    // Emptying the list makes each count cover only the time since the one before.
    return reload.mock.calls.splice(0).length;
  };

  await fail();
  expect(await triesAfter(SECOND)).toBe(1);
  await fail();
  expect(await triesAfter(SECOND)).toBe(0);
  expect(await triesAfter(SECOND)).toBe(1);
  // However often it fails, the next try comes within a minute.
  for (let time = 0; time < 10; time++) {
    await fail();
    expect(await triesAfter(60 * SECOND)).toBe(1);
  }
  expect(picture().transition).toBeNull();

  await fail();
  await screen.rerender(<Image source="street.jpg" transition={150} testID="picture" />);
  expect(picture().transition).toMatchObject({ duration: 150 });
  expect(await triesAfter(60 * SECOND)).toBe(0);
  // The new picture starts again with the short first delay, not with the long one its predecessor
  // had reached.
  await fail();
  expect(await triesAfter(SECOND)).toBe(1);
  await fail();
  await screen.unmount();
  expect(await triesAfter(60 * SECOND)).toBe(0);
  jest.useRealTimers();
});
