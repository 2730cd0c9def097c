/*
 * Follows the choices made on the page for more filters back to the house list that opened it,
 * judging by the query this list sends next.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { showScreen } from '../testing/showScreen';

const RENT = '/security/room/room/pageRoom';

const user = userEvent.setup();
const tap = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);

it('hands its choices to the list that opened it, and a wrong range to nobody', async () => {
  const office = await showScreen('TabHome', { params: { screen: 'NewHouse' } });
  await tap('更多');
  await tap('精装修');
  await user.type(screen.getByPlaceholderText('最低'), '9');
  await user.type(screen.getByPlaceholderText('最高'), '3');
  await tap('确定');
  // Typing continues after the "3" already there, which makes 30. The range 9 to 3 was refused and
  // the page stayed open, so 9 to 30 can now go through.
  await user.type(screen.getByPlaceholderText('最高'), '0');
  await tap('确定');
  await waitFor(async () =>
    expect(await office.lastQuery(RENT)).toMatchObject({
      roomDecorationEnums: ['HARDCOVER'],
      minFloor: '9',
      maxFloor: '30',
    }),
  );

  await tap('多选');
  await tap('重置');
  await tap('确定');
  await waitFor(async () => expect(await office.lastQuery(RENT)).not.toHaveProperty('minFloor'));
  expect(await screen.findByText('更多')).toBeOnTheScreen();
});
