import { act, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';

import { goBack, push } from '../../core/navigation/navigation';
import { queryClient } from '../../core/queryClient';
import type { SharedHouse } from '../../domain/sharing';
import { showScreen } from '../../testing/showScreen';

const HOTLINE = '400 000 0123  转 50101';

const openPoster = () =>
  act(() =>
    push('MakePoster', {
      sharePageType: 'ROOM',
      shareData: { gardenName: '云澜中心', extranetId: '9100005' } as SharedHouse,
      personInfo: { shortId: '50101' },
      wechatCard: { personName: '林知行', onlineNumber: '4000000123,50101' },
      posterIndex: 0,
      posterUrls: ['p001.jpg'],
    }),
  );

it('names the hotline while there is no code to press, and asks for one again', async () => {
  const picture = jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  const office = await showScreen('Gallery');

  await office.force({ path: '/business/public/queryAppletQRCode', status: 'E0001' });
  await openPoster();
  expect(await screen.findByText(HOTLINE)).toBeOnTheScreen();

  await act(goBack);
  picture.mockResolvedValueOnce(false);
  await openPoster();
  expect(await screen.findByText(HOTLINE)).toBeOnTheScreen();

  await act(goBack);
  await openPoster();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.getByText('长按识别 可查看更多房源信息')).toBeOnTheScreen();
});
