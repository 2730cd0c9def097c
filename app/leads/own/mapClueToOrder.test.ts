/*
 * Covers what becomes of a lead: the customer made by `mapClueToOrder`, the line of wishes from
 * `leadIntention`, and the lack of a page in `findLeadSource` for somebody who called. The cases
 * override parts of one web lead.
 */
import type { ClueRecord } from '../../domain/leads/leads';
import { findLeadSource, leadIntention } from './leadSource';
import { mapClueToOrder } from './mapClueToOrder';

const lead: ClueRecord = {
  ...{ clueId: '5', clueNo: 'XS5', callerNumber: '13812345678', callTime: null, clueTypeEnumDesc: null },
  clueTypeEnum: 'EXTRANET',
};

// The shop to let shows the order of the overrides: `demandType` sets SHOP, then RENT_SHOP is
// replaced by LEASE and its description by 租赁. The call without wishes gets an office to rent.
it.each<[string, Partial<ClueRecord>, object]>([
  [
    'a factory to let',
    { clueTypeEnum: 'TICKET', leaseTypeEnum: 'FACTORY_RENT' },
    { customerTypeEnum: 'PLATFORM', businessSegmentsEnum: 'LEASE', requirementTypeEnum: 'FACTORY' },
  ],
  [
    'a factory for sale',
    { demandType: 'FACTORY', businessSegmentsEnum: 'SALE_FACTORY' },
    { businessSegmentsEnum: 'TRANSACTION', requirementTypeEnum: 'FACTORY', orderLineTypeEnum: 'ENTRUST' },
  ],
  [
    'a shop to let',
    { demandType: 'SHOP', businessSegmentsEnum: 'RENT_SHOP', businessSegmentsEnumDesc: '租商铺' },
    { businessSegmentsEnum: 'LEASE', businessSegmentsEnumDesc: '租赁', requirementTypeEnum: 'SHOP' },
  ],
  [
    'a shop for sale',
    { businessSegmentsEnum: 'SALE_SHOP' },
    { businessSegmentsEnum: 'TRANSACTION', requirementTypeEnum: 'SHOP' },
  ],
  [
    'a call without any wishes',
    { clueTypeEnum: 'TICKET_ME', cityId: '2', cityName: '广州' },
    {
      ...{ customerTypeEnum: 'ONESELF', orderLineTypeEnum: 'FOUR_HUNDRED', businessSegmentsEnumDesc: '租赁' },
      ...{ requirementTypeEnum: 'GARDEN', intentionCityId: '2', intentionCityName: '广州' },
    },
  ],
  [
    'a seat',
    { roomId: '7', webSiteId: '8', requirementTypeEnum: 'BUILDING', title: '拾光空间' },
    { intentionType: 'SHARE', requirementTypeEnum: 'GARDEN', lineRoom: '拾光空间' },
  ],
])('makes a customer of %s, and leaves the lead as it was', (_, part, customer) => {
  // Frozen, so a mapping that wrote to the lead would throw here instead of passing unnoticed.
  const row = Object.freeze({ ...lead, ...part });
  expect(mapClueToOrder(row)).toMatchObject(customer);
});

// With a `roomId` the text joins the segment, the area and the minimum price, and leaves out what
// is missing; without one it is a price range. A `webSiteId` changes the unit to a price per seat.
it.each<[Partial<ClueRecord>, string, string]>([
  [
    { roomId: '7', area: 88, minPrice: 90, businessSegmentsEnum: 'LEASE', title: '启明' },
    '88㎡-90元/㎡/月',
    '启明',
  ],
  [{ roomId: '7', minPrice: 1.5, businessSegmentsEnum: 'RENT_FACTORY' }, '1.5元/㎡/天', ''],
  [{ roomId: '7', title: '启明', orderChannelEnum: 'VMRA_EXTENSION_ROOM' }, '', ''],
  [{ webSiteId: '8', webSiteName: '拾光', minPrice: 500, maxPrice: 900 }, '500~900元/位/月', '拾光'],
  [{ gardenName: '启明大厦', minPrice: 50, maxPrice: 80 }, '50~80元/㎡/月', '启明大厦'],
  [
    { clueTypeEnum: 'TICKET', businessSegmentsEnumDesc: '租赁', requirementTypeEnumDesc: '商铺' },
    '租赁-商铺',
    '',
  ],
])('tells what %j wants', (part, text, link) => {
  const told = leadIntention({ ...lead, ...part });
  // A lead with neither title nor building name has an undefined link, which counts as an empty
  // one here.
  expect([told.text, told.link ?? '']).toEqual([text, link]);
});

// TICKET leads have no page, so this resolves without asking the server about a house.
it('has nothing to open for a caller', async () =>
  expect(await findLeadSource({ ...lead, clueTypeEnum: 'TICKET' })).toBeUndefined());
