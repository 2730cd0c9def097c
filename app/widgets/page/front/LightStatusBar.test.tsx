/*
 * Checks that the style follows the bars as they mount and unmount. Without a navigator around
 * them, all count as in front.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { DarkStatusBar, LightStatusBar, useStatusBarStyle } from './LightStatusBar';

const Clock = () => <Text>{useStatusBarStyle()}</Text>;

it("keeps an iPhone's clock readable in a white window over a photo", async () => {
  const page = (hasWindow: boolean) => (
    <>
      <Clock />
      <LightStatusBar />
      {hasWindow && <DarkStatusBar />}
    </>
  );
  await render(page(false));
  expect(screen.getByText('light')).toBeOnTheScreen();
  // The light page adds 1 and the white window takes 1 away: 0 means dark. Unmounting the window
  // gives its 1 back.
  await screen.rerender(page(true));
  expect(screen.getByText('dark')).toBeOnTheScreen();
  await screen.rerender(page(false));
  expect(screen.getByText('light')).toBeOnTheScreen();
});
