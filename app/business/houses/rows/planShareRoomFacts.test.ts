/*
 * Runs `planPrice` and `planOffer` on the same product and compares both with the texts a customer
 * would read. The base products cover the three types, and the cases change one or two facts of
 * them to reach the other branches.
 */
import type { ShareRoomListRecord } from '../../../domain/houses/houseRecords';
import { planOffer, planPrice } from './planShareRoomFacts';

const room = (facts: Partial<ShareRoomListRecord>) => ({ productAmount: 0, ...facts }) as ShareRoomListRecord;
const office = { type: 'PRIVATE_OFFICE', minPrice: 5000, maxPrice: 8000 } as const;
/**
 * `minPrice` is needed although it isn't shown: `planPrice` returns an empty amount without it, as
 * the case with null proves. The text itself comes from the unit prices, 800~900.
 */
const seats = { type: 'OPEN_STATION', minPrice: 1, minUnitPrice: 800, maxUnitPrice: 900 } as const;
const made = { type: 'CUSTOMIZABLE', customIntervalMin: 10, customIntervalMax: 20 } as const;

it.each<[Partial<ShareRoomListRecord>, string, string | undefined]>([
  [office, '5000~8000元/月', '剩余数量: 0间 格局：0工位+0个办公室'],
  [
    { ...office, minUnitPrice: 900, maxUnitPrice: 950 },
    '5000~8000元/月',
    '900~950元/工位/月 剩余数量: 0间 格局：0工位+0个办公室',
  ],
  [{ ...office, maxPrice: 5000, patternOpen: 4 }, '5000元/月', '剩余数量: 0间 格局：4工位+0个办公室'],
  [{ ...office, vmrUnitPrice: 4800 }, '4800元/月', undefined],
  [seats, '800~900元/工位/月', '剩余数量: 0工位 0个工位起租'],
  [{ ...seats, minPrice: null }, '', undefined],
  [{ ...made, customWay: 'STATION' }, '价格面议', '剩余数量: 0工位 定制区间：10-20工位'],
  [{ ...made, shareRoomCustomWayEnum: 'AREA' }, '价格面议', '剩余数量: 0平米 定制区间：10-20平米'],
  [made, '价格面议', '剩余数量: 0 定制区间：---'],
])('shows price and offer of %o: %s', (facts, price, offer) => {
  const { amount, unit = '' } = planPrice(room(facts));
  expect(amount + unit).toBe(price);
  // Cases without an expected offer check the price alone. The filter drops the empty first entry
  // that `planOffer` returns when there is no price per seat to add.
  if (offer) expect(planOffer(room(facts)).filter(Boolean).join(' ')).toBe(offer);
});
