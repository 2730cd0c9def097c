/*
 * Checks what passes between the app and a web page: messages both ways, links, and loading anew
 * after the page has died. The web view is mocked, so the tests fire its events by hand, and
 * injected scripts gather in `mockScripts`. `heardAt` then runs those scripts as if the page lay
 * at a given address, because the address is checked within the script itself. Fake timers let the
 * tests stop a millisecond before a message is due.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInNewContext } from 'node:vm';
import { Text } from 'react-native';

import { BridgedWebView } from './BridgedWebView';

// What the phone's own web view would run in its page.
let mockScripts: string[] = [];

// Jest lifts this call above the imports, so the factory fetches its modules itself and may use
// outer variables only if their names start with `mock`.
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    WebView({ ref, ...props }: any) {
      useImperativeHandle(ref, () => ({ injectJavaScript: (script: string) => mockScripts.push(script) }));
      return createElement(View, { ...props, testID: 'page' });
    },
  };
});

const OWN = 'https://pages.velmora.example';
const page = () => screen.getByTestId('page');
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/** What a page at this address hears when the scripts run in it. */
function heardAt(address: string) {
  const heard: unknown[] = [];
  const window = { dispatchEvent: (event: { data: unknown }) => heard.push(event.data) };
  // A plain function, as an arrow can't be called with `new`.
  const MessageEvent = function (this: object, _type: string, init: object) {
    Object.assign(this, init);
  };
  mockScripts.forEach((script) =>
    runInNewContext(script, { location: new URL(address), window, MessageEvent }),
  );
  return heard;
}

beforeEach(() => {
  mockScripts = [];
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('sends its message once after the last load, and never to a page of another origin', async () => {
  const value = { name: '“一号”\n"大厦"', list: [1, null] };
  await render(<BridgedWebView source={{ uri: OWN + '/map.html' }} onLoadEnd={async () => value} />);

  await fireEvent(page(), 'loadEnd');
  await pass(300);
  // The second load starts the wait of 500 ms again. Counted from the first, the message would go
  // out after 200 of the next 499 ms.
  await fireEvent(page(), 'loadEnd');
  await pass(499);
  expect(mockScripts).toEqual([]);
  await pass(1);

  expect(heardAt(OWN)).toEqual([value]);
  expect(heardAt('https://pages.velmora.example.evil.test')).toEqual([]);
});

it('sends messages only to pages under `base`', async () => {
  const coins = OWN + '/coin-detail/';
  await render(<BridgedWebView source={{ uri: coins + '?a=1' }} base={coins} onLoadEnd={() => 'secret'} />);
  await fireEvent(page(), 'loadEnd');
  await pass(500);

  expect(heardAt(coins + 'moves.html')).toEqual(['secret']);
  expect(heardAt(OWN + '/coin-detail-ads/')).toEqual([]);
  // `URL` resolves the dots to /notice.html, which lies outside `base`.
  expect(heardAt(OWN + '/coin-detail/../notice.html')).toEqual([]);
  expect(heardAt('https://evil.test/' + coins)).toEqual([]);
});

it('accepts messages only from pages of its own origin', async () => {
  const heard: string[] = [];
  await render(
    <BridgedWebView source={{ uri: OWN + '/map.html' }} onMessage={({ data }) => void heard.push(data)} />,
  );
  // The path may differ, the origin may not. In the second address the part before the @ is a user
  // name and the host is evil.test; the third differs in its scheme.
  for (const [url, data] of [
    [OWN + '/other.html?x=1', 'back'],
    ['https://pages.velmora.example@evil.test/', 'Logout'],
    ['http://pages.velmora.example/', 'Logout'],
  ]) {
    await fireEvent(page(), 'message', { nativeEvent: { url, data } });
  }
  expect(heard).toEqual(['back']);
});

it('asks about each link before it is followed, and not about the frames within a page', async () => {
  const mayOpen = jest.fn(() => false);
  await render(<BridgedWebView source={{ uri: OWN + '/chat.html' }} mayOpen={mayOpen} />);
  const { onShouldStartLoadWithRequest: isFollowed } = page().props;
  const url = 'https://elsewhere.test/';
  // Android says nothing about frames.
  expect([{ url }, { url, isTopFrame: true }].map(isFollowed)).toEqual([false, false]);
  // A request without `isTopFrame` counts as one of the page itself, so both were asked about.
  expect(mayOpen).toHaveBeenCalledTimes(2);
  expect(isFollowed({ url, isTopFrame: false })).toBe(true);
});

it('loads a page anew that the phone has ended, and gives up if it ends again at once', async () => {
  const onHistory = jest.fn();
  await render(
    <BridgedWebView source={{ uri: OWN + '/map.html' }} onHistory={onHistory}>
      <Text>查看周边地图</Text>
    </BridgedWebView>,
  );
  const frame = page();
  await fireEvent(frame, 'loadEnd');
  await fireEvent(frame, 'renderProcessGone', { nativeEvent: { didCrash: false } });
  expect(page()).not.toBe(frame);
  // A minute apart, the second end counts as a new one and the page is loaded again. The third
  // comes a second after that and brings the button for loading instead.
  await pass(60_000);
  await fireEvent(page(), 'contentProcessDidTerminate');
  await pass(1000);
  expect(screen.getByText('查看周边地图')).toBeVisible();

  await fireEvent(page(), 'contentProcessDidTerminate');
  // Or the back key would do nothing.
  expect(onHistory).toHaveBeenLastCalledWith(false);
  // A button over the page would take the taps here.
  expect(screen.queryByText('查看周边地图')).toBeNull();
  await fireEvent.press(screen.getByText('重新加载'));
  expect(page()).toBeVisible();
});
