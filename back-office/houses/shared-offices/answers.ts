/*
 * Answers requests about shared offices, both for single products and for the outlets that let
 * them. Products are found and turned into records by the product modules, while outlets are
 * looked up in the fixed list right here. In the end these answers are joined with those for
 * paging, listing and searching outlets into one table.
 */
import { type Answers, Refusal, withRight } from '../../answers.ts';
import { joined } from '../../tables/joined.ts';
import { isPartOf } from '../../tables/matching.ts';
import { productToRead } from '../whose.ts';
import { outletListings } from './outletListings.ts';
import { outletPages } from './outletPages.ts';
import { outletRecord } from './outletRecord.ts';
import { type Outlet, outlets } from './outlets.ts';
import { outletSearch } from './outletSearch.ts';
import { productDetail } from './productDetail.ts';
import { findProducts, productPage } from './products.ts';

/**
 * Swaps the nested garden and tower for flat ids and names and leaves the floor out. Other facts
 * of the outlet pass through.
 */
const outletName = ({ garden, tower, floor, ...facts }: Outlet) => ({
  ...facts,
  gardenId: garden.gardenId,
  gardenName: garden.gardenName,
  buildingName: tower.name,
  regionName: garden.regionName,
  businessAreaName: garden.businessAreaName,
});

const answers: Answers = {
  'GET /security/shareRoom/shareOffice/pageQueryShareRoom': withRight('KIV_ROOM_SELECT', (ask) =>
    productPage(findProducts(ask, ask.query), ask),
  ),
  'GET /security/shareRoom/shareOffice/queryShareRoomById': (ask) =>
    productDetail(ask.office, productToRead(ask, ask.query.id)),
  'GET /security/website/shareOffice/selectWebsiteById': withRight('KIV_ROOM_SELECT', ({ office, query }) => {
    // Outlet ids are strings, so the asked id is made one, too. A missing id turns into
    // 'undefined', matches no outlet and ends in the refusal.
    const outlet = outlets.find(({ websiteId }) => websiteId === String(query.id));
    if (!outlet) throw new Refusal('E0001', '网点不存在');
    return outletRecord(office, outlet);
  }),
  'GET /security/website/shareOffice/queryWebsiteByName'({ query }) {
    // The name only stands in when no keyword was sent. An empty gardenId or rentalCompanyId
    // doesn't narrow the list.
    const { name = '', keyword = name, gardenId, rentalCompanyId } = query;
    return outlets
      .filter(({ websiteName }) => isPartOf(websiteName, keyword))
      .filter((outlet) => !gardenId || outlet.garden.gardenId === gardenId)
      .filter((outlet) => !rentalCompanyId || outlet.rentalCompanyId === rentalCompanyId)
      .map(outletName);
  },
};

export const sharedOfficeAnswers = joined(answers, outletPages, outletListings, outletSearch);
