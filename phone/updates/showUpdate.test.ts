/*
 * Tests the way of an update from its address to the system's installer, with real signatures but
 * with maps in place of the phone's files and the network. A download copies an entry from
 * mockOnline to mockFiles, and mockInstall records the content that reaches the installer. Maps
 * and recorded calls are emptied before each test. The trusted key is not, so the tests that get
 * as far as a signature set it themselves.
 */
import { createHash } from 'node:crypto';

import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { createElement } from 'react';
import { AppState } from 'react-native';
import { sign } from 'tweetnacl';

import { nativeBridge } from '../../app/core/native/nativeBridge';
import { DialogHost } from '../../app/widgets/dialogs/DialogHost';
import { forgetInstalledPackage, installPackage } from './installPackage';
import { trustPackagesSignedWith } from './trustedKey';

// The phone's files by name, and what lies at an address.
const mockFiles = new Map<string, string>();
const mockOnline = new Map<string, string>();
/**
 * Fails for an address at which nothing lies, which is how the tests play a lost connection.
 */
const mockDownload = jest.fn(async (url: string, { name }: { name: string }) => {
  if (!mockOnline.has(url)) throw new Error('offline');
  mockFiles.set(name, mockOnline.get(url)!);
});
const mockInstall = jest.fn();
/**
 * Months count from zero, so this is the 5th of January.
 */
const mockInstalled = new Date(2026, 0, 5);
let mockDownloaded = 0;
// Jest moves these calls above the imports, and lets their factories use outside variables only if
// the names begin with "mock".
jest.mock('expo-application', () => ({
  ...jest.requireActual('expo-application'),
  getLastUpdateTimeAsync: async () => mockInstalled,
}));
jest.mock('expo-file-system', () => ({
  Paths: {},
  DownloadTask: class {
    downloadAsync: () => Promise<void>;
    constructor(...args: Parameters<typeof mockDownload>) {
      this.downloadAsync = () => mockDownload(...args);
    }
  },
  File: class {
    name: string;
    /**
     * The folder is ignored: files are told apart by name alone, so Paths can be empty.
     */
    constructor(_folder: unknown, name: string) {
      this.name = name;
    }
    get exists() {
      return mockFiles.has(this.name);
    }
    get lastModified() {
      return mockDownloaded;
    }
    text = async () => mockFiles.get(this.name);
    /**
     * Gives the hash as hex text, while fingerprint below gives the same hash as bytes for
     * signing.
     */
    digest = async () => jest.requireActual('node:crypto').hash('sha256', mockFiles.get(this.name));
    delete = () => mockFiles.delete(this.name);
    preview = async () => mockInstall(mockFiles.get(this.name));
  },
}));

const APK = 'https://download.example/app.apk';
const maker = sign.keyPair();
const base64 = (bytes: Uint8Array) => Buffer.from(bytes).toString('base64');
const fingerprint = (content: string) => createHash('sha256').update(content).digest();
/**
 * Signs the 32 bytes of the hash, not the content itself, and returns what the .sig file would
 * hold.
 */
const signatureOf = (content: string, key = maker.secretKey) =>
  base64(sign.detached(fingerprint(content), key));

beforeEach(() => {
  mockFiles.clear();
  mockOnline.clear();
  // Forgets the calls but keeps what mockDownload does, which the later tests need.
  jest.clearAllMocks();
});

// The address is checked before a dialog opens, so this test needs no DialogHost.
it('offers no package that comes unencrypted', async () => {
  const update = { force: true, version: '2.0.0', message: '' };
  await expect(
    nativeBridge.showUpdate({ apkUrl: 'http://download.example/app.apk', ...update }),
  ).rejects.toThrow('更新包地址异常');
});

// Each row holds the end of the test's name, the content of the .sig file and whether the package
// may reach the installer.
it.each([
  ['the maker signed', signatureOf('package'), true],
  ['somebody else signed', signatureOf('package', sign.keyPair().secretKey), false],
  ['was changed after signing', signatureOf('earlier package'), false],
  ['has no signature', '<html>Not found</html>', false],
])('hands on a package that %s only if it is safe', async (_name, signature, isSafe) => {
  trustPackagesSignedWith(base64(maker.publicKey));
  mockOnline.set(APK, 'package').set(APK + '.sig', signature);

  const installed = installPackage(APK);
  await (isSafe ? installed : expect(installed).rejects.toThrow('安全校验'));
  expect(mockInstall.mock.calls).toEqual(isSafe ? [['package']] : []);
});

it('keeps a checked package for the next try, but installs no other one that lies there', async () => {
  trustPackagesSignedWith(base64(maker.publicKey));
  mockOnline.set(APK, 'package').set(APK + '.sig', signatureOf('package'));
  // The unfinished file exists but doesn't match the signature, so the first call downloads the
  // package anew. The second finds it checked and fetches only the signature, which leaves one
  // download from APK in all.
  mockFiles.set('update.apk', 'half a pack');
  await installPackage(APK);
  await installPackage(APK);
  expect(mockInstall.mock.calls).toEqual([['package'], ['package']]);
  expect(mockDownload.mock.calls.filter(([url]) => url === APK)).toHaveLength(1);
});

it('opens the installer once the broker is back in the app', async () => {
  trustPackagesSignedWith(base64(maker.publicKey));
  mockOnline.set(APK, 'package').set(APK + '.sig', signatureOf('package'));
  AppState.currentState = 'background';
  const listening = jest.spyOn(AppState, 'addEventListener');
  const installed = installPackage(APK);
  // Goes on only when the code listens for the app's return; an event sent earlier would be lost.
  await waitFor(() => expect(listening).toHaveBeenCalled());
  expect(mockInstall).not.toHaveBeenCalled();

  AppState.currentState = 'active';
  // Hands the event to the listener that was registered last. Setting currentState alone would
  // tell nobody.
  listening.mock.lastCall![1]('active');
  await installed;
  expect(mockInstall).toHaveBeenCalled();
});

it('deletes a package only once it is installed', async () => {
  mockFiles.set('update.apk', 'package');
  // One millisecond after the installation the package is still waiting for its turn; one before
  // it, further down, it is the one the app came from.
  mockDownloaded = mockInstalled.getTime() + 1;
  await forgetInstalledPackage();
  expect(mockFiles.has('update.apk')).toBe(true);
  mockDownloaded = mockInstalled.getTime() - 1;
  await forgetInstalledPackage();
  expect(mockFiles.has('update.apk')).toBe(false);
});

it('says in the dialog itself why a forced update has failed', async () => {
  await render(createElement(DialogHost));
  // Not awaited: after a failure a forced update asks again, so its promise stays open.
  void nativeBridge.showUpdate({ apkUrl: APK, force: true, version: '2.0.0', message: '' });
  await userEvent.press(await screen.findByText('立即升级'));
  // Nothing is online here, so the signature's download fails at once, and the reason shows in the
  // dialog that opens next.
  expect(await screen.findByText('下载失败，请稍后再试')).toBeOnTheScreen();
});
