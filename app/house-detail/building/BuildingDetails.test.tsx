import { screen } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';

it('stands where the server knows of a building no more than its towers', async () => {
  const office = practiceOffice();
  for (const path of [APIS.getGardenBasicStatisticalInfo, APIS.getGardenDetail, APIS.pageBuilding]) {
    await office.force({ path, result: null });
  }
  await showScreen('BuildingDetails', { office, params: { gardenId: '1003', type: 'NORMAL' } });
  expect(await screen.findByText('在租房源0套')).toBeOnTheScreen();
  expect(await screen.findByText('竣工时间')).toBeOnTheScreen();
  expect(await screen.findByText('建造时间')).toBeOnTheScreen();
});
