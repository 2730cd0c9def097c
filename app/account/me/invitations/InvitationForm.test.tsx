/*
 * Tests the invitation form against a practice office, as a broker who may also found a team of
 * his own. One test follows the checks that stop an incomplete form, the other changes the team
 * and compares the request that is sent.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { showScreen } from '../../../testing/showScreen';

const CREATE = '/security/my/invitationRegister/createQrCode';
const confirm = () => userEvent.press(screen.getByText('确认'));

/**
 * Waits for both the team and the levels, so that no test taps on a form that is still loading.
 */
async function open() {
  const office = await showScreen('InvitationForm', { as: '13800000004' });
  await screen.findByText('远帆一组 (西区战区)');
  await screen.findByText('中级合伙人');
  return office;
}

it('lets a broker found a new team for the invited person', async () => {
  const office = await open();
  await confirm();
  expect(await screen.findByText('请选择是否要创建团队')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('radio', { name: '是' }));
  expect(screen.getByText('程青禾团队 (西区战区)')).toBeOnTheScreen();
  await confirm();
  expect(await screen.findByText('请选择合作级别')).toBeOnTheScreen();
  // Neither of the two stopped attempts may have reached the office.
  expect(await office.asked(CREATE)).toHaveLength(0);
});

it('invites to his own or another team instead, in the name of the signed-in broker', async () => {
  const office = await open();
  await userEvent.press(screen.getByRole('radio', { name: '是' }));
  // Founding a team was chosen just before, so picking his own team has to undo that. The second
  // round then moves to another team.
  for (const [team, area] of [
    ['远帆一组', '西区战区'],
    ['启明二组', '东区战区'],
  ]) {
    await userEvent.press(screen.getByLabelText('团队'));
    await userEvent.press(await screen.findByRole('radio', { name: team }));
    expect(await screen.findByText(`${team} (${area})`)).toBeOnTheScreen();
  }
  // For another team the question of founding one is no longer asked, and the request below
  // carries `promotion: false`.
  expect(screen.queryByRole('radio', { name: '是' })).toBeNull();
  await userEvent.press(screen.getByText('中级合伙人'));
  await confirm();
  await waitFor(async () =>
    expect((await office.asked(CREATE))[0]?.body).toMatchObject({
      teamId: '212',
      teamName: '启明二组',
      personId: '1004',
      promotion: false,
      memberLevelId: '3',
    }),
  );
});
