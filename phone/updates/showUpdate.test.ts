import { createHash } from 'node:crypto';

import { render, screen, userEvent } from '@testing-library/react-native';
import { digest } from 'expo-crypto';
import { createElement } from 'react';
import { sign } from 'tweetnacl';

import { nativeBridge } from '../../app/core/native/nativeBridge';
import { PhoneSheets } from '../sheets/PhoneSheets';
import { installPackage } from './installPackage';
import { trustPackagesSignedWith } from './trustedKey';

const mockFile = { arrayBuffer: jest.fn(), preview: jest.fn(), delete: jest.fn() };
jest.mock('expo-file-system', () => ({
  Paths: {},
  File: Object.assign(
    jest.fn(() => mockFile),
    { downloadFileAsync: async () => mockFile },
  ),
}));
jest.mock('expo-crypto', () => ({ CryptoDigestAlgorithm: {}, digest: jest.fn() }));

const maker = sign.keyPair();
const base64 = (bytes: Uint8Array) => Buffer.from(bytes).toString('base64');
const fingerprint = (content: string) => createHash('sha256').update(content).digest();
const signatureOf = (content: string, key = maker.secretKey) =>
  base64(sign.detached(fingerprint(content), key));

it('offers no package that comes unencrypted', async () => {
  const update = { force: true, version: '2.0.0', message: '' };
  await expect(
    nativeBridge.showUpdate({ apkUrl: 'http://download.example/app.apk', ...update }),
  ).rejects.toThrow('不安全');
});

it.each([
  ['the maker signed', signatureOf('package'), true],
  ['somebody else signed', signatureOf('package', sign.keyPair().secretKey), false],
  ['was changed after signing', signatureOf('earlier package'), false],
  ['has no signature', '<html>Not found</html>', false],
])('hands on a package that %s only if it is safe', async (_name, signature, isSafe) => {
  trustPackagesSignedWith(base64(maker.publicKey));
  jest.mocked(digest).mockResolvedValue(fingerprint('package') as never);
  mockFile.preview.mockClear();
  jest.spyOn(global, 'fetch').mockResolvedValue({ text: async () => signature } as Response);

  const installed = installPackage('https://download.example/app.apk');
  await (isSafe ? installed : expect(installed).rejects.toThrow('安全校验'));
  expect(mockFile.preview).toHaveBeenCalledTimes(isSafe ? 1 : 0);
});

it('says in the dialog itself why a forced update has failed', async () => {
  await render(createElement(PhoneSheets));
  jest.spyOn(global, 'fetch').mockRejectedValue(new Error('offline'));
  const apkUrl = 'https://download.example/app.apk';
  void nativeBridge.showUpdate({ apkUrl, force: true, version: '2.0.0', message: '' });
  await userEvent.press(await screen.findByText('立即升级'));
  expect(await screen.findByText('下载失败，请稍后再试')).toBeOnTheScreen();
});
