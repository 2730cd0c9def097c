/*
 * Sends both recommendation queries for a customer with a city and the region 不限, and expects only
 * offers from that city.
 */
import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { showScreen } from '../../testing/showScreen';
import { houseWish, outletWish } from './houseWish';

it('finds houses only in the customer’s city, also if he doesn’t mind the region', async () => {
  await showScreen('CustomerSearch');
  const order = { intentionCityCode: 'DONGGUAN', intentionRegionIds: '不限' };
  const office = { ...order, businessSegmentsEnum: 'LEASE', requirementTypeEnum: 'GARDEN' } as const;
  const answers = await Promise.all([
    get(APIS.pageRoomKivForRecommend, houseWish(office)),
    get(APIS.pageKivWebsite, outletWish(order)),
  ]);
  for (const { items } of answers) {
    // An empty answer has to fail here, because the loop below would pass without checking
    // anything.
    expect(items).not.toEqual([]);
    for (const item of items) expect(item).toMatchObject({ cityCode: 'DONGGUAN' });
  }
});
