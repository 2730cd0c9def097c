/*
 * Cancels the reading of a card's front and checks that its late answer changes nothing once a
 * second picture has been read. `addFront` goes through the same taps as a user and returns when
 * its own read request has gone out, so the order of the two readings is fixed.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';

import { APIS } from '../../core/http/apis';
import { pressBackKey } from '../../core/navigation/hardwareBack';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';

// Jest hoists this above the imports, so the imported picker is already the mock. The empty preset
// object lets code read a member of it without throwing.
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn(), VideoExportPreset: {} }));

const picture = { uri: 'file:///cache/1.jpeg', width: 800, height: 600 };

it('reads a card no further once he has cancelled that, whatever the answer is', async () => {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [picture] });
  const office = practiceOffice();
  await showScreen('FaceVerification', { params: { status: 'E0082' }, office });
  // Two rounds with two pictures each make four uploads.
  await office.force({ path: APIS.uploadImageForFaceVerify, result: '/1.jpg', times: 4 });
  const addFront = async () => {
    const asked = (await office.asked(APIS.readIdCard)).length;
    await userEvent.press(screen.getByLabelText('上传人像面'));
    await userEvent.press(await screen.findByText('从相册选择图片'));
    await waitFor(async () => expect(await office.asked(APIS.readIdCard)).toHaveLength(asked + 1));
  };

  // The late answer is once a readable card and once a refusal.
  for (const answer of [{ result: { name: '旧证', num: '1' } }, { status: 'E0001' }]) {
    await office.force({ path: APIS.readIdCard, isHeld: true, ...answer });
    await addFront();
    await screen.findByText('正在上传...');
    await act(() => pressBackKey());
    await office.force({ path: APIS.readIdCard, result: { name: '新证', num: '2' } });
    await addFront();
    // The old answer arrives only now, after the new card was asked for.
    await office.release();
    expect(await screen.findByText('新证')).toBeOnTheScreen();
    expect(screen.queryByText(/无法识别/)).toBeNull();
  }
});
