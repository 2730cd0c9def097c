/*
 * Checks the coin page's address and that only a well-formed GOBACK message closes the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef, push } from '../../core/navigation/navigation';
import { context } from '../../core/session/context';
import { showScreen } from '../../testing/showScreen';

// Stands in for the native web view with a plain View that keeps the props, so the test can read
// the source and fire messages at it.
jest.mock('react-native-webview', () => {
  const { createElement } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return { WebView: (props: object) => createElement(View, { ...props, ref: undefined, testID: 'page' }) };
});

it('closes only when the page asks for it', async () => {
  // Gives goBack a screen to return to.
  await showScreen('Calculator');
  await act(() => push('Coin'));
  const page = await screen.findByTestId('page');
  expect(page.props.source.uri).toMatch(/\/coin-detail\/\?timestamp=\d+$/);

  const say = (data: string) =>
    fireEvent(page, 'message', { nativeEvent: { url: context.coinWebViewURL, data } });
  // The first two aren't JSON, 'null' parses to a value without a type, and the last has another
  // type.
  for (const text of ['', 'GOBACK', 'null', '{"type":"SHARE"}']) await say(text);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Coin');
  await say('{"type":"GOBACK"}');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Calculator');
});
