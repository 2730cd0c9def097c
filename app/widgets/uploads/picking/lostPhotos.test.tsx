import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { getPendingResultAsync, launchCameraAsync } from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';

import { practiceOffice } from '../../../testing/practiceOffice';
import { showScreen } from '../../../testing/showScreen';

jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(() => new Promise(() => {})),
  getPendingResultAsync: jest.fn(async () => null),
  VideoExportPreset: {},
}));

const UPLOAD = '/security/upload/file';
const photo = { uri: 'file:///cache/1.jpeg', width: 800, height: 600 };

it('returns a photo to its form and broker when Android has closed the app behind the camera', async () => {
  const office = practiceOffice();
  const openForm = async (complaintId: string, as = '13800000001') => {
    const params = { title: '申诉', complaintAppealStatus: 'APPEAL_READY_ACCEPTANCE', complaintId };
    await showScreen('ApplicationForm', { params: { ...params, eventName: 'none' }, as, office });
    return screen.findByText('添加图片');
  };
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  await userEvent.press(await openForm('1'));
  await userEvent.press(await screen.findByText('拍摄'));
  await waitFor(() => expect(launchCameraAsync).toHaveBeenCalled());

  jest.mocked(getPendingResultAsync).mockResolvedValueOnce({ canceled: false, assets: [photo] });
  await office.force({ path: UPLOAD, result: '/1.jpg' });
  await openForm('2');
  await openForm('1', '13800000004');
  await openForm('1');
  expect(await screen.findByLabelText('查看图片1')).toBeOnTheScreen();
  expect(await office.asked(UPLOAD)).toHaveLength(1);
});
