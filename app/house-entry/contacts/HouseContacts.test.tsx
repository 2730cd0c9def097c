/*
 * Renders a stored contact beside a newly added one, and checks who can be deleted and what the
 * list becomes.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import type { HouseContact } from '../../domain/house-entry/houseForm';
import { newStage } from '../../domain/house-entry/locks';
import { completeHouse } from '../../domain/house-entry/testing/completeHouse';
import { HouseContacts } from './HouseContacts';

it('lets him take back a contact that he has added to a colleague’s house', async () => {
  const [added] = completeHouse.roomContactSaveForms;
  const owner: HouseContact = { ...added, contactId: '1', name: '陈女士', phone: '138****0001' };
  const houseWith = (...contacts: HouseContact[]) => ({ ...completeHouse, roomContactSaveForms: contacts });
  const change = jest.fn();
  await render(
    <HouseContacts
      record=""
      entry={{ pageType: 'edit', ...newStage }}
      form={houseWith({ ...owner, major: false }, added)}
      stored={houseWith(owner)}
      change={change}
    />,
  );
  // The owner has a contactId, which locks him here. The added contact can still be deleted.
  expect(screen.queryByLabelText('删除联系人陈女士')).toBeNull();
  await userEvent.press(screen.getByLabelText('删除联系人林先生'));
  // The form held the owner with `major` turned off. Deleting the other contact must bring him
  // back as he was stored.
  expect(change).toHaveBeenCalledWith({ roomContactSaveForms: [owner] });
});
