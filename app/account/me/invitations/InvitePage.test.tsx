/*
 * Plays the invitation page's web page by sending it messages, with a map in place of the phone's
 * files. The mocked file class writes to and deletes from the map, and the replaced album
 * operation reads from it, so a picture can be followed from the message to the album until its
 * temporary file is gone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { PermissionsAndroid } from 'react-native';

import { operations } from '../../../../phone/operations';
import { listen } from '../../../core/events';
import { navigationRef, push } from '../../../core/navigation/navigation';
import { context } from '../../../core/session/context';
import { showScreen } from '../../../testing/showScreen';

// The files on the phone, by name.
const mockFiles = new Map<string, string>();

// Jest lifts this call above the imports. Its factory may use `mockFiles` from outside only
// because that name begins with `mock`.
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    /**
     * Stores the text as given and ignores the encoding, so the album check compares base64 and
     * not bytes.
     */
    write = async (content: string) => void mockFiles.set(this.uri, content);
    delete = () => mockFiles.delete(this.uri);
  },
}));
jest.mock('react-native-webview', () => {
  const { createElement } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return { WebView: (props: object) => createElement(View, { ...props, ref: undefined, testID: 'page' }) };
});

const say = (data: string) =>
  fireEvent(screen.getByTestId('page'), 'message', {
    nativeEvent: { url: context.trizH5Domain + '/x', data },
  });

it('saves the page’s picture, logs out and goes back when the page asks for it', async () => {
  const saved: unknown[] = [];
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  operations.saveToCameraRoll = async ({ url }: { url: string }) => void saved.push(mockFiles.get(url));
  const ended = jest.fn();
  listen('Logout', ended);

  await showScreen('Setting');
  await act(() => push('InvitePage', { authcode: 'triz-1' }));
  await screen.findByTestId('page');

  // The first text lacks the picture prefix, the second has it but is not JSON, and the third is
  // JSON without a `file`. None may reach the album.
  for (const text of ['[object Object]', 'data:image/png;base64,{', '{"note":"data:image/png;base64,AA"}']) {
    await say(text);
  }
  await say(JSON.stringify({ file: 'data:image/png;base64,UElD' }));
  expect(await screen.findByText('已保存到系统相册')).toBeOnTheScreen();
  expect(saved).toEqual(['UElD']);
  expect(mockFiles.size).toBe(0);

  await say('Logout');
  expect(ended).toHaveBeenCalledTimes(1);
  await say('back');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Setting');
});
