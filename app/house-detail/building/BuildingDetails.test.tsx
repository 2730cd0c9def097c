/*
 * Runs the building screen against the practice office and checks what remains of the page when
 * some requests bring nothing or fail. Answers are forced before showScreen, because the screen
 * sends its requests as soon as it renders.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';

it('shows a building of which the server has only the towers', async () => {
  const office = practiceOffice();
  for (const path of [APIS.getGardenBasicStatisticalInfo, APIS.getGardenDetail, APIS.pageBuilding]) {
    // A null result is an answer without a record, not a failure, so the labels appear with
    // nothing beside them and the count reads 0.
    await office.force({ path, result: null });
  }
  await showScreen('BuildingDetails', { office, params: { gardenId: '1003', type: 'NORMAL' } });
  expect(await screen.findByText('在租房源0套')).toBeOnTheScreen();
  expect(await screen.findByText('竣工时间')).toBeOnTheScreen();
  expect(await screen.findByText('建造时间')).toBeOnTheScreen();
});

it('keeps the rest of a building when its houses could not be counted', async () => {
  const office = practiceOffice();
  // The failure holds for one request, so the retry below gets the real numbers.
  await office.force({ path: APIS.getGardenBasicStatisticalInfo, status: 'E0001', times: 1 });
  await showScreen('BuildingDetails', { office, params: { gardenId: '1003', type: 'NORMAL' } });
  expect(await screen.findByText('竣工时间')).toBeOnTheScreen();
  // Copying and sharing need the numbers that failed to load.
  expect(screen.queryByText('复制大厦信息')).toBeNull();
  expect(screen.queryByText('在租房源0套')).toBeNull();

  await userEvent.press(await screen.findByRole('button', { name: /重新加载|重试/ }));
  expect(await screen.findByText(/^在租房源[1-9]/)).toBeOnTheScreen();
  expect(screen.getByText('复制大厦信息')).toBeOnTheScreen();
});
