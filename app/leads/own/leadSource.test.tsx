/*
 * Walks from the list of leads to a building's page and copies the building's details there, to
 * see that the figures match what the customer wants. The lead has neither `roomId` nor
 * `webSiteId`, which is what makes its link open a building.
 */
import { screen, userEvent } from '@testing-library/react-native';

import type { ClueRecord } from '../../domain/leads/leads';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';

const lead: Partial<ClueRecord> = {
  ...{ clueId: '5', clueNo: 'XS5', clueTypeEnum: 'EXTRANET', callerNumber: '13812345678' },
  ...{ gardenId: '1003', gardenName: '想买的大厦', cityCode: 'SHENZHEN' },
};

it.each<[string, Partial<ClueRecord>, RegExp]>([
  ['buy', { businessSegmentsEnum: 'TRANSACTION' }, /在售面积/],
  ['buy a factory', { leaseTypeEnum: 'FACTORY_SALE' }, /在售面积/],
  ['rent', { businessSegmentsEnum: 'LEASE' }, /在租面积/],
])('copies the figures of a building for a customer who wants to %s', async (_, wish, figures) => {
  const office = practiceOffice();
  // The factory case has no segment, so its sale page follows from the ending of `leaseTypeEnum`
  // alone.
  const items = [{ ...lead, ...wish }];
  await office.force({
    path: '/security/clue/clue/pageClue',
    result: { items, recordCount: 1, pageCount: 1 },
    times: 9,
  });
  await showScreen('LeadManagement', { office, params: { personInfo: {}, permissionPackge: false } });
  await userEvent.press(await screen.findByText('想买的大厦'));
  await userEvent.press(await screen.findByText('复制大厦信息'));
  expect(await screen.findByText(figures)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: '否' }));
});
