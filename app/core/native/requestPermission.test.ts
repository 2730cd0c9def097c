/*
 * Runs `requestPermission` against a played Android, iPhone and browser, and checks the verdict,
 * the alert, the toast and the opening of the settings. `played` picks the platform, `phoneWith`
 * sets the Android version, the button pressed and what is granted, and `held` carries granted
 * rights from one request to the next. All of it is reset between tests, so a case has to set up
 * its phone before it asks.
 */
import { Alert, type Permission, PermissionsAndroid } from 'react-native';

import { practicePhone } from '../../../phone/practicePhone';
import { listen } from '../events';
import { system } from './metrics';
import { requestPermission } from './requestPermission';

jest.mock('./platform', () => ({ isIOS: false, isWeb: false }));
/**
 * The same object that the tested code imports: changing its fields switches the platform without
 * loading the modules again.
 */
const played = jest.requireMock('./platform');

const held = new Set<string>();
const toast = jest.fn();
listen('globalToastShow', toast);

/** A broker who presses this button of the alert, and whose phone then grants these rights. */
function phoneWith(version: number, button: '取消' | '去设置', granted: Permission[] = []) {
  jest.replaceProperty(system, 'Version', version);
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => {
    // Presses the button while the alert is being opened, so the promise in `askAndroid` settles
    // without a real dialog.
    buttons?.find(({ text }) => text === button)?.onPress?.();
  });
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (right) => held.has(right));
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockImplementation(async (rights) => {
    // Only rights that are both asked for and grantable become held. The empty answer is enough,
    // as the verdict comes from checking the rights again afterwards.
    granted.filter((right) => rights.includes(right)).forEach((right) => held.add(right));
    return {} as never;
  });
}

beforeEach(() => {
  held.clear();
  toast.mockClear();
  Object.assign(played, { isIOS: false, isWeb: false });
});
afterEach(() => jest.restoreAllMocks());

const CAMERA = 'android.permission.CAMERA';
const message = 'App需要打开相机，用于拍照';

// The storage right is needed below version 30. At 29 the camera question has already brought it,
// so STORAGE finds it held; at 30 STORAGE needs an empty list of rights, which counts as held.
// Either way one alert and one request suffice for three calls.
it.each([
  [10, 29, [CAMERA, 'android.permission.WRITE_EXTERNAL_STORAGE']],
  [11, 30, [CAMERA]],
] as [number, number, Permission[]][])(
  'asks Android %i once, and only for the rights that it needs',
  async (_name, version, rights) => {
    phoneWith(version, '去设置', rights);
    await expect(requestPermission({ permissionName: 'CAMERA', message })).resolves.toBe('granted');
    await expect(requestPermission({ permissionName: 'CAMERA', message })).resolves.toBe('granted');
    await expect(requestPermission({ permissionName: 'STORAGE' })).resolves.toBe('granted');
    expect(Alert.alert).toHaveBeenCalledTimes(1);
    expect(jest.mocked(PermissionsAndroid.requestMultiple).mock.calls).toEqual([[rights]]);
  },
);

it('explains a refusal by the phone, but not when the broker cancels', async () => {
  phoneWith(33, '取消');
  await expect(requestPermission({ permissionName: 'CAMERA', message })).rejects.toBe('cancel');
  expect(toast).not.toHaveBeenCalled();

  phoneWith(33, '去设置');
  // `showErrorMessage: false` silences the toast only; the caller still gets the rejection.
  await expect(
    requestPermission({ permissionName: 'CAMERA', message, showErrorMessage: false }),
  ).rejects.toBe('denied');
  expect(toast).not.toHaveBeenCalled();

  await expect(requestPermission({ permissionName: 'CAMERA', message })).rejects.toBe('denied');
  const text = message + '\n请在应用设置>Velmora经纪中开启“相机”权限。';
  expect(toast).toHaveBeenCalledWith({ text, duration: 2000 });
});

// Android answers "never_ask_again" in both cases, and only the time tells them apart: 50 ms is
// below the limit of 500, so nobody can have seen a question and the settings open; 900 ms means
// that he refused just now, and a toast explains it.
it.each([
  ['at once, without having asked him', 50, true],
  ['after he has refused it for good', 900, false],
])('opens the settings if Android refuses %s', async (_when, time, opens) => {
  // Has to come before the mock below, since `phoneWith` installs its own `requestMultiple`.
  phoneWith(33, '去设置');
  // Emptied so that an opening of the settings in an earlier test isn't counted here.
  practicePhone.calls = [];
  jest.mocked(PermissionsAndroid.requestMultiple).mockImplementation(async () => {
    const now = Date.now();
    // `askedAt` was read before this, so the code measures the given time without waiting for it.
    jest.spyOn(Date, 'now').mockReturnValue(now + time);
    return { [CAMERA]: 'never_ask_again' } as never;
  });
  await expect(requestPermission({ permissionName: 'CAMERA', message })).rejects.toBe('denied');
  expect(practicePhone.calls.some(({ method }) => method === 'openAppSettingPage')).toBe(opens);
  expect(toast).toHaveBeenCalledTimes(opens ? 0 : 1);
});

it('asks an iPhone for camera and photos, never for the location', async () => {
  played.isIOS = true;
  practicePhone.answer('requestPermissionIOS', { status: 'granted' });
  await expect(requestPermission({ permissionName: 'STORAGE' })).resolves.toBe('granted');
  // The location has an empty label on iPhones, which ends the explanation before any toast.
  await expect(requestPermission({ permissionName: 'LOCATION' })).rejects.toBe('denied');
  expect(toast).not.toHaveBeenCalled();

  // A failed question has to count as "denied": as "error" it would bring no toast.
  practicePhone.answer('requestPermissionIOS', new Error('no'));
  await expect(requestPermission({ permissionName: 'CAMERA' })).rejects.toBe('denied');
  const text = '请在应用设置>Velmora经纪中开启“相机”权限。';
  expect(toast).toHaveBeenCalledWith({ text, duration: 2000 });
});

it('grants everything in a browser unless a tester says no', async () => {
  played.isWeb = true;
  await expect(requestPermission({ permissionName: 'LOCATION' })).resolves.toBe('granted');
  practicePhone.answer('requestPermission', 'denied');
  await expect(requestPermission({ permissionName: 'LOCATION' })).rejects.toBe('denied');
});
